export const CREATE_BOOKING = 'app/BookingPage/CREATE_BOOKING';
export const RESET_CURRENT_BOOKING = 'app/BookingPage/RESET_CURRENT_BOOKING';
