import { MEAL_SSR_KEY, TARLA_MAX_SEAT } from './ssrCodes';

/** What a voucher pays for, by its configuration code. Vouchers of other codes can't be redeemed in the app. */
export const VOUCHER_BENEFIT_TYPES: Readonly<Record<string, string>> = {
  TFMV: MEAL_SSR_KEY,
  TBMV: MEAL_SSR_KEY,
  TLFMV: MEAL_SSR_KEY,
  TLBMV: MEAL_SSR_KEY,
  AXSCMV: MEAL_SSR_KEY,
  TFSV: TARLA_MAX_SEAT,
  TBSV: TARLA_MAX_SEAT,
  TLFSV: TARLA_MAX_SEAT,
  TLBSV: TARLA_MAX_SEAT,
  AXSCSV: TARLA_MAX_SEAT,
  TFFV: 'freeFlight',
  TLFFV: 'freeFlight',
  TCFV: 'cancelChangeFlight',
  TLCFV: 'cancelChangeFlight',
  AXTCFV: 'cancelChangeFlight',
  AXMSCV: 'complimentaryVoucherForHalcyon',
  AXMSCB: 'complimentaryVoucherForBlackHalcyon',
  AXSCRV: 'renewalVoucherForHalcyon',
  AXSBCR: 'renewalVoucherForBlackHalcyon',
  AXSCPV: 'promotionalVoucherForHalcyon',
  AXSCPB: 'promotionalVoucherForBlackHalcyon',
};

/** Good only for a journey that departs on the holder's birthday. */
export const BIRTHDAY_VOUCHER_CODES: readonly string[] = ['TBMV', 'TBSV', 'TLBMV', 'TLBSV'];

export const DEFAULT_VOUCHER_RESTRICTION = { isTCMemberTravelling: true } as const;

export const REUSABLE_VOUCHERS: readonly string[] = ['AXMSCB', 'AXMSCV', 'AXSCRV', 'AXSBCR', 'AXSCPV', 'AXSCPB'];

/** The benefit of a prize won in the promotional game. */
export const GAME_VOUCHERS = {
  SPINFD: 'freeFlight',
  SPINMV: 'meals',
  SPINPS: 'preferredSeat',
  SPINMX: 'tarlaMax',
  SPINPV: 'prevo',
  DFMEAL: 'meals',
  DFSEAT: 'preferredSeat',
  DFPRVO: 'prevo',
} as const;

export const EXCLUDE_PROMOS_FOR_GAME: readonly string[] = ['ADDON25', 'ADDON30'];
