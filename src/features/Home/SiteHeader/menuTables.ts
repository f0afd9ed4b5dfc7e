/*
 * Holds the entries of the header's menu and works out their addresses. A row carries a whole
 * address or names the site that its url is appended to, and an entry is either such a row or a
 * dropdown, told apart by additionalItems. The lists are built once on load from the settings,
 * while the meta information is consulted only when an address is asked for.
 */
import type { ServerMetaInfo } from '#/types/config';
import { settings } from '#/utils/settings';

export type Row = {
  /**
   * Used as the React key, so it must be unique within its list but may recur in another: 8 is
   * Taxi among the add-ons and Cargo in the bar.
   */
  readonly id: number;
  readonly label: string;
  /** A whole address, or what follows the one that the meta information holds for `site`. */
  readonly url: string;
  /**
   * These names are looked up both in the meta information and in ownSites, so a new one has to
   * exist in both.
   */
  readonly site?: 'staticPagesUrl' | 'tarlaClubUrl';
};

export type Section = { readonly title: string; readonly data: readonly Row[] };

/** Opens a panel: of rows, or of sections with a title each. */
type Dropdown = { readonly id: number; readonly label: string } & (
  | { readonly additionalItems: readonly Row[]; readonly isInSections?: false }
  | { readonly additionalItems: readonly Section[]; readonly isInSections: true }
);

/**
 * Used when the meta information has no address for a site.
 */
const ownSites = { staticPagesUrl: settings.staticPagesUrl, tarlaClubUrl: settings.clubUrl };

/**
 * For '/Offers.aspx' on staticPagesUrl this gives the address from the meta information, or the
 * one from the settings if that is null or undefined, followed by '/Offers.aspx'. No slash is put
 * in between, so a url with a site brings its own.
 */
export const menuAddress = ({ url, site }: Row, metaInfo: ServerMetaInfo) =>
  site ? (metaInfo[site] ?? ownSites[site]) + url : url;

/**
 * Stores the site's name, not its address, so the row follows whatever meta information is passed
 * at render time.
 */
const staticPage = (id: number, label: string, url: string): Row => ({ id, label, url, site: 'staticPagesUrl' });
const clubPage = (id: number, label: string, url: string): Row => ({ id, label, url, site: 'tarlaClubUrl' });

/**
 * The header gives this panel a height of 410. Twenty rows in two columns make ten lines of 36,
 * each 20 of text with 8 above and below; with the padding of 24 at both ends that is 408. A
 * further line would be clipped.
 */
const AddonsListItems: readonly Row[] = [
  { id: 1, label: 'TarlaMax', url: `${settings.webSiteUrl}/TarlaMax.aspx?AddSeat=true` },
  { id: 2, label: 'TarlaCafé', url: `${settings.staticPagesUrl}/tarlaCafe.aspx` },
  staticPage(3, 'Seat + Meal Combo', '/SeatPlusMealComboOffer.aspx'),
  { id: 4, label: 'Prevo', url: `${settings.webSiteUrl}/RetrieveBooking.aspx?Prevo=true` },
  { id: 8, label: 'Taxi', url: settings.taxiUrl },
  staticPage(9, 'Visa Services', '/VisaServices.aspx'),
  { id: 12, label: 'Tarla Assurance', url: `${settings.webSiteUrl}/TarlaAssurance.aspx?AddVeloraAssurance=true` },
  staticPage(13, 'Travel Assistance Services', '/InsuranceProductDescription.aspx'),
  staticPage(14, 'Friends and Family', '/FamilyAndFriendOffer.aspx'),
  staticPage(15, 'Senior Citizen Discount', '/SeniorCitizen.aspx'),
  staticPage(16, 'Student Discount', '/StudentDiscountLanding.aspx'),
  staticPage(17, 'Extra Seat', '/ExtraSeat.aspx'),
  staticPage(21, 'Zero Cancellation', '/ZeroCancellation.aspx'),
  staticPage(23, 'Indian Armed Forces Personnel', '/IAFPersonnel.aspx'),
  staticPage(25, 'TarlaFlex', '/TarlaFlexFare.aspx'),
  staticPage(26, 'Govt. Employee', '/GovtEmployee.aspx'),
  staticPage(28, 'TarlaPlus', '/tarlaPlus.aspx'),
  staticPage(30, 'Forex Services', '/forexservices.aspx'),
  staticPage(32, 'Velora Luggage Assist', '/luggageassist.aspx'),
  staticPage(33, 'Earlier Flight', '/EarlierFlight.aspx'),
];

/**
 * Each title breaks after its first word and so fills the two lines kept for it. Three sections of
 * 165 take 495 of the 532 inside the panel's padding.
 */
const clubSections: readonly Section[] = [
  {
    title: 'About \nTarlaClub',
    data: [
      clubPage(1, 'Our Program', '/home#program'),
      clubPage(2, 'Benefits', '/home#benefits'),
      clubPage(3, 'Tiers', '/home#tiers'),
    ],
  },
  {
    title: 'TarlaClub \nPoints',
    data: [clubPage(1, 'Earn Points', '/howToEarn'), clubPage(2, 'Use Points', '/howToUse')],
  },
  {
    title: 'TarlaClub \nExclusives',
    data: [clubPage(1, 'Credit Cards', '/creditCards')],
  },
];

/** The entries of the site's top bar. All links open in a new window. */
export const HeaderListItems: readonly (Row | Dropdown)[] = [
  { id: 3, label: 'Add-ons', additionalItems: AddonsListItems },
  staticPage(4, 'Deals', '/Offers.aspx'),
  { id: 5, label: 'Gift Card', url: settings.giftCardUrl },
  { id: 6, label: 'TarlaClub', additionalItems: clubSections, isInSections: true },
  { id: 7, label: 'TarlaScreen', url: settings.entertainmentUrl },
  { id: 8, label: 'Cargo', url: settings.cargoUrl },
  { id: 9, label: 'TarlaHolidays', url: settings.holidaysUrl },
  { id: 10, label: 'TarlaShuttle', url: `${settings.shuttleUrl}/home/Index` },
  staticPage(11, 'Charter', '/CharterLanding.aspx'),
];
