import type { HomeBanner } from '#/types/home';
import type { UserBookingSummary } from '#/types/userBooking';
import * as types from './constants';

export const fetchBanners = () => ({ type: types.FETCH_BANNERS }) as const;
export const setBanners = (data: readonly HomeBanner[]) => ({ type: types.SET_BANNERS, data }) as const;
export const setBannersDesktop = (data: readonly HomeBanner[]) => ({ type: types.SET_BANNERS_DESKTOP, data }) as const;
export const setLoadedBannerDesktop = (data: readonly boolean[]) =>
  ({ type: types.SET_BANNERS_LOADED_DESKTOP, data }) as const;

export const fetchUserBookings = () => ({ type: types.FETCH_USER_BOOKINGS }) as const;
export const setUserBookings = (data: readonly UserBookingSummary[]) =>
  ({ type: types.SET_USER_BOOKINGS, data }) as const;
export const resetUserBookings = () => ({ type: types.RESET_USER_BOOKINGS }) as const;
