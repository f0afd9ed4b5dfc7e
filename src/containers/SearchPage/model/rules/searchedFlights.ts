import type { SearchFromUrl } from '../searchFromUrl';

/** The same text for addresses that ask for the same flights. Where they lead back to makes no difference. */
export const searchedFlights = (search: SearchFromUrl) => JSON.stringify({ ...search, redirectTo: undefined });
