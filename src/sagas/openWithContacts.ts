import { call } from 'typed-redux-saga';
import { openShown } from '#/api/openBooking';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { saveContacts } from './saveContacts';

/** For a press on a page that shows a booking, also at check-in: one that is opened anew there has lost its contacts. */
export function* openWithContacts(booking: Booking, selections: readonly CheckinSelection[]) {
  return yield* selections.length > 0 ? saveContacts(booking, selections) : call(openShown, booking);
}
