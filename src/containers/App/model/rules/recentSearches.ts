import type { SearchParams, TripDate } from '#/types/search';

const MOST_SEARCHES = 5;

/** By the day; dates that are missing or unreadable equal each other. */
export const isDatesEqual = (a: TripDate | string, b: TripDate | string) =>
  new Date(a).toDateString() === new Date(b).toDateString();

const isSameSearch = (a: SearchParams, b: SearchParams) =>
  a.origin.stationCode === b.origin.stationCode &&
  a.destination.stationCode === b.destination.stationCode &&
  a.tripType === b.tripType &&
  isDatesEqual(a.onWardDate, b.onWardDate) &&
  isDatesEqual(a.returnDate, b.returnDate);

/** The first of equal searches stays. */
export const uniqueRecentSearches = (searches: readonly SearchParams[]) =>
  searches.filter((search, index) => searches.findIndex((other) => isSameSearch(other, search)) === index);

/** A search that changes a flight is remembered as an ordinary one, or a later tap on it would change that booking. */
export const withRecentSearch = (search: SearchParams, recent: readonly SearchParams[]) =>
  uniqueRecentSearches([{ ...search, flow: '', category: '', redirectTo: '/' }, ...recent]).slice(0, MOST_SEARCHES);
