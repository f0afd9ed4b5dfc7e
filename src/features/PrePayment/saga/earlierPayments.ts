import { call, delay, put, select } from 'typed-redux-saga';
import { retrieveBooking } from '#/api/openBooking';
import { bookOrder, endOrder } from '#/sagas/bookOrder';
import { knownMember } from '#/sagas/knownMember';
import type { StoredPaymentOrder } from '#/types/storage';
import { BookingGone } from '#/utils/booking/bookingGone';
import { isFareLockBookingOnly } from '#/utils/booking/fareHold';
import { isBooked, isSoldFor, saleOf } from '#/utils/booking/saleOf';
import { shownInHistory } from '#/utils/booking/shownInHistory';
import { lookupOf } from '#/utils/bookingPageQuery';
import { SECOND } from '#/utils/durations';
import { isTurnedDown } from '#/utils/errorItem';
import { orderAtBank } from '#/utils/orderAtBank';
import { storageUtils } from '#/utils/storageUtils';
import { trackOutcome } from '../analytics';
import * as actions from '../model/actions';
import { concerns, memberIn } from '../model/findUnfinishedPayment';
import * as messages from '../model/rules/messages';
import { selectPrePayment } from '../model/selectors';
import type { EarlierPayment, OpenSale } from '../model/types';
import { finish, finishPaid } from './afterCommit';
import { commitOrder, commitUnpaid } from './commit';
import { oneAtATime } from './oneAtATime';
import { askOrder, forgetOrder, isOrderOpen } from './order';

/** Adds to what the page says of earlier payments. */
function* tell(notice: string) {
  const { paymentErrorMessage } = yield* select(selectPrePayment);
  yield* put(actions.setPaymentError(paymentErrorMessage ? `${paymentErrorMessage}\n\n${notice}` : notice));
}

function* showWait(notice: EarlierPayment | null, isLoading: boolean) {
  yield* put(actions.setEarlierPayment(notice));
  yield* put(actions.setLoading('currentBooking', isLoading));
}

/** An order that has come to nothing here: the next payment gets a new one. */
function* giveUp(orderId: string) {
  yield* call(forgetOrder, orderId);
  trackOutcome(orderId);
}

const PAUSE = 5 * SECOND;

/** Nobody is asked to pay for what may be paid: until the gateway tells, the page says so and asks again. */
function* outcomeOf(order: Parameters<typeof askOrder>[0]) {
  const { loading } = yield* select(selectPrePayment);
  for (let isAskedAgain = false; ; isAskedAgain = true) {
    try {
      const status = yield* call(askOrder, order);
      if (isAskedAgain) yield* showWait(null, loading.currentBooking);
      return status;
    } catch {
      yield* showWait({ notice: messages.outcomeUnknown.description ?? '', canTryAgain: true }, false);
      yield* delay(PAUSE);
    }
  }
}

/** For what was paid for another trip. */
function* outcomeIfKnown(order: StoredPaymentOrder) {
  try {
    return yield* call(askOrder, order);
  } catch {
    return undefined;
  }
}

/** What an earlier visit was refused may be booked by now. */
function* isRefusedAgain({ booking }: OpenSale, order: StoredPaymentOrder) {
  if (order.lastCommit !== 'refused') return false;
  try {
    yield* call(bookOrder, booking, order);
    return false;
  } catch (failure) {
    return isTurnedDown(failure);
  }
}

/**
 * The answer to an earlier commit was lost. What was chosen since, and costs nothing, is booked for the press that has just
 * led here; else nobody has confirmed it, and it goes.
 */
function* goOnFromBooked(order: StoredPaymentOrder, sale: OpenSale) {
  const { booking } = sale;
  const isDue = booking.breakdown.balanceDue > 0;
  // Opened anew, a trip loses money that was never confirmed, and what it has paid for.
  const isUnconfirmed = !booking.recordLocator || isBooked(saleOf(booking), booking);
  const isAsked = isDue || isUnconfirmed || shownInHistory.takePress();
  if (!isDue && isAsked) {
    yield* oneAtATime(commitUnpaid, sale, finishPaid);
    return true;
  }
  const kept = isDue ? booking : yield* call(retrieveBooking, lookupOf(booking));
  yield* call(forgetOrder, order.orderId);
  yield* call(endOrder, order, booking);
  const isHeldNow = order.sale.recordLocator === null && isFareLockBookingOnly(booking);
  if (isDue && !isHeldNow) return false;
  yield* oneAtATime(finish, sale, kept);
  return true;
}

/** Books what an order has paid for the open booking: true when that leaves nothing to pay here. */
function* bookCharged(order: StoredPaymentOrder, sale: OpenSale) {
  if (isBooked(order.sale, sale.booking)) return yield* call(goOnFromBooked, order, sale);
  if (yield* call(isRefusedAgain, sale, order)) {
    yield* call(giveUp, order.orderId);
    yield* call(tell, messages.failureNotice(order.orderId));
    return false;
  }
  yield* oneAtATime(commitOrder, sale, order);
  return true;
}

/** The order may belong to a check-in that the page itself doesn't know of any more. */
const withFlowOf = ({ flow }: StoredPaymentOrder, sale: OpenSale): OpenSale =>
  flow && !sale.flow.checkin.isCheckinFlow ? { ...sale, flow } : sale;

/** What to say of an order that pays for another booking than the open one. */
function answerOf({ orderId, sale, lastCommit }: StoredPaymentOrder, isCharged: boolean): EarlierPayment {
  const { recordLocator: pnr, lastName, email } = sale;
  if (isCharged && pnr) return { notice: messages.paymentWaits(pnr), trip: { pnr, lastName, email } };
  const isNotMade = isCharged && lastCommit !== 'unanswered';
  return { notice: isNotMade ? messages.bookingNotMade(orderId) : messages.failureNotice(orderId) };
}

/** Whoever has stepped back from the bank isn't under way any more. The order is still the one to pay. */
function* noteReturn(order: StoredPaymentOrder) {
  if (order.handedOverAt === undefined || order.orderId !== orderAtBank.read()) return;
  yield* call(storageUtils.setJuspayOrderId, { ...order, handedOverAt: undefined });
}

/** True when an order leaves nothing to pay here. Whoever asks for one of another booking gets its answer alone. */
function* followUp(order: StoredPaymentOrder, sale: OpenSale | undefined, isAskedFor: boolean) {
  const isOwn = sale !== undefined && isSoldFor(order.sale, sale.booking);
  const status = yield* call(isOwn || isAskedFor ? outcomeOf : outcomeIfKnown, order);
  const isCharged = status === 'CHARGED';
  if (status !== undefined && isOrderOpen(status)) yield* call(noteReturn, order);
  if (isCharged && isOwn) return yield* call(bookCharged, order, withFlowOf(order, sale));

  const answer = answerOf(order, isCharged);
  const isAnsweredAlone = isAskedFor && !isOwn;
  // A page with nothing to pay leads on before anybody can read it: the home page tells of that payment.
  const canTell = isAnsweredAlone || !sale || sale.booking.breakdown.balanceDue > 0;
  const isOver = status !== undefined && !isOrderOpen(status) && !answer.trip;
  if (isOver && canTell) yield* call(giveUp, order.orderId);
  if (isAnsweredAlone) {
    if (isOver && !isCharged && order.shown?.recordLocator === null) throw new BookingGone(order.shown);
    yield* put(actions.setEarlierPayment(answer));
    // After a reload the page is that of the booking which was not paid, not of the one that is open.
    if (!answer.trip && order.shown) shownInHistory.keep(order.shown);
  } else if (isOver && canTell) yield* call(tell, answer.notice);
  return isAnsweredAlone;
}

/** The bank may lead back to another browser, which can't book what was paid. */
function* answerUnknownOrder(orderId: string) {
  if (orderId === (yield* call(storageUtils.retrieveBookedOrder))) return false;
  const isCharged = (yield* call(outcomeOf, { orderId, isHandedOver: true })) === 'CHARGED';
  if (isCharged) yield* put(actions.setEarlierPayment({ notice: messages.failureNotice(orderId) }));
  return isCharged;
}

/** Whoever was at the bank hears of it even where a log-out in another tab has come first. */
function* mayBeTold(order: StoredPaymentOrder, sale?: OpenSale) {
  if (order.member === undefined || order.orderId === orderAtBank.read()) return true;
  if (sale && isSoldFor(order.sale, sale.booking)) return true;
  return concerns(order, memberIn(yield* knownMember()));
}

/** The one that a page can name while it doesn't know its booking. */
export function* latestOrderId() {
  for (const order of yield* call(storageUtils.retrieveOrdersAtBank)) if (yield* mayBeTold(order)) return order.orderId;
  return undefined;
}

/** Says of a member's payment nothing that another person at this device could use. */
function* answerOthers({ orderId }: StoredPaymentOrder) {
  yield* put(actions.setEarlierPayment({ notice: messages.failureNotice(orderId) }));
  return true;
}

/** Earlier visits may have paid already: true when there is nothing left to pay here. */
export function* settleEarlierPayments(
  orders: readonly StoredPaymentOrder[],
  sale: OpenSale | undefined,
  askedFor: string | null,
) {
  for (const order of orders) {
    const isAskedFor = order.orderId === askedFor;
    if (yield* mayBeTold(order, sale)) {
      if (yield* call(followUp, order, sale, isAskedFor)) return true;
    } else if (isAskedFor) return yield* answerOthers(order);
  }
  const isUnknown = askedFor !== null && orders.every(({ orderId }) => orderId !== askedFor);
  return isUnknown && (yield* call(answerUnknownOrder, askedFor));
}
