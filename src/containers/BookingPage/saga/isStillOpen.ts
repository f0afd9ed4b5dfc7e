import { call, put } from 'typed-redux-saga';
import { readCurrentBooking } from '#/api/bookings';
import { addError } from '#/containers/App/model/actions';
import type { Booking } from '#/types/booking';
import { withOwnJourneys } from '#/utils/booking/ownJourneys';
import { isStillDue, saleOf } from '#/utils/booking/saleOf';
import { otherTripOpened } from '../model/rules/messages';

/** Requests name no booking: once another tab has opened another trip, that one would get these travellers. */
export function* isStillOpen(booking: Booking) {
  const { data } = yield* call(readCurrentBooking);
  if (isStillDue(saleOf(withOwnJourneys(booking)), withOwnJourneys(data))) return true;
  yield* put(addError(otherTripOpened));
  return false;
}
