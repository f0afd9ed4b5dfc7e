import { call, select } from 'typed-redux-saga';
import { retrieveBooking } from '#/api/bookings';
import { saveCheckinContacts } from '#/api/checkin';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { lookupOf } from '#/utils/bookingPageQuery';
import { contactsRequest } from './model/rules/reviewForm';
import { selectCheckin } from './model/selectors';

/** Opens the booking anew: the requests name none, and another tab may have opened another one. */
export function* saveContacts(booking: Booking, selections: readonly CheckinSelection[]) {
  const { contactDetails } = yield* select(selectCheckin);
  yield* call(retrieveBooking, lookupOf(booking));
  for (const selection of selections) {
    yield* call(saveCheckinContacts, contactsRequest(booking, selection, contactDetails));
  }
}
