import { call, put, spawn } from 'typed-redux-saga';
import { commitBooking } from '#/api/bookings';
import { addError } from '#/features/App/model/actions';
import { bookOrder } from '#/sagas/bookOrder';
import { confirmEmptySeats } from '#/sagas/confirmEmptySeats';
import type { Booking } from '#/types/booking';
import type { StoredPaymentOrder } from '#/types/storage';
import { isRefusal, isTurnedDown } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import { trackOutcome } from '../analytics';
import * as actions from '../model/actions';
import * as messages from '../model/rules/messages';
import type { OpenSale, PressedSale } from '../model/types';
import { trackBookingTransaction, trackFlightConversionEvent } from '../transactionEvents';
import { finish, goOn } from './afterCommit';

/** The money is there, the booking is not: the page asks for it again, and for nothing else. */
export function* offerRetry({ booking }: PressedSale, refused?: StoredPaymentOrder) {
  if (refused) yield* put(actions.setPaymentError(messages.paidButNotBooked(refused.orderId)));
  yield* put(actions.setPaymentBooking(booking));
  yield* put(actions.setRetryPayment());
}

function* noteCommit(order: StoredPaymentOrder, lastCommit: StoredPaymentOrder['lastCommit']) {
  yield* call(storageUtils.setJuspayOrderId, { ...order, lastCommit });
}

/** Books what an order has paid for, or a sale with nothing due. */
export function* commitOrder(sale: OpenSale, order?: StoredPaymentOrder) {
  yield* put(actions.setLoading('payment', true));
  if (order) yield* noteCommit(order, 'unanswered');
  try {
    const data = yield* call(bookOrder, sale.booking, order);
    if (data.recordLocator) {
      trackOutcome(order?.orderId, data);
      trackFlightConversionEvent(data);
      if (data.isNewBooking) trackBookingTransaction(data);
      yield* call(finish, sale, data);
    } else yield* call(offerRetry, sale);
  } catch (failure) {
    if (order && isTurnedDown(failure)) yield* noteCommit(order, 'refused');
    if (order || !isRefusal(failure)) yield* call(offerRetry, sale, order);
    else yield* put(addError(messages.paymentFailed));
  }
  yield* put(actions.setLoading('payment', false));
}

type LeadOn = (sale: OpenSale, booking: Booking) => Generator;

/** Books a sale that came without anything to pay. What was added to it meanwhile is paid here. */
export function* commitUnpaid(sale: OpenSale, leadOn: LeadOn = goOn) {
  yield* put(actions.setLoading('payment', true));
  try {
    const { data } = yield* call(commitBooking, sale.booking);
    if (data.isNewBooking) trackBookingTransaction(data);
    yield* spawn(confirmEmptySeats, data);
    if (!data.recordLocator) yield* call(offerRetry, sale);
    else if (data.breakdown.balanceDue > 0) yield* put(actions.setPaymentBooking(data));
    else yield* call(leadOn, sale, data);
  } catch {
    yield* call(offerRetry, sale);
  }
  yield* put(actions.setLoading('payment', false));
}
