import { EMPTY } from '#/utils/empty';
import type { TripsState } from './types';

export const initialState: TripsState = {
  loading: {
    userBookings: true,
    bookingByPNR: true,
    guestBookingByPNR: false,
    itinerary: false,
    addPnr: false,
    infants: false,
    splitBooking: false,
    checkout: false,
    cancelBooking: false,
    primaryContact: false,
  },
  error: { bookingByPNR: false, userBookings: false },
  userBookings: [],
  bookingByPNR: EMPTY,
  currencyConversionData: { exchangeRate: 1 },
  addPnrPassengerList: [],
  addPnrStatus: EMPTY,
  acceptedCodes: [],
  pnrCredit: EMPTY,
};
