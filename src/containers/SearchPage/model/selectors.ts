import type { AppState } from '#/containers/App/model/appState';
import { isSameFare, readChoice } from './rules/chooseFare';
import type { SearchState } from './types';

export const selectSearch = (state: AppState) => state.search;

const entry =
  <K extends keyof SearchState>(key: K) =>
  () =>
  (state: AppState) =>
    state.search[key];

export const makeSelectFlights = entry('flightsList');
export const makeSelectIsUnanswered = entry('isUnanswered');
export const makeStationCodeTimeZoneOffsets = entry('stationCodeTimeZoneOffsets');
export const makeSelectLowfares = entry('lowfares');
export const makeSelectLowfareIndex = entry('lowfareActiveIndex');
export const makeSelectReturnLowfares = entry('returnLowfares');
export const makeSelectReturnLowfareIndex = entry('returnLowfareActiveIndex');
export const makeSelectOnwardFlightKeys = entry('onwardFlightKeys');
export const makeSelectReturnFlightKeys = entry('returnFlightKeys');
export const makeSelectChangeSort = entry('sort');
export const makeSelectBookingPage = entry('bookingPage');
export const makeCurrentBookingByPNR = entry('currentBookingByPNR');
export const makeCurrencyConversionData = entry('currencyConversionData');
export const makeCurrencyConversionDataToINR = entry('currencyConversionDataToINR');
export const makeCurrentBooking = entry('currentBooking');

/** The booking of the chosen fares, or the one before while it is being made. After a refusal there may be none. */
export function selectChosenBooking({ search }: AppState) {
  const { currentBooking, bookedFares, loading } = search;
  if (!currentBooking.journeys) return undefined;
  const isBooked = readChoice(search).every((fare) => bookedFares.some((booked) => isSameFare(booked, fare)));
  return loading || isBooked ? currentBooking : undefined;
}

/** No flights are there yet. */
export const selectIsSearching = ({ search }: AppState) => search.loading && !search.flightsList.trips;

/** The traveller has chosen another fare; the first booking of a search is made unasked, and hides nothing. */
export const selectIsChangingBooking = (state: AppState) =>
  shouldShowLoader(state) && state.search.currentBooking.journeys !== undefined;

/** A search runs, or a booking is being created. Once the latter has failed, this waits for the next one to begin. */
export const shouldShowLoader = ({ search: { loading, overlapJourneyErr } }: AppState) =>
  loading && !overlapJourneyErr.stopLoading;
