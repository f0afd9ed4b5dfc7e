import type { AppState } from '#/features/App/model/appState';

export const selectBooking = (state: AppState) => state.booking;
export const selectCurrentBooking = ({ booking }: AppState) => booking.currentBooking;
export const selectLoading = ({ booking }: AppState) => booking.loading;
export const selectContactMessages = ({ booking }: AppState) => booking.primaryContactError;
export const selectGstMessages = ({ booking }: AppState) => booking.gstDetailsError;
export const selectIsSeniorNoteShown = ({ booking }: AppState) => booking.platinumCitizenDiscountPopup;
export const selectConversionToINR = ({ booking }: AppState) => booking.currencyConversionDataToINR;
