import { call, put } from 'typed-redux-saga';
import { openShown } from '#/api/openBooking';
import type { Booking } from '#/types/booking';
import { setTravellersBooking } from '../model/actions';
import { bookedMeanwhile } from '../model/rules/messages';

/** Opens the booking of the travellers' pages, to change it. Fails once it is booked: its travellers are final then. */
export function* openUnbooked(shown: Booking) {
  const booking = yield* call(openShown, shown);
  if (booking.recordLocator === shown.recordLocator) return booking;
  yield* put(setTravellersBooking(booking));
  throw bookedMeanwhile;
}
