import { call, put } from 'typed-redux-saga';
import { openShown } from '#/api/openBooking';
import type { Booking } from '#/types/booking';
import { setTravellersBooking } from '../model/actions';
import { bookedMeanwhile } from '../model/rules/messages';

/** The booking of the travellers' pages, for a press on them. Once it is booked, its travellers are final. */
export function* openUnbooked(shown: Booking) {
  const booking = yield* call(openShown, shown);
  if (booking.recordLocator === shown.recordLocator) return booking;
  yield* put(setTravellersBooking(booking));
  throw bookedMeanwhile;
}
