/*
 * Checks which actions the rules chooseFare and continueBooking return for a given state, and
 * which fares a search settles on by itself. A test first runs a search through a started store,
 * waits until the loading ends and takes the state as a snapshot. Helpers then copy that snapshot
 * with other times, seats, fares or parameters, so that a rule meets exactly the case in question.
 * The rules are called directly with the copy, their actions are not dispatched, and outcome boils
 * the list down to one value that can be compared.
 */
import type { AppState } from '#/features/App/model/appState';
import type { Booking, Infant, Segment } from '#/types/booking';
import type { SearchParams } from '#/types/search';
import { mapValues } from '#/utils/mapValues';
import { fetchFlights } from '../model/actions';
import { chooseFare } from '../model/rules/chooseFare';
import { continueBooking } from '../model/rules/continueBooking';
import { flightsTooClose } from '../model/rules/refusals';
import type { FlightSearch, ResultJourney, SearchState, TripIndex } from '../model/types';
import { oneWay, roundTrip, startResults } from './startResults';

/**
 * Fake timers have to be in place before the store starts, so that what it schedules runs on the
 * faked clock. The state is read only after the wait, because the choice and the booking that the
 * tests look at come with the results.
 */
async function resultsOf(search: FlightSearch) {
  jest.useFakeTimers();
  const { dispatch, state, until } = await startResults();
  dispatch(fetchFlights(search));
  await until((current) => !current.search.loading);
  return state();
}

/**
 * The merge is shallow: a key that is given replaces the whole value in the search state, so {
 * onwardFlightKeys: {} } empties the choice instead of leaving it as it was.
 */
const withSearch = (state: AppState, search: Partial<SearchState>): AppState => ({
  ...state,
  search: { ...state.search, ...search },
});
/**
 * Merges one level deeper than withSearch, into app.searchParams. A pax given here replaces the
 * whole set of counts, so it must name all four types.
 */
const withParams = (state: AppState, params: Partial<SearchParams>): AppState => ({
  ...state,
  app: { ...state.app, searchParams: { ...state.app.searchParams, ...params } },
});

/**
 * Changes the offered flights only. The journeys in currentBooking keep their old times and seats,
 * so a test that needs both changed must combine this with withBooking. The index passed to the
 * callback is 0 for the flight out and 1 for the way back.
 */
function withJourneys(state: AppState, change: (journey: ResultJourney, tripIndex: number) => ResultJourney) {
  const { flightsList } = state.search;
  // Without this a failed search would go on as a state without flights, and a test could pass or
  // fail for the wrong reason.
  if (!flightsList.trips) throw new Error('The search has no results');
  // A trip that is empty is passed on as it is, not filtered out, so the others keep their index.
  const trips = flightsList.trips.map(
    (trip, index) => trip && { ...trip, journeysAvailable: trip.journeysAvailable.map((item) => change(item, index)) },
  );
  return withSearch(state, { flightsList: { ...flightsList, trips } });
}

/** Every onward flight arrives at ten, every return flight leaves so many minutes later. */
const withStay = (state: AppState, minutes: number) =>
  withJourneys(state, (journey, tripIndex) => {
    // Date.UTC carries minutes beyond the hour: 90 gives 11:30, 89 gives 11:29 and -1 gives 09:59.
    // The slice cuts off ".000Z", which leaves a time without a zone in the same form as the
    // arrival on the next line.
    const departure = new Date(Date.UTC(2024, 2, 20, 10, minutes)).toISOString().slice(0, 19);
    const times = tripIndex === 0 ? { arrival: '2024-03-20T10:00:00' } : { departure };
    return { ...journey, designator: { ...journey.designator, ...times } };
  });

/**
 * Changes every segment of the booking that the search made, and leaves the list of flights alone.
 * typeOfSale is replaced as well, so without a third argument the booking has no promotion code.
 */
function withBooking(state: AppState, change: (segment: Segment) => Segment, promotionCode?: string) {
  const { currentBooking } = state.search;
  if (!currentBooking.journeys) throw new Error('The search made no booking');
  const journeys = currentBooking.journeys.map((journey) => ({ ...journey, segments: journey.segments.map(change) }));
  return withSearch(state, { currentBooking: { ...currentBooking, journeys, typeOfSale: { promotionCode } } });
}

/** What comes of a tap: the title of a notice, or the order of a booking. */
const outcome = (actions: ReturnType<typeof chooseFare>) => {
  // The last action decides, since a tap that leads to a booking first records the choice and then
  // orders. Only a notice has the key wrapErrorInModal; an empty list gives undefined.
  const last = actions.at(-1);
  return last && 'wrapErrorInModal' in last ? last.data.title : last?.data;
};

const tooClose = 'Please re-check the flights selected by you.';

describe('a tap on a fare', () => {
  // Ninety minutes is the shortest stay that passes; the next test shows that 89 do not.
  it.each([
    [0, 90],
    [1, 90],
  ] as const)('of trip %i books it in front of the other trip', async (tripIndex, minutes) => {
    const state = withStay(await resultsOf(roundTrip), minutes);
    const { flightsList, onwardFlightKeys, returnFlightKeys } = state.search;
    const journey = flightsList.trips?.[tripIndex]?.journeysAvailable.at(-1);
    const flex = journey?.priceArray[1];
    const fare = { journeyKey: journey?.journeyKey ?? '', fareAvailabilityKey: flex?.fareAvailabilityKey ?? '' };
    // journeyIndex holds the index of the trip, not the place of the journey in its list.
    const tapped = { ...fare, price: flex?.price, journeyIndex: tripIndex };

    const actions = chooseFare(state, tripIndex, fare);
    expect(actions[0]?.data).toEqual(tapped);
    // The tapped fare leads the keys even when it is the return flight, and the stored choice of
    // the other trip follows. selectNotRedirect marks an order that keeps the traveller on the
    // page.
    expect(outcome(actions)).toMatchObject({
      keys: [tapped, tripIndex === 0 ? returnFlightKeys : onwardFlightKeys],
      selectNotRedirect: true,
    });
  });

  // The two directions differ. A tap on a return flight is judged against the chosen flight out,
  // while a tap on a flight out may swap the return flight for one that fits.
  it('of the return trip is refused when it leaves too soon; with an onward one, the next return flight counts', async () => {
    const state = withStay(await resultsOf(roundTrip), 89);
    const { flightsList, onwardFlightKeys, returnFlightKeys } = state.search;
    if (!onwardFlightKeys.journeyKey || !returnFlightKeys.journeyKey) throw new Error('The search chose no fares');
    expect(outcome(chooseFare(state, 1, returnFlightKeys))).toBe(tooClose);
    // Here every return flight leaves at 11:29, so there is none to swap to. The result is data
    // with a reason, not the notice that the tap on the return flight gives.
    expect(outcome(chooseFare(state, 0, onwardFlightKeys))).toMatchObject({
      reason: flightsTooClose.description,
    });

    // Moves just the last return flight to 12:00, which is 120 minutes after the landing. The
    // others stay at 89, so a tap on the flight out has to pick this one.
    const later = flightsList.trips?.[1]?.journeysAvailable.at(-1)?.journeyKey;
    const withLater = withJourneys(state, (journey) =>
      journey.journeyKey === later
        ? { ...journey, designator: { ...journey.designator, departure: '2024-03-20T12:00:00' } }
        : journey,
    );
    const taken = outcome(chooseFare(withLater, 0, onwardFlightKeys));
    expect(taken).toMatchObject({ keys: [{ journeyKey: onwardFlightKeys.journeyKey }, { journeyKey: later }] });

    // Takes the seats from the return offers only. The flight at 12:00 still fits by its time, so
    // the refusal can come from nothing but the missing seats on the way back.
    const withoutSeats = withJourneys(withLater, (journey, tripIndex) => ({
      ...journey,
      priceArray: journey.priceArray.map((offer) => ({ ...offer, specialCatInventoryAvailable: tripIndex === 0 })),
    }));
    expect(outcome(chooseFare(withoutSeats, 0, onwardFlightKeys))).toMatchObject({
      reason: expect.stringContaining('no seats left at this fare on the way back'),
    });
  });

  it('books nothing until every trip has a fare', async () => {
    const fare = { journeyKey: 'a', fareAvailabilityKey: 'b' };
    // The choice for the flight out is emptied first, because a finished search has already filled
    // it. A return fare alone then yields one action, the record of the tap, while a one-way trip
    // is complete with its single fare.
    const tap = async (search: FlightSearch, tripIndex: TripIndex) =>
      chooseFare(withSearch(await resultsOf(search), { onwardFlightKeys: {} }), tripIndex, fare);
    expect(await tap(roundTrip, 1)).toHaveLength(1);
    expect(outcome(await tap(oneWay, 0))).toMatchObject({ keys: [fare] });
  });

  // All offers carry the same toolTipText and differ only in the seats flag, so the flag of the
  // tapped offer must decide. Offer 1 is the one without seats and its tooltip becomes the title
  // of the notice; offer 0 is ordered from the very same state.
  it('tests the seats of the tapped fare, not those of the one before', async () => {
    const state = withJourneys(withParams(await resultsOf(oneWay), { specialCategory: 'SSTZ' }), (journey) => ({
      ...journey,
      priceArray: journey.priceArray.map((offer) => ({
        ...offer,
        specialCatInventoryAvailable: offer.fareType.id !== 'tarlaflex',
        toolTipText: 'Sold out',
      })),
    }));
    const [journey] = state.search.flightsList.trips?.[0]?.journeysAvailable ?? [];
    const tap = (index: number) => ({
      journeyKey: journey?.journeyKey ?? '',
      fareAvailabilityKey: journey?.priceArray[index]?.fareAvailabilityKey ?? '',
    });
    expect(outcome(chooseFare(state, 0, tap(1)))).toBe('Sold out');
    expect(outcome(chooseFare(state, 0, tap(0)))).toMatchObject({ selectNotRedirect: true });
  });
});

describe('the fares that the results begin with', () => {
  it('are on sale for all of the travellers', async () => {
    const students = { ...oneWay, specialCategory: 'STUDIS', pax: { adult: 6, child: 0, infant: 0, srCitizen: 0 } };
    const { search } = await resultsOf(students);
    // Takes the first offer of each journey, one price per flight, to compare with the price that
    // the search chose.
    const offers = (search.flightsList.trips?.[0]?.journeysAvailable ?? []).flatMap(({ priceArray }) =>
      priceArray.slice(0, 1),
    );
    const onSale = offers.filter((offer) => offer.specialCatInventoryAvailable);
    // Makes sure that some flight lacks seats for six. If all were on sale, the plain minimum
    // would equal the chosen price and the next check would prove nothing.
    expect(onSale.length).toBeLessThan(offers.length);
    expect(search.onwardFlightKeys.price).toBe(Math.min(...onSale.map(({ price }) => Number(price))));

    // With twenty adults no flight has enough seats. The search still ends, but with no choice, no
    // booked fares and a reason that can be shown.
    const tooMany = await resultsOf({ ...students, pax: { ...students.pax, adult: 20 } });
    expect(tooMany.search).toMatchObject({ bookedFares: [], loading: false });
    expect(tooMany.search.onwardFlightKeys).toEqual({});
    expect(tooMany.search.overlapJourneyErr.reason).toContain('no seats left at this fare on this day');
  });

  it('can be flown there and back on one day, if there are two such flights', async () => {
    const { search, app } = await resultsOf({ ...roundTrip, returnDateString: oneWay.onWardDateString });
    expect(app.errorList).toEqual([]);
    const [onward, back] = search.currentBooking.journeys ?? [];
    expect(onward?.designator.origin).toBe('DEL');
    // Times in this form sort as text in the order of time. A missing flight makes the expression
    // undefined, which is not true, so the test fails then too.
    expect(back && onward && back.designator.departure > onward.designator.arrival).toBe(true);
  });

  // The first search serves only to learn when the flight that stays lands. The second one asks
  // for that same day, where some of the offered flights leave before the landing.
  it('fit the flight that a change leaves as it is', async () => {
    const change: FlightSearch = {
      ...oneWay,
      origin: { stationCode: 'GOI' },
      destination: { stationCode: 'DEL' },
      flow: 'rebook',
      redirectTo: '/trips/details/modify?pnr=RETURN_last=Sharma',
    };
    const [kept] = (await resultsOf(change)).search.currentBookingByPNR.journeys ?? [];
    const landing = kept?.designator.arrival ?? '';
    const { search, app } = await resultsOf({ ...change, onWardDateString: landing.slice(0, 10) });
    const departures = search.flightsList.trips?.[0]?.journeysAvailable.map(({ designator }) => designator.departure);
    // Confirms that there is a flight to avoid; otherwise the last check would pass whatever was
    // chosen.
    expect(departures?.some((departure) => departure < landing)).toBe(true);
    expect(app.errorList).toEqual([]);
    expect((search.currentBooking.journeys?.[1]?.designator.departure ?? '') > landing).toBe(true);
  });
});

describe('going on to the passengers', () => {
  const ordered = { keys: expect.any(Array) };
  // Replaces the special seats on each leg with a single entry, so the number given is all that a
  // party of students can find.
  const students = (available: number) => (segment: Segment) => ({
    ...segment,
    legs: segment.legs.map((leg) => ({ ...leg, ssrs: [{ ssrNestCode: 'STUD', available }] })),
  });
  const soldAs = (productClass: string) => (segment: Segment) => ({
    ...segment,
    fares: segment.fares.map((fare) => ({ ...fare, productClass })),
  });
  const twoStudents: Partial<SearchParams> = {
    specialCategory: 'STUDIS',
    pax: { adult: 2, child: 0, infant: 0, srCitizen: 0 },
  };
  // The booking is copied into currentBookingByPNR before its segments are marked, so the two hold
  // the same flights but only currentBooking has isConfirming. The flow must be rebook for the
  // comparison with the earlier flights to matter.
  const sameAgain = (state: AppState) =>
    withParams(
      withBooking(withSearch(state, { currentBookingByPNR: state.search.currentBooking }), (segment) => ({
        ...segment,
        isConfirming: true,
      })),
      { flow: 'rebook' },
    );

  // Every passenger gets an infant who turns two on 2024-03-22. The date is compared with the
  // flights of the booking, so the booking is changed and not the list.
  const withInfant = (state: AppState) => {
    const moved = withBooking(state, (segment) => ({ ...segment, isConfirming: true }));
    const { currentBooking } = moved.search;
    const infant = { dateOfBirth: '2022-03-22' } as Infant;
    const passengers = mapValues(currentBooking.passengers ?? {}, (passenger) => ({ ...passenger, infant }));
    return withSearch(moved, { currentBooking: { ...currentBooking, passengers } as Booking });
  };

  // Each row gives a change of the round trip and what is expected: a text is the exact title of a
  // notice, ordered stands for a booking order. Two students pass with two seats and fail with
  // one. The overlap row also has only one seat for two, yet expects the title about the times,
  // which shows that the times are judged before the seats. A CP fare needs a code, and not every
  // code will do.
  it.each<[string, (state: AppState) => AppState, unknown]>([
    ['past an infant’s second birthday', withInfant, 'Please re-check the Date selected by you.'],
    ['with 90 minutes between the flights', (state) => withStay(state, 90), ordered],
    ['with 89', (state) => withStay(state, 89), tooClose],
    ['with seats for all students', (state) => withParams(withBooking(state, students(2)), twoStudents), ordered],
    [
      'with a seat for one of two students',
      (state) => withParams(withBooking(state, students(1)), twoStudents),
      'Please select a different flight to get student benefits.',
    ],
    [
      'with flights that overlap, whatever else there is',
      (state) => withStay(withParams(withBooking(state, students(1)), twoStudents), -1),
      tooClose,
    ],
    ['with the flight that should be changed', sameAgain, 'Please verify the selected flight details.'],
    [
      'with a corporate fare and no code',
      (state) => withBooking(state, soldAs('CP')),
      'Please enter the promo code for selected fares.',
    ],
    [
      'with a code that the fare does not take',
      (state) => withBooking(state, soldAs('CP'), 'WMSFDISC'),
      'Please enter the valid promo code for selected fares.',
    ],
    ['with a code that it takes', (state) => withBooking(state, soldAs('CP'), 'COMPANY'), ordered],
  ])('%s', async (_, change, expected) => {
    const result = outcome(continueBooking(change(await resultsOf(roundTrip))));
    expect(result).toEqual(typeof expected === 'string' ? expected : expect.objectContaining(expected));
    // Going on must lead away from the results, so its order may not carry the flag that a tap on
    // a fare sets.
    expect(result).not.toHaveProperty('selectNotRedirect');
  });

  // The same fare without a code is refused in the table above. A second argument turns the order
  // into a fare lock, which passes and takes the argument along as its code.
  it('asks for no code while the fare is only held', async () => {
    const state = withBooking(await resultsOf(oneWay), soldAs('CP'));
    expect(outcome(continueBooking(state, 'HOSF'))).toMatchObject({ fareLockSelected: true, fareLockCode: 'HOSF' });
  });
});
