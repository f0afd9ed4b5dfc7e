import { bookingOnTripPage } from '#/utils/bookingPageQuery';
import type { FlightSearch } from '../types';

/**
 * The same text for searches that ask for the same flights. Where they lead back to makes no difference, but that tells
 * which trip is changed: two trips may look for the same flights.
 */
export const searchedFlights = ({ redirectTo, ...search }: FlightSearch) =>
  JSON.stringify({ ...search, changedTrip: search.flow && bookingOnTripPage(redirectTo).pnr });
