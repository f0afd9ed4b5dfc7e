import type { Task } from 'redux-saga';
import { call, put, race, spawn, take } from 'typed-redux-saga';
import { readCurrentBooking } from '#/api/bookings';
import { editOrder, fetchConvenienceFee, holdForPayment } from '#/api/payments';
import { addError } from '#/containers/App/model/actions';
import { whenCharged } from '#/platform/paymentSdk';
import { isSoldFor } from '#/utils/booking/saleOf';
import { currencySymbol } from '#/utils/currency';
import { ErrorItem } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { PRE_PAYMENT_PAGE_ACTIONS } from '../model/constants';
import * as messages from '../model/rules/messages';
import { cardReference, orderCurrency } from '../model/rules/orderRequest';
import type { OpenOrder, Payment, Sale } from '../model/types';
import { alone, untilDone } from './alone';
import { commitOrder } from './commit';
import { isAsShown } from './isAsShown';
import { chargedOrder, forgetOrder, isOrderOpen, orderFor, selectUnsupportedCurrency } from './order';

/** Some payments are charged after the gateway has answered, such as one that waits for another app. */
let waiting: Task | undefined;

/** Without an answer, the commit itself tells. */
function* isBookingOpen({ sale }: OpenOrder) {
  try {
    return isSoldFor(sale, (yield* call(readCurrentBooking)).data);
  } catch {
    return true;
  }
}

/** Where another booking was opened since, the order waits on the device, and the home page tells of it. */
function* commitLateCharge(sale: Sale, order: OpenOrder) {
  yield* call(whenCharged, order.orderId);
  yield* call(untilDone);
  if (yield* call(isBookingOpen, order)) yield* alone(commitOrder, sale, order);
}

/** Nobody pays an amount that they were not shown. */
function* isFeeAsShown({ booking, fee = 0 }: Sale) {
  const { data } = yield* call(fetchConvenienceFee);
  if (data.feeAmount === fee) return true;
  yield* put(actions.setConvenienceFee(data));
  yield* put(addError(messages.feeHasChanged(`${currencySymbol(booking.currencyCode)} ${data.feeAmount}`)));
  return false;
}

/** Holds the booking and names the price. From then on, money may be taken for the order. */
function* handOver({ booking, flow }: Sale, order: OpenOrder, { selectedPaymentMethod }: Payment) {
  const { orderId } = order;
  const amount = booking.breakdown.balanceDue;
  const currency = orderCurrency(booking, yield* selectUnsupportedCurrency());
  const reference = selectedPaymentMethod === 'credit-debit-cards' ? cardReference(currency) : { metadata: null };
  if (!reference) throw new Error(`Nobody takes cards in ${currency}`);
  yield* call(holdForPayment, orderId, {
    isCheckinFlow: Boolean(flow.checkin.isCheckinFlow),
    isModifyFlow: flow.isModifyFlow,
  });
  yield* call(editOrder, { orderId, ...reference, currency, amount });
  yield* call(storageUtils.setJuspayOrderId, order);
}

/** Hands the order to the gateway, and tells what became of it. */
function* takeMoney(sale: Sale, order: OpenOrder, payment: Payment) {
  yield* call(handOver, sale, order, payment);
  try {
    return yield* call(payment.start, order);
  } catch (failure) {
    throw failure instanceof ErrorItem ? failure : messages.outcomeUnknown;
  }
}

function* payOrder(sale: Sale, opened: OpenOrder, payment: Payment) {
  const { booking, flow } = sale;
  const order: OpenOrder = { ...opened, flow, amount: booking.breakdown.balanceDue, isHandedOver: true };
  const { status } = yield* race({
    status: call(takeMoney, sale, order, payment),
    // The page asks for itself what became of the order.
    isReopened: take(PRE_PAYMENT_PAGE_ACTIONS),
  });
  if (status === 'CHARGED') yield* call(commitOrder, sale, order);
  else if (!status || isOrderOpen(status)) waiting = yield* spawn(commitLateCharge, sale, order);
  else {
    yield* call(forgetOrder, order.orderId);
    yield* put(addError(messages.paymentFailed));
  }
}

function* payWithMoney(sale: Sale, payment: Payment) {
  const { order, isCharged } = yield* call(orderFor, sale);
  if (isCharged) yield* call(commitOrder, sale, order);
  else if (yield* call(isFeeAsShown, sale)) yield* call(payOrder, sale, order, payment);
}

/** Where benefits have left nothing due, money may have arrived all the same: then it pays, and they come back. */
function* payWithBenefits(sale: Sale) {
  yield* call(commitOrder, sale, yield* call(chargedOrder, sale));
}

/** From the press of Pay to the booking. Without a payment when nothing is due. */
export function* pay(sale: Sale, payment?: Payment) {
  waiting?.cancel();
  yield* put(actions.setLoading('redirecting', true));
  try {
    if (yield* call(isAsShown, sale)) yield* payment ? payWithMoney(sale, payment) : payWithBenefits(sale);
  } catch (failure) {
    yield* put(addError(failure instanceof ErrorItem ? failure : messages.paymentNotStarted));
  }
  yield* put(actions.setLoading('redirecting', false));
}
