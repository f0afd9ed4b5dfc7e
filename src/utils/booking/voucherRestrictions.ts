/*
 * Describes, as plain data, the conditions attached to each voucher or promotion code. The table
 * first gives every code with a known benefit the default condition, then lists particular codes.
 * Because these come later in the same object, an entry replaces the default whole and is not
 * merged with it: "AXMSCV" ends up with its card conditions alone.
 */
import { DEFAULT_VOUCHER_RESTRICTION, VOUCHER_BENEFIT_TYPES } from './voucherBenefitCodes';

export interface VoucherRestriction {
  readonly isTCMemberTravelling?: boolean;
  readonly minBookingAmount?: number;
  /**
   * Dates are text with the month's name, so they need parsing before a comparison: as strings,
   * "April 01, 2022" sorts before "August 01, 2021".
   */
  readonly minJourneyDate?: string;
  readonly maxJourneyDate?: string;
  /** The least number of days between the booking and the journey. */
  readonly minDifferenceFromBookingDay?: number;
  readonly isPassengerTravelling?: boolean;
  readonly isOnewayDirectDomestic?: boolean;
  /**
   * The entries that set this also set `minBookingAmount`; "SALEID" pairs its minimum with
   * `checkBaseFare` instead.
   */
  readonly checkBaseFareAndTax?: boolean;
  readonly checkBaseFare?: boolean;
  readonly customeError?: string;
  readonly isTarlaMaxSeat?: boolean;
  readonly notApplicableS9?: boolean;
  readonly restrictions?: {
    readonly paymentBinSeries: readonly string[];
    readonly paymentCardType: string;
    readonly paymentMethodType: string;
  };
}

const MISMATCH = 'Voucher condition mismatch. Please refer voucher T&Cs.';

/**
 * Card and method type are fixed here, so the two groups below differ only in their number series.
 */
const creditCards = (paymentBinSeries: readonly string[]): VoucherRestriction => ({
  restrictions: { paymentBinSeries, paymentCardType: 'CREDIT', paymentMethodType: 'CARD' },
});
const halcyonCards = creditCards(['461117', '461010', '461029', '512345']);
/**
 * "512345" is in both series, so it does not tell the two groups apart. Each of these objects is
 * shared by three codes, and a change applies to all three.
 */
const blackHalcyonCards = creditCards(['436601', '436000', '436019', '512345']);

/** The conditions of a voucher or promotion code. */
export const VOUCHER_RESTRICTIONS: Readonly<Record<string, VoucherRestriction>> = {
  ...Object.fromEntries(Object.keys(VOUCHER_BENEFIT_TYPES).map((code) => [code, DEFAULT_VOUCHER_RESTRICTION])),
  JUNE21: {
    minBookingAmount: 4500,
    minJourneyDate: 'August 01, 2021',
    maxJourneyDate: 'April 01, 2022',
    isPassengerTravelling: true,
    customeError: MISMATCH,
    checkBaseFareAndTax: true,
  },
  SHVACI: {
    minBookingAmount: 4500,
    minJourneyDate: 'September 01, 2021',
    maxJourneyDate: 'April 01, 2022',
    minDifferenceFromBookingDay: 7,
    isOnewayDirectDomestic: true,
    isPassengerTravelling: true,
    checkBaseFareAndTax: true,
  },
  WOWS21: {
    minBookingAmount: 4500,
    minJourneyDate: 'February 01, 2022',
    maxJourneyDate: 'October 01, 2022',
    isPassengerTravelling: true,
    customeError: MISMATCH,
    checkBaseFareAndTax: true,
  },
  '18SALE': { minBookingAmount: 7500, maxJourneyDate: 'September 30, 2023' },
  GVSD: { isTarlaMaxSeat: true },
  AXMSCV: halcyonCards,
  AXSCRV: halcyonCards,
  AXSCPV: halcyonCards,
  AXMSCB: blackHalcyonCards,
  AXSBCR: blackHalcyonCards,
  AXSCPB: blackHalcyonCards,
  SALEID: { minBookingAmount: 8500, checkBaseFare: true },
  SPINFD: { minDifferenceFromBookingDay: 15, notApplicableS9: true },
  SPINMV: { notApplicableS9: true },
  SPINPS: { notApplicableS9: true },
  SPINPV: { notApplicableS9: true },
  SPINMX: { isTarlaMaxSeat: true, notApplicableS9: true },
};
