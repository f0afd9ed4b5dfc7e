import { airlineName } from '#/clientConfig/airlineName';
import { settings } from '#/utils/settings';
import { specialCategoryInfo } from './specialCategoryInfo';

const { staticPagesUrl, clubUrl, playStoreUrl, appStoreUrl } = settings;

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
  contactUs: {
    header1: 'Corporate Head Office',
    description1: `${airlineName} Ltd.\n1 Aviation Park, Sector 44\nGurugram 122003\nHaryana, India`,
    header2: 'Customer Care - Call Center (24 hours)',
    reservationNumbers: [
      {
        tel: '+911240000001',
        label: '+91 (0)124 000 0001',
        secondTel: '+911240000002',
        secondLabel: '+91 (0)124 000 0002',
      },
      {
        tel: '+911240000003',
        label: '+91 (0)124 000 0003',
        secondTel: '+911240000004',
        secondLabel: '+91 (0)124 000 0004',
      },
    ],
    hotline: 'TarlaClub Assist (24X7)',
    hotlineNumber: { tel: '+911240000005', label: '+91 (0)124 000 0005' },
    hotlineEmail: { label: 'tarlaclub@velora.example' },
    faqAndTAndC: { first: 'Read our', faq: "FAQ's", mid: 'and', tAndC: 'Terms & Conditions' },
    faqLink: `${clubUrl}/faq`,
    tAndCLink: `${clubUrl}/termsandconditions`,
    description3: 'For any feedback/suggestions/complaints, please email at',
    emailId: `customer.relations@${airlineName.toLowerCase()}.example`,
  },
  installBanner: { header: airlineName, text: 'All your trips in one app', appLink: playStoreUrl },
  termsAndConditions: { link: `${staticPagesUrl}/Tnc.aspx`, external: true },
  specialCategories: { infoText: specialCategoryInfo },
} as const;

export const helplines = homeMessages.contactUs.reservationNumbers.map(({ label }) => label).join(' or ');
