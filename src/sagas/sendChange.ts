import { call } from 'typed-redux-saga';
import { type OpenBooking, openShown } from '#/api/openBooking';
import type { Booking } from '#/types/booking';
import { ErrorItem, isRefusal, notice } from '#/utils/errorItem';
import { openForChange } from './openForChange';

const outcomeUnknown = notice(
  'change_unknown',
  'We could not find out yet whether your booking has changed. Please open it again before you try once more.',
  { status: 500, title: 'No answer', duration: 10_000 },
);

function* readOutcome(trip: Booking, open: typeof openShown | typeof openForChange) {
  try {
    return yield* call(open, trip);
  } catch {
    throw outcomeUnknown;
  }
}

/**
 * Changes the open booking, once. Only a refusal says that nothing was done: after any other failure the booking tells
 * whether it holds what was asked for.
 */
export function* sendChange(trip: OpenBooking, request: () => Promise<unknown>, isDone: (booking: Booking) => boolean) {
  try {
    yield* call(request);
  } catch (failure) {
    if (isRefusal(failure) || failure instanceof ErrorItem || !isDone(yield* readOutcome(trip, openShown)))
      throw failure;
  }
}

/**
 * The same for a change that is booked at once. The trip is opened to tell the outcome, for another tab may have opened
 * another one, and is given as it is then.
 */
export function* bookChange(
  trip: Booking,
  request: () => Promise<{ readonly data: Booking }>,
  isDone: (booking: Booking) => boolean,
) {
  try {
    return (yield* call(request)).data;
  } catch (failure) {
    const current = yield* readOutcome(trip, openForChange);
    if (isDone(current)) return current;
    throw failure;
  }
}
