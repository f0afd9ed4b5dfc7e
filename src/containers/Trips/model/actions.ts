/*
 * Builds the actions for a member's list of bookings and for a single booking. Each of the two has
 * a fetch, a set, a failure and a reset.
 */
import type { BookingRequest } from '#/containers/Home/model/types';
import type { Booking } from '#/types/booking';
import type { UserBookingSummary } from '#/types/userBooking';
import * as types from './constants';

/**
 * The const assertion keeps the type a literal, which lets the reducer's switch infer the data of
 * each action.
 */
export const fetchUserBookings = () => ({ type: types.FETCH_USER_BOOKINGS }) as const;
export const setUserBookings = (data: readonly UserBookingSummary[]) =>
  ({ type: types.SET_USER_BOOKINGS, data }) as const;
export const userBookingsFailed = () => ({ type: types.SET_USER_BOOKINGS_FAILED }) as const;
export const resetUserBookings = () => ({ type: types.RESET_USER_BOOKINGS }) as const;

export const fetchBookingByPNR = (data: BookingRequest) => ({ type: types.FETCH_BOOKING_BY_PNR, data }) as const;
export const setBookingByPNR = (data: Booking) => ({ type: types.SET_BOOKING_BY_PNR, data }) as const;
export const resetBookingByPNR = () => ({ type: types.RESET_BOOKING_BY_PNR }) as const;
/**
 * Carries no reason, just the fact of the failure.
 */
export const bookingByPNRFailed = () => ({ type: types.ERROR_BOOKING_BY_PNR }) as const;
