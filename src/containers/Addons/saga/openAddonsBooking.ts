import { call, select } from 'typed-redux-saga';
import { findOpenBooking, openShown } from '#/api/openBooking';
import { saveContacts } from '#/containers/WebCheckIn/saveContacts';
import { selectLoadedAddons } from '../model/selectors';

/** The booking of this page, for a press on it. A check-in that is opened anew has lost its contacts. */
export function* openAddonsBooking() {
  const addons = yield* select(selectLoadedAddons);
  if (!addons) throw new Error('The add-ons are not loaded.');
  const { currentBooking, checkinJourneys } = addons;
  if (checkinJourneys.length === 0) return yield* call(openShown, currentBooking);
  const open = yield* call(findOpenBooking, currentBooking);
  return open ?? (yield* call(saveContacts, currentBooking, checkinJourneys));
}
