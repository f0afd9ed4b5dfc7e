import type { Booking } from '#/types/booking';
import * as types from './constants';

export const fetchCurrentBooking = () => ({ type: types.FETCH_CURRENT_BOOKING }) as const;
export const setCurrentBooking = (data: Booking) => ({ type: types.SET_CURRENT_BOOKING, data }) as const;
export const resetCurrentBooking = () => ({ type: types.RESET_CURRENT_BOOKING }) as const;
