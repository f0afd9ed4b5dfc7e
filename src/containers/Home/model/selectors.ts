import { createSelector } from 'reselect';
import type { AppState } from '#/containers/App/model/appState';
import { upcomingUserBookings } from './rules/upcomingUserBookings';
import type { HomeState } from './types';

const entry =
  <K extends keyof HomeState>(key: K) =>
  () =>
  (state: AppState) =>
    state.home[key];

/** The app's session or its stations are on their way. */
export const selectIsWaiting = ({ app: { loading } }: AppState) => loading.getStations || loading.getUserInfo;

/** Until the first token, or the first failure to get one: the home screen also stands without its backend. */
export const selectIsOpeningSession = ({ app }: AppState) => !app.authorizationToken.isAuthenticated && !app.error;

export const getAirlineBanners = entry('banners');
export const getLoadingBanners = entry('loadingBanners');
export const getAirlineBannersDesktop = entry('bannersDesktop');
export const makeSelectDesktopBannersLoaded = entry('bannersDesktopLoaded');
export const makeSelectUserBookings = entry('userBookings');
export const getLoadingUserBookings = entry('loadingUserBookings');
export const getAnnouncements = entry('announcements');
export const makeSelectLoading = entry('showLoader');
export const makeGSTInoviceByPNR = entry('gstinvoicebypnr');
export const makeGSTEmailByPNR = entry('gstEmailbypnr');
export const makeSelectGstLoader = entry('gstInvoiceLoader');

export const makeSelectUpcomingUserBookings = () =>
  createSelector([makeSelectUserBookings()], (bookings) => upcomingUserBookings(bookings));
