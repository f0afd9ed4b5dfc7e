/*
 * Plays whole searches and bookings through a started store and a test backend, including lost
 * answers, refusals and actions that overtake each other. A test usually finishes one search, uses
 * meet to change how later requests are answered, dispatches again and waits with until for the
 * state it expects. Handlers given to meet return undefined for requests that should be answered
 * as usual. Time is faked, so waiting costs nothing and the order of events is fixed.
 */
import { readOpenBooking, retrieveBooking } from '#/api/openBooking';
import { cancelJourney } from '#/api/tripChanges';
import type { AppState } from '#/features/App/model/appState';
import { answer, noAnswer, noNetwork, refusal } from '#/testing/startTestApp';
import { createBookingOnSearch, fetchFlights, fetchFlightsAndLowFare, fetchLowfares } from '../model/actions';
import { chooseFare } from '../model/rules/chooseFare';
import { selectChosenBooking } from '../model/selectors';
import type { FlightSearch } from '../model/types';
import { NOW, oneWay, roundTrip, startResults } from './startResults';

// The clock starts at the same moment for each test, since the searched days lie at fixed
// distances from today.
beforeEach(() => jest.useFakeTimers({ now: NOW }));

const to = (stationCode: string): FlightSearch => ({ ...oneWay, destination: { stationCode } });
const titles = ({ app }: AppState) => app.errorList.map(({ title }) => title);

/** The fares that the results begin with. */
const choice = ({ search: { onwardFlightKeys } }: AppState) => (onwardFlightKeys.journeyKey ? [onwardFlightKeys] : []);

/**
 * Hands back the running store and its helpers, not just the state, so a test can go on from
 * finished results.
 */
async function search(wanted: FlightSearch) {
  const results = await startResults();
  results.dispatch(fetchFlights(wanted));
  await results.until((state) => !state.search.loading);
  return results;
}

it('books the cheapest flight of each trip, so that the page can name its price', async () => {
  const { state, sentTo } = await search(roundTrip);
  const { flightsList, currentBooking, onwardFlightKeys, returnFlightKeys, bookingPage } = state().search;
  // The price of an offer can also be a text such as "Sold Out". Math.min would give NaN for it,
  // so only numbers are kept.
  const cheapest = flightsList.trips?.map((trip) =>
    Math.min(
      ...(trip?.journeysAvailable ?? []).flatMap(({ priceArray }) =>
        priceArray.flatMap(({ price }) => (typeof price === 'number' ? [price] : [])),
      ),
    ),
  );
  expect([onwardFlightKeys.price, returnFlightKeys.price]).toEqual(cheapest);
  expect(currentBooking.journeys?.map(({ journeyKey }) => journeyKey)).toEqual([
    onwardFlightKeys.journeyKey,
    returnFlightKeys.journeyKey,
  ]);
  // The booking made by the search itself must not send the traveller on, and both flights go into
  // a single request.
  expect(bookingPage.redirectTo).toBe(false);
  expect(sentTo('/booking/create')).toHaveLength(1);
});

it('begins a day trip with a return flight that can be reached', async () => {
  const { state } = await search({ ...roundTrip, returnDateString: roundTrip.onWardDateString });
  expect(state().search.currentBooking.journeys).toHaveLength(2);
  expect(titles(state())).toEqual([]);
});

it.each([
  ['KNU', undefined, ['Network Error']],
  ['BOM', noNetwork, ['Network Error']],
  ['BOM', () => refusal(404), ['No flights found']],
])('a failed search to %s leaves no flights and an end to the loading', async (destination, trouble, notices) => {
  // A search that succeeds comes first, so that there are flights, a choice and a booking to
  // clear. KNU needs no trouble from outside, since a search for it fails by itself.
  const { dispatch, meet, state, until } = await search(oneWay);
  if (trouble) meet(trouble);
  dispatch(fetchFlights(to(destination)));
  // Read straight after the dispatch, before an answer can arrive: the old flights go at once and
  // not only when the new search fails.
  expect(state().search.flightsList).toEqual({});
  await until(({ search }) => !search.loading);
  expect(state().search.flightsList).toEqual({});
  expect(state().search.currentBooking).toEqual({});
  // The parameters are those of the failed search, so the page shows what was asked for and not
  // the search before it.
  expect(state().app.searchParams).toMatchObject({
    destination: { stationCode: destination },
    onWardDateFormattedStringDDMM: '20 Mar',
  });
  expect(titles(state())).toEqual(notices);
});

it('keeps the flights, but not the rate of another currency, when the exchange rate cannot be had', async () => {
  const { dispatch, meet, state, until } = await startResults();
  const dirhams = { ...oneWay, currency: 'AED' };
  dispatch(fetchFlightsAndLowFare(dirhams));
  // Waits for a real rate to be stored. Without it a rate of 0 at the end could simply be one that
  // was never set.
  await until(({ search }) => search.currencyConversionDataToINR.exchangeRate > 1);

  // Only the converter fails; the flights are answered as usual, so the search must survive the
  // loss of the rate.
  meet((path) => (path.includes('currencyConverter') ? noNetwork() : undefined));
  dispatch(fetchFlights(dirhams));
  await until(({ search }) => search.currentBooking.journeys);
  expect(state().search.flightsList.trips).toHaveLength(1);
  expect(state().search.currencyConversionDataToINR.exchangeRate).toBe(0);
});

it('shows the days around both trips', async () => {
  const { dispatch, state, until } = await startResults();
  dispatch(fetchLowfares(roundTrip));
  await until(({ search }) => search.returnLowfares.length);
  const { lowfares, lowfareActiveIndex, returnLowfares, returnLowfareActiveIndex } = state().search;
  expect(lowfares[lowfareActiveIndex]?.departureDate).toContain(roundTrip.onWardDateString);
  expect(returnLowfares[returnLowfareActiveIndex]?.departureDate).toContain(roundTrip.returnDateString);
});

// The days shown surround the searched one but are cut off at both ends. A search for 2024-03-05
// starts with that very day, and one for 2025-03-04 ends one day later.
it.each([
  ['before today', '2024-03-05', 0, '2024-03-05'],
  ['after the last one that the calendar offers', '2025-03-04', -1, '2025-03-05'],
])('shows no day %s', async (_, searched, end, day) => {
  const { dispatch, state, until } = await startResults();
  dispatch(fetchLowfares({ ...oneWay, onWardDateString: searched }));
  await until(({ search }) => search.lowfares.length);
  expect(state().search.lowfares.at(end)?.departureDate).toContain(day);
});

it.each([
  ['CCU', 'PYG', 'No flights found'],
  ['DEL', 'KNU', 'Network Error'],
])('tells a day without flights from a failure of the combined search: %s to %s', async (from, to, title) => {
  const { dispatch, state, until } = await startResults();
  const search = { ...oneWay, origin: { stationCode: from }, destination: { stationCode: to } };
  dispatch(fetchFlightsAndLowFare({ ...search, onWardDateString: '2024-03-21' }));
  await until(({ search }) => !search.loading);
  expect(titles(state())).toEqual([title]);
  // A day without flights still has its neighbours with their prices to offer, while a failure of
  // the combined search leaves neither.
  expect(state().search.lowfares.length > 0).toBe(title === 'No flights found');
});

// A refusal can come as a failed request or as an answer that lists errors, and both must end in a
// notice. A code that is not known falls back to the general title.
it.each([
  [answer({ errors: [{ code: 'nsk:Trip:SellInfantsUnavailable' }], data: null }), 'Booking Error'],
  [refusal(400, 'Duplicate Booking'), 'Please verify the selected flight details.'],
  [answer({ errors: [{ code: 'nsk-server:JourneysOverlap' }] }), 'Please re-check the flights selected by you.'],
  [answer({ errors: [{ code: 'nsk:Unheard' }] }), 'Booking Error'],
])('tells why a booking was refused, and lets the next one begin', async (refusal, title) => {
  const { dispatch, meet, state, until } = await search(oneWay);
  const { currentBooking } = state().search;
  const order = createBookingOnSearch({ keys: choice(state()), searchParams: state().app.searchParams });

  // Only the order is refused, and only now, because the search above needed its own booking to
  // succeed.
  meet((path) => (path.endsWith('/booking/create') ? refusal : undefined));
  dispatch(order);
  await until(({ search }) => search.overlapJourneyErr.stopLoading);
  expect(titles(state())).toEqual([title]);
  expect(state().search.overlapJourneyErr.reason).toBe(state().app.errorList[0]?.description);
  // The booking from before the refused order stays, so the page still has a price to show.
  expect(state().search).toMatchObject({ loading: false, currentBooking, bookingPage: { redirectTo: false } });

  meet(() => undefined);
  // The same order is sent again. Going through proves that the refusal did not block later
  // orders, and it also clears the notice.
  dispatch(order);
  await until(({ search }) => search.bookingPage.redirectTo);
  expect(titles(state())).toEqual([]);
});

it('ends the waiting for an order that is never answered, and takes the next one', async () => {
  const { dispatch, meet, state, until } = await search(oneWay);
  const order = createBookingOnSearch({ keys: choice(state()), searchParams: state().app.searchParams });
  meet((path) => (path.endsWith('/booking/create') ? noAnswer() : undefined));
  dispatch(order);
  // Thirty seconds of faked time are enough for the request to be given up, although its promise
  // never settles.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(state().search.loading).toBe(false);
  expect(titles(state())).toEqual(['Network Error']);

  meet(() => undefined);
  dispatch(order);
  await until(({ search }) => search.bookingPage.redirectTo);
});

it('leaves the backend with the fare that was tapped last, however long the first one takes', async () => {
  const { dispatch, meet, state, until } = await search(oneWay);
  const [journey] = state().search.flightsList.trips?.[0]?.journeysAvailable ?? [];
  // Skips the first offer and takes the keys of the second and third, the two fares that are
  // tapped in turn.
  const [, flex, max] = (journey?.priceArray ?? []).map(({ fareAvailabilityKey = '' }) => fareAvailabilityKey);
  const tap = (fareAvailabilityKey = '') => {
    const fare = { journeyKey: journey?.journeyKey ?? '', fareAvailabilityKey };
    // The state is read at the moment of the tap, so the second tap works with what the first one
    // has left behind.
    for (const action of chooseFare(state(), 0, fare)) dispatch(action);
  };
  // Slows down the first order only: the handler replaces itself at once, so the second order is
  // answered as usual. The second tap comes after 100 ms, while the first answer takes 1000 ms, so
  // it falls into the wait. The late promise resolves to undefined, which lets the first order go
  // through after all.
  meet((path) => {
    if (!path.endsWith('/booking/create')) return undefined;
    meet(() => undefined);
    setTimeout(tap, 100, max);
    return new Promise((resolve) => setTimeout(resolve, 1000));
  });
  tap(flex);
  // Moves the clock by about two seconds in steps of 100 ms, past the second tap and the late
  // answer.
  for (let second = 0; second < 2; second += 0.1) await jest.advanceTimersByTimeAsync(100);
  await until(({ search }) => !search.loading);

  // Asks the backend which booking it holds, since the page could show the right fare while the
  // other one is being sold. Both must agree.
  const data = await readOpenBooking();
  expect(data.journeys[0]?.segments[0]?.fares[0]).toMatchObject({ fareAvailabilityKey: max });
  expect(selectChosenBooking(state())?.journeys).toEqual(data.journeys);
});

it('drops the booking of an earlier search', async () => {
  const { dispatch, state, until } = await search(oneWay);
  dispatch(createBookingOnSearch({ keys: choice(state()), searchParams: state().app.searchParams }));
  // Follows the order without a wait, so the order is still under way when the new search begins.
  // Were it not dropped, its booking or its redirect would turn up in the results to GOI.
  dispatch(fetchFlights(to('GOI')));
  await until(({ search }) => search.currentBooking.journeys);
  expect(state().search.currentBooking.journeys?.[0]?.designator.destination).toBe('GOI');
  expect(state().search.bookingPage.redirectTo).toBe(false);
});

it('sells nothing in place of a booking that cannot be opened', async () => {
  const { sentTo, state } = await search({ ...oneWay, flow: 'rebook', redirectTo: '/trips/details/modify?pnr=NOSUCH' });
  expect(state().search).toMatchObject({ flightsList: {}, isUnanswered: true });
  // Without the booking that should be changed, an order would sell a new trip instead, so none
  // may be sent.
  expect(sentTo('/booking/create')).toEqual([]);
});

it('changes a booked flight for another one', async () => {
  const change = { ...oneWay, flow: 'rebook', redirectTo: '/trips/details/modify?pnr=ONEWAY_last=Sharma' };
  const { dispatch, state, until } = await search(change);
  const [booked] = state().search.currentBookingByPNR.journeys ?? [];
  // Searches again on the day of the booked flight, where that flight itself would be among the
  // results. It must be left out, while others remain to choose from.
  dispatch(fetchFlights({ ...change, onWardDateString: booked?.designator.departure.slice(0, 10) ?? '' }));
  await until(({ search }) => !search.loading);

  const { flightsList, currentBooking } = state().search;
  const offered = flightsList.trips?.[0]?.journeysAvailable.map(({ journeyKey }) => journeyKey);
  expect(offered?.length).toBeGreaterThan(1);
  expect(offered).not.toContain(booked?.journeyKey);
  expect(currentBooking.recordLocator).toBe('ONEWAY');
  expect(state().app.searchParams.redirectTo).toBe(change.redirectTo);
});

const changeOf = (pnr: string): FlightSearch => ({
  ...oneWay,
  flow: 'rebook',
  redirectTo: `/trips/details/modify?pnr=${pnr}_last=Sharma`,
});

it('keeps a choice for the trip that it was made for', async () => {
  const { dispatch, state } = await search(changeOf('ONEWAY'));
  // The choice is counted right after each dispatch, before new results can arrive. A repeated
  // search for the same booking keeps it, and a search for another booking empties it, although
  // route and day are equal.
  const chosen = ['ONEWAY', 'NEWBKG'].map((pnr) => {
    dispatch(fetchFlights(changeOf(pnr)));
    return choice(state()).length;
  });
  expect(chosen).toEqual([1, 0]);
});

it('moves no flight that another device has cancelled since the results opened', async () => {
  const { dispatch, sentTo, state, until } = await search(changeOf('ONEWAY'));
  const trip = await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' });
  // Cancels through the API and not through the store, so the results still hold the flight as
  // booked.
  await cancelJourney(trip, { journeyKey: trip.journeys[0]?.journeyKey ?? '' });
  // The search has already sent orders of its own, so their number is noted here and must not
  // grow.
  const orders = sentTo('/booking/create').length;
  dispatch(createBookingOnSearch({ keys: choice(state()), searchParams: state().app.searchParams }));
  await until(({ app }) => app.errorList.length > 0);
  expect(titles(state())).toEqual(['Your trip has changed']);
  expect(sentTo('/booking/create')).toHaveLength(orders);
});

it('moves a flight past the day of a way back that is cancelled', async () => {
  // The new day is 28 March. A way back that is cancelled no longer sets a limit, so the flight
  // must be booked without a notice.
  const late = { ...changeOf('LATEFL'), destination: { stationCode: 'GOI' }, onWardDateString: '2024-03-28' };
  const { state } = await search(late);
  expect(state().search.currentBooking.journeys?.[0]?.designator.departure).toContain('2024-03-28');
  expect(state().app.errorList).toEqual([]);
});
