import { PAYMENT_METHOD_LIST, SORT_KEY_ARRAY } from '#/features/PrePayment/model/paymentMethodList';
import type { MetaInfo, ServerMetaInfo } from '#/types/config';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { settings } from '#/utils/settings';
import { checkinLimits } from '../domain/checkinWindow';
import { addDays, formatLocal } from '../domain/time';
import { deals } from './deals';
import { fareComparison } from './fareComparison';
import { includedMeals } from './meals';
import { travelNotices } from './travelNotices';

const website = settings.staticPagesUrl;

/** In rupees, for each passenger on each flight. */
export const convenienceFee = { upi: 300, domestic: 300, international: 400 };

/** Some special fares are sold for the next three months only. */
const DAYS_ON_SALE = 90;

export function fareNotices(now: Date) {
  const tillDate = addDays(now.toISOString().slice(0, 10), DAYS_ON_SALE);
  const notice = (fare: string) => ({
    tillDate,
    msg: `${fare} fare Discount is available for travel till ${formatLocal(tillDate, 'D MMM YYYY')} only.`,
  });
  return {
    displayWomenSpecialFareTillDate: notice('Women Special’s'),
    displayHealthProfessionalTillDate: notice('Healthcare Professional’s'),
    displayDoubledoseFareTillDate: notice('Vaccinated Special'),
  };
}

const serverMetaInfo = {
  staticPagesUrl: website,
  specialCategories: [
    { id: 'F', label: 'Family & Friends' },
    { id: 'SNTZ', label: 'Senior Citizen', disabledForIntlBooking: true },
    { id: 'DFNSDISC', label: 'Indian Forces', disabledForIntlBooking: true },
    { id: 'STUDIS', label: 'Student', disabledForIntlBooking: true },
    { id: 'UNMR', label: 'Unaccompanied Minor' },
    { id: 'GE', label: 'Govt. Employee' },
    { id: 'SSTZ', label: 'Super Senior Citizen', disabledForIntlBooking: true },
    { id: 'WMSFDISC', label: 'Women Special Fare', disabledForIntlBooking: true },
    { id: 'HCPFDISC', label: 'Health Professional', disabledForIntlBooking: true },
    { id: 'DDDFDISC', label: 'Vaccinated', disabledForIntlBooking: true },
    { id: 'S', label: 'LTC' },
  ],
  standardPromos: [],
  technicalHaltStations: ['GAU'],
  enableGraphSearch: false,
  fareLockMeta: {
    allowedProductClasses: ['RS', 'TF', 'TC'],
    unAllowedClassOfServices: ['P1', 'P2', 'D1'],
    supportedCurrency: ['INR'],
    farelockDaysDomestic: 7,
    farelockDaysInternational: 15,
    termsConditionsUrl: `${website}/TarlaLock.aspx`,
  },
  specialAssistanceOptions: [
    {
      label: 'Visually impaired',
      ssrCode: 'BLND',
      subTypes: [
        { label: 'Escorted', ssrCode: 'BLNE' },
        { label: 'Unescorted', ssrCode: 'BLNU', checkAvailability: true },
      ],
    },
    { label: 'Hearing impaired', ssrCode: 'DEAF' },
    { label: 'Speech impaired', ssrCode: 'MUTE' },
    {
      label: 'Wheelchair',
      ssrCode: 'WCHR',
      subTypes: [
        { label: 'Wheelchair till aircraft ladder', ssrCode: 'WCHR' },
        { label: 'Wheelchair till cabin entry', ssrCode: 'WCHS' },
        { label: 'Wheelchair till cabin seat (escorted)', ssrCode: 'WCHE', checkAvailability: true },
        { label: 'Wheelchair till cabin seat (unescorted)', ssrCode: 'WCHU', checkAvailability: true },
      ],
      reasons: [{ label: 'Medical Reason' }, { label: 'Senior Citizen' }, { label: 'Wheelchair User' }],
    },
  ],
  reasonsForWheelChair: [
    { id: '1', name: 'Medical Reason' },
    { id: '2', name: 'Senior Citizen' },
    { id: '3', name: 'Wheelchair User' },
    { id: '4', name: 'Others' },
  ],
  travelInsurance: {
    domestic: { insurancePrice: 249, allowedDays: 180 },
    international: {
      insurancePrice: {
        onwardTrip: { below_60: 549, below_70: 849, allowedDays: 180 },
        roundTrip: {
          slabs: [
            { validity: 2, below_60: 449, below_70: 699 },
            { validity: 4, below_60: 599, below_70: 899 },
            { validity: 6, below_60: 749, below_70: 1149 },
            { validity: 8, below_60: 899, below_70: 1349 },
          ],
          below_60: 449,
          below_70: 699,
          extraDayBelow60: 60,
          extraDayBelow70: 90,
          allowedDays: 180,
        },
      },
    },
  },
  domesticTravelInsuranceProductNoteUrl: `${website}/documents/travel-insurance-domestic-note.pdf`,
  internationalTravelInsuranceProductNoteUrl: `${website}/documents/travel-insurance-international-note.pdf`,
  isCheckInAllowedInternational: true,
  maxCheckInTimeInternational: checkinLimits.first,
  minCheckInTimeInternational: checkinLimits.last,
  internationalCheckInErrorMsg: 'Web check-in is not available for this flight. Please check in at the airport.',
  ...includedMeals,
} satisfies ServerMetaInfo;

export const metaInfo = {
  ...defaultMetaInfo,
  ...serverMetaInfo,
  convenienceFee,
  srpSaleLabel: 'Sale',
  DealsHomeOptions: deals,
  comparisonSearchFares: fareComparison,
  checkinTripDetailsPage: {
    placeHolders: {
      ...defaultMetaInfo.checkinTripDetailsPage.placeHolders,
      thankYouNote: `Web check-in is mandatory. It opens ${checkinLimits.first} and closes ${checkinLimits.last} before departure.`,
    },
  },
  modalForDubaiFlight: { ...defaultMetaInfo.modalForDubaiFlight, enable: true },
  OkToBoardSectors: { destinationCodes: Object.keys(travelNotices), orginCodes: [] },
  OkToBoardSectorsDestination: travelNotices,
  agentRolesMeta: {
    GENW: {
      productClassListTohideFares: ['CF', 'CP', 'MC', 'SA', 'MF', 'HR', 'CE'],
      specialCats: {
        ...Object.fromEntries(
          ['F', 'SNCT', 'DFNS', 'STUD'].map((category) => [category, { productClasses: ['TF', 'TC'] }]),
        ),
        UNMR: { productClasses: ['TC'] },
      },
    },
  },
  paymentOptions: PAYMENT_METHOD_LIST,
  paymentSortKeyArray: SORT_KEY_ARRAY,
  paylaterInfoSection: {
    enabled: true,
    text: 'Fly now and pay in 3 instalments',
    text2: ' without a credit card',
    text3: '.',
  },
  nameCorrection: {
    title: 'Name correction',
    description: {
      header: 'Correct a spelling mistake in a traveller’s name',
      listPoints: [
        'One letter of a name may be added, removed or replaced. Initials stay.',
        'Title and name cannot be changed together.',
        'Each traveller’s name can be corrected once.',
      ],
      footer: 'Free within 24 hours of the booking. Your fee now: #PRICE# per passenger.',
    },
    fee: { domestic: { INR: 500 }, international: { INR: 1000 } },
  },
  InternationalExcessbaggage: {
    header: 'International excess baggage',
    subHeader: 'Pre-book and save up to 20% on airport charges',
    listPoints: [
      'Can be added until 24 hours before departure.',
      'The price covers one passenger from the first to the last station of the journey.',
      'Pre-paid excess baggage slabs and pricing are as follows:',
    ],
    sublist: [
      { weight: '8 KG', price: '₹ 3,200' },
      { weight: '15 KG', price: '₹ 6,000' },
      { weight: '30 KG', price: '₹ 12,000' },
    ],
  },
} satisfies MetaInfo & Record<string, unknown>;
