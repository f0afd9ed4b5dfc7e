import type { Booking } from '#/types/booking';
import type { CardSummary, LivePromocode, PaymentMethodName, SavedCard } from '#/types/payment';
import type { PaymentFlow } from '#/types/storage';
import { withOwnJourneys } from '#/utils/booking/ownJourneys';
import * as types from './constants';
import type { EarlierPayment, EmiPlan, LoadingFlag, Payment, PrePaymentState } from './types';

/** The page opens: whatever was paid before is settled first. */
export const prepaymentActions = () => ({ type: types.PRE_PAYMENT_PAGE_ACTIONS }) as const;
export const resetState = () => ({ type: types.RESET_STATE }) as const;
export const setLoading = (flag: LoadingFlag, isOn: boolean) =>
  ({ type: types.SET_LOADING, data: { flag, isOn } }) as const;

export const setFlow = (data: PaymentFlow) => ({ type: types.SET_FLOW, data }) as const;
/** Other airlines' journeys are paid for elsewhere. */
export const setPaymentBooking = (booking: Booking) =>
  ({ type: types.SET_CURRENT_BOOKING, data: withOwnJourneys(booking) }) as const;
export const setConvenienceFee = (data: PrePaymentState['convenienceFee']) =>
  ({ type: types.SET_CONVENIENCE_FEE, data }) as const;
export const setLivePromocodes = (data: readonly LivePromocode[]) =>
  ({ type: types.SET_LIVEPROMOCODES, data }) as const;

/** Given the member's mobile number. */
export const getSavedCards = (data: string) => ({ type: types.GET_SAVED_CARDS, data }) as const;
export const loadSavedCards = (data: { readonly cards: readonly SavedCard[]; readonly customer_id: string }) =>
  ({ type: types.LOAD_SAVED_CARDS, data }) as const;

/** Asks again after a failure: the page needs the order's exchange rate before Pay is pressed. */
export const createNewOrder = () => ({ type: types.CREATE_NEW_ORDER }) as const;
export const setOrderId = (data: Pick<PrePaymentState, 'orderId' | 'currencyConversionData'>) =>
  ({ type: types.SET_ORDER_ID, data }) as const;
export const setPaymentError = (data: string | null) => ({ type: types.SET_PAYMENT_ERROR, data }) as const;
export const setEarlierPayment = (data: EarlierPayment | null) => ({ type: types.SET_EARLIER_PAYMENT, data }) as const;

/** Opens the row of a way of paying and closes the one before; null closes all. */
export const choosePaymentMethod = (data: PaymentMethodName | null) =>
  ({ type: types.CHOOSE_PAYMENT_METHOD, data }) as const;
export const chooseEmiPlan = (data: EmiPlan) => ({ type: types.CHOOSE_EMI_PLAN, data }) as const;
/** What is known of the card that is being typed. */
export const setTypedCard = (data: CardSummary) => ({ type: types.SET_TYPED_CARD, data }) as const;

/** Pay was pressed. */
export const handleJuspayPayment = (data: Payment) => ({ type: types.HANDLE_JUSPAY_PAYMENT, data }) as const;
/** Books a government fare, to be paid later. */
export const createGovtHoldBooking = () => ({ type: types.CREATE_GOVT_HOLD_BOOKING }) as const;
/** The same for leave travel. */
export const createLtcHoldBooking = () => ({ type: types.CREATE_LTC_HOLD_BOOKING }) as const;
/** Pay was pressed, but nothing is due. */
export const makePayment = () => ({ type: types.MAKE_PAYMENT }) as const;
export const setRetryPayment = () => ({ type: types.SET_RETRY_PAYMENT }) as const;
/** Commits once more what was paid but came back without its record locator. */
export const updateCurrentBooking = () => ({ type: types.UPDATE_CURRENT_BOOKING }) as const;
