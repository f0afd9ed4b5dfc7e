import { createSelector } from 'reselect';
import type { AppState } from '#/containers/App/model/appState';
import type { FlightKeys } from '#/types/availability';
import type { Maybe } from '#/types/maybe';
import type { FlightResults, SearchState } from './types';

export const selectSearch = (state: AppState) => state.search;

const entry =
  <K extends keyof SearchState>(key: K) =>
  () =>
  (state: AppState) =>
    state.search[key];

export const makeSelectFlights = entry('flightsList');
export const makeSelectStationsFullName = entry('stationsFullName');
export const makeStationCodeTimeZoneOffsets = entry('stationCodeTimeZoneOffsets');
export const makeSelectLowfares = entry('lowfares');
export const makeSelectLowfareIndex = entry('lowfareActiveIndex');
export const makeSelectReturnLowfares = entry('returnLowfares');
export const makeSelectReturnLowfareIndex = entry('returnLowfareActiveIndex');
export const makeSelectFlightsLoading = entry('loading');
export const makeSelectChangeSort = entry('sort');
export const makeSelectCurrentFilters = entry('currentFilter');
export const makeSelectBookingPage = entry('bookingPage');
export const makeCurrentBookingByPNR = entry('currentBookingByPNR');
export const makeOverlapJouneyError = entry('overlapJourneyErr');
export const makeCurrencyConversionData = entry('currencyConversionData');
export const makeCurrencyConversionDataToINR = entry('currencyConversionDataToINR');
export const makeCurrentBooking = entry('currentBooking');

/** The price is that of the fare in the current results. */
const withPrice = (keys: Maybe<FlightKeys>, { faresAvailable }: Maybe<FlightResults>): Maybe<FlightKeys> => {
  const fare = keys.fareAvailabilityKey ? faresAvailable?.[keys.fareAvailabilityKey] : undefined;
  const price = fare?.passengerFares[0]?.fareAmount;
  return price === undefined || !keys.fareAvailabilityKey ? keys : { price, ...keys };
};

export const makeSelectOnwardFlightKeys = () =>
  createSelector([entry('onwardFlightKeys')(), makeSelectFlights()], withPrice);
export const makeSelectReturnFlightKeys = () =>
  createSelector([entry('returnFlightKeys')(), makeSelectFlights()], withPrice);

/** The list gives way to a loader. After a failed creation of a booking it doesn't, until the next one begins. */
export const shouldShowLoader = ({ search: { loading, overlapJourneyErr } }: AppState) =>
  loading && !overlapJourneyErr.stopLoading;
