import { castDraft, type Draft, produce } from 'immer';
import type { setSuccessLogout } from '#/features/App/model/actions';
import { SET_SUCCESS_LOGOUT } from '#/features/App/model/constants';
import type * as actions from './actions';
import * as types from './constants';
import type { HomeState } from './types';

type HomeAction = ReturnType<(typeof actions)[keyof typeof actions]> | ReturnType<typeof setSuccessLogout>;

const initialState: HomeState = {
  loading: { banners: false, userBookings: false },
  banners: [],
  bannersDesktop: [],
  bannersDesktopLoaded: [],
  userBookings: [],
};

export const homeReducer = produce((state: Draft<HomeState>, action: HomeAction) => {
  switch (action.type) {
    case types.FETCH_BANNERS:
      state.loading.banners = true;
      break;
    case types.SET_BANNERS:
      state.banners = castDraft(action.data);
      state.loading.banners = false;
      break;
    case types.SET_BANNERS_DESKTOP:
      state.bannersDesktop = castDraft(action.data);
      state.loading.banners = false;
      break;
    case types.SET_BANNERS_LOADED_DESKTOP:
      state.bannersDesktopLoaded = castDraft(action.data);
      break;

    case types.FETCH_USER_BOOKINGS:
      state.loading.userBookings = true;
      break;
    case types.SET_USER_BOOKINGS:
      state.userBookings = castDraft(action.data);
      state.loading.userBookings = false;
      break;
    case types.RESET_USER_BOOKINGS:
      state.userBookings = [];
      state.loading.userBookings = false;
      break;
    case SET_SUCCESS_LOGOUT:
      state.userBookings = [];
      break;
  }
}, initialState);
