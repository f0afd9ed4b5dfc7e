import { call, select } from 'typed-redux-saga';
import { saveCheckinContacts } from '#/api/checkin';
import { openShown } from '#/api/openBooking';
import { contactsRequest } from '#/features/WebCheckIn/model/rules/reviewForm';
import { selectCheckin } from '#/features/WebCheckIn/model/selectors';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';

/** Gives the booking the contacts of those who check in. What they have chosen for it before stays. */
export function* saveContacts(booking: Booking, selections: readonly CheckinSelection[]) {
  const { contactDetails } = yield* select(selectCheckin);
  const open = yield* call(openShown, booking);
  for (const selection of selections) {
    yield* call(saveCheckinContacts, open, contactsRequest(booking, selection, contactDetails));
  }
  return open;
}
