/*
 * Holds the search state before the first search, with EMPTY where results, bookings or errors may
 * come later.
 */
import { EMPTY } from '#/utils/empty';
import type { SearchState } from './types';

/**
 * Kept apart because the reducer spreads it over the state again, both on a reset and when a
 * different search begins.
 */
export const NO_CHOICE = { onwardFlightKeys: EMPTY, returnFlightKeys: EMPTY } satisfies Partial<SearchState>;

export const initialState: SearchState = {
  loading: false,
  searched: '',
  flightsList: EMPTY,
  originalFlightsList: EMPTY,
  isUnanswered: false,
  sort: [],
  lowfares: [],
  lowfareActiveIndex: 0,
  returnLowfares: [],
  returnLowfareActiveIndex: 0,
  ...NO_CHOICE,
  currentBooking: EMPTY,
  bookedFares: [],
  overlapJourneyErr: EMPTY,
  bookingPage: { redirectTo: false, flow: '' },
  currentBookingByPNR: EMPTY,
  stationCodeTimeZoneOffsets: {},
  currencyConversionData: { exchangeRate: 1 },
  currencyConversionDataToINR: { exchangeRate: 0 },
};
