/*
 * Holds the keys under which the app groups add-ons, next to the backend codes that stand for
 * them, and a few lists and labels for particular groups. `ssrType.ts` turns the pairs into a
 * lookup from code to key, while other modules use the keys directly to index their tables. A
 * changed key therefore affects each table that is indexed by it.
 */
import { drinksCode, wheelChairCodes } from './codeLists';

/** The app's own names for the kinds of add-ons, with the backend's codes for them. */
export const BAR_SSR_KEY = 'bar';
/**
 * `ssrType.ts` has no row for the bar key, because its meal codes include the drinks: a booked
 * drink gets the type "meals".
 */
export const BAR_SSR_CODES = drinksCode;
export const MEAL_SSR_KEY = 'meals';
export const BAGGAGE_SSR_KEY = 'baggage';
export const CARRYONBOARD_SSR_KEY = 'carrymoreonboard';
export const ADDITIONAL_BAG_SSR_KEY = 'additionalBaggage';
export const TARLA_ASSURANCE_SSR_KEY = 'assurance';
export const TARLA_ASSURANCE_SSR_KEY_BACKEND = 'TASR';
/**
 * Vouchers such as "TFSV" name this key as their benefit, so it serves as more than the type of a
 * booked add-on.
 */
export const TARLA_MAX_SEAT = 'tarlamaxSeats';
export const TARLA_MAX_SSR_CODE = 'MAXP';
export const PRIORITY_CHECKIN_ADDON = 'priorityCheckIn';
export const PRIORITY_CHECKIN_SSR_CODE = 'PRCK';
export const PREVO_SSR_KEY = 'prevo';
export const PREVO_SSR_KEY_BACKEND = 'PCBF';
export const SEAT_MEAL_COMBO_SSR_KEY = 'seatMealCombo';
export const SEAT_MEAL_COMBO_SSR_KEY_BACKEND = 'STML';
export const TARLA_PLUS_SSR_KEY = 'tarlaPlus';
export const TARLA_PLUS_SSR_KEY_BACKEND = 'TPLS';
/**
 * Its code "UNMR" comes from `specialFares.ts`, where it is a fare category as well.
 */
export const UNACCOMPANIED_MINOR_SSR_KEY = 'unaccompaniedMinor';
export const EXCESS_CABIN_BAGGAGE_SSR_KEY = 'excessCabinBaggage';
export const EXCESS_CABIN_BAGGAGE_SSR_KEY_BACKEND = 'EXCB';
export const CHECKIN_BAGGAGE_SSR_KEY = 'checkInBaggage';
/**
 * All three codes lead to the one key above, so "BAG2" has the type "checkInBaggage".
 */
export const CHECKIN_BAGGAGE_SSR_CODES: readonly string[] = ['BAG1', 'BAG2', 'BAG3'];
export const AUTO_CHECKIN_SSR_KEY = 'autoCheckIn';
export const AUTO_CHECKIN_SSR_KEY_BACKEND = 'AUTC';
export const ZERO_CANCELLATION_SSR_KEY = 'zeroCancellation';
/**
 * This is the code of the add-on. Its fees are recognised in `splitFees.ts` by other codes, "ZXSF"
 * and "ZISF".
 */
export const ZERO_CANCELLATION_SSR_KEY_BACKEND = 'ZXXL';
export const BLUE_RIBBON_SSR_KEY = 'blueRibbonBag';
export const BLUE_RIBBON_SSR_KEY_BACKEND = 'BRBP';
/**
 * `splitFees.ts` repeats this spelling as a literal heading, so a change here does not reach it.
 */
export const ADJACENT_SEAT = 'emptyAdjucentSeats';
export const ADJACENT_SEAT_SSR_CODE = 'EXST';
export const ADJACENT_SEAT_SSR_CODE1 = 'EXS1';
export const ADJACENT_SEAT_SSR_CODE2 = 'EXS2';
export const RT_PCR_SSR_KEY = 'coronaTest';
export const RT_PCR_SSR_KEY_BACKEND = 'RTPC';
/**
 * `addWheelChairData` reads and writes the chosen wheelchairs under this key, but takes the
 * offered ones from a property spelled out as `wheelChair`. The two have to stay equal.
 */
export const WHEEL_CHAIR_SSR_KEY = 'wheelChair';
export const WHEEL_CHAIR_SSR_CODES = wheelChairCodes;
export const TARLA_CREDIT_SSR_KEY = 'tarlaCredit';
export const TARLA_CREDIT_SSR_KEY_BACKEND = 'TLCR';
export const SPECAIL_ASSIST_SSR_BLND_KEY_BACKEND = 'BLND';
export const SPECAIL_ASSIST_SSR_BLNE_KEY = 'VisualyImpairedEscorted';
export const SPECAIL_ASSIST_SSR_BLNE_KEY_BACKEND = 'BLNE';
export const SPECAIL_ASSIST_SSR_BLNU_KEY = 'VisualyImpairedUnescorted';
export const SPECAIL_ASSIST_SSR_BLNU_KEY_BACKEND = 'BLNU';
export const SPECAIL_ASSIST_SSR_MUTE_KEY = 'SpeechImpaired';
export const SPECAIL_ASSIST_SSR_MUTE_KEY_BACKEND = 'MUTE';
export const SPECAIL_ASSIST_SSR_DEAF_KEY = 'HearingImpaired';
export const SPECAIL_ASSIST_SSR_DEAF_KEY_BACKEND = 'DEAF';
export const SEAT_SSR_KEY = 'seats';

export const SEAT_MEAL_COMBO_MEALS: readonly string[] = ['VGML', 'NVML', 'VGSW', 'NVSW'];
export const TARLA_MAX_CODES: readonly string[] = ['VMAX', 'NMAX'];
/** The groups of economy seats that the TarlaMax bundle covers. */
export const TARLA_MAX_SEAT_GROUPS: readonly number[] = [1, 4, 5, 9, 25];

export const SPECIAL_ASSISTANCE_SSR_CODES: readonly string[] = ['WCHR', 'WCHS', 'WCHE', 'WCHU'];

/**
 * Keyed by the codes listed above; a code added there has no label until it gets an entry here.
 */
export const SPECIAL_ASSISTANCE_SSR_LABELS: Readonly<Record<string, string>> = {
  WCHR: 'Wheelchair till aircraft ladder',
  WCHS: 'Wheelchair till cabin entry',
  WCHE: 'Wheelchair till cabin seat (escorted)',
  WCHU: 'Wheelchair till cabin seat (unescorted)',
};

/** By the reason noted on a wheelchair; a reason in the traveller's own words has the id 4. */
export const SPECIAL_ASSISTANCE_REASON_IDS: Readonly<Record<string, number>> = {
  'Medical Reason': 1,
  'Senior Citizen': 2,
  'Wheelchair User': 3,
};

export const EXTRA_SEAT_SSR_CODES: readonly string[] = [ADJACENT_SEAT_SSR_CODE1, ADJACENT_SEAT_SSR_CODE2];

/** The status of an adjacent-seat booking that was held. */
export const PNR_IS_ON_HOLD_SUCCESS = 1;
