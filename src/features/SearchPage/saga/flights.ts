/*
 * Runs the flight search, alone or together with the low fares of the days around, and carries its
 * answer to the page. Both workers fill the form first, then wait in ask for the flights and, in a
 * change of flight, for the booking to change. showFlights stores the formatted results, completes
 * the form and hands over to bookFirstFares, which selects fares and orders a booking for them.
 * Failures end in tellFailure, which empties the list.
 */
import { call, put, select } from 'typed-redux-saga';
import { searchFlights, searchFlightsAndLowFares } from '#/api/search';
import { addError, setSearchParams } from '#/features/App/model/actions';
import { selectApp } from '#/features/App/model/selectors';
import { resetTravellersBooking } from '#/features/BookingPage/model/actions';
import { thisPage } from '#/platform/navigation';
import { fetchRates } from '#/sagas/exchangeRates';
import type { AvailabilityLowFareRequest, AvailabilityResult } from '#/types/availability';
import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';
import type { StationRecord } from '#/types/station';
import { REBOOK } from '#/utils/booking/flow';
import { EMPTY } from '#/utils/empty';
import { errorFrom, errorRecord, NO_ANSWER } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { RETURN_URL_STRING_IDENTIFIER } from '../model/constants';
import { explainNoChoice } from '../model/rules/chooseFare';
import { formatSearchResults } from '../model/rules/formatSearchResults';
import { isChoiceGone, preselectFares } from '../model/rules/preselectFares';
import { fareGone } from '../model/rules/refusals';
import { takeOverSearch } from '../model/rules/takeOverSearch';
import { withoutBookedFlights } from '../model/rules/withoutBookedFlights';
import { selectSearch } from '../model/selectors';
import type { FlightResults, FlightSearch, SearchState } from '../model/types';
import { fetchEarlierBooking } from './earlierBooking';
import { showLowFares } from './lowFares';
import { availabilityRequest, lowFareRequest } from './requests';

/**
 * The index says which trip the low fares are for, 0 onward and 1 return. A one-way search has
 * null for the second.
 */
const combinedRequest = (search: FlightSearch): AvailabilityLowFareRequest => ({
  availabilityBody: availabilityRequest(search),
  lowFareBody: lowFareRequest(search, 0),
  lowFareReturnBody: search.returnDateString ? lowFareRequest(search, 1) : null,
});

const NO_FLIGHTS = { title: 'No flights found', description: 'Please try again with different journey dates.' };

/** For a day without flights, and for stations that the airline doesn't know. */
const FOUND_NOTHING = [404, 400];

/** A search that never came to an answer must not read as one without flights. */
function* tellFailure(failure: unknown) {
  // A failure without a status, such as a lost connection, counts as 500. So 404 gives the notice
  // about no flights, 400 gives none, 403 marks the search as unanswered without a notice, and 500
  // or more does both.
  const { status = 500 } = errorRecord(failure);
  const notice = (status === 404 && NO_FLIGHTS) || (status >= 500 && NO_ANSWER);
  if (!FOUND_NOTHING.includes(status)) yield* put(actions.setSearchUnanswered());
  if (notice) yield* put(addError(errorFrom(failure, { ...notice, id: 'searchpage_fetchFlights', status })));
  yield* put(actions.setFlights(EMPTY));
}

/** Fares that were chosen when the same search ran before must not give way to others unseen. */
function* tellLostChoice(results: FlightResults, { onwardFlightKeys, returnFlightKeys }: SearchState) {
  const { metaInfo } = yield* select(selectApp);
  const isOnwardGone = isChoiceGone(results, 0, onwardFlightKeys, metaInfo);
  if (!isOnwardGone && !isChoiceGone(results, 1, returnFlightKeys, metaInfo)) return;
  yield* put(addError(fareGone));
  const page = thisPage();
  const { pathname, search } = page.location();
  // The return page builds on an onward choice that no longer exists, so the traveller goes back
  // to the first list with the same query. Replacing the entry keeps the back button from leading
  // there again.
  if (isOnwardGone && pathname.includes(RETURN_URL_STRING_IDENTIFIER)) page.replace(`/search${search}`);
}

/** The booking follows the choice from the start, so that the page can name its price. */
function* bookFirstFares(results: FlightResults, search: FlightSearch, earlier: Maybe<Booking> = EMPTY) {
  // Must be read before the new keys are stored below: tellLostChoice needs the former choice,
  // which they overwrite.
  const chosen = yield* select(selectSearch);
  const { metaInfo } = yield* select(selectApp);
  const keys = preselectFares(results, chosen, metaInfo, earlier);
  // A trip without a preselected fare gets EMPTY, so that no key of an earlier search stays
  // behind.
  yield* put(actions.storeOnwardFlightKeys(keys[0] ?? EMPTY));
  yield* put(actions.storeReturnFlightKeys(keys[1] ?? EMPTY));

  yield* call(tellLostChoice, results, chosen);

  // A booking needs a fare for each trip: with 2 trips and 1 key nothing is ordered. The reasons
  // are told instead, and the loader is ended here because no order follows.
  if (keys.length < results.trips.length) {
    for (const reason of explainNoChoice(results, metaInfo)) yield* put(reason);
    yield* put(actions.setCreateBookingApiLoader(false));
    return;
  }
  const { currency } = search;
  // isPreselected keeps createBooking from searching again when such a fare is gone; otherwise
  // search and preselection could set each other off without end.
  yield* put(
    actions.createBookingOnSearch({
      keys,
      searchParams: search,
      currency,
      selectNotRedirect: true,
      isPreselected: true,
    }),
  );
}

/**
 * The answer names the stations that the list lacks as long as it hasn't come. In the modify drawer the traveller is
 * already writing the next search.
 */
function* fillForm(search: FlightSearch, named: readonly StationRecord[] = []) {
  const { searchParams, stations, modifyDrawerState } = yield* select(selectApp);
  // The first match wins in takeOverSearch, so the station list goes before the stations named by
  // the answer.
  if (!modifyDrawerState) yield* put(setSearchParams(takeOverSearch(search, searchParams, [...stations, ...named])));
}

/** Waits for the flights. A day without any leads to another one, for which the booking to change must be known too. */
function* ask<Answer>(search: FlightSearch, flights: Promise<Answer>) {
  // Nobody waits for this promise while the earlier booking is fetched, and a rejection in that
  // time would be reported as unhandled.
  flights.catch(() => undefined); // it fails below
  const earlier = yield* call(fetchEarlierBooking, search);
  return { answer: yield* call(() => flights), earlier };
}

function* showFlights(answer: AvailabilityResult, earlier: Booking | undefined, search: FlightSearch) {
  const { metaInfo } = yield* select(selectApp);
  const { stationCodeTimeZoneOffsets, searchParams } = answer;
  // Booked flights are taken out before formatting, so neither the list nor the preselection
  // offers them.
  const results = formatSearchResults(earlier ? withoutBookedFlights(answer, earlier) : answer, metaInfo);
  yield* put(actions.setFlights(results));
  yield* put(actions.setStationTimeZones({ stationCodeTimeZoneOffsets }));
  yield* call(fillForm, search, [searchParams.origin, searchParams.destination]);
  yield* call(bookFirstFares, results, search, earlier);
  // Comes last, so that neither the flights nor the order wait for the rates.
  yield* call(fetchRates, search.currency, actions.setCurrencyConversionData, actions.setCurrencyConversionDataToINR);
}

export function* fetchFlights({ data: search }: ReturnType<typeof actions.fetchFlights>) {
  yield* call(fillForm, search);
  try {
    // The search is sent while the arguments are evaluated, so it runs alongside the fetch of the
    // earlier booking.
    const { answer, earlier } = yield* ask(search, searchFlights(availabilityRequest(search)));
    yield* call(showFlights, answer.data, earlier, search);
  } catch (failure) {
    yield* call(tellFailure, failure);
  }
}

export function* fetchFlightsAndLowFares({ data: search }: ReturnType<typeof actions.fetchFlightsAndLowFare>) {
  yield* call(fillForm, search);
  // A change of flight keeps the travellers' booking; any other search starts without it.
  if (search.flow !== REBOOK) yield* put(resetTravellersBooking());
  try {
    const { answer, earlier } = yield* ask(search, searchFlightsAndLowFares(combinedRequest(search)));
    const [flights, onward, back] = answer;
    // Shown before the flights are looked at, so that other days can be picked even when this one
    // has none.
    yield* call(showLowFares, search, onward.data, search.returnDateString ? back.data : undefined);
    // The parts can fail one by one: a flights part without data is itself handed over as the
    // failure.
    if (flights.data) yield* call(showFlights, flights.data, earlier, search);
    else yield* call(tellFailure, flights);
  } catch (failure) {
    yield* call(tellFailure, failure);
  }
}
