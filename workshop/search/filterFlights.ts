/*
 * Adds one action to the search reducer: it narrows a trip's journeys to those without a stop, or
 * brings them all back. Other actions go on to searchReducer. Each filtering starts from
 * originalFlightsList, so one filter never builds on the last, and the result is sorted again in
 * the trip's current order.
 */
import { initialState } from '#/features/SearchPage/model/initialState';
import { searchReducer } from '#/features/SearchPage/model/reducer';
import { sortFlights, withJourneys } from '#/features/SearchPage/model/rules/sortFlights';
import type { SearchState, TripIndex } from '#/features/SearchPage/model/types';
import { EMPTY } from '#/utils/empty';

export const FILTER_ALL_FLIGHTS = 'app/Search/FILTER_ALL_FLIGHTS';
export const FILTER_DIRECT_FLIGHTS = 'app/Search/FILTER_DIRECT_FLIGHTS';
const SET_FILTER = 'app/Search/SET_FILTER';

interface Filter {
  readonly tripIndex: TripIndex;
  readonly value: string;
}

export const setFilter = (data: Filter) => ({ type: SET_FILTER, data }) as const;

function filterFlights(state: SearchState, { tripIndex, value }: Filter): SearchState {
  const { flightsList, originalFlightsList, sort, onwardFlightKeys, returnFlightKeys } = state;
  const sorting = sort[tripIndex];
  // Without results or a sorting for this trip the same state object goes back, so nothing counts
  // as changed.
  if (!flightsList.trips || !sorting) return state;

  const journeys = originalFlightsList.trips?.[tripIndex]?.journeysAvailable ?? [];
  // A value other than FILTER_DIRECT_FLIGHTS brings back all journeys.
  const filtered = withJourneys(flightsList, tripIndex, () =>
    value === FILTER_DIRECT_FLIGHTS ? journeys.filter(({ stops }) => stops === 0) : journeys,
  );
  // Gathers the keys of all trips, not just the filtered one: filtering trip 0 must not drop a
  // flight chosen on trip 1 that is still listed.
  const shown = new Set(filtered.trips.flatMap((trip) => trip?.journeysAvailable.map(({ journeyKey }) => journeyKey)));
  const { currentSortingOption, currentSortingType } = sorting;
  return {
    ...state,
    flightsList: sortFlights(filtered, currentSortingOption, currentSortingType, tripIndex),
    onwardFlightKeys: shown.has(onwardFlightKeys.journeyKey) ? onwardFlightKeys : EMPTY,
    returnFlightKeys: shown.has(returnFlightKeys.journeyKey) ? returnFlightKeys : EMPTY,
  };
}

type Action = Parameters<typeof searchReducer>[1] | ReturnType<typeof setFilter>;

/** The results of the app, which can leave out a trip's flights with a stop as well. */
export const filteringReducer = (state = initialState, action: Action) =>
  action.type === SET_FILTER ? filterFlights(state, action.data) : searchReducer(state, action);
