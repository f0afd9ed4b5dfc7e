import { settings } from '#/utils/settings';

const { assetHostUrl, healthTestsUrl, passengerCharterUrl, staticPagesUrl } = settings;

interface FooterLink {
  readonly id: number;
  readonly label: string;
  readonly url: string;
}

const page = (id: number, label: string, path: string): FooterLink => ({ id, label, url: staticPagesUrl + path });

const AboutUsLinks = [
  page(1, 'Corporate Overview', '/CorporateOverview.aspx'),
  page(2, 'Fleet', '/Fleet.aspx'),
  page(3, 'Charter Request', '/CharterLanding.aspx'),
  page(4, 'Careers', '/careers.aspx'),
  page(5, 'Media Center', '/PressReleaseNews.aspx'),
  page(6, 'Tariffs', '/Content/pdf/Tariffs.pdf'),
];

const ContactUsLinks = [
  page(1, 'Airports', '/Airports.aspx'),
  page(2, 'International Offices', '/InternationalOffices.aspx'),
  page(3, 'Corporate Head Office', '/ContactUs.aspx'),
  page(4, 'Advertise with Us', '/content/pdf/AdvertiseWithUs.pdf'),
  page(5, 'RFP', '/Content/pdf/GSA-RFP.pdf'),
];

const TravelInfoLinks = [
  page(2, "Citizen's Charter", '/Charter.aspx'),
  page(3, 'FAQ', '/GeneralAirTravelFaq.aspx'),
  page(5, 'Fitness To Fly Guideline', '/Content/pdf/FitnessFlyGuidelines.pdf'),
  page(6, 'Flight Schedules', '/Schedules.aspx'),
  page(7, 'Terms of Carriage', '/Tnc.aspx'),
  page(9, 'Fees and Charges', '/FeesCharges.aspx'),
  { id: 10, label: 'Know Your Rights', url: passengerCharterUrl },
  { id: 11, label: 'Health Tests', url: healthTestsUrl },
  { id: 12, label: 'Health Tests in Delhi', url: `${healthTestsUrl}/health/delhi/` },
];

const InvestorsLinks = [
  page(1, 'Corporate Governance', '/InvestorsCorporateGovernance.aspx'),
  page(2, 'Financial Information', '/InvestorsFinancialInformation.aspx'),
  page(3, 'Notices', '/InvestorsNotices.aspx'),
  page(4, 'Corporate Announcements', '/InvestorCorporateAnnouncements.aspx'),
  page(5, 'Shareholding Pattern', '/InvestorsShareholdingPattern.aspx'),
  page(6, 'Investor Services', '/InvestorServices.aspx'),
];

const RouteMagazinesLinks = [
  { id: 1, label: 'November 2022', url: `${assetHostUrl}/Magazine/TarlaRoute%20Nov'22.pdf` },
  { id: 2, label: 'December 2022', url: `${assetHostUrl}/Magazine/TarlaRoute%20Dec'22.pdf` },
];

export const MiscLinks = [
  { id: 1, label: 'About Us', content: AboutUsLinks },
  { id: 2, label: 'Contact Us', content: ContactUsLinks },
  { id: 3, label: 'Travel Info', content: TravelInfoLinks },
  { id: 4, label: 'Investors', content: InvestorsLinks },
  { id: 5, label: 'Tarla Route Magazine', content: RouteMagazinesLinks },
];

export const BottomLinks = [
  page(2, 'Privacy Policy', '/PrivacyPolicy.aspx'),
  page(3, 'Disclaimer', '/Disclaimer.aspx'),
  page(4, 'GST Information', '/GSTInformation.aspx'),
  page(5, 'Sitemap', '/SiteMap.aspx'),
];
