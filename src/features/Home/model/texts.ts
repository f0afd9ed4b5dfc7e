import { airlineName } from '#/clientConfig/airlineName';
import { settings } from '#/utils/settings';
import { specialCategoryInfo } from './specialCategoryInfo';

const { staticPagesUrl, playStoreUrl, appStoreUrl } = settings;

const pageLink = (id: number, label: string, path: string) => ({
  id,
  label,
  link: staticPagesUrl + path,
  external: true,
});

/** The fixed texts and links of the home screen and of what opens from it. */
export const homeMessages = {
  search: { searchFlights: 'Search Flights' },
  from: 'From',
  to: 'To',
  newExperience: { btnLabel: 'Okay, Got it' },
  upcomingTrips: { title: 'Upcoming Trips', label: 'Tap on your card to view trip details' },
  recentSearches: { title: 'Recent Searches', label: 'Tap on the card to search again' },
  downloadLinks: { android: playStoreUrl, ios: appStoreUrl },
  socialLinks: {
    facebook: 'https://www.facebook.com/velora.example',
    twitter: 'https://twitter.com/velora_example',
    linkedin: 'https://www.linkedin.com/company/velora.example',
    instagram: 'https://www.instagram.com/velora.example',
    youtube: 'https://www.youtube.com/@velora.example',
    whatsapp: 'https://wa.me/911240000000',
  },
  aboutUsLinks: [
    pageLink(0, 'Tarla Route Magazine', '/TarlaRoute.aspx'),
    pageLink(1, 'Corporate Overview', '/CorporateOverview.aspx'),
    pageLink(2, 'Charter Request', '/CharterLanding.aspx'),
    pageLink(3, 'Careers', '/careers.aspx'),
    pageLink(4, 'Investors', '/InvestorsCorporateGovernance.aspx'),
    pageLink(5, 'Terms & Conditions', '/Tnc.aspx'),
    pageLink(6, 'Privacy Policy', '/PrivacyPolicy.aspx'),
  ],
  informativeLinks: [
    pageLink(2, 'International Offices', '/InternationalOffices.aspx'),
    pageLink(3, 'Corporate Head Office', '/ContactUs.aspx'),
    pageLink(4, 'Airports', '/Airports.aspx'),
    pageLink(5, 'FAQs', '/GeneralAirTravelFaq.aspx'),
  ],
  installBanner: { header: airlineName, text: 'All your trips in one app', appLink: playStoreUrl },
  termsAndConditions: { link: `${staticPagesUrl}/Tnc.aspx`, external: true },
  specialCategories: { infoText: specialCategoryInfo },
} as const;
