import { call } from 'typed-redux-saga';
import type { OpenBooking } from '#/api/openBooking';

/** For a request that a booking can do without: where it fails, the booking stays as it is. */
export function* ignoringFailure(request: (booking: OpenBooking) => Promise<unknown>, booking: OpenBooking) {
  try {
    yield* call(request, booking);
  } catch {
    // The next request tells of a backend in trouble.
  }
}
