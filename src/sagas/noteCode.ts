import { call, select } from 'typed-redux-saga';
import { addConfirmComment } from '#/api/addons';
import type { OpenBooking } from '#/api/openBooking';
import { selectTrips } from '#/features/Trips/model/selectors';
import type { BookingChange } from '#/types/club';
import { ignoringFailure } from './ignoringFailure';

/** A change that took a one-time code is booked with a note of where that went. */
export function* noteCode(trip: OpenBooking, purpose: BookingChange) {
  const { acceptedCodes } = yield* select(selectTrips);
  const code = acceptedCodes.find((one) => one.recordLocator === trip.recordLocator && one.purpose === purpose);
  if (code) yield* call(ignoringFailure, (open: OpenBooking) => addConfirmComment(open, code.comment), trip);
}
