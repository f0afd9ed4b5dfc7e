import { call } from 'typed-redux-saga';
import { findOpenBooking, giveUpOpenTrip, openShown } from '#/api/openBooking';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { openedTrip } from '#/utils/booking/openedTrip';
import { saveContacts } from './saveContacts';

/** For a press on a page that shows a booking, also at check-in: one that has to be opened again there lacks its contacts. */
export function* openWithContacts(booking: Booking, selections: readonly CheckinSelection[]) {
  if (selections.length === 0) return yield* call(openShown, booking);
  const open = yield* call(findOpenBooking, booking);
  if (open && !openedTrip.isUntouched(open)) return open;
  try {
    return yield* saveContacts(booking, selections);
  } catch (failure) {
    giveUpOpenTrip();
    throw failure;
  }
}
