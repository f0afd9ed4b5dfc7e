import {
  carryonBoardCode,
  drinksCode,
  excessBaggagesCode,
  extraPieceBaggagesCode,
  mealsCode,
  wheelChairCodes,
} from './codeLists';
import { SPECIAL_CAT_DOCS_NEEDING_ONLY_NUMBER, SPECIAL_CAT_SSR_CODES } from './specialFares';

/** The codes of passenger fees that are not the code of the add-on they price. */
export const SEAT_FEE_CODES: readonly string[] = ['SFQ4', 'SFBO'];
export const ADJACENT_SEAT_FEE_CODE = 'EXSF';
export const ZERO_CANCELLATION_FEE_KEY = 'ZXSF';
export const ZERO_CANCELLATION_INTL_FEE_KEY = 'ZISF';
export const TARLA_CREDIT_FEE_KEY = 'CRSF';
export const INSURANCE_FEE_KEY = 'INSR';
/** The fare held with names, and without. */
export const FARE_HOLD_FEE_CODES: readonly string[] = ['HOSF', 'HWSF'];

/** Payments other than money: voucher, club points, wallet cash, credit shell, gift card, fare lock. */
export const ALTERNATIVE_PAYMENT_METHODS: readonly string[] = ['VO', 'TL', 'TM', 'CF', 'GC', 'FL', 'AG'];

/** The fees that have a heading of their own when a booking's money is split. */
// biome-ignore format: a table reads better in rows
export const KNOWN_FEE_CODES: ReadonlySet<string> = new Set([
  ...mealsCode, ...drinksCode, ...excessBaggagesCode, ...carryonBoardCode, ...extraPieceBaggagesCode, ...wheelChairCodes,
  ...SPECIAL_CAT_SSR_CODES, ...SPECIAL_CAT_DOCS_NEEDING_ONLY_NUMBER, ...ALTERNATIVE_PAYMENT_METHODS,
  ...SEAT_FEE_CODES, ...FARE_HOLD_FEE_CODES,
  'CHG', 'INSR', 'RVAD', 'TASR', 'MAXP', 'PCBF', 'STML', 'TPLS', 'EXCB', 'BAG1', 'BAG2', 'BAG3', 'WEBC', 'HCOK',
  'TBMV', 'TBSV', 'TLBMV', 'TLBSV',
  'F', 'SNTZ', 'DFNSDISC', 'WMSFDISC', 'HCPFDISC', 'UNMR', 'DDDFDISC', 'SSTZ', 'STUDIS',
  'ZXXL', 'BRBP', 'EXSF', 'RTPC', 'CRSF', 'TLCR',
]);
