import { call, put } from 'typed-redux-saga';
import { commitBooking } from '#/api/bookings';
import { makePayment } from '#/api/payments';
import { addError } from '#/containers/App/model/actions';
import { isRefusal } from '#/utils/errorItem';
import { trackOutcome } from '../analytics';
import * as actions from '../model/actions';
import * as messages from '../model/rules/messages';
import { withOwnJourneys } from '../model/rules/withOwnJourneys';
import type { Sale } from '../model/types';
import { trackBookingTransaction, trackFlightConversionEvent } from '../transactionEvents';
import { finish, goOn } from './afterCommit';
import { chargedOrder, forgetOrder } from './order';

const paymentRequest = ({ booking: { breakdown, currencyCode } }: Sale, orderId?: string) => ({
  paymentGateway: {
    ...(orderId && { paymentMethodCode: 'JP' as const }),
    amount: breakdown.balanceDue,
    paymentFields: orderId ? { ORDERID: orderId } : {},
    currencyCode,
    installments: 1 as const,
  },
});

/** The money is there, the booking is not: the page asks for it again, and for nothing else. */
function* offerRetry({ booking }: Sale, refusedOrder?: string) {
  if (refusedOrder) yield* put(actions.setPaymentError(messages.paidButNotBooked(refusedOrder)));
  yield* put(actions.setPaymentBooking(booking));
  yield* put(actions.setRetryPayment());
}

/** Books what an order has paid for, or a sale with nothing due. Until that has worked, the device keeps the order. */
export function* commitOrder(sale: Sale, orderId?: string) {
  yield* put(actions.setLoading('payment', true));
  try {
    const { data } = yield* call(makePayment, paymentRequest(sale, orderId));
    if (data.recordLocator) {
      yield* call(forgetOrder);
      trackOutcome(orderId, data);
      trackFlightConversionEvent(data);
      if (data.isNewBooking) trackBookingTransaction(data);
      yield* call(finish, sale, data);
    } else yield* call(offerRetry, sale);
  } catch (failure) {
    if (orderId || !isRefusal(failure)) yield* call(offerRetry, sale, orderId);
    else yield* put(addError(messages.paymentFailed));
  }
  yield* put(actions.setLoading('payment', false));
}

type LeadOn = typeof finish;

/** Books a sale that came without anything to pay. Who gets money back stays on the page. */
export function* commitUnpaid(sale: Sale, leadOn: LeadOn = goOn) {
  yield* put(actions.setLoading('payment', true));
  try {
    const { data } = yield* call(commitBooking);
    if (data.isNewBooking) trackBookingTransaction(data);
    if (!data.recordLocator) yield* call(offerRetry, sale);
    else if (data.breakdown.balanceDue === 0) yield* call(leadOn, sale, data);
    else yield* put(actions.setPaymentBooking(withOwnJourneys(data)));
  } catch {
    yield* call(offerRetry, sale);
  }
  yield* put(actions.setLoading('payment', false));
}

/** A charged order is committed until that has worked; it is never paid anew. */
export function* commitAgain(sale: Sale) {
  try {
    const orderId = yield* call(chargedOrder, sale);
    if (orderId) yield* call(commitOrder, sale, orderId);
    else yield* call(commitUnpaid, sale, finish);
  } catch {
    yield* call(offerRetry, sale);
    yield* put(addError(messages.outcomeUnknown));
  }
}
