/**
 * Names the actions of the flight search and the values that its sorting works with. The reducer
 * switches on the action names, and both FETCH_FLIGHTS and FETCH_FLIGHTS_LOWFARE make it clear the
 * old results and begin a search. The sort names and directions are stored in the state's list of
 * sort orders, one entry for each trip.
 */
export const FETCH_FLIGHTS = 'app/Search/FETCH_FLIGHTS';
/**
 * The reducer has no case for this one: the low fares are already emptied when the flights' action
 * begins the search.
 */
export const FETCH_LOWFARES = 'app/Search/FETCH_LOWFARES';
export const FETCH_FLIGHTS_LOWFARE = 'app/Search/FETCH_FLIGHTS_LOWFARE';

export const SET_FLIGHTS = 'app/Search/SET_FLIGHTS';
export const SET_SEARCH_UNANSWERED = 'app/Search/SET_SEARCH_UNANSWERED';
export const SET_STATION_TIME_ZONES = 'app/Search/SET_STATION_TIME_ZONES';
export const CHANGE_SORT = 'app/Search/CHANGE_SORT';

export const SET_LOWFARES = 'app/Search/SET_LOWFARES';
export const SET_LOWFARE_ACTIVE_INDEX = 'app/Search/SET_LOWFARE_ACTIVE_INDEX';
/** Sets them, as the onward trip's action does. */
export const FETCH_RETURNTRIP_LOWFARES = 'app/Search/FETCH_RETURNTRIP_LOWFARES';
export const SET_RETURNTRIP_LOWFARE_ACTIVE_INDEX = 'app/Search/SET_RETURNTRIP_LOWFARE_ACTIVE_INDEX';

export const STORE_ONWARD_FLIGHT_KEYS = 'app/Search/STORE_ONWARD_FLIGHT_KEYS';
export const STORE_RETURN_FLIGHT_KEYS = 'app/Search/STORE_RETURN_FLIGHT_KEYS';
export const RESET_FLIGHT_SELECTION = 'app/Search/RESET_FLIGHT_SELECTION';

/**
 * Sets the same loading flag that a search turns on.
 */
export const SET_CREAT_BOOKING_API_LOADER = 'app/Search/SET_CREAT_BOOKING_API_LOADER';
/**
 * Its text has another prefix and word order than its name, so search for the constant and not for
 * the text.
 */
export const SET_OVERLAP_JOURNEY_ERROR = 'app/SearchPage/JOURNEY_OVERLAP_ERROR';
export const SET_CURRENT_BOOKING = 'app/Search/SET_CURRENT_BOOKING';
export const SET_BOOKING_PAGE_FLOW = 'app/Search/SET_BOOKING_PAGE_FLOW';
export const SET_CURRENT_BOOKING_BY_PNR = 'app/BookingPage/SET_CURRENT_BOOKING_BY_PNR';

export const SET_CURRENCY_CONVERSION_DATA = 'app/Search/SET_CURRENCY_CONVERSION_DATA';
export const SET_CURRENCY_CONVERSION_DATA_TO_INR = 'app/Search/SET_CURRENCY_CONVERSION_DATA_TO_INR';

export const ASCENDING = 'asc';
export const DESCENDING = 'desc';

export const DURATION = 'Duration';
export const DEPARTURE = 'Departure Time';
/**
 * With ASCENDING, the order that the reducer notes for each trip when new flights arrive.
 */
export const PRICE = 'Price';
export const SORTING_OPTIONS = [{ name: DURATION }, { name: DEPARTURE }, { name: PRICE }] as const;

/** The part of the results page's path that shows the return list. */
export const RETURN_URL_STRING_IDENTIFIER = 'return-flight';

/** Codes of the hold offers: with the travellers' names, and without. */
export const HOLD_WITH_NAMES = 'HOSF';
export const HOLD_WITHOUT_NAMES = 'HWSF';
