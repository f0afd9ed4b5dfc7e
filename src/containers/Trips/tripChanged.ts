import { put, select } from 'typed-redux-saga';
import { resetUserBookings as resetHomeBookings } from '#/containers/Home/model/actions';
import type { Booking } from '#/types/booking';
import { resetUserBookings, setBookingByPNR } from './model/actions';
import { selectBookingByPNR } from './model/selectors';

/** Shows the trip as it is now, unless it was closed meanwhile. */
export function* refreshTrip(booking: Booking) {
  const { recordLocator } = yield* select(selectBookingByPNR);
  if (recordLocator === booking.recordLocator) yield* put(setBookingByPNR(booking));
}

/** After a change the lists of trips are read anew too. */
export function* tripChanged(booking: Booking) {
  yield* refreshTrip(booking);
  yield* put(resetHomeBookings());
  yield* put(resetUserBookings());
}
