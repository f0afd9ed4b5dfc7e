import { castDraft, type Draft, produce } from 'immer';
import { EMPTY } from '#/utils/empty';
import type * as actions from './actions';
import * as types from './constants';
import type { CheckinState } from './types';

type CheckinAction = ReturnType<(typeof actions)[keyof typeof actions]>;

export const initialState: CheckinState = { loading: false, currentBooking: EMPTY, checkinbaleUpcomingBookings: [] };

export const webCheckinReducer = produce((state: Draft<CheckinState>, action: CheckinAction) => {
  switch (action.type) {
    case types.FETCH_BOOKING_BY_PNR:
      state.loading = true;
      break;
    case types.SET_BOOKING_BY_PNR:
      state.loading = false;
      state.currentBooking = castDraft(action.data.bookingData);
      break;
    case types.NO_BOOKING_FOR_CHECKIN_DETAILS:
      state.loading = false;
      state.currentBooking = EMPTY;
      break;

    case types.SET_USER_BOOKINGS:
      state.checkinbaleUpcomingBookings = castDraft(action.data.upcomingBookings.checkinableBookings);
      break;
    case types.RESET_USER_BOOKINGS:
      state.checkinbaleUpcomingBookings = [];
      break;
  }
}, initialState);
