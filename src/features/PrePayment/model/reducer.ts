/*
 * Keeps the state of the payment page and changes it action by action. Immer's produce hands each
 * case a draft to assign to, and leaves the previous state untouched. The page's own fields are
 * dealt with here, while every other action goes to changeBenefits, which works on the same draft.
 * Both sets of fields lie side by side in one object, which starts from initialState.
 */
import { castDraft, type Draft, produce } from 'immer';
import type { PaymentMethodName } from '#/types/payment';
import { EMPTY } from '#/utils/empty';
import { changeBenefits, initialBenefits } from './benefits/reducer';
import * as types from './constants';
import type { PaymentAction } from './paymentAction';
import type { PrePaymentState } from './types';

/**
 * The benefits are spread first, so a field of the same name below would replace theirs. The
 * booking counts as loading from the start, until SET_CURRENT_BOOKING brings it.
 */
const initialState: PrePaymentState = {
  ...initialBenefits,
  loading: {
    currentBooking: true,
    payment: false,
    applyPromocode: false,
    removePromocode: false,
    savedCards: false,
    creatingOrder: false,
    redirecting: false,
    paying: false,
    deleteVoucherPayment: false,
  },
  flow: EMPTY,
  currentBooking: EMPTY,
  convenienceFee: EMPTY,
  livePromocodes: [],
  savedCards: [],
  juspayCustomerId: null,
  selectedPaymentMethod: 'credit-debit-cards',
  emiPlan: EMPTY,
  typedCard: EMPTY,
  orderId: null,
  currencyConversionData: EMPTY,
  paymentErrorMessage: null,
  earlierPayment: null,
  retryPayment: false,
};

/** Instalments are for new cards: whoever pays otherwise gives them up. */
const KEEPS_EMI_PLAN: readonly (PaymentMethodName | null)[] = [null, 'credit-debit-cards', 'emi', 'hold'];

export const paymentReducer = produce((state: Draft<PrePaymentState>, action: PaymentAction) => {
  switch (action.type) {
    case types.PRE_PAYMENT_PAGE_ACTIONS:
    case types.RESET_STATE:
      // Returning a value replaces the whole draft, benefits included. Immer throws if the draft
      // was also changed before such a return, so nothing may be assigned in this case.
      return castDraft(initialState);
    case types.SET_LOADING:
      state.loading[action.data.flag] = action.data.isOn;
      break;
    case types.SET_FLOW:
      state.flow = castDraft(action.data);
      break;
    case types.SET_CURRENT_BOOKING:
      state.currentBooking = castDraft(action.data);
      state.loading.currentBooking = false;
      break;
    case types.SET_CONVENIENCE_FEE:
      state.convenienceFee = action.data;
      break;
    case types.SET_LIVEPROMOCODES:
      state.livePromocodes = castDraft(action.data);
      break;
    case types.GET_SAVED_CARDS:
      state.loading.savedCards = true;
      break;
    case types.LOAD_SAVED_CARDS:
      state.savedCards = castDraft(action.data.cards);
      state.juspayCustomerId = action.data.customer_id;
      state.loading.savedCards = false;
      break;
    case types.CHOOSE_PAYMENT_METHOD:
      state.selectedPaymentMethod = action.data;
      // Going to 'upi' clears the plan, while 'hold' or null keeps it. The check looks at the new
      // method, not at the one that is left.
      if (!KEEPS_EMI_PLAN.includes(action.data)) state.emiPlan = EMPTY;
      break;
    case types.CHOOSE_EMI_PLAN:
      state.emiPlan = action.data;
      break;
    case types.SET_TYPED_CARD:
      state.typedCard = action.data;
      break;
    case types.SET_ORDER_ID:
      state.orderId = action.data.orderId;
      // The order brings the exchange rate along. Until then rateFromRupees has none for a booking
      // in another currency than rupees, and redeemable gives 0.
      state.currencyConversionData = action.data.currencyConversionData;
      break;
    case types.SET_PAYMENT_ERROR:
      state.paymentErrorMessage = action.data;
      break;
    case types.SET_EARLIER_PAYMENT:
      state.earlierPayment = action.data;
      break;
    case types.SET_RETRY_PAYMENT:
      state.retryPayment = true;
      break;
    case types.UPDATE_CURRENT_BOOKING:
      state.retryPayment = false;
      break;
    default:
      // What changeBenefits returns is not used, so it has to change the draft itself.
      changeBenefits(state, action);
  }
}, initialState);
