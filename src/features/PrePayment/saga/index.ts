import { call, fork, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { openShown } from '#/api/openBooking';
import { readSavedCards } from '#/api/payments';
import { addError } from '#/features/App/model/actions';
import { errorFrom } from '#/utils/errorItem';
import { trackAttempt } from '../analytics';
import * as actions from '../model/actions';
import { LEAVE_WITHOUT_PROMOCODE, RESET_OTP, SEND_OTP } from '../model/benefits/constants';
import * as types from '../model/constants';
import { customerIdOf } from '../model/rules/orderRequest';
import { selectPrePayment } from '../model/selectors';
import { redeemInTurn } from './benefits';
import { sendOtp } from './benefits/points';
import { leaveWithoutPromocode } from './benefits/promoCodes';
import { commitAgain } from './commitAgain';
import { holdBooking } from './hold';
import { oneAtATime } from './oneAtATime';
import { openPayment } from './open';
import { prepareOrder } from './order';
import { pay } from './pay';
import { pressedSale } from './pressedSale';

function* loadSavedCards({ data }: ReturnType<typeof actions.getSavedCards>) {
  const customerId = customerIdOf(data);
  try {
    yield* put(actions.loadSavedCards(yield* call(readSavedCards, customerId)));
  } catch {
    yield* put(actions.loadSavedCards({ cards: [], customer_id: customerId }));
  }
}

function* askForOrder() {
  const sale = yield* pressedSale();
  try {
    if (sale) yield* call(prepareOrder, { ...sale, booking: yield* call(openShown, sale.booking) });
  } catch (failure) {
    yield* put(addError(errorFrom(failure)));
  }
}

function* payNow({ data }: ReturnType<typeof actions.handleJuspayPayment>) {
  const sale = yield* pressedSale();
  const { paymentErrorMessage } = yield* select(selectPrePayment);
  if (!sale) return;
  trackAttempt(sale, paymentErrorMessage !== null);
  yield* put(actions.setPaymentError(null));
  yield* oneAtATime(pay, sale, data);
}

function* payNothing() {
  const sale = yield* pressedSale();
  if (sale) yield* oneAtATime(pay, sale);
}

function* retryNow() {
  const sale = yield* pressedSale();
  if (sale) yield* oneAtATime(commitAgain, sale);
}

function* holdNow({ type }: ReturnType<typeof actions.createGovtHoldBooking | typeof actions.createLtcHoldBooking>) {
  const sale = yield* pressedSale();
  if (sale) yield* oneAtATime(holdBooking, sale, type === types.CREATE_GOVT_HOLD_BOOKING ? 'GOVT' : 'LTC');
}

export function* paymentSaga() {
  yield* takeLatest(types.PRE_PAYMENT_PAGE_ACTIONS, openPayment);
  yield* takeLatest(types.GET_SAVED_CARDS, loadSavedCards);
  yield* takeLeading(types.CREATE_NEW_ORDER, askForOrder);
  yield* takeLeading(types.HANDLE_JUSPAY_PAYMENT, payNow);
  yield* takeLeading([types.CREATE_GOVT_HOLD_BOOKING, types.CREATE_LTC_HOLD_BOOKING], holdNow);
  yield* takeLeading(types.MAKE_PAYMENT, payNothing);
  yield* takeLeading(types.UPDATE_CURRENT_BOOKING, retryNow);
  yield* takeLatest([SEND_OTP, RESET_OTP], sendOtp);
  yield* takeLeading(LEAVE_WITHOUT_PROMOCODE, leaveWithoutPromocode);
  yield* fork(redeemInTurn);
}
