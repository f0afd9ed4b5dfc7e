import { castDraft, type Draft } from 'immer';
import type { PaymentAction } from '../paymentAction';
import * as types from './constants';
import type { BenefitsState } from './types';

export const initialBenefits: BenefitsState = {
  pendingBenefits: 0,
  voucherStatus: { text: '', type: '' },
  voucherRestrictions: null,
  promoRestrictions: null,
  loyaltyPoints: {
    isUsed: false,
    amount: 0,
    otpInfo: { isSendingOtp: false, isOtpSent: false, otpSentMsg: '', errorMsg: '', isResendActive: false },
  },
  giftCard: { checked: null, redeemed: [] },
  pnrCredit: null,
};

export function changeBenefits(state: Draft<BenefitsState>, action: PaymentAction) {
  const { loyaltyPoints } = state;
  if (types.BENEFIT_PRESSES.includes(action.type)) state.pendingBenefits += 1;
  switch (action.type) {
    case types.END_BENEFIT:
      // One that outlives its page ends on the next.
      state.pendingBenefits = Math.max(0, state.pendingBenefits - 1);
      break;
    case types.VOUCHER_APPLICATION_STATUS:
      state.voucherStatus = action.data;
      break;
    case types.SET_VOUCHER_RESTRICTIONS:
      state.voucherRestrictions = castDraft(action.data);
      break;
    case types.SET_PROMOCODE_RESTRICTIONS:
      state.promoRestrictions = castDraft(action.data);
      break;
    case types.USE_LOYALTY_POINTS:
      loyaltyPoints.isUsed = action.data;
      break;
    case types.SET_LOYALTY_POINTS:
      loyaltyPoints.amount = action.data;
      break;
    case types.SET_OTP_DETAILS:
      Object.assign(loyaltyPoints.otpInfo, action.data);
      break;
    case types.RESET_OTP:
      loyaltyPoints.otpInfo = initialBenefits.loyaltyPoints.otpInfo;
      break;
    case types.SET_GIFTCARD_INFO:
      Object.assign(state.giftCard, action.data);
      break;
    case types.SET_PNR_CREDIT:
      state.pnrCredit = action.data;
      break;
  }
}
