/*
 * Checks a flight search before it is made, and reads raw values out of an address. The check
 * stops at the first fault, which becomes a notice whose id starts with a shared prefix; that
 * prefix is how such an error is told from others later.
 */
import type { SearchParams } from '#/types/search';
import { FAMILY_AND_FRIENDS } from './booking/specialFares';
import { dateUtils } from './dateUtils';
import { type ErrorItem, notice } from './errorItem';

const ROUND_TRIP = '2';
const ERROR_ID = 'home_search_';

/** Passengers that a family-and-friends fare needs; infants don't count. */
const getPaxMinLimitForFnF = () => 2;

const errorMsg = {
  noOrigin: 'Origin city cannot be empty',
  noDestination: 'Destination city cannot be empty',
  sameCities: 'Origin and Destination cities cannot be the same. Please select a different city.',
  pastDate: 'The departure date has passed. Please select another one.',
  noReturnDate: 'Please select a date for the return trip',
  familyAndFriendsInsufficientPax: (minimum: number) =>
    `Family and Friends discount is applicable for a minimum of ${minimum} passengers (excluding infant) on a single booking. Terms and conditions apply.`,
};

type Search = Pick<
  SearchParams,
  'origin' | 'destination' | 'tripType' | 'onWardDate' | 'returnDate' | 'specialCategory' | 'pax'
>;

/**
 * Gives the id's ending and the text of the first fault, or undefined when there is none. The
 * order matters: both stations are known to be filled before they are compared, so two empty ones
 * count as a missing origin, not as the same city.
 */
function findFault(search: Search, now: Date) {
  const { origin, destination, tripType, onWardDate, returnDate, specialCategory, pax } = search;
  const minimum = getPaxMinLimitForFnF();
  if (!origin.stationCode) return ['no_source', errorMsg.noOrigin];
  if (!destination.stationCode) return ['no_destination', errorMsg.noDestination];
  if (origin.stationCode === destination.stationCode) return ['same_cities', errorMsg.sameCities];
  // The form may have been open since yesterday.
  if (dateUtils.isBefore(onWardDate, now)) return ['past_date', errorMsg.pastDate];
  if (tripType === ROUND_TRIP && !returnDate) return ['no_return_date', errorMsg.noReturnDate];
  // One adult and one `srCitizen` reach the minimum of 2; one adult with an infant counts as 1 and
  // is refused.
  if (specialCategory === FAMILY_AND_FRIENDS && pax.adult + pax.child + pax.srCitizen < minimum) {
    return ['too_few_passengers', errorMsg.familyAndFriendsInsufficientPax(minimum)];
  }
}

/** Whether flights can be searched for; otherwise `error` tells the first reason why not. */
function isSearchParamsCorrect(search: Search, now = new Date()) {
  // Without a fault the empty array leaves `fault` undefined, which means the search is correct.
  const [fault, description] = findFault(search, now) ?? [];
  if (!fault) return { isCorrect: true } as const;
  const error = notice(ERROR_ID + fault, description);
  return { isCorrect: false, error } as const;
}

/**
 * An item without an id is no search error.
 */
const isSearchError = ({ id }: ErrorItem) => Boolean(id?.startsWith(ERROR_ID));

/** The raw values behind the "?" of an address. */
const parseURL = (address: string): Readonly<Record<string, string | undefined>> =>
  Object.fromEntries(Array.from(address.matchAll(/[?&]([^=#]+)=([^&#]*)/g), ([, name, value]) => [name, value]));

export const searchParamsUtils = { errorMsg, getPaxMinLimitForFnF, isSearchParamsCorrect, isSearchError, parseURL };
