export const FETCH_BOOKING_BY_PNR = 'app/nameCorrection/FETCH_BOOKING_BY_PNR';
export const SET_BOOKING_BY_PNR = 'app/nameCorrection/SET_BOOKING_BY_PNR';
export const ERROR_BOOKING_BY_PNR = 'app/nameCorrection/ERROR_BOOKING_BY_PNR';
export const RESET_BOOKING_BY_PNR = 'app/nameCorrection/RESET_BOOKING_BY_PNR';
export const UPDATE_PASSENGER_DETAILS = 'app/nameCorrection/UPDATE_PASSENGER_DETAILS';
export const SET_LOADING_FLAG = 'app/nameCorrection/SET_LOADING_FLAG';
