import { MEAL_SSR_KEY, TARLA_MAX_SEAT } from '#/utils/booking/ssrCodes';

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
