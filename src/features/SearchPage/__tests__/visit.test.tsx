import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setModifyDrawerState, updatePax } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { noAnswer, refusal } from '#/testing/startTestApp';
import { makeSearchParams } from '#/utils/searchQuery';
import { storage } from '#/utils/storage';
import SearchPage from '..';
import { setBookingPageFlow, setLowfares } from '../model/actions';
import { fareGone, flightsTooClose } from '../model/rules/refusals';
import { NOW, startStore } from './startResults';

/** The key of the fare that is chosen for each trip. */
const choice = ({ search: { onwardFlightKeys, returnFlightKeys } }: AppState) =>
  [onwardFlightKeys, returnFlightKeys].map(({ fareAvailabilityKey }) => fareAvailabilityKey);

// The clock has to stand before 20 March, so that the flights searched for are still to come.
beforeEach(() => jest.useFakeTimers({ now: NOW }));

/**
 * A complete round trip, so the page has nothing to fill in. The tests derive other addresses from
 * it by replacing single values.
 */
const query =
  'from=DEL&to=BOM&tripType=2&departure=2024-03-20&adult=1&child=0&srCitizen=0&infant=0&return=2024-03-22&currency=INR';

/** Opens the results page at an address. */
async function open(address: string) {
  // Only the store is started here: the page under test brings the search reducer and saga itself.
  const results = await startStore();
  const { go } = await openPages(results, { '/search/*': <SearchPage /> }, address);
  return { ...results, go, searches: () => results.sentTo('/availability') };
}

it('says what an address without stations lacks, and leads back to the search form', async () => {
  const { searches } = await open('/search');
  fireEvent.press(screen.getByText('Search Flights'));
  expect(navigation.location().pathname).toBe('/');
  expect(searches()).toHaveLength(0);
});

// The trip type, the passengers and the currency are missing. A count of one shows that filling
// them in does not cost a second request.
it('completes an address that lacks something before it searches', async () => {
  const { searches, until } = await open('/search?from=DEL&to=BOM&departure=2024-03-20');
  await act(() => until(({ search }) => search.currentBooking.journeys));
  expect(navigation.location().search).toContain('adult=1');
  expect(searches()).toHaveLength(1);
});

// The first row expects undefined, so a currency counts as picked only when it differs from the
// one that goes with Dubai.
it.each([
  ['AED', undefined],
  ['USD', 'USD'],
])('from Dubai in %s, it takes over %s as picked', async (currency, picked) => {
  const { state, until } = await open(`/search?${query.replace('DEL', 'DXB').replace('INR', currency)}`);
  await act(() => until(({ search }) => search.currentBooking.journeys));
  expect(state().app.searchParams.currency).toBe(picked);
});

// The two addresses differ in their path and in redirectTo, and neither may count as another
// search: the flights stay and no second request goes out.
it('keeps the flights and the choice when the return list opens', async () => {
  const { go, searches, state, until } = await open(`/search?${query}&redirectTo=/trips`);
  await act(() => until(({ search }) => search.currentBooking.journeys));
  const { flightsList, onwardFlightKeys } = state().search;
  await go(`/search/return-flight?${makeSearchParams({ ...state().app.searchParams, redirectTo: '' })}`);
  expect(state().search).toMatchObject({ flightsList, onwardFlightKeys });
  expect(searches()).toHaveLength(1);
});

// The first choice is the page's own, made before any press. It is kept for comparison, because
// the test would prove nothing if the pressed fares were the same ones.
it('still has the chosen fares for a traveller who steps back from the passengers', async () => {
  const { go, searches, state, until } = await open(`/search?${query}`);
  // Waits for the loading to end as well, since journeys in the store alone do not show that the
  // latest order is finished.
  const isBooked = ({ search }: AppState) => search.currentBooking.journeys && !search.loading;
  await act(() => until(isBooked));
  const cheapest = choice(state());
  await act(async () => fireEvent.press(screen.getByTestId('fare-tarlamax')));
  await act(async () => fireEvent.press(screen.getByTestId('fare-tarlaflex')));
  await act(() => until(isBooked));
  const chosen = choice(state());
  expect(chosen).not.toEqual(cheapest);

  await go('/booking');
  await act(async () => navigation.goBack());
  await act(() => until(isBooked));
  // Stepping back does search again, so the chosen fares must outlive a fresh list of flights, and
  // the booking must be made for them and not for the page's own first choice.
  expect(searches()).toHaveLength(2);
  expect(choice(state())).toEqual(chosen);
  expect(state().search.bookedFares.map(({ fareAvailabilityKey }) => fareAvailabilityKey)).toEqual(chosen);
});

// The first three characters name the flight: 117_TC gives a journey key ending in 117 and a fare
// key ending in 117_TC. No flight 999 is in the results, so that row ends on the onward list with
// a notice.
it.each([
  ['takes the onward fare from the history', '117_TC', '/search/return-flight', []],
  ['says that the onward fare is gone, and opens its list', '999_TC', '/search', [fareGone.title]],
])('after a reload of the return list %s', async (_, fare, path, notices) => {
  // Opens without stations, so no search runs before the push brings both the address and the fare
  // in its history state.
  const { state, until } = await open('/search');
  const journeyKey = `2024-03-20_DEL_BOM_${fare.slice(0, 3)}`;
  const onwardFare = { journeyKey, fareAvailabilityKey: `2024-03-20_DEL_BOM_${fare}` };
  await act(async () => navigation.push(`/search/return-flight?${query}`, { onwardFare }));
  await act(() => until(({ search }) => search.currentBooking.journeys));
  expect(navigation.location().pathname).toBe(path);
  expect(state().app.errorList.map(({ title }) => title)).toEqual(notices);
  // The fare from the history must be the chosen one exactly when no notice was given.
  expect(choice(state())[0] === onwardFare.fareAvailabilityKey).toBe(notices.length === 0);
});

// The return is moved to the day of the onward flight, and after that day's last flight none can
// follow. No booking comes about, so the wait is for the flights and the end of loading instead of
// for journeys.
it('still says after a reload why no return flight is chosen', async () => {
  const { until } = await open('/search');
  const journeyKey = '2024-03-20_DEL_BOM_123'; // the last one of the day
  const onwardFare = { journeyKey, fareAvailabilityKey: `${journeyKey}_TC` };
  const sameDay = query.replace('return=2024-03-22', 'return=2024-03-20');
  await act(async () => navigation.push(`/search/return-flight?${sameDay}`, { onwardFare }));
  await act(() => until(({ search }) => search.flightsList.trips && !search.loading));
  expect(screen.getByText(flightsTooClose.description ?? '')).toBeTruthy();
});

// The address still names a return date, but a one-way trip drops it when it is read, and without
// a return date the page shows the onward list.
it('shows the onward flights of a one-way trip on the address of a return list', async () => {
  const { until } = await open(`/search/return-flight?${query.replace('tripType=2', 'tripType=1')}`);
  await act(() => until(({ search }) => search.currentBooking.journeys));
  expect(screen.queryByText('Select Return Journey')).toBeNull();
  expect(screen.getAllByTestId('journey').length).toBeGreaterThan(1);
});

// The same request to go on is sent from both lists of a round trip. On the onward list it must
// leave the traveller there, as the return flight is still to be looked at.
it.each([
  ['/search/return-flight', '/booking'],
  ['/search', '/search'],
])('goes on to the passengers from the last list alone: from %s to %s', async (path, next) => {
  const { dispatch, until } = await open(`${path}?${query}`);
  await act(() => until(({ search }) => search.currentBooking.journeys));
  await act(async () => void dispatch(setBookingPageFlow({ redirectTo: true, flow: '' })));
  expect(navigation.location().pathname).toBe(next);
});

// The editor has an address of its own, so the results page is left and entered again. Coming back
// to the same search must neither send a request nor put the passengers of the address over the
// two adults just entered.
it('keeps the results for a traveller who is in an editor of the modify drawer, and what was entered there', async () => {
  const { dispatch, go, searches, state, until } = await open(`/search?${query}`);
  await act(() => until(({ search }) => search.currentBooking.journeys));
  const { onwardFlightKeys } = state().search;
  const pax = { adult: 2, child: 0, infant: 0, srCitizen: 0 };

  act(() => void dispatch(setModifyDrawerState()));
  await go('/#traveler-form');
  dispatch(updatePax(pax));
  await go(`/search?${query}`);
  expect(state().app.searchParams.pax).toEqual(pax);
  act(() => void dispatch(setModifyDrawerState()));
  expect(state().search.onwardFlightKeys).toEqual(onwardFlightKeys);
  expect(searches()).toHaveLength(1);
});

it('says that a fare has gone, and makes the same search anew', async () => {
  const { meet, searches, state, until } = await open(
    '/search?from=DXB&to=DEL&tripType=1&departure=2024-03-20&adult=1&child=0&srCitizen=0&infant=0&currency=AED',
  );
  const isBooked = ({ search }: AppState) => search.currentBooking.journeys && !search.loading;
  await act(() => until(isBooked));
  // Refuses each booking until the next availability request, at which point the handler replaces
  // itself with one that lets everything through. The repeated search can then be booked.
  meet((path) => {
    if (path.endsWith('/availability')) meet(() => undefined);
    return path.endsWith('/booking/create') ? refusal(400, 'nsk-server:FareNotFound') : undefined;
  });
  await act(async () => fireEvent.press(screen.getByTestId('fare-tarlaflex')));
  // The booking made before the press could satisfy isBooked by itself, so the second search is
  // awaited too.
  await act(() => until((now) => searches().length > 1 && isBooked(now)));
  expect(state().app.errorList.map(({ title }) => title)).toEqual([fareGone.title]);
  // Compares the whole requests: the new search must ask for exactly what the first one did.
  expect(searches()).toEqual(Array(2).fill(searches()[0]));
  expect(state().search.lowfares).not.toEqual([]);

  await act(async () => fireEvent.press(screen.getAllByTestId('modify-search')[0]));
  expect(state().app.modifyDrawerState).toBe(true);
});

it('searches again below the modify drawer when its editor opened before the flights came', async () => {
  const { dispatch, go, meet, searches, state, until } = await open('/search');
  // Set up before the address names a route, so that the first search is already the one left
  // without an answer.
  meet((path) => (path.endsWith('/availability') && searches().length < 2 ? noAnswer() : undefined));
  await go(`/search?${query}`);
  act(() => void dispatch(setModifyDrawerState()));
  await go('/#traveler-form');
  dispatch(updatePax({ adult: 2, child: 0, infant: 0, srCitizen: 0 }));
  await go(`/search?${query}`);
  await act(() => until(({ search }) => search.currentBooking.journeys));
  // The drawer must still be open with its two adults, although a new search ran beneath it.
  expect(state().app).toMatchObject({ modifyDrawerState: true, searchParams: { pax: { adult: 2 } } });
});

// Swapping makes BOM the origin, and closing must bring DEL back in storage as well. Storage is
// read asynchronously, hence the repeated check.
it('forgets on the device too what was entered in a modify drawer that is closed without a search', async () => {
  const { until } = await open(`/search?${query}`);
  await act(() => until(({ search }) => search.currentBooking.journeys));
  fireEvent.press(screen.getAllByTestId('modify-search')[0]);
  fireEvent.press(screen.getByLabelText('Swap origin and destination'));
  fireEvent.press(screen.getByTestId('modify-close'));
  await waitFor(async () => expect(await storage.load('tripOrigin')).toMatchObject({ stationCode: 'DEL' }));
});

// Each row breaks one condition for keeping the results: the same search, low fares that have
// come, and no booking under way.
it.each([
  ['other flights are searched for', query.replace('BOM', 'GOI'), ''],
  ['the days beside the searched one had not come when an editor of the modify drawer opened', query, 'the days'],
  ['another fare was being booked when an editor of the modify drawer opened', query, 'a booking'],
])('searches again when %s', async (_, address, awaited) => {
  const { dispatch, go, meet, searches, state, until } = await open(`/search?${query}`);
  await act(() => until(({ search }) => search.currentBooking.journeys && !search.loading));
  // Emptying the low fares puts the store in the state it has before they arrive.
  if (awaited === 'the days') act(() => void dispatch(setLowfares([])));
  if (awaited === 'a booking') {
    meet((path) => (path.endsWith('/booking/create') ? noAnswer() : undefined));
    await act(async () => fireEvent.press(screen.getByTestId('fare-tarlamax')));
  }
  act(() => void dispatch(setModifyDrawerState()));
  await go('/#traveler-form');
  await go(`/search?${address}`);
  // The action carries no value, so it is sent only while the drawer is still open.
  if (state().app.modifyDrawerState) act(() => void dispatch(setModifyDrawerState()));
  await waitFor(() => expect(searches()).toHaveLength(2));
});
