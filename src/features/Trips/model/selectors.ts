import type { AppState } from '#/features/App/model/appState';

export const selectTrips = ({ trips }: AppState) => trips;

export const selectBookingByPNR = ({ trips }: AppState) => trips.bookingByPNR;
