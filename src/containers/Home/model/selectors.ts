import { createSelector } from 'reselect';
import type { AppState } from '#/containers/App/model/appState';
import { upcomingUserBookings } from './rules/upcomingUserBookings';
import type { HomeState } from './types';

const entry =
  <K extends keyof HomeState>(key: K) =>
  () =>
  (state: AppState) =>
    state.home[key];

const loading = (work: keyof HomeState['loading']) => () => (state: AppState) => state.home.loading[work];

/** The app's session or its stations are on their way. */
export const selectIsWaiting = ({ app: { loading } }: AppState) => loading.getStations || loading.getUserInfo;

/** Until the first token, or the first failure to get one: the home screen also stands without its backend. */
export const selectIsOpeningSession = ({ app }: AppState) => !app.authorizationToken.isAuthenticated && !app.error;

export const getAirlineBanners = entry('banners');
export const getLoadingBanners = loading('banners');
export const getAirlineBannersDesktop = entry('bannersDesktop');
export const makeSelectDesktopBannersLoaded = entry('bannersDesktopLoaded');
export const makeSelectUserBookings = entry('userBookings');
export const getLoadingUserBookings = loading('userBookings');
export const getAnnouncements = entry('announcements');
export const makeSelectLoading = loading('booking');
export const makeGSTInoviceByPNR = entry('gstinvoicebypnr');
export const makeGSTEmailByPNR = entry('gstEmailbypnr');
export const makeSelectGstLoader = loading('gstInvoice');

export const makeSelectUpcomingUserBookings = () =>
  createSelector([makeSelectUserBookings()], (bookings) => upcomingUserBookings(bookings));
