import { call } from 'typed-redux-saga';
import { giveUpOpenTrip, openShown } from '#/api/openBooking';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { openedTrip } from '#/utils/booking/openedTrip';
import { saveContacts } from './saveContacts';

/** For a press on a page that shows a booking, also at check-in: one that was opened anew there lacks its contacts. */
export function* openWithContacts(booking: Booking, selections: readonly CheckinSelection[]) {
  const open = yield* call(openShown, booking);
  if (selections.length === 0 || !openedTrip.isUntouched(open)) return open;
  try {
    yield* call(saveContacts, open, booking, selections);
    return open;
  } catch (failure) {
    giveUpOpenTrip();
    throw failure;
  }
}
