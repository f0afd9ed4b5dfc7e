import { call } from 'typed-redux-saga';
import type { OpenBooking } from '#/api/openBooking';
import { ErrorItem } from '#/utils/errorItem';

/** For a request that a booking can do without: where it fails, the booking stays as it is. */
export function* ignoringFailure(request: (booking: OpenBooking) => Promise<unknown>, booking: OpenBooking) {
  try {
    yield* call(request, booking);
  } catch (failure) {
    // The next request tells of a backend in trouble. The app's own words are about another booking in its place.
    if (failure instanceof ErrorItem) throw failure;
  }
}
