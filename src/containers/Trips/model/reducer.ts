/*
 * Keeps the trips state: the member's bookings, the one open booking, and the loading and error
 * flags for them. A fetch raises the flags, and its set or failure lowers them again.
 */
import { castDraft, type Draft, original, produce } from 'immer';
import { EMPTY } from '#/utils/empty';
import type * as actions from './actions';
import * as types from './constants';
import { isOpenTrip } from './rules/isOpenTrip';
import type { TripsState } from './types';

type TripsAction = ReturnType<(typeof actions)[keyof typeof actions]>;

/**
 * The list and the booking count as loading before any fetch, which tells "not asked yet" from
 * "nothing found".
 */
const initialState: TripsState = {
  loading: { userBookings: true, bookingByPNR: true, guestBookingByPNR: false },
  error: { bookingByPNR: false },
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
    // The list fetched earlier stays.
    case types.SET_USER_BOOKINGS_FAILED:
      state.loading.userBookings = false;
      break;
    case types.RESET_USER_BOOKINGS:
      state.userBookings = [];
      break;

    case types.FETCH_BOOKING_BY_PNR:
      Object.assign(state.loading, { bookingByPNR: true, guestBookingByPNR: true });
      state.error.bookingByPNR = false;
      // Fetching the open trip again leaves it on view; for another trip the old booking goes at
      // once. The original is the plain state from before this action, not the draft.
      if (!isOpenTrip(action.data, original(state) ?? initialState)) state.bookingByPNR = EMPTY;
      state.recordKey = action.data.key;
      break;
    case types.SET_BOOKING_BY_PNR:
      Object.assign(state.loading, { bookingByPNR: false, guestBookingByPNR: false });
      state.bookingByPNR = castDraft(action.data);
      break;
    // Back to the initial values, with the record key dropped too; a failure keeps that key.
    case types.RESET_BOOKING_BY_PNR:
      Object.assign(state.loading, { bookingByPNR: true, guestBookingByPNR: false });
      state.error.bookingByPNR = false;
      state.bookingByPNR = EMPTY;
      state.recordKey = undefined;
      break;
    case types.ERROR_BOOKING_BY_PNR:
      Object.assign(state.loading, { bookingByPNR: false, guestBookingByPNR: false });
      state.error.bookingByPNR = true;
      state.bookingByPNR = EMPTY;
      break;
  }
}, initialState);
