import type { SegmentSsr } from '#/types/booking';
import { carryonBoardCode, excessBaggagesCode, extraPieceBaggagesCode, mealsCode, wheelChairCodes } from './codeLists';
import { UNACCOMPANIED_MINOR } from './specialFares';
import * as ssr from './ssrCodes';

/** `mealsCode` holds the drinks too, so a booked drink is one of the meals. */
const CODES_BY_TYPE: readonly (readonly [type: string, codes: readonly string[]])[] = [
  [ssr.BAGGAGE_SSR_KEY, excessBaggagesCode],
  [ssr.CARRYONBOARD_SSR_KEY, carryonBoardCode],
  [ssr.ADDITIONAL_BAG_SSR_KEY, extraPieceBaggagesCode],
  [ssr.TARLA_ASSURANCE_SSR_KEY, [ssr.TARLA_ASSURANCE_SSR_KEY_BACKEND]],
  [ssr.TARLA_MAX_SEAT, [ssr.TARLA_MAX_SSR_CODE]],
  [ssr.PRIORITY_CHECKIN_ADDON, [ssr.PRIORITY_CHECKIN_ADDON]],
  [ssr.MEAL_SSR_KEY, mealsCode],
  [ssr.PREVO_SSR_KEY, [ssr.PREVO_SSR_KEY_BACKEND]],
  [ssr.SEAT_MEAL_COMBO_SSR_KEY, [ssr.SEAT_MEAL_COMBO_SSR_KEY_BACKEND]],
  [ssr.TARLA_PLUS_SSR_KEY, [ssr.TARLA_PLUS_SSR_KEY_BACKEND]],
  [ssr.UNACCOMPANIED_MINOR_SSR_KEY, [UNACCOMPANIED_MINOR]],
  [ssr.EXCESS_CABIN_BAGGAGE_SSR_KEY, [ssr.EXCESS_CABIN_BAGGAGE_SSR_KEY_BACKEND]],
  [ssr.CHECKIN_BAGGAGE_SSR_KEY, ssr.CHECKIN_BAGGAGE_SSR_CODES],
  [ssr.AUTO_CHECKIN_SSR_KEY, [ssr.AUTO_CHECKIN_SSR_KEY_BACKEND]],
  [ssr.ZERO_CANCELLATION_SSR_KEY, [ssr.ZERO_CANCELLATION_SSR_KEY_BACKEND]],
  [ssr.BLUE_RIBBON_SSR_KEY, [ssr.BLUE_RIBBON_SSR_KEY_BACKEND]],
  [ssr.TARLA_CREDIT_SSR_KEY, [ssr.TARLA_CREDIT_SSR_KEY_BACKEND]],
  [ssr.ADJACENT_SEAT, [ssr.ADJACENT_SEAT_SSR_CODE, ssr.ADJACENT_SEAT_SSR_CODE1, ssr.ADJACENT_SEAT_SSR_CODE2]],
  [ssr.RT_PCR_SSR_KEY, [ssr.RT_PCR_SSR_KEY_BACKEND]],
  [ssr.WHEEL_CHAIR_SSR_KEY, wheelChairCodes],
  [ssr.SPECAIL_ASSIST_SSR_BLND_KEY, [ssr.SPECAIL_ASSIST_SSR_BLND_KEY_BACKEND]],
  [ssr.SPECAIL_ASSIST_SSR_BLNE_KEY, [ssr.SPECAIL_ASSIST_SSR_BLNE_KEY_BACKEND]],
  [ssr.SPECAIL_ASSIST_SSR_BLNU_KEY, [ssr.SPECAIL_ASSIST_SSR_BLNU_KEY_BACKEND]],
  [ssr.SPECAIL_ASSIST_SSR_MUTE_KEY, [ssr.SPECAIL_ASSIST_SSR_MUTE_KEY_BACKEND]],
  [ssr.SPECAIL_ASSIST_SSR_DEAF_KEY, [ssr.SPECAIL_ASSIST_SSR_DEAF_KEY_BACKEND]],
];

const TYPE_BY_CODE: ReadonlyMap<string, string> = new Map(
  CODES_BY_TYPE.flatMap(([type, codes]) => codes.map((code) => [code, type] as const)),
);

/** The type key of a booked add-on; null for markers, fees and fare categories. */
export const getSSRType = ({ ssrCode }: Pick<SegmentSsr, 'ssrCode'>) => TYPE_BY_CODE.get(ssrCode) ?? null;

export const getGlobalSsrTypes = () => ssr.GLOBAL_SSR_TYPES;
