/*
 * Keeps the state of the search page, from the start of a search to the booking of the chosen
 * fares. A search first clears what the last one left; its flights, low fares and booking then
 * arrive as separate actions. The loading flag is shared: a search sets it, and an answer without
 * flights, a booking or a change of the booking page's flow ends it. Results are frozen before
 * they are stored and are replaced as a whole, not edited in place.
 */
import { castDraft, type Draft, original, produce } from 'immer';
import type { Maybe } from '#/types/maybe';
import { EMPTY } from '#/utils/empty';
import type * as actions from './actions';
import * as types from './constants';
import { initialState, NO_CHOICE } from './initialState';
import { searchedFlights } from './rules/searchedFlights';
import { sortFlights } from './rules/sortFlights';
import type { FlightResults, FlightSearch, SearchState } from './types';

/**
 * The union of what the action creators return, so that each case below knows the type of its
 * data.
 */
type SearchAction = ReturnType<(typeof actions)[keyof typeof actions]>;

/**
 * Nothing of an earlier search may be chosen, or shown with a price, while the next one runs. The same search again
 * keeps the choice.
 */
function beginSearch(state: Draft<SearchState>, search: FlightSearch) {
  // Compared with the value kept from the last search to tell a repeated search from a new one.
  const searched = searchedFlights(search);
  if (searched !== state.searched) Object.assign(state, NO_CHOICE);
  // The sort orders and active indexes stay as they are; SET_FLIGHTS writes new sort orders.
  Object.assign(state, {
    loading: true,
    searched,
    flightsList: EMPTY,
    originalFlightsList: EMPTY,
    isUnanswered: false,
    lowfares: [],
    returnLowfares: [],
    currentBooking: EMPTY,
    bookedFares: [],
    overlapJourneyErr: EMPTY,
    currentBookingByPNR: EMPTY,
  } satisfies Partial<SearchState>);
}

/** Immer looks through whatever isn't frozen: with 200 journeys that takes longer than all the rest. */
const store = (results: Maybe<FlightResults>) => castDraft(Object.freeze(results));

export const searchReducer = produce((state: Draft<SearchState>, action: SearchAction) => {
  switch (action.type) {
    case types.FETCH_FLIGHTS:
    case types.FETCH_FLIGHTS_LOWFARE:
      beginSearch(state, action.data);
      break;
    case types.SET_FLIGHTS: {
      // An answer without trips counts as an empty list, which also ends the loading.
      const { trips = [] } = action.data;
      // Both fields get the same frozen object; sorting assigns only flightsList.
      state.flightsList = store(action.data);
      state.originalFlightsList = store(action.data);
      // One entry for each trip, even one that is null, so that tripIndex fits this list too.
      state.sort = trips.map(() => ({ currentSortingOption: types.PRICE, currentSortingType: types.ASCENDING }));
      // A booking of the cheapest journeys follows, which ends the loading.
      state.loading = trips.length > 0 && trips.every((trip) => trip && trip.journeysAvailable.length > 0);
      break;
    }
    case types.SET_SEARCH_UNANSWERED:
      state.isUnanswered = true;
      break;
    case types.SET_STATION_TIME_ZONES:
      // Merges the offsets into those already known; a new search doesn't clear them.
      Object.assign(state.stationCodeTimeZoneOffsets, action.data.stationCodeTimeZoneOffsets);
      break;
    case types.CHANGE_SORT: {
      // The plain state instead of the draft: sorting a draft would wrap each journey that it
      // touches in a proxy. Nothing has been changed yet in this case, so it is also the current
      // state.
      const { flightsList } = original(state);
      const { currentSortingOption, currentSortingType, tripIndex } = action.data;
      // While a search runs there are no trips to sort, and the noted order stays as it was.
      if (!flightsList.trips) break;
      state.flightsList = store(sortFlights(flightsList, currentSortingOption, currentSortingType, tripIndex));
      state.sort[tripIndex] = { currentSortingOption, currentSortingType };
      break;
    }

    case types.SET_LOWFARES:
      state.lowfares = castDraft(action.data);
      break;
    case types.SET_LOWFARE_ACTIVE_INDEX:
      state.lowfareActiveIndex = action.data;
      break;
    case types.FETCH_RETURNTRIP_LOWFARES:
      state.returnLowfares = castDraft(action.data);
      break;
    case types.SET_RETURNTRIP_LOWFARE_ACTIVE_INDEX:
      state.returnLowfareActiveIndex = action.data;
      break;

    case types.STORE_ONWARD_FLIGHT_KEYS:
      state.onwardFlightKeys = action.data;
      break;
    case types.STORE_RETURN_FLIGHT_KEYS:
      state.returnFlightKeys = action.data;
      break;
    case types.RESET_FLIGHT_SELECTION:
      Object.assign(state, NO_CHOICE);
      break;

    case types.SET_CREAT_BOOKING_API_LOADER:
      state.loading = action.data;
      break;
    case types.SET_OVERLAP_JOURNEY_ERROR:
      state.overlapJourneyErr = action.data;
      break;
    case types.SET_CURRENT_BOOKING:
      state.currentBooking = castDraft(action.data);
      // The fares that this booking was made for, which come beside the action's data and not
      // within it. They are set together with the booking so that the two always match.
      state.bookedFares = castDraft(action.keys);
      state.loading = false;
      break;
    case types.SET_BOOKING_PAGE_FLOW:
      state.bookingPage = action.data;
      state.loading = false;
      break;
    case types.SET_CURRENT_BOOKING_BY_PNR:
      state.currentBookingByPNR = castDraft(action.data);
      break;

    case types.SET_CURRENCY_CONVERSION_DATA:
      state.currencyConversionData = action.data;
      break;
    case types.SET_CURRENCY_CONVERSION_DATA_TO_INR:
      state.currencyConversionDataToINR = action.data;
      break;
  }
}, initialState);
