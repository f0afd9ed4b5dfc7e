import type { Task } from 'redux-saga';
import { call, put, race, type SagaGenerator, select, spawn, take } from 'typed-redux-saga';
import { findOpenBooking } from '#/api/openBooking';
import { fetchConvenienceFee, holdForPayment } from '#/api/payments';
import { addError } from '#/features/App/model/actions';
import { selectAuthorization } from '#/features/App/model/selectors';
import { whenEnded } from '#/platform/paymentSdk';
import { shownBooking } from '#/utils/booking/shownBooking';
import { currencySymbol } from '#/utils/currency';
import { ErrorItem, errorFrom, isOutdated } from '#/utils/errorItem';
import { orderAtBank } from '#/utils/orderAtBank';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { PRE_PAYMENT_PAGE_ACTIONS } from '../model/constants';
import * as messages from '../model/rules/messages';
import { cardReference, orderCurrency } from '../model/rules/orderRequest';
import { flowOfPayment } from '../model/rules/paymentFlow';
import type { OpenOrder, OpenSale, Payment, PressedSale } from '../model/types';
import { commitOrder } from './commit';
import { oneAtATime, untilDone } from './oneAtATime';
import { openAsShown } from './openAsShown';
import {
  askOrder,
  chargedOrder,
  forgetOrder,
  isOrderOpen,
  orderFor,
  prepareOrder,
  selectUnsupportedCurrency,
  updateOrder,
} from './order';

/** Some payments end after the gateway has answered, such as one that waits for another app. */
let waiting: Task | undefined;

/** Without an answer, the commit itself tells. */
function* findBooking({ booking }: OpenSale) {
  try {
    return yield* call(findOpenBooking, booking);
  } catch {
    return booking;
  }
}

/** Without an answer, what the page shows holds. */
function* currentFee({ booking, fee }: OpenSale) {
  try {
    return (yield* call(fetchConvenienceFee, booking)).data.feeAmount;
  } catch {
    return fee;
  }
}

/** Nobody pays an amount that they were not shown. */
function* withCurrentFee(sale: OpenSale): SagaGenerator<OpenSale | undefined> {
  const fee = yield* currentFee(sale);
  if (fee === undefined || fee === (sale.fee ?? 0)) return { ...sale, fee };
  yield* put(actions.setConvenienceFee({ feeAmount: fee }));
  yield* put(addError(messages.feeHasChanged(`${currencySymbol(sale.booking.currencyCode)} ${fee}`)));
  return undefined;
}

/** Whoever comes back from the bank finds what the device has kept, and nothing else: the session and the order. */
function* noteHandover(order: OpenOrder) {
  const { value } = yield* select(selectAuthorization);
  try {
    if (value) yield* call(storageUtils.keepToken, value);
  } catch {
    throw messages.nothingStored;
  }
  yield* call(storageUtils.setJuspayOrderId, order);
  const atBank = yield* call(storageUtils.retrieveOrdersAtBank);
  // An earlier visit of the bank may have left a note of the same order.
  const isKept = atBank.some((kept) => kept.orderId === order.orderId && kept.handedOverAt === order.handedOverAt);
  if (!isKept) throw messages.nothingStored;
  orderAtBank.write(order.orderId);
}

/** Holds the booking and names the price. From then on, money may be taken for the order, unless its page was left. */
function* handOver(sale: OpenSale, opened: OpenOrder, { selectedPaymentMethod }: Payment) {
  const { booking, flow, page } = sale;
  const currency = orderCurrency(booking, yield* selectUnsupportedCurrency());
  const reference = selectedPaymentMethod === 'credit-debit-cards' ? cardReference(currency) : { metadata: null };
  if (!reference) throw new Error(`Nobody takes cards in ${currency}`);
  yield* call(holdForPayment, booking, opened.orderId, flowOfPayment(flow));
  const updated = yield* updateOrder(sale, opened, reference);
  if (!page.shows()) return undefined;
  const order: OpenOrder = {
    ...updated,
    flow,
    page: page.location().state,
    shown: shownBooking(booking),
    isHandedOver: true,
    handedOverAt: Date.now(),
    paymentId: undefined, // an earlier try had one of its own
  };
  yield* call(noteHandover, order);
  return order;
}

/** Hands the order to the gateway, and tells what became of it. Meanwhile its own screens show, or another app. */
function* takeMoney(opened: OpenOrder, order: OpenOrder, payment: Payment) {
  try {
    const { outcome } = yield* call(payment.start, order);
    yield* put(actions.setLoading('paying', true));
    yield* put(actions.setLoading('redirecting', false));
    return yield* call(() => outcome);
  } catch (failure) {
    if (!(failure instanceof ErrorItem)) throw messages.outcomeUnknown;
    // Nobody has left, unless another tab had been at the bank before.
    yield* call(storageUtils.setJuspayOrderId, { ...order, handedOverAt: opened.handedOverAt });
    throw failure;
  }
}

/** The payment SDK calls a payment failed as soon as it has lost sight of it, too: only the order itself knows. */
function* checkFailure(sale: OpenSale, order: OpenOrder) {
  const status = yield* call(askOrder, order);
  if (status === 'CHARGED') {
    yield* call(commitOrder, sale, order);
    return;
  }
  if (status && !isOrderOpen(status)) yield* call(forgetOrder, order.orderId);
  yield* put(addError(messages.paymentFailed));
  yield* put(actions.setLoading('paying', false));
  yield* call(prepareOrder, sale);
}

/**
 * Where another booking was opened since, the order waits on the device, and the home page tells of it: to open its own
 * again would drop what another page is choosing.
 */
function* waitForEnd(sale: OpenSale, order: OpenOrder) {
  const { isCharged } = yield* call(whenEnded, order.orderId);
  yield* call(untilDone);
  const booking = yield* call(findBooking, sale);
  if (booking) yield* oneAtATime(isCharged ? commitOrder : checkFailure, { ...sale, booking }, order);
}

function* payOrder(sale: OpenSale, opened: OpenOrder, payment: Payment) {
  const order = yield* call(handOver, sale, opened, payment);
  if (!order) return;
  const { status } = yield* race({
    status: call(takeMoney, opened, order, payment),
    // The page asks for itself what became of the order.
    isReopened: take(PRE_PAYMENT_PAGE_ACTIONS),
  });
  if (status === 'CHARGED') yield* call(commitOrder, sale, order);
  else if (!status || isOrderOpen(status)) waiting = yield* spawn(waitForEnd, sale, order);
  else yield* call(checkFailure, sale, order);
}

function* payWithMoney(pressed: OpenSale, payment: Payment) {
  const sale = yield* withCurrentFee(pressed);
  if (!sale) return;
  const { order, isCharged } = yield* call(orderFor, sale);
  if (isCharged) {
    yield* call(commitOrder, sale, order);
    return;
  }
  // Since the press, another tab may have changed what is due.
  const current = yield* call(openAsShown, sale);
  if (current) yield* call(payOrder, current, order, payment);
}

/** Where benefits have left nothing due, money may have arrived all the same: then it pays, and they come back. */
function* payWithBenefits(sale: OpenSale) {
  yield* call(commitOrder, sale, yield* call(chargedOrder, sale));
}

/** From the press of Pay to the booking. Without a payment when nothing is due. */
export function* pay(sale: PressedSale, payment?: Payment) {
  waiting?.cancel();
  yield* put(actions.setLoading('redirecting', true));
  try {
    const open = yield* call(openAsShown, sale);
    if (open) yield* payment ? payWithMoney(open, payment) : payWithBenefits(open);
  } catch (failure) {
    if (isOutdated(failure)) yield* put(actions.prepaymentActions());
    const tellsItself = failure instanceof ErrorItem || isOutdated(failure);
    yield* put(addError(tellsItself ? errorFrom(failure) : messages.paymentNotStarted));
  }
  yield* put(actions.setLoading('paying', false));
  yield* put(actions.setLoading('redirecting', false));
}
