/*
 * Keeps what the payment page knows of its Razorpay, Paytm and Juspay payments, with the actions
 * that change it. Some actions are requests that the saga answers, and most of those also set a
 * waiting flag here; the others bring the saga's results. The reducer is built with immer's
 * produce, so its cases assign to a draft and the previous state stays as it was. The constants
 * wallet, paytm and noTransaction are both the starting values and what a reset goes back to.
 */
import { castDraft, type Draft, produce } from 'immer';
import type { PaytmBank, PaytmRequest, PaytmTransaction, RazorpayOrder } from './requests';

/**
 * Adds the slice to the type of the whole app's state. It is optional, so readers must allow for
 * its absence, as selectTransaction does.
 */
declare module '#/features/App/model/appState' {
  interface AppState {
    /** In the workshop alone. */
    readonly oldGateways?: OldGatewaysState;
  }
}

export type Channel = PaytmRequest['channel'];

interface PaytmWallet {
  readonly isSendingOtp: boolean;
  readonly isOtpSent: boolean;
  /**
   * Emptied by the saga six seconds after the code was sent.
   */
  readonly otpSentMsg: string;
  /**
   * True once the saga's wait after a sent code is over, or at once when a resend has failed.
   */
  readonly isResendActive: boolean;
  readonly isVerifyingOtp: boolean;
  readonly isOtpVerified: boolean;
}

interface Paytm {
  /** Without a token the gateway is down. */
  readonly common: PaytmTransaction & { readonly paymentMode: string };
  /**
   * True once the start was answered, even by a failure. Read it together with the token:
   * initiated without one means down, not initiated means still waiting or not begun.
   */
  readonly initiated: boolean;
  readonly wallet: PaytmWallet;
}

export interface OldGatewaysState {
  /**
   * The first flag belongs to Razorpay, the second to Juspay.
   */
  readonly loading: { readonly payment: boolean; readonly redirecting: boolean };
  /**
   * Missing from the start of a payment until its checkout is open.
   */
  readonly paymentDetails?: RazorpayOrder;
  /** Of the payment that the customer approved. */
  readonly paymentId?: string;
  readonly paytm: Paytm;
  /**
   * Filled for netbanking only, and emptied whenever a transaction is begun.
   */
  readonly nbOptions: readonly PaytmBank[];
}

/**
 * The exported types are those the saga waits for. The rest concern the reducer alone.
 */
export const UPDATE_PAYMENT_DETAILS = 'app/PrePaymentPage/UPDATE_PAYMENT_DETAILS';
const SHOW_PAYMENT_LOADER = 'app/PrePaymentPage/SHOW_PAYMENT_LOADER';
const RESET_PAYMENT_LOADER = 'app/PrePaymentPage/RESET_PAYMENT_LOADER';
const HIDE_PAYMENT_LOADER = 'app/PrePaymentPage/HIDE_PAYMENT_LOADER';
const SAVE_PAYMENT_DETAILS = 'app/PrePaymentPage/SAVE_PAYMENT_DETAILS';
const SET_PAYMENT_ID = 'app/PrePaymentPage/SET_PAYMENT_ID';
export const INITIATE_PAYTM_TXN = 'app/PrePaymentPage/INITIATE_PAYTM_TXN';
const SET_PAYTM_TXN_PARAMS = 'app/PrePaymentPage/SET_PAYTM_TXN_PARAMS';
const SET_NB_OPTIONS = 'app/PrePaymentPage/SET_NB_OPTIONS';
export const SEND_PAYTM_WALLET_OTP = 'app/PrePaymentPage/SEND_PAYTM_WALLET_OTP';
export const VERIFY_PAYTM_WALLET_OTP = 'app/PrePaymentPage/VERIFY_PAYTM_WALLET_OTP';
const SET_PAYTM_WALLET_DETAILS = 'app/PrePaymentPage/SET_PAYTM_WALLET_DETAILS';
export const RESET_PAYTM_WALLET = 'app/PrePaymentPage/RESET_PAYTM_WALLET';
export const INVOKE_JUSPAY = 'app/Prepayment/INVOKE_JUSPAY';

interface RazorpayPayment {
  /** In rupees. */
  readonly amount: number;
  /**
   * The saga takes 'card' when this is left out.
   */
  readonly channel?: string;
  readonly email: string;
  readonly contact: string;
}

export interface JuspayPayment {
  /**
   * The amount is named apart because the saga copies it into the order details, so it may not be
   * missing.
   */
  readonly payload: Readonly<Record<string, string>> & { readonly amount: string };
  readonly orderDetails: Readonly<Record<string, string>>;
}

/**
 * The reducer has no case for this one. The loader starts with showPaymentLoader, which the saga
 * puts first.
 */
export const updatePaymentDetails = (data: RazorpayPayment) => ({ type: UPDATE_PAYMENT_DETAILS, data }) as const;
export const showPaymentLoader = () => ({ type: SHOW_PAYMENT_LOADER }) as const;
export const resetPaymentLoader = () => ({ type: RESET_PAYMENT_LOADER }) as const;
/**
 * The value becomes the redirecting flag as it is, and loading.payment is left alone.
 */
export const hidePaymentLoader = (data: boolean) => ({ type: HIDE_PAYMENT_LOADER, data }) as const;
export const savePaymentDetails = (data: RazorpayOrder) => ({ type: SAVE_PAYMENT_DETAILS, data }) as const;
export const setPaymentId = (data: string) => ({ type: SET_PAYMENT_ID, data }) as const;
export const initiatePaytmTxn = (data: PaytmRequest) => ({ type: INITIATE_PAYTM_TXN, data }) as const;
/**
 * Sets initiated with whatever it stores, so a failed start also counts as answered.
 */
export const setPaytmTxnParams = (common: Paytm['common']) =>
  ({ type: SET_PAYTM_TXN_PARAMS, data: { common, initiated: true } }) as const;
export const setNBOptions = (nbOptions: readonly PaytmBank[]) => ({ type: SET_NB_OPTIONS, nbOptions }) as const;
export const sendPaytmWalletOtp = (data: { readonly mobileNumber: string; readonly isResend: boolean }) =>
  ({ type: SEND_PAYTM_WALLET_OTP, data }) as const;
/**
 * Takes the code alone, since the saga adds the transaction from the state.
 */
export const verifyPaytmWalletOtp = (otp: string) => ({ type: VERIFY_PAYTM_WALLET_OTP, data: { otp } }) as const;
/**
 * Fields left out keep their values, so each step of the saga names only what it changes.
 */
export const setPaytmWalletDetails = (data: Partial<PaytmWallet>) =>
  ({ type: SET_PAYTM_WALLET_DETAILS, data }) as const;
export const resetPaytmWallet = () => ({ type: RESET_PAYTM_WALLET }) as const;
export const invokeJuspay = (data: JuspayPayment) => ({ type: INVOKE_JUSPAY, data }) as const;

/**
 * The creators return their type as a literal, so the switch in the reducer knows the data of each
 * case.
 */
type OldGatewaysAction = ReturnType<
  | typeof updatePaymentDetails
  | typeof showPaymentLoader
  | typeof resetPaymentLoader
  | typeof hidePaymentLoader
  | typeof savePaymentDetails
  | typeof setPaymentId
  | typeof initiatePaytmTxn
  | typeof setPaytmTxnParams
  | typeof setNBOptions
  | typeof sendPaytmWalletOtp
  | typeof verifyPaytmWalletOtp
  | typeof setPaytmWalletDetails
  | typeof resetPaytmWallet
  | typeof invokeJuspay
>;

/**
 * The reducer puts this very object into the state on a reset. That does not wear it out, because
 * immer copies before it writes.
 */
const wallet: PaytmWallet = {
  isSendingOtp: false,
  isOtpSent: false,
  otpSentMsg: '',
  isResendActive: false,
  isVerifyingOtp: false,
  isOtpVerified: false,
};

/**
 * Has an empty paymentMode too, so that it can stand in for the whole of paytm.common.
 */
export const noTransaction = { orderId: '', txnToken: '', paymentMode: '' };

const paytm: Paytm = { common: noTransaction, initiated: false, wallet };

const initialState: OldGatewaysState = { loading: { payment: false, redirecting: false }, paytm, nbOptions: [] };

/**
 * Called without a state, the reducer starts from initialState, the second argument of produce.
 */
export const oldGatewaysReducer = produce((state: Draft<OldGatewaysState>, action: OldGatewaysAction) => {
  switch (action.type) {
    case SHOW_PAYMENT_LOADER:
      state.loading.payment = true;
      // The order and payment id of the last attempt must go, or they would pass for those of the
      // new one.
      state.paymentDetails = undefined;
      state.paymentId = undefined;
      break;
    case RESET_PAYMENT_LOADER:
      state.loading.payment = false;
      break;
    case SAVE_PAYMENT_DETAILS:
      state.paymentDetails = action.data;
      // The order is saved once the checkout is open, so the page stops waiting here and not when
      // the payment is made.
      state.loading.payment = false;
      break;
    case SET_PAYMENT_ID:
      state.paymentId = action.data;
      break;

    case INITIATE_PAYTM_TXN:
      // Starts over with the wallet as well: a code sent for the old transaction is of no use for
      // the new one.
      state.paytm = paytm;
      state.nbOptions = [];
      break;
    case SET_PAYTM_TXN_PARAMS:
      // Replaces common and initiated and leaves the wallet as it is.
      Object.assign(state.paytm, action.data);
      break;
    case SET_NB_OPTIONS:
      // castDraft changes only the type, from readonly to writable.
      state.nbOptions = castDraft(action.nbOptions);
      break;
    case SEND_PAYTM_WALLET_OTP:
      // A resend hides its own offer until the next wait is over and does not raise isSendingOtp.
      // Only a first send does.
      if (action.data.isResend) state.paytm.wallet.isResendActive = false;
      else state.paytm.wallet.isSendingOtp = true;
      break;
    case VERIFY_PAYTM_WALLET_OTP:
      state.paytm.wallet.isVerifyingOtp = true;
      break;
    case SET_PAYTM_WALLET_DETAILS:
      Object.assign(state.paytm.wallet, action.data);
      break;
    case RESET_PAYTM_WALLET:
      state.paytm.wallet = wallet;
      break;

    case INVOKE_JUSPAY:
      state.loading.redirecting = true;
      break;
    case HIDE_PAYMENT_LOADER:
      state.loading.redirecting = action.data;
      break;
  }
}, initialState);
