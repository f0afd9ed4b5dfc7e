import type { AppState } from '#/containers/App/model/appState';
import type { BookingPageState } from './types';

export const selectBooking = (state: AppState) => state.booking;

const entry =
  <K extends keyof BookingPageState>(key: K) =>
  () =>
  (state: AppState) =>
    state.booking[key];

export const makeSelectCurrentBooking = entry('currentBooking');
export const makeSelectLoading = entry('loading');
export const makePrimaryContactError = entry('primaryContactError');
export const makeGSTDetailsError = entry('gstDetailsError');
export const makeShowPlatinumCitizenPopup = entry('platinumCitizenDiscountPopup');
export const makeCurrencyConversionDataToINR = entry('currencyConversionDataToINR');
