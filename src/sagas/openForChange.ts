import { call } from 'typed-redux-saga';
import { type OpenBooking, retrieveTrip } from '#/api/openBooking';
import type { Booking } from '#/types/booking';
import type { BookingLookup } from '#/types/bookingLookup';
import { lookupOf } from '#/utils/bookingPageQuery';
import { beginChange } from '#/utils/changeTurns';
import { storageUtils } from '#/utils/storageUtils';
import { bookEarlierPayment } from './bookEarlierPayment';

export const openTrip = async (lookup: BookingLookup) => retrieveTrip(lookup, await storageUtils.retrieveUserDetails());

/**
 * Opens a booking for a change of its own: without anything that was chosen for it and not booked. What was paid for
 * earlier is booked first, or it would come without this change.
 */
export function* openForChange(booking: Booking) {
  return yield* call(bookEarlierPayment, yield* call(openTrip, lookupOf(booking)));
}

/** Opens a booking and changes it, while nobody opens another one: the change would hit that. */
export function* changeInTurn<Outcome>(booking: Booking, change: (open: OpenBooking) => Generator<unknown, Outcome>) {
  const turn = beginChange(booking.recordLocator);
  try {
    yield* call(() => turn);
    return yield* change(yield* call(openForChange, booking));
  } finally {
    // Also for whoever has left while waiting for it.
    void turn.then((endTurn) => endTurn());
  }
}
