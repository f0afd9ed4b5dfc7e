import type { BookingPageState } from './types';

const initialState: BookingPageState = {};

export const bookingPageReducer = (state: BookingPageState = initialState) => state;
