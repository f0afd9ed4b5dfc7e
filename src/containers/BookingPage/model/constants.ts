export const CREATE_BOOKING = 'app/BookingPage/CREATE_BOOKING';
export const FETCH_CURRENT_BOOKING = 'app/BookingPage/GET_CURRENT_BOOKING';
export const SET_CURRENT_BOOKING = 'app/BookingPage/SET_CURRENT_BOOKING';
export const RESET_CURRENT_BOOKING = 'app/BookingPage/RESET_CURRENT_BOOKING';
