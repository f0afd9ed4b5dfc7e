import { call, put, select } from 'typed-redux-saga';
import { changeSsrs, readAvailableSsrs } from '#/api/addons';
import { type OpenBooking, readChanged } from '#/api/openBooking';
import { selectMetaInfo } from '#/features/App/model/selectors';
import * as actions from '../model/actions';
import { assistanceChanges } from '../model/rules/assistance';
import { selectBooking } from '../model/selectors';

/** Brings the help on the booking in line with the wishes of the passengers who changed theirs. */
export function* saveAssistance(booking: OpenBooking) {
  const wishes = Object.entries((yield* select(selectBooking)).specialAssistance);
  if (wishes.length === 0) return;
  const offers = yield* call(readAvailableSsrs, booking);
  yield* put(actions.setBookingSSRs(offers));
  const { specialAssistanceOptions = [] } = yield* select(selectMetaInfo);
  const changes = wishes.map(([passengerKey, selections]) =>
    assistanceChanges(booking, offers, specialAssistanceOptions, passengerKey, selections),
  );
  yield* call(changeSsrs, booking, changes);
  yield* put(actions.setTravellersBooking(yield* call(readChanged, booking)));
  yield* put(actions.resetSpecialAssistance());
}
