import { castDraft, type Draft, produce } from 'immer';
import { EMPTY } from '#/utils/empty';
import type * as actions from './actions';
import * as types from './constants';
import type { TripsState } from './types';

type TripsAction = ReturnType<(typeof actions)[keyof typeof actions]>;

const initialState: TripsState = {
  loading: { userBookings: true, guestBookingByPNR: false },
  userBookings: [],
  bookingByPNR: EMPTY,
};

export const tripsReducer = produce((state: Draft<TripsState>, action: TripsAction) => {
  switch (action.type) {
    case types.FETCH_USER_BOOKINGS:
      state.loading.userBookings = true;
      break;
    case types.SET_USER_BOOKINGS:
      state.loading.userBookings = false;
      state.userBookings = castDraft(action.data);
      break;
    case types.SET_USER_BOOKINGS_FAILED:
      state.loading.userBookings = false;
      break;

    case types.FETCH_BOOKING_BY_PNR:
      state.loading.guestBookingByPNR = true;
      break;
    case types.SET_BOOKING_BY_PNR:
      state.loading.guestBookingByPNR = false;
      state.bookingByPNR = castDraft(action.data);
      break;
    case types.ERROR_BOOKING_BY_PNR:
      state.loading.guestBookingByPNR = false;
      state.bookingByPNR = EMPTY;
      break;
  }
}, initialState);
