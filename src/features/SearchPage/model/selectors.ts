import type { AppState } from '#/features/App/model/appState';
import { isSameFare, readChoice } from './rules/choice';

export const selectSearch = (state: AppState) => state.search;
export const selectFlights = ({ search }: AppState) => search.flightsList;
export const selectIsUnanswered = ({ search }: AppState) => search.isUnanswered;
export const selectSort = ({ search }: AppState) => search.sort;
export const selectLowfares = ({ search }: AppState) => search.lowfares;
export const selectLowfareIndex = ({ search }: AppState) => search.lowfareActiveIndex;
export const selectReturnLowfares = ({ search }: AppState) => search.returnLowfares;
export const selectReturnLowfareIndex = ({ search }: AppState) => search.returnLowfareActiveIndex;
export const selectBookingPage = ({ search }: AppState) => search.bookingPage;
export const selectChangedBooking = ({ search }: AppState) => search.currentBookingByPNR;
export const selectConversionToINR = ({ search }: AppState) => search.currencyConversionDataToINR;

/** The booking of the chosen fares, or the one before while it is being made. After a refusal there may be none. */
export function selectChosenBooking({ search }: AppState) {
  const { currentBooking, bookedFares, loading } = search;
  if (!currentBooking.journeys) return undefined;
  const isBooked = readChoice(search).every((fare) => bookedFares.some((booked) => isSameFare(booked, fare)));
  return loading || isBooked ? currentBooking : undefined;
}

/** No flights are there yet. */
export const selectIsSearching = ({ search }: AppState) => search.loading && !search.flightsList.trips;

/** The traveller has chosen another fare; the first booking of a search is made unasked, and hides nothing. */
export const selectIsChangingBooking = (state: AppState) =>
  shouldShowLoader(state) && state.search.currentBooking.journeys !== undefined;

/** A search runs, or a booking is being created. Once the latter has failed, this waits for the next one to begin. */
export const shouldShowLoader = ({ search: { loading, overlapJourneyErr } }: AppState) =>
  loading && !overlapJourneyErr.stopLoading;
