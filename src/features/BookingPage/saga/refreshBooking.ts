import { call, put } from 'typed-redux-saga';
import { openShown } from '#/api/openBooking';
import type { Booking } from '#/types/booking';
import { setTravellersBooking } from '../model/actions';

/** Reads the booking again after a failure: part of what was sent may have been saved. */
export function* refreshBooking(booking: Booking) {
  try {
    yield* put(setTravellersBooking(yield* call(openShown, booking)));
  } catch {
    // What was known of the booking stands.
  }
}
