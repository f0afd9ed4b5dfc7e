/*
 * Checks what the home screen restores from local storage. Most tests start the app twice: the
 * first run changes the state through actions, which stores it, and the second reads it back in
 * `openHome`. Storage therefore has to outlast a start, while the state of the store doesn't. The
 * clock is faked, so that past dates and defaults can be compared exactly.
 */
import { fetchFlights } from '#/features/SearchPage/model/actions';
import { searchReducer } from '#/features/SearchPage/model/reducer';
import { startTestApp } from '#/testing/startTestApp';
import type { SearchParams } from '#/types/search';
import { dateUtils } from '#/utils/dateUtils';
import { storage } from '#/utils/storage';
import * as actions from '../model/actions';
import { initialState } from '../model/initialState';

/**
 * Months count from 0, so this is 10 March 2026 at half past three in the afternoon.
 */
const now = new Date(2026, 2, 10, 15, 30);
const midnight = new Date(2026, 2, 10);
const mumbai = { stationCode: 'BOM', fullName: 'Mumbai' };
const search: SearchParams = { ...initialState.searchParams, destination: mumbai };

beforeEach(() => {
  jest.useFakeTimers({ now });
});

/** The next start of the app, up to the home screen. */
async function openHome(visitBefore?: (app: Awaited<ReturnType<typeof startTestApp>>) => void) {
  const app = await startTestApp();
  // Runs before the sync, so it can set up what the home screen must respect.
  visitBefore?.(app);
  app.dispatch(actions.syncLocalStorageHome());
  // Gives the reads from storage time to finish on the fake clock.
  await jest.advanceTimersByTimeAsync(100);
  return app.state().app;
}

// Midnight today is earlier than `now` but still counts as today and is kept. A past search moves
// to `now`, with its return seven days later, on 17 March; a one-way search keeps its empty return
// date.
test.each([
  ['a search for today', midnight, new Date(2026, 2, 12), midnight, new Date(2026, 2, 12)],
  ['a past search', new Date(2026, 2, 9), new Date(2026, 2, 12), now, new Date(2026, 2, 17, 15, 30)],
  ['a past one-way search', new Date(2026, 2, 9), '' as const, now, ''],
])('the home screen opens with the dates of %s', async (_, onWardDate, returnDate, onward, back) => {
  (await startTestApp()).dispatch(actions.setDates({ dates: { onWardDate, returnDate } }));
  const tripType = back ? '2' : '1';
  expect((await openHome()).searchParams).toMatchObject({ onWardDate: onward, returnDate: back, tripType });
});

// The origin starts as DEL, so turning around without a destination leaves the origin empty and
// DEL as destination.
test.each([
  ['', mumbai, 'BOM', 'DEL'],
  [' before its destination is chosen', initialState.searchParams.destination, '', 'DEL'],
])('a trip that was turned around%s stays so', async (_, destination, from, to) => {
  const app = await startTestApp();
  app.dispatch(actions.setTripDestination({ destination }));
  app.dispatch(actions.flipSearchStations());
  const { searchParams } = await openHome();
  expect([searchParams.origin.stationCode, searchParams.destination.stationCode]).toEqual([from, to]);
});

test.each<[string, Parameters<typeof openHome>[0]]>([
  ['being modified on the results page', ({ dispatch }) => dispatch(actions.setModifyDrawerState())],
  [
    'of the last results',
    ({ store }) => {
      // The results have a reducer of their own, which has to be in the store before the search is
      // dispatched.
      store.inject('search', searchReducer);
      store.dispatch(fetchFlights({ ...search, onWardDateString: '2026-03-17', currency: 'INR' }));
    },
  ],
])('the search %s is not overwritten', async (_, visitBefore) => {
  (await startTestApp()).dispatch(actions.setTripDestination({ destination: mumbai }));
  // The stored Mumbai isn't brought in during this visit. The next start, without it, finds Mumbai
  // still stored, so the visit hasn't overwritten it either.
  expect((await openHome(visitBefore)).searchParams.destination.stationCode).toBe('');
  expect((await openHome()).searchParams.destination).toEqual(mumbai);
});

test('a search that changes a flight comes back as an ordinary recent search', async () => {
  const app = await startTestApp();
  // These three fields tie the search to a booked trip. They must come back as '', '' and '/', or
  // picking the recent search would carry on with the change.
  app.dispatch(actions.setSearchParams({ ...search, flow: 'rebook', category: '2', redirectTo: '/trips?pnr=ABC123' }));
  app.dispatch(actions.storeRecentSearch(app.state().app.searchParams));
  const { recentSearch } = await openHome();
  expect(recentSearch).toEqual([expect.objectContaining({ flow: '', category: '', redirectTo: '/' })]);
  expect(dateUtils.isEqual(recentSearch[0]?.onWardDate, search.onWardDate)).toBe(true);
});

test('only the first visit is not a returning guest', async () => {
  // Removing the key makes the next start a first visit. That start itself leaves the mark which
  // the second one finds.
  await storage.remove('continueAsGuest');
  expect((await openHome()).continueAsGuest).toBe(false);
  expect((await openHome()).continueAsGuest).toBe(true);
});

test('the destinations of the restored origin wait for the station list', async () => {
  (await startTestApp()).dispatch(actions.setTripSource({ origin: initialState.searchParams.origin }));
  const app = await startTestApp();
  // The sync comes first on purpose: the origin is restored while the stations are still unknown,
  // and its destinations must follow once they arrive.
  app.dispatch(actions.syncLocalStorageHome());
  await jest.advanceTimersByTimeAsync(100);
  app.dispatch(actions.fetchStations());
  await app.until(({ app: { markets } }) => markets.length > 0);
  expect(app.state().app.loading.markets).toBe(false);
});

test('a swap of the stations brings the destinations of the new origin', async () => {
  const app = await startTestApp();
  const destinations = () => app.until(({ app: { markets } }) => markets.length > 0);
  const pakyong = { stationCode: 'PYG', fullName: 'Pakyong' };
  app.dispatch(actions.fetchStations());
  app.dispatch(actions.setTripSource({ origin: pakyong }));
  app.dispatch(actions.setTripDestination({ destination: mumbai }));
  await destinations();
  // Kept as a number before the swap. Mumbai must offer more destinations than Pakyong, which
  // shows that the list now belongs to the new origin.
  const { length } = app.state().app.markets;
  app.dispatch(actions.flipSearchStations());
  await destinations();
  expect(app.state().app.markets.length).toBeGreaterThan(length);
});

test('what cannot be read of the stored searches is left out', async () => {
  const { pax, destination, ...rest } = { ...search, destination: mumbai };
  // Neither null nor the string is a search, the third entry lacks `pax` and the fourth its
  // destination, so just the fifth may come back.
  const data = [null, 'DEL-BOM', { ...rest, destination }, { ...rest, pax }, { ...rest, pax, destination }];
  await storage.save({ key: 'recentSearches', data });
  expect((await openHome()).recentSearch).toEqual([expect.objectContaining({ pax, destination })]);
});
