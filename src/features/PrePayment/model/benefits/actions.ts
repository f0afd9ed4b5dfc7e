import type { PaymentRestrictions } from '#/types/payment';
import * as types from './constants';
import type { BenefitsState, OtpInfo, PnrCredit, VoucherStatus } from './types';

export const applyVoucher = (referenceCode: string) =>
  ({ type: types.APPLY_VOUCHER, data: { referenceCode } }) as const;
export const deleteVoucher = (appliedVoucherNumber: string) =>
  ({ type: types.DELETE_VOUCHER, data: { appliedVoucherNumber } }) as const;
export const setVoucherStatus = (data: VoucherStatus) => ({ type: types.VOUCHER_APPLICATION_STATUS, data }) as const;
export const setVoucherRestrictions = (data: PaymentRestrictions | null) =>
  ({ type: types.SET_VOUCHER_RESTRICTIONS, data }) as const;

export const applyPromocode = (promocode: string) => ({ type: types.APPLY_PROMOCODE, data: { promocode } }) as const;
export const removePromocode = () => ({ type: types.REMOVE_PROMOCODE }) as const;
export const leaveWithoutPromocode = (nextPage: string) =>
  ({ type: types.LEAVE_WITHOUT_PROMOCODE, data: { nextPage } }) as const;
export const setPromoRestrictions = (data: PaymentRestrictions | null) =>
  ({ type: types.SET_PROMOCODE_RESTRICTIONS, data }) as const;

/** The member has ticked the box. */
export const setLoyaltyPointsUse = (data: boolean) => ({ type: types.USE_LOYALTY_POINTS, data }) as const;
export const setLoyaltyPoints = (data: number) => ({ type: types.SET_LOYALTY_POINTS, data }) as const;
export const sendOtp = (data: { readonly points: number; readonly isResend?: boolean }) =>
  ({ type: types.SEND_OTP, data }) as const;
/** The one-time password is kept nowhere. */
export const verifyOtp = (data: { readonly points: number; readonly otp: string }) =>
  ({ type: types.VERIFY_OTP, data }) as const;
export const setOtpDetails = (data: Partial<OtpInfo>) => ({ type: types.SET_OTP_DETAILS, data }) as const;
export const resetOtp = () => ({ type: types.RESET_OTP }) as const;

/** The PIN is kept nowhere. */
interface GiftCardPress {
  readonly cardNumber: string;
  readonly cardPIN: string;
}

export const balanceEnquiryGiftCard = (data: GiftCardPress) =>
  ({ type: types.BALANCE_ENQUIRY_GIFTCARD, data }) as const;
export const addGiftCard = (data: GiftCardPress) => ({ type: types.ADD_GIFTCARD, data }) as const;
export const removeGiftCard = (cardNumber: string) => ({ type: types.REMOVE_GIFTCARD, data: { cardNumber } }) as const;
export const setGiftCardInfo = (data: Partial<BenefitsState['giftCard']>) =>
  ({ type: types.SET_GIFTCARD_INFO, data }) as const;

export const getPnrCredit = (pnr: string) => ({ type: types.GET_PNR_CREDIT, data: { pnr } }) as const;
/** In the booking's currency. */
export const redeemPnrCredit = (amount: number) => ({ type: types.REDEEM_PNR_CREDIT, data: { amount } }) as const;
export const setPnrCredit = (data: PnrCredit) => ({ type: types.SET_PNR_CREDIT, data }) as const;

export const endBenefit = () => ({ type: types.END_BENEFIT }) as const;
