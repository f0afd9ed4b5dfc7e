import type { AppState } from '#/containers/App/model/appState';

export const selectTrips = ({ trips }: AppState) => trips;

export const selectBookingByPNR = ({ trips }: AppState) => trips.bookingByPNR;
