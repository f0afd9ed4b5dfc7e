/**
 * Names the actions of the trips area, so that creators, sagas and the reducer agree on one
 * string. Redux offers an action to every reducer, so a value has to be unique across the app; the
 * prefix helps with that.
 */
export const FETCH_USER_BOOKINGS = 'app/Trips/FETCH_USER_BOOKINGS';
export const SET_USER_BOOKINGS = 'app/Trips/SET_USER_BOOKINGS';
export const SET_USER_BOOKINGS_FAILED = 'app/Trips/SET_USER_BOOKINGS_FAILED';
export const RESET_USER_BOOKINGS = 'app/Trips/RESET_USER_BOOKINGS';

/**
 * The fetch is answered by the set or the error; the reset forgets the booking altogether.
 */
export const FETCH_BOOKING_BY_PNR = 'app/Trips/FETCH_BOOKING_BY_PNR';
export const SET_BOOKING_BY_PNR = 'app/Trips/SET_BOOKING_BY_PNR';
export const RESET_BOOKING_BY_PNR = 'app/Trips/RESET_BOOKING_BY_PNR';
export const ERROR_BOOKING_BY_PNR = 'app/Trips/ERROR_BOOKING_BY_PNR';

/** The confirmation of a booking sends it too. */
export const SET_EMAIL_ITINERARY = 'app/Trips/SET_EMAIL_ITINERARY';
export const GET_EMAIL_ITINERARY = 'app/Trips/GET_EMAIL_ITINERARY';

export const GET_PASSENGER_DETAILS_BY_PNR = 'app/Trips/GET_PASSENGER_DETAILS_BY_PNR';
export const SET_PASSENGER_DETAILS_BY_PNR = 'app/Trips/SET_PASSENGER_DETAILS_BY_PNR';
export const CLEAR_PASSENGER_DETAILS_BY_PNR = 'app/Trips/CLEAR_PASSENGER_DETAILS_BY_PNR';
export const POST_ADD_PNR_REQUEST = 'app/Trips/POST_ADD_PNR_REQUEST';
export const UPDATE_ADD_PNR_STATUS = 'app/Trips/UPDATE_ADD_PNR_STATUS';

export const ACCEPT_CODE = 'app/Trips/ACCEPT_CODE';

/**
 * Its value has the prefix of the booking page, so a search for "app/Trips" does not find it.
 */
export const ADD_UPDATE_INFANT = 'app/BookingPage/ADD_UPDATE_INFANT';
export const SET_INFANT_LOADER = 'app/Trips/SET_INFANT_LOADER';

/**
 * The request and its two possible outcomes: the data or a failure.
 */
export const SPLIT_BOOKING = 'app/Trips/SPLIT_BOOKING';
export const SET_SPLIT_BOOKING_DATA = 'app/Trips/SET_SPLIT_BOOKING_DATA';
export const SPLIT_BOOKING_FAILED = 'app/Trips/SPLIT_BOOKING_FAILED';

export const CHECKOUT_FOR_BOOKING = 'app/Trips/CHECKOUT_FOR_BOOKING';
export const CHECKOUT_DONE = 'app/Trips/CHECKOUT_DONE';

export const SET_PNR_CREDIT = 'app/Trips/SET_PNR_CREDIT';
