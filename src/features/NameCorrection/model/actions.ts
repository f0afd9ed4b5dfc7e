import type { Booking } from '#/types/booking';
import type { BookingLookup } from '#/types/bookingLookup';
import * as types from './constants';
import type { NameEntries } from './types';

export const fetchBookingByPNR = (data: BookingLookup) => ({ type: types.FETCH_BOOKING_BY_PNR, data }) as const;
export const setBookingByPNR = (data: Booking) => ({ type: types.SET_BOOKING_BY_PNR, data }) as const;
export const bookingByPNRFailed = () => ({ type: types.ERROR_BOOKING_BY_PNR }) as const;
export const resetBookingByPNR = () => ({ type: types.RESET_BOOKING_BY_PNR }) as const;

/** Sends what was typed, and leads on to the payment. */
export const updatePassengerDetails = (data: NameEntries) => ({ type: types.UPDATE_PASSENGER_DETAILS, data }) as const;
export const setLoadingFlag = (data: boolean) => ({ type: types.SET_LOADING_FLAG, data }) as const;
