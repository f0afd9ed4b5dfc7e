import type { BookingRequest } from '#/containers/Home/model/types';
import type { Booking } from '#/types/booking';
import * as types from './constants';
import type { UserBookingsAnswer } from './types';

export const fetchBookingByPNRDetails = (data: BookingRequest) => ({ type: types.FETCH_BOOKING_BY_PNR, data }) as const;
export const setBookingByPNR = (data: { readonly bookingData: Booking }) =>
  ({ type: types.SET_BOOKING_BY_PNR, data }) as const;
export const endBookingLookup = () => ({ type: types.NO_BOOKING_FOR_CHECKIN_DETAILS }) as const;

export const fetchUserBookings = () => ({ type: types.FETCH_USER_BOOKINGS }) as const;
export const setUserBookings = (data: UserBookingsAnswer) => ({ type: types.SET_USER_BOOKINGS, data }) as const;
export const resetUserBookings = () => ({ type: types.RESET_USER_BOOKINGS }) as const;
