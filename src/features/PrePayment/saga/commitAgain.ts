import { call, put } from 'typed-redux-saga';
import { openShown } from '#/api/openBooking';
import { addError } from '#/features/App/model/actions';
import { BookingGone } from '#/utils/booking/bookingGone';
import { isUnbooked } from '#/utils/booking/saleOf';
import { lookupOf } from '#/utils/bookingPageQuery';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import * as messages from '../model/rules/messages';
import type { PressedSale } from '../model/types';
import { finishPaid } from './afterCommit';
import { commitOrder, commitUnpaid, offerRetry } from './commit';
import { settleEarlierPayments } from './earlierPayments';
import { chargedOrder } from './order';

/** The session has gone on to another booking: says what becomes of the money, or that this one may have been made. */
function* leaveGone({ booking }: PressedSale, failure: unknown) {
  if (!(failure instanceof BookingGone)) return false;
  const orders = yield* call(storageUtils.retrieveOrdersAtBank);
  const order = orders.find(({ sale }) => isUnbooked(sale, booking));
  try {
    if (order) return yield* call(settleEarlierPayments, [order], undefined, order.orderId);
  } catch {
    // It was not charged, but something else may have paid.
  }
  const trip = booking.recordLocator ? lookupOf(booking) : undefined;
  yield* put(actions.setEarlierPayment({ notice: messages.perhapsBooked, trip }));
  return true;
}

/** A charged order is committed until that has worked; it is never paid anew. */
export function* commitAgain(shown: PressedSale) {
  try {
    const sale = { ...shown, booking: yield* call(openShown, shown.booking) };
    const order = yield* call(chargedOrder, sale);
    if (order) {
      yield* call(commitOrder, sale, order);
      return;
    }
    yield* call(commitUnpaid, sale, finishPaid);
  } catch (failure) {
    if (yield* leaveGone(shown, failure)) return;
    yield* call(offerRetry, shown);
    yield* put(addError(messages.outcomeUnknown));
  }
}
