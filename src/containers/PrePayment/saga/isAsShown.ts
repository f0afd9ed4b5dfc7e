import { call, put } from 'typed-redux-saga';
import { readCurrentBooking } from '#/api/bookings';
import { addError } from '#/containers/App/model/actions';
import { withOwnJourneys } from '#/utils/booking/ownJourneys';
import { isStillDue, saleOf } from '#/utils/booking/saleOf';
import { storageUtils } from '#/utils/storageUtils';
import { prepaymentActions, setPaymentBooking } from '../model/actions';
import { bookingChanged, outcomeUnknown, paymentNotStarted } from '../model/rules/messages';
import type { Sale } from '../model/types';

function* readBooking() {
  const atBank = yield* call(storageUtils.retrieveOrdersAtBank);
  try {
    return withOwnJourneys((yield* call(readCurrentBooking)).data);
  } catch {
    throw atBank.length > 0 ? outcomeUnknown : paymentNotStarted;
  }
}

/** Another tab may have booked or changed what this page shows, or gone on to another trip. */
export function* isAsShown({ booking }: Sale) {
  const current = yield* call(readBooking);
  const isSameSale = isStillDue(saleOf(booking), current);
  if (isSameSale && current.breakdown.balanceDue === booking.breakdown.balanceDue) return true;
  yield* put(isSameSale ? setPaymentBooking(current) : prepaymentActions());
  if (current.breakdown.balanceDue > 0) yield* put(addError(bookingChanged));
  return false;
}
