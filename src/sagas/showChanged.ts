import { call, put, select } from 'typed-redux-saga';
import { resetUserBookings as resetHomeBookings } from '#/features/Home/model/actions';
import { resetUserBookings, setBookingByPNR } from '#/features/Trips/model/actions';
import { selectBookingByPNR } from '#/features/Trips/model/selectors';
import type { Booking } from '#/types/booking';
import { openForChange } from './openForChange';

/** Shows a trip as it is now, unless it was closed meanwhile. */
export function* showTrip(booking: Booking) {
  const { recordLocator } = yield* select(selectBookingByPNR);
  if (recordLocator === booking.recordLocator) yield* put(setBookingByPNR(booking));
}

/** Shows a trip as it is after a change. The lists that hold the old one are read again. */
export function* showChanged(booking: Booking) {
  yield* showTrip(booking);
  yield* put(resetUserBookings());
  yield* put(resetHomeBookings());
}

/** Shows a trip as a change has left it, which may have failed halfway. */
export function* showAgain(trip: Booking) {
  try {
    yield* showChanged(yield* call(openForChange, trip));
  } catch {
    // What was known of the trip stands.
  }
}
