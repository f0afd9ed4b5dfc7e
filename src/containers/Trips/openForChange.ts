import { call } from 'typed-redux-saga';
import { retrieveTrip } from '#/api/bookings';
import { bookEarlierPayment } from '#/containers/PrePayment/model/bookEarlierPayment';
import type { Booking } from '#/types/booking';
import type { BookingLookup } from '#/types/bookingLookup';
import { lookupOf } from '#/utils/bookingPageQuery';
import { storageUtils } from '#/utils/storageUtils';

export async function openTrip(lookup: BookingLookup) {
  const { bookingData } = await retrieveTrip(lookup, await storageUtils.retrieveUserDetails());
  return bookingData;
}

/**
 * Opens a booking anew and gives it as it is now. The requests that change one name none: the backend changes what the
 * session opened last, which may have been the results page or another tab. What was paid for earlier is booked first,
 * or it would come without this change.
 */
export function* openForChange(booking: Booking) {
  return yield* call(bookEarlierPayment, yield* call(openTrip, lookupOf(booking)));
}
