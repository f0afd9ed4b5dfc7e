import type { FlightSearch } from '../types';

/** The same text for searches that ask for the same flights. Where they lead back to makes no difference. */
export const searchedFlights = (search: FlightSearch) => JSON.stringify({ ...search, redirectTo: undefined });
