import { call, put } from 'typed-redux-saga';
import { openShown } from '#/api/openBooking';
import { addError } from '#/containers/App/model/actions';
import { BookingGone } from '#/utils/booking/bookingGone';
import { isUnbooked } from '#/utils/booking/saleOf';
import { storageUtils } from '#/utils/storageUtils';
import * as messages from '../model/rules/messages';
import type { Sale } from '../model/types';
import { finish } from './afterCommit';
import { commitOrder, commitUnpaid, offerRetry } from './commit';
import { settleEarlierPayments } from './earlierPayments';
import { chargedOrder } from './order';

/** The session has gone on to another booking: says what becomes of the money for the one that the page shows. */
function* answerGone({ booking }: Sale) {
  const orders = yield* call(storageUtils.retrieveOrdersAtBank);
  const order = orders.find(({ sale }) => isUnbooked(sale, booking));
  return order !== undefined && (yield* call(settleEarlierPayments, [order], undefined, order.orderId));
}

/** A charged order is committed until that has worked; it is never paid anew. */
export function* commitAgain(shown: Sale) {
  try {
    const sale = { ...shown, booking: yield* call(openShown, shown.booking) };
    const order = yield* call(chargedOrder, sale);
    if (order) yield* call(commitOrder, sale, order);
    else yield* call(commitUnpaid, sale, finish);
  } catch (failure) {
    if (failure instanceof BookingGone && (yield* call(answerGone, shown))) return;
    yield* call(offerRetry, shown);
    yield* put(addError(messages.outcomeUnknown));
  }
}
