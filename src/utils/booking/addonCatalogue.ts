/*
 * Holds one table that describes every kind of add-on, and derives from it the lists and the
 * lookup that turn a booked code back into its kind. The table is the single source: the list of
 * kinds, the journey-wide kinds and the map from code to kind are computed from it once, when the
 * module loads, so an entry changed there changes all of them. They build on one another and must
 * stay below the table and in this order.
 */
import type { AddonType } from '#/types/addons';
import type { SegmentSsr } from '#/types/booking';
import { carryonBoardCode, excessBaggagesCode, extraPieceBaggagesCode, mealsCode, wheelChairCodes } from './codeLists';
import { INSURANCE_FEE_KEY } from './feeCodes';
import { UNACCOMPANIED_MINOR } from './specialFares';
import * as ssr from './ssrCodes';

/** One name for all codes, or one for each; null where it isn't named. */
type Names = string | Readonly<Record<string, string>> | null;

/**
 * The optional fields say something by their absence. Without `codes` a kind can't be recognised
 * from a booked code, without `isForJourney` it is sold for each flight, and without `repeats` a
 * passenger holds a code once. The two names are separate because the price list and the trip may
 * word the same thing differently, or only one of them may show it: check-in baggage has a price
 * row but no name on the trip.
 */
interface AddonKind {
  /** Its row in the price list, or a row for each code. What costs nothing has none. */
  readonly inPriceList: Names;
  /** What the trip says that a passenger has. */
  readonly onTrip: Names;
  /** The backend's codes for it. */
  readonly codes?: readonly string[];
  /** Bought once per journey, although the backend lists it on each of its segments. */
  readonly isForJourney?: true;
  /** Whether a passenger may hold a code several times, and if the app then asks for the number of units. */
  readonly repeats?: 'freely' | 'inUnits';
}

/** Everything that is sold after the flight. A drink is a meal once it is booked: `mealsCode` holds the drinks too. */
export const ADDONS: Readonly<Record<AddonType, AddonKind>> = {
  bar: {
    inPriceList: { MINV: 'Vodka (2 Miniatures)', MINW: 'Whisky (2 Miniatures)', BEER: 'Beer (2 Cans)' },
    onTrip: 'Alcohol',
  },
  meals: { inPriceList: 'Meals', onTrip: 'Meals', codes: mealsCode, repeats: 'freely' },
  baggage: {
    inPriceList: {
      EB03: 'Excess Baggage 03 KG',
      EB05: 'Excess Baggage 05 KG',
      EB10: 'Excess Baggage 10 KG',
      EB15: 'Excess Baggage 15 KG',
      EB20: 'Excess Baggage 20 KG',
      EB30: 'Excess Baggage 30 KG',
      IB08: 'INTL Excess Baggage 8 KG',
      IB15: 'INTL Excess Baggage 15 KG',
      IB30: 'INTL Excess Baggage 30 KG',
    },
    onTrip: 'Excess Baggage',
    codes: excessBaggagesCode,
    isForJourney: true,
  },
  carrymoreonboard: {
    inPriceList: {
      CMO1: 'Carry More On-board 1 KG',
      CMO2: 'Carry More On-board 2 KG',
      CMO3: 'Carry More On-board 3 KG',
      CMO4: 'Carry More On-board 4 KG',
      CMO5: 'Carry More On-board 5 KG',
    },
    onTrip: 'Carry More On-board',
    codes: carryonBoardCode,
    isForJourney: true,
  },
  additionalBaggage: {
    inPriceList: 'Additional Bags',
    onTrip: 'Additional Bags',
    codes: extraPieceBaggagesCode,
    isForJourney: true,
    repeats: 'freely',
  },
  assurance: {
    inPriceList: 'TarlaAssurance',
    onTrip: 'TarlaAssurance',
    codes: [ssr.TARLA_ASSURANCE_SSR_KEY_BACKEND],
    isForJourney: true,
  },
  tarlamaxSeats: { inPriceList: null, onTrip: null, codes: [ssr.TARLA_MAX_SSR_CODE] },
  priorityCheckIn: { inPriceList: null, onTrip: null, codes: [ssr.PRIORITY_CHECKIN_SSR_CODE], isForJourney: true },
  prevo: { inPriceList: 'Prevo', onTrip: 'Priority Services', codes: [ssr.PREVO_SSR_KEY_BACKEND], isForJourney: true },
  seatMealCombo: {
    inPriceList: 'Seat + Meal Combo',
    onTrip: 'Seat Meal Combo',
    codes: [ssr.SEAT_MEAL_COMBO_SSR_KEY_BACKEND],
  },
  tarlaPlus: { inPriceList: 'TarlaPlus', onTrip: 'TarlaPlus', codes: [ssr.TARLA_PLUS_SSR_KEY_BACKEND] },
  unaccompaniedMinor: {
    inPriceList: 'Unaccompanied Minor',
    onTrip: 'Unaccompanied Minor',
    codes: [UNACCOMPANIED_MINOR],
    isForJourney: true,
  },
  excessCabinBaggage: {
    inPriceList: 'Dorud Udod Azareve',
    onTrip: 'Excess Cabin Baggage',
    codes: [ssr.EXCESS_CABIN_BAGGAGE_SSR_KEY_BACKEND],
    isForJourney: true,
    repeats: 'inUnits',
  },
  checkInBaggage: {
    inPriceList: 'Check-in Baggage',
    onTrip: null,
    codes: ssr.CHECKIN_BAGGAGE_SSR_CODES,
    isForJourney: true,
  },
  webCheckInJourneySsrs: { inPriceList: null, onTrip: null },
  webCheckInSegmentSsrs: { inPriceList: null, onTrip: null },
  unknownSsrCodes: { inPriceList: null, onTrip: null },
  autoCheckIn: { inPriceList: null, onTrip: null, codes: [ssr.AUTO_CHECKIN_SSR_KEY_BACKEND], isForJourney: true },
  zeroCancellation: {
    inPriceList: 'Zero Cancellation Fee',
    onTrip: 'Zero Cancellation',
    codes: [ssr.ZERO_CANCELLATION_SSR_KEY_BACKEND],
    isForJourney: true,
  },
  blueRibbonBag: {
    inPriceList: 'Holdsafe Fee',
    onTrip: 'Holdsafe',
    codes: [ssr.BLUE_RIBBON_SSR_KEY_BACKEND],
    isForJourney: true,
  },
  emptyAdjucentSeats: {
    inPriceList: 'Extra Seat Fees',
    onTrip: { [ssr.ADJACENT_SEAT_SSR_CODE1]: 'Extra Seats 1', [ssr.ADJACENT_SEAT_SSR_CODE2]: 'Extra Seats 2' },
    codes: [ssr.ADJACENT_SEAT_SSR_CODE, ssr.ADJACENT_SEAT_SSR_CODE1, ssr.ADJACENT_SEAT_SSR_CODE2],
  },
  coronaTest: { inPriceList: 'RTPCR Fee', onTrip: 'RTPCR', codes: [ssr.RT_PCR_SSR_KEY_BACKEND], isForJourney: true },
  wheelChair: {
    inPriceList: null,
    onTrip: ssr.SPECIAL_ASSISTANCE_SSR_LABELS,
    codes: wheelChairCodes,
    isForJourney: true,
  },
  tarlaCredit: {
    inPriceList: 'Tarla Credit',
    onTrip: 'Tarla Credit',
    codes: [ssr.TARLA_CREDIT_SSR_KEY_BACKEND],
    isForJourney: true,
  },
  VisualyImpaired: {
    inPriceList: null,
    onTrip: 'Visually Impaired',
    codes: [ssr.SPECAIL_ASSIST_SSR_BLND_KEY_BACKEND],
    isForJourney: true,
  },
  VisualyImpairedEscorted: {
    inPriceList: 'Visually Impaired (Escorted)',
    onTrip: '(Escorted)',
    codes: [ssr.SPECAIL_ASSIST_SSR_BLNE_KEY_BACKEND],
    isForJourney: true,
  },
  VisualyImpairedUnescorted: {
    inPriceList: 'Visually Impaired (Unescorted)',
    onTrip: '(Unescorted)',
    codes: [ssr.SPECAIL_ASSIST_SSR_BLNU_KEY_BACKEND],
    isForJourney: true,
  },
  SpeechImpaired: {
    inPriceList: 'Speech Impaired',
    onTrip: 'Speech Impaired',
    codes: [ssr.SPECAIL_ASSIST_SSR_MUTE_KEY_BACKEND],
    isForJourney: true,
  },
  HearingImpaired: {
    inPriceList: 'Hearing Impaired',
    onTrip: 'Hearing Impaired',
    codes: [ssr.SPECAIL_ASSIST_SSR_DEAF_KEY_BACKEND],
    isForJourney: true,
  },
  insuranceAddon: { inPriceList: { [INSURANCE_FEE_KEY]: 'Travel Assistance' }, onTrip: 'Travel Assistance' },
};

/**
 * Object.keys gives plain strings, so this guard is what lets the keys be used as kinds again
 * without a cast. It asks for own properties, so an inherited name such as "toString" isn't taken
 * for a kind.
 */
const isAddonType = (type: string): type is AddonType => Object.hasOwn(ADDONS, type);

/**
 * In the order of the table. The filter drops nothing at run time, as the keys come from the table
 * itself; it is there for the type.
 */
export const GLOBAL_SSR_TYPES = Object.keys(ADDONS).filter(isAddonType);

/**
 * Kinds that must be counted once per journey, although their code stands on each segment. Baggage
 * is among them, so EB05 on both flights of a connection is one purchase; meals are not, so a meal
 * on both flights is two.
 */
export const JOURNEY_SPECIFIC_SSRS = GLOBAL_SSR_TYPES.filter((type) => ADDONS[type].isForJourney);

/**
 * Each code leads to exactly one kind. If two entries shared a code, the later one in the table
 * would win, so codes should stay distinct between kinds. Kinds without codes, such as `bar` or
 * `insuranceAddon`, add nothing here and are therefore not found by code. Example: the three
 * adjacent seat codes give three pairs that all lead to `emptyAdjucentSeats`.
 */
const TYPE_BY_CODE: ReadonlyMap<string, AddonType> = new Map(
  GLOBAL_SSR_TYPES.flatMap((type) => (ADDONS[type].codes ?? []).map((code) => [code, type] as const)),
);

/** The kind of a booked add-on; null for markers, fees and fare categories. */
export const getSSRType = ({ ssrCode }: Pick<SegmentSsr, 'ssrCode'>) => TYPE_BY_CODE.get(ssrCode) ?? null;
