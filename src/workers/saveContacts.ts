/*
 * Reopens a booking, then saves the check-in contacts from the store to it, one selection after
 * another, and returns the reopened booking.
 */
import { call, select } from 'typed-redux-saga';
import { saveCheckinContacts } from '#/api/checkin';
import { retrieveBooking } from '#/api/openBooking';
import { contactsRequest } from '#/containers/WebCheckIn/model/rules/reviewForm';
import { selectCheckin } from '#/containers/WebCheckIn/model/selectors';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { lookupOf } from '#/utils/bookingPageQuery';

/** Opens the booking anew, and gives it the contacts of those who check in. */
export function* saveContacts(booking: Booking, selections: readonly CheckinSelection[]) {
  const { contactDetails } = yield* select(selectCheckin);
  const open = yield* call(retrieveBooking, lookupOf(booking));
  for (const selection of selections) {
    // Each save ends before the next starts. If one throws, earlier ones stay saved and later ones
    // never run.
    yield* call(saveCheckinContacts, open, contactsRequest(booking, selection, contactDetails));
  }
  return open;
}
