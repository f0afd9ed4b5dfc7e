import { call, select } from 'typed-redux-saga';
import { saveCheckinContacts } from '#/api/checkin';
import type { OpenBooking } from '#/api/openBooking';
import { contactsRequest } from '#/features/WebCheckIn/model/rules/reviewForm';
import { selectCheckin } from '#/features/WebCheckIn/model/selectors';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';

/** Gives the open booking the contacts of those who check in, as the page shows them. */
export function* saveContacts(open: OpenBooking, shown: Booking, selections: readonly CheckinSelection[]) {
  const { contactDetails } = yield* select(selectCheckin);
  for (const selection of selections) {
    yield* call(saveCheckinContacts, open, contactsRequest(shown, selection, contactDetails));
  }
}
