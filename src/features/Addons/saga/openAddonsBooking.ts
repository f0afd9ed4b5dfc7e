import { call, select } from 'typed-redux-saga';
import { openWithContacts } from '#/sagas/openWithContacts';
import { selectLoadedAddons } from '../model/selectors';

/** Opens the booking of the add-ons' page, to read or change it. */
export function* openAddonsBooking() {
  const addons = yield* select(selectLoadedAddons);
  if (!addons) throw new Error('The add-ons are not loaded.');
  return yield* call(openWithContacts, addons.currentBooking, addons.checkinJourneys);
}
