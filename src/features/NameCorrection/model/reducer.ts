import { castDraft, type Draft, produce } from 'immer';
import { EMPTY } from '#/utils/empty';
import type * as actions from './actions';
import * as types from './constants';
import type { NameCorrectionState } from './types';

type NameCorrectionAction = ReturnType<(typeof actions)[keyof typeof actions]>;

export const initialState: NameCorrectionState = {
  loading: false,
  bookingByPNR: EMPTY,
  error: { bookingByPNR: false },
};

export const nameCorrectionReducer = produce((state: Draft<NameCorrectionState>, action: NameCorrectionAction) => {
  switch (action.type) {
    case types.FETCH_BOOKING_BY_PNR:
      state.loading = true;
      state.error.bookingByPNR = false;
      break;
    case types.SET_BOOKING_BY_PNR:
      state.loading = false;
      state.bookingByPNR = castDraft(action.data);
      break;
    case types.ERROR_BOOKING_BY_PNR:
      state.loading = false;
      state.error.bookingByPNR = true;
      break;
    case types.RESET_BOOKING_BY_PNR:
      return initialState;
    case types.UPDATE_PASSENGER_DETAILS:
      state.loading = true;
      break;
    case types.SET_LOADING_FLAG:
      state.loading = action.data;
  }
  return state;
}, initialState);
