import type { SearchParams, TripDate } from '#/types/search';
import { dateUtils } from '#/utils/dateUtils';
import { trip } from '#/utils/trip';

const MOST_SEARCHES = 5;

/** By the day; dates that are missing or unreadable equal each other. */
const isDatesEqual = (a: TripDate | string, b: TripDate | string) =>
  new Date(a).toDateString() === new Date(b).toDateString();

const isSameSearch = (a: SearchParams, b: SearchParams) =>
  a.origin.stationCode === b.origin.stationCode &&
  a.destination.stationCode === b.destination.stationCode &&
  a.tripType === b.tripType &&
  isDatesEqual(a.onWardDate, b.onWardDate) &&
  isDatesEqual(a.returnDate, b.returnDate);

/** The first of equal searches stays. */
const uniqueRecentSearches = (searches: readonly SearchParams[]) =>
  searches.filter((search, index) => searches.findIndex((other) => isSameSearch(other, search)) === index);

/** A search that changes a flight is remembered as an ordinary one, or a later tap on it would change that booking. */
export const withRecentSearch = (search: SearchParams, recent: readonly SearchParams[]) =>
  uniqueRecentSearches([{ ...search, flow: '', category: '', redirectTo: '/' }, ...recent]).slice(0, MOST_SEARCHES);

function nextUsualDay(search: SearchParams, now: Date): SearchParams {
  if (!dateUtils.isBefore(search.onWardDate, now)) return search;
  const { returnDate } = search;
  return { ...search, ...trip.sanitizeTripDates({ onWardDate: trip.getDepartureDate(now), returnDate }) };
}

/** The searches to make again. One whose day has passed is for the next usual day. */
export const repeatableSearches = (recent: readonly SearchParams[], now = new Date()) =>
  uniqueRecentSearches(recent.map((search) => nextUsualDay(search, now)));
