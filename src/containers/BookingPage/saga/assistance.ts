import { call, put, select } from 'typed-redux-saga';
import { changeSsrs, readAvailableSsrs } from '#/api/addons';
import { readCurrentBooking } from '#/api/bookings';
import type { Booking } from '#/types/booking';
import * as actions from '../model/actions';
import { assistanceChanges } from '../model/rules/assistance';
import { selectBooking } from '../model/selectors';

/** Brings the help on the booking in line with the wishes of the passengers who changed theirs. */
export function* saveAssistance(booking: Booking) {
  const wishes = Object.entries((yield* select(selectBooking)).specialAssistance);
  if (wishes.length === 0) return;
  const offers = yield* call(readAvailableSsrs);
  yield* put(actions.setBookingSSRs(offers));
  const changes = wishes.map(([passengerKey, selections]) =>
    assistanceChanges(booking, offers, passengerKey, selections),
  );
  yield* call(changeSsrs, booking.recordLocator, changes);
  const { data } = yield* call(readCurrentBooking);
  yield* put(actions.setTravellersBooking(data));
  yield* put(actions.resetSpecialAssistance());
}
