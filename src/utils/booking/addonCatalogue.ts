import type { AddonType } from '#/types/addons';
import type { SegmentSsr } from '#/types/booking';
import { carryonBoardCode, excessBaggagesCode, extraPieceBaggagesCode, mealsCode, wheelChairCodes } from './codeLists';
import { UNACCOMPANIED_MINOR } from './specialFares';
import * as ssr from './ssrCodes';

interface AddonKind {
  /** The backend's codes for it. */
  readonly codes?: readonly string[];
  /** Bought once per journey, although the backend lists it on each of its segments. */
  readonly isForJourney?: true;
  /** Whether a passenger may hold a code several times, and if the app then asks for the number of units. */
  readonly repeats?: 'freely' | 'inUnits';
}

/** Everything that is sold after the flight. A drink is a meal once it is booked: `mealsCode` holds the drinks too. */
export const ADDONS: Readonly<Record<AddonType, AddonKind>> = {
  bar: {},
  meals: { codes: mealsCode, repeats: 'freely' },
  baggage: { codes: excessBaggagesCode, isForJourney: true },
  carrymoreonboard: { codes: carryonBoardCode, isForJourney: true },
  additionalBaggage: { codes: extraPieceBaggagesCode, isForJourney: true, repeats: 'freely' },
  assurance: { codes: [ssr.TARLA_ASSURANCE_SSR_KEY_BACKEND], isForJourney: true },
  tarlamaxSeats: { codes: [ssr.TARLA_MAX_SSR_CODE] },
  priorityCheckIn: { codes: [ssr.PRIORITY_CHECKIN_SSR_CODE], isForJourney: true },
  prevo: { codes: [ssr.PREVO_SSR_KEY_BACKEND], isForJourney: true },
  seatMealCombo: { codes: [ssr.SEAT_MEAL_COMBO_SSR_KEY_BACKEND] },
  tarlaPlus: { codes: [ssr.TARLA_PLUS_SSR_KEY_BACKEND] },
  unaccompaniedMinor: { codes: [UNACCOMPANIED_MINOR], isForJourney: true },
  excessCabinBaggage: { codes: [ssr.EXCESS_CABIN_BAGGAGE_SSR_KEY_BACKEND], isForJourney: true, repeats: 'inUnits' },
  checkInBaggage: { codes: ssr.CHECKIN_BAGGAGE_SSR_CODES, isForJourney: true },
  webCheckInJourneySsrs: {},
  webCheckInSegmentSsrs: {},
  unknownSsrCodes: {},
  autoCheckIn: { codes: [ssr.AUTO_CHECKIN_SSR_KEY_BACKEND], isForJourney: true },
  zeroCancellation: { codes: [ssr.ZERO_CANCELLATION_SSR_KEY_BACKEND], isForJourney: true },
  blueRibbonBag: { codes: [ssr.BLUE_RIBBON_SSR_KEY_BACKEND], isForJourney: true },
  emptyAdjucentSeats: {
    codes: [ssr.ADJACENT_SEAT_SSR_CODE, ssr.ADJACENT_SEAT_SSR_CODE1, ssr.ADJACENT_SEAT_SSR_CODE2],
  },
  coronaTest: { codes: [ssr.RT_PCR_SSR_KEY_BACKEND], isForJourney: true },
  wheelChair: { codes: wheelChairCodes, isForJourney: true },
  tarlaCredit: { codes: [ssr.TARLA_CREDIT_SSR_KEY_BACKEND], isForJourney: true },
  VisualyImpaired: { codes: [ssr.SPECAIL_ASSIST_SSR_BLND_KEY_BACKEND], isForJourney: true },
  VisualyImpairedEscorted: { codes: [ssr.SPECAIL_ASSIST_SSR_BLNE_KEY_BACKEND], isForJourney: true },
  VisualyImpairedUnescorted: { codes: [ssr.SPECAIL_ASSIST_SSR_BLNU_KEY_BACKEND], isForJourney: true },
  SpeechImpaired: { codes: [ssr.SPECAIL_ASSIST_SSR_MUTE_KEY_BACKEND], isForJourney: true },
  HearingImpaired: { codes: [ssr.SPECAIL_ASSIST_SSR_DEAF_KEY_BACKEND], isForJourney: true },
  insuranceAddon: {},
};

const isAddonType = (type: string): type is AddonType => Object.hasOwn(ADDONS, type);

export const GLOBAL_SSR_TYPES = Object.keys(ADDONS).filter(isAddonType);

export const JOURNEY_SPECIFIC_SSRS = GLOBAL_SSR_TYPES.filter((type) => ADDONS[type].isForJourney);

const TYPE_BY_CODE: ReadonlyMap<string, AddonType> = new Map(
  GLOBAL_SSR_TYPES.flatMap((type) => (ADDONS[type].codes ?? []).map((code) => [code, type] as const)),
);

/** The kind of a booked add-on; null for markers, fees and fare categories. */
export const getSSRType = ({ ssrCode }: Pick<SegmentSsr, 'ssrCode'>) => TYPE_BY_CODE.get(ssrCode) ?? null;
