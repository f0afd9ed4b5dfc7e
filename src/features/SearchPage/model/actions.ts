/*
 * Makes the actions through which the results page asks for flights, low fares and bookings, and
 * stores what comes back. Requests carry a search or an order, while the setters carry answers or
 * choices. The const assertions keep each action's shape exact, so code that handles them can tell
 * them apart by type.
 */
import { CREATE_BOOKING } from '#/features/BookingPage/model/constants';
import type { FlightKeys, LowFareMarket } from '#/types/availability';
import type { Booking } from '#/types/booking';
import type { ExchangeRate } from '#/types/exchangeRate';
import type { Maybe } from '#/types/maybe';
import * as types from './constants';
import type { BookingOrder, FlightResults, FlightSearch, OrderFailure, Sorting, TripIndex } from './types';

export const fetchFlights = (data: FlightSearch) => ({ type: types.FETCH_FLIGHTS, data }) as const;
export const fetchLowfares = (data: FlightSearch) => ({ type: types.FETCH_LOWFARES, data }) as const;
/** Flights and low fares in one request. */
export const fetchFlightsAndLowFare = (data: FlightSearch) => ({ type: types.FETCH_FLIGHTS_LOWFARE, data }) as const;

/** An empty record after a search that failed. */
export const setFlights = (data: Maybe<FlightResults>) => ({ type: types.SET_FLIGHTS, data }) as const;
/** No answer came: there may be flights all the same. */
export const setSearchUnanswered = () => ({ type: types.SET_SEARCH_UNANSWERED }) as const;
export const setStationTimeZones = (data: { readonly stationCodeTimeZoneOffsets: Readonly<Record<string, number>> }) =>
  ({ type: types.SET_STATION_TIME_ZONES, data }) as const;
/**
 * The trip index says which list is sorted, 0 for the onward and 1 for the return flights.
 */
export const changeSort = (data: Sorting & { readonly tripIndex: TripIndex }) =>
  ({ type: types.CHANGE_SORT, data }) as const;

/**
 * An empty list stands for low fares that have not come.
 */
export const setLowfares = (data: readonly LowFareMarket[]) => ({ type: types.SET_LOWFARES, data }) as const;
export const setLowfareActiveIndex = (data: number) => ({ type: types.SET_LOWFARE_ACTIVE_INDEX, data }) as const;
/**
 * Despite the name of its type, this carries low fares that are already there and asks for none.
 */
export const setReturnLowfares = (data: readonly LowFareMarket[]) =>
  ({ type: types.FETCH_RETURNTRIP_LOWFARES, data }) as const;
export const setReturnLowfareActiveIndex = (data: number) =>
  ({ type: types.SET_RETURNTRIP_LOWFARE_ACTIVE_INDEX, data }) as const;

export const storeOnwardFlightKeys = (data: Maybe<FlightKeys>) =>
  ({ type: types.STORE_ONWARD_FLIGHT_KEYS, data }) as const;
export const storeReturnFlightKeys = (data: Maybe<FlightKeys>) =>
  ({ type: types.STORE_RETURN_FLIGHT_KEYS, data }) as const;
export const resetSelectedFlights = () => ({ type: types.RESET_FLIGHT_SELECTION }) as const;

/**
 * Uses the booking page's own action type, so whatever handles that type receives orders from the
 * results page too.
 */
export const createBookingOnSearch = (data: BookingOrder) => ({ type: CREATE_BOOKING, data }) as const;
export const setCreateBookingApiLoader = (data: boolean) =>
  ({ type: types.SET_CREAT_BOOKING_API_LOADER, data }) as const;
/**
 * The details of the failure are optional, so the action can also be sent with stopLoading alone.
 */
export const setOverlapJourneyError = (data: { readonly stopLoading: boolean } & Partial<OrderFailure>) =>
  ({ type: types.SET_OVERLAP_JOURNEY_ERROR, data }) as const;
/** With the fares that it was made for. */
export const setChosenBooking = (data: Booking, keys: readonly FlightKeys[]) =>
  ({ type: types.SET_CURRENT_BOOKING, data, keys }) as const;
/**
 * Here redirectTo is a yes or no about going on to the passengers, unlike the address of the same
 * name in a search.
 */
export const setBookingPageFlow = (data: { readonly redirectTo: boolean; readonly flow: string }) =>
  ({ type: types.SET_BOOKING_PAGE_FLOW, data }) as const;

/**
 * Unlike the chosen booking, this one comes without fare keys.
 */
export const setCurrentBookingByPNR = (data: Booking) => ({ type: types.SET_CURRENT_BOOKING_BY_PNR, data }) as const;

/**
 * Has the same payload as the conversion to INR below, so only the type keeps the two rates apart.
 */
export const setCurrencyConversionData = (data: ExchangeRate) =>
  ({ type: types.SET_CURRENCY_CONVERSION_DATA, data }) as const;
export const setCurrencyConversionDataToINR = (data: ExchangeRate) =>
  ({ type: types.SET_CURRENCY_CONVERSION_DATA_TO_INR, data }) as const;
