import { all, call, put, select } from 'typed-redux-saga';
import type { TripDates } from '#/types/search';
import { dateUtils } from '#/utils/dateUtils';
import { startWrite } from '#/utils/startWrite';
import { storage } from '#/utils/storage';
import { storageUtils } from '#/utils/storageUtils';
import { trip } from '#/utils/trip';
import { ONE_WAY_TRIP, TWO_WAY_TRIP } from '#/utils/tripTypes';
import * as actions from '../model/actions';
import type { AppState } from '../model/appState';
import { TRIP } from '../model/constants';
import { selectApp, selectIsDrawerOpen } from '../model/selectors';

const notBeforeToday = (dates: TripDates, now = new Date()): TripDates =>
  dateUtils.isBefore(dates.onWardDate, now)
    ? { onWardDate: now, returnDate: dates.returnDate && trip.getReturnDate(now) }
    : dates;

function* restoreSearch(expires?: number) {
  const { origin, destination, dates } = yield* all({
    origin: call(storageUtils.syncTripSource, TRIP.DESTINATION),
    destination: call(storageUtils.syncTripDestination, TRIP.DESTINATION),
    dates: call(storageUtils.syncTripDates),
  });
  const { searchParams } = yield* select(selectApp);
  // A trip to the place where trips usually begin may not have its origin chosen yet.
  const leadsToOrigin = destination.stationCode === searchParams.origin.stationCode;
  if (origin.stationCode || leadsToOrigin) yield* put(actions.setTripSource({ origin, expires }));
  if (destination.stationCode) yield* put(actions.setTripDestination({ destination, expires }));
  if (dates.returnDate) yield* put(actions.setTravellingType(TWO_WAY_TRIP));
  if (dates.onWardDate) yield* put(actions.setDates({ dates: notBeforeToday(dates), expires }));
}

/** Results leave their search with the form, and their drawer edits it on the home screen's editors. */
const selectHoldsSearch = (state: AppState) => state.search.searched !== '' || selectIsDrawerOpen(state);

/** The home screen opens with the last visit's search, until there is one of this visit. */
export function* syncLocalStorage({ data: { expires } }: ReturnType<typeof actions.syncLocalStorageHome>) {
  yield* put(actions.updateRecentSearch(yield* call(storageUtils.syncRecentSearches)));

  if (yield* call(storageUtils.syncContinueAsGuestFlag)) yield* put(actions.toggleContinueAsGuest());
  else startWrite(storageUtils.storeContinueAsGuestFlag());

  if (!(yield* select(selectHoldsSearch))) yield* restoreSearch(expires);
}

export function storeNewExpModalKey({ data }: ReturnType<typeof actions.setNewExpModal>) {
  if (data.setLocalStorage) storageUtils.storeNewExpModalKey(data.value);
}

export function storeTripSource({ data: { origin, expires } }: ReturnType<typeof actions.setTripSource>) {
  startWrite(storage.save({ key: 'tripOrigin', data: origin, expires }));
}

export function storeTripDestination({ data }: ReturnType<typeof actions.setTripDestination>) {
  startWrite(storage.save({ key: 'tripDestination', data: data.destination, expires: data.expires }));
}

/** Days as texts: the instant at which one begins here belongs to another day where the traveller lands. */
const withDays = <T extends TripDates>(search: T) => ({
  ...search,
  onWardDate: trip.getFormattedDate(search.onWardDate),
  returnDate: trip.getFormattedDate(search.returnDate),
});

const datesOf = ({ onWardDate, returnDate }: TripDates) => withDays({ onWardDate, returnDate });

export function storeTripDates({ data: { dates, expires } }: ReturnType<typeof actions.setDates>) {
  startWrite(storage.save({ key: 'tripDates', data: datesOf(dates), expires }));
}

export function forgetTripDates({ data: tripType }: ReturnType<typeof actions.setTravellingType>) {
  if (tripType === ONE_WAY_TRIP) startWrite(storage.save({ key: 'tripDates', data: {} }));
}

export function* storeStations() {
  const { searchParams } = yield* select(selectApp);
  startWrite(storage.save({ key: 'tripOrigin', data: searchParams.origin }));
  startWrite(storage.save({ key: 'tripDestination', data: searchParams.destination }));
}

/** The drawer's edits are stored as they are made. Closed without a search, it brings back what was there before. */
export function* storeTrip() {
  const { modifyDrawerState, searchParams } = yield* select(selectApp);
  if (modifyDrawerState) return;
  yield* storeStations();
  startWrite(storage.save({ key: 'tripDates', data: datesOf(searchParams) }));
}

export function* storeRecentSearch() {
  const { recentSearch } = yield* select(selectApp);
  startWrite(storage.save({ key: 'recentSearches', data: recentSearch.map(withDays) }));
  yield* storeStations();
}
