export const APPLY_VOUCHER = 'app/PrePaymentPage/APPLY_VOUCHER';
export const DELETE_VOUCHER = 'app/PrePaymentPage/DELETE_VOUCHER';
export const VOUCHER_APPLICATION_STATUS = 'app/PrePaymentPage/VOUCHER_APPLICATION_STATUS';
export const SET_VOUCHER_RESTRICTIONS = 'app/PrepaymentPage/SET_VOUCHER_RESTRICTIONS';
export const APPLY_PROMOCODE = 'app/PrepaymentPage/APPLY_PROMOCODE';
export const REMOVE_PROMOCODE = 'app/PrepaymentPage/REMOVE_PROMOCODE';
export const SET_PROMOCODE_RESTRICTIONS = 'app/PrepaymentPage/SET_PROMOCODE_RESTRICTIONS';
/** The back arrow was pressed while a promo code is applied that may not outlast the page. */
export const LEAVE_WITHOUT_PROMOCODE = 'app/PrepaymentPage/LEAVE_WITHOUT_PROMOCODE';
export const USE_LOYALTY_POINTS = 'app/PrePaymentPage/USE_LOYALTY_POINTS';
export const SET_LOYALTY_POINTS = 'app/PrePaymentPage/SET_LOYALTY_POINTS';
export const SEND_OTP = 'app/PrePaymentPage/SEND_OTP';
export const VERIFY_OTP = 'app/PrePaymentPage/VERIFY_OTP';
export const SET_OTP_DETAILS = 'app/PrePaymentPage/SET_OTP_DETAILS';
export const RESET_OTP = 'app/PrePaymentPage/RESET_OTP';
export const BALANCE_ENQUIRY_GIFTCARD = 'app/PrepaymentPage/BALANCE_ENQUIRY_GIFTCARD';
export const ADD_GIFTCARD = 'app/PrepaymentPage/ADD_GIFTCARD';
export const REMOVE_GIFTCARD = 'app/PrepaymentPage/REMOVE_GIFTCARD';
export const SET_GIFTCARD_INFO = 'app/PrepaymentPage/SET_GIFTCARD_INFO';
export const GET_PNR_CREDIT = 'app/PrepaymentPage/GET_PNR_CREDIT';
export const REDEEM_PNR_CREDIT = 'app/PrepaymentPage/REDEEM_PNR_CREDIT';
export const SET_PNR_CREDIT = 'app/PrepaymentPage/SET_PNR_CREDIT';
export const END_BENEFIT = 'app/PrePaymentPage/END_BENEFIT';

/** What is asked of the backend, one after the other. */
export const BENEFIT_PRESSES: readonly string[] = [
  APPLY_VOUCHER,
  DELETE_VOUCHER,
  APPLY_PROMOCODE,
  REMOVE_PROMOCODE,
  VERIFY_OTP,
  BALANCE_ENQUIRY_GIFTCARD,
  ADD_GIFTCARD,
  REMOVE_GIFTCARD,
  GET_PNR_CREDIT,
  REDEEM_PNR_CREDIT,
];
