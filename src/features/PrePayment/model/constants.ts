/**
 * Names the page's actions, and one key for the device's storage. The reducer switches on these
 * strings, so no two may be alike: the later case would never be reached. A name without a case of
 * its own there is passed on to changeBenefits.
 */
export const PRE_PAYMENT_PAGE_ACTIONS = 'app/PrePaymentPage/PRE_PAYMENT_PAGE_ACTIONS';
/**
 * Has the same effect in the reducer as PRE_PAYMENT_PAGE_ACTIONS: everything goes back to its
 * initial value.
 */
export const RESET_STATE = 'app/PrePaymentPage/RESET_STATE';
export const SET_FLOW = 'app/PrePaymentPage/SET_FLOW';
export const SET_CURRENT_BOOKING = 'app/PrePaymentPage/SET_CURRENT_BOOKING';
export const SET_CONVENIENCE_FEE = 'app/PrePaymentPage/SET_CONVENIENCE_FEE';
export const SET_LIVEPROMOCODES = 'app/PrePaymentPage/SET_LIVEPROMOCODES';
/**
 * Turns the savedCards flag on; only LOAD_SAVED_CARDS or a reset, or SET_LOADING, turns it off
 * again.
 */
export const GET_SAVED_CARDS = 'app/PrePaymentPage/GET_SAVED_CARDS';
export const LOAD_SAVED_CARDS = 'app/PrePaymentPage/LOAD_SAVED_CARDS';
export const CREATE_NEW_ORDER = 'app/PrePaymentPage/CREATE_NEW_ORDER';
export const SET_ORDER_ID = 'app/PrePaymentPage/SET_ORDER_ID';
export const SET_PAYMENT_ERROR = 'app/PrePaymentPage/SET_PAYMENT_ERROR';
export const SET_EARLIER_PAYMENT = 'app/PrePaymentPage/SET_EARLIER_PAYMENT';
export const SET_LOADING = 'app/PrePaymentPage/SET_LOADING';
export const CHOOSE_PAYMENT_METHOD = 'app/PrePaymentPage/CHOOSE_PAYMENT_METHOD';
export const CHOOSE_EMI_PLAN = 'app/PrePaymentPage/CHOOSE_EMI_PLAN';
export const SET_TYPED_CARD = 'app/PrePaymentPage/SET_TYPED_CARD';
export const HANDLE_JUSPAY_PAYMENT = 'app/PrePaymentPage/HANDLE_JUSPAY_PAYMENT';
export const CREATE_GOVT_HOLD_BOOKING = 'app/PrepaymentPage/CREATE_GOVT_HOLD_BOOKING';
export const CREATE_LTC_HOLD_BOOKING = 'app/PrepaymentPage/CREATE_LTC_HOLD_BOOKING';
export const MAKE_PAYMENT = 'app/PrePaymentPage/MAKE_PAYMENT';
export const SET_RETRY_PAYMENT = 'app/PrePaymentPage/SET_RETRY_PAYMENT';
/**
 * Stores no booking in the reducer, which SET_CURRENT_BOOKING does; it only lowers the flag that
 * SET_RETRY_PAYMENT raised.
 */
export const UPDATE_CURRENT_BOOKING = 'app/PrePaymentPage/UPDATE_CURRENT_BOOKING';

/** The device's copy of the loyalty points that are being redeemed. */
export const LOYALTY_POINTS_STORAGE_CONSTANT = 'app/PrePaymentPage/LOYALTYPOINTSSTORAGECONSTANT';
