import { put } from 'typed-redux-saga';
import { resetUserBookings as resetHomeBookings } from '#/containers/Home/model/actions';
import type { Booking } from '#/types/booking';
import { resetUserBookings, setBookingByPNR } from './model/actions';

/** Shows a trip as it is after a change. The lists that hold the old one are read again. */
export function* showChanged(booking: Booking) {
  yield* put(setBookingByPNR(booking));
  yield* put(resetUserBookings());
  yield* put(resetHomeBookings());
}
