import { castDraft, type Draft, produce } from 'immer';
import { EMPTY } from '#/utils/empty';
import type * as actions from './actions';
import * as types from './constants';
import type { BookingPageState } from './types';

type BookingPageAction = ReturnType<(typeof actions)[keyof typeof actions]>;

const initialState: BookingPageState = { loading: { fetchCurrentBooking: false }, currentBooking: EMPTY };

export const bookingPageReducer = produce((state: Draft<BookingPageState>, action: BookingPageAction) => {
  switch (action.type) {
    case types.FETCH_CURRENT_BOOKING:
      state.loading.fetchCurrentBooking = true;
      break;
    case types.SET_CURRENT_BOOKING:
      state.loading.fetchCurrentBooking = false;
      state.currentBooking = castDraft(action.data);
      break;
    case types.RESET_CURRENT_BOOKING:
      state.loading.fetchCurrentBooking = false;
      state.currentBooking = EMPTY;
      break;
  }
}, initialState);
