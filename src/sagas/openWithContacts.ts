import { call } from 'typed-redux-saga';
import { findOpenBooking, openShown } from '#/api/openBooking';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { saveContacts } from './saveContacts';

/** For a press on a page that shows a booking, also at check-in: one that is opened anew there has lost its contacts. */
export function* openWithContacts(booking: Booking, selections: readonly CheckinSelection[]) {
  if (selections.length === 0) return yield* call(openShown, booking);
  const open = yield* call(findOpenBooking, booking);
  return open ?? (yield* call(saveContacts, booking, selections));
}
