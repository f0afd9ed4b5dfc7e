/*
 * Turns one day of the low fare market into a price and a set of search parameters. The given
 * search is copied with a single date replaced, so everything else the traveller chose carries
 * over.
 */
import type { LowFareMarket } from '#/types/availability';
import { dateUtils } from '#/utils/dateUtils';
import { makeSearchParams } from '#/utils/searchQuery';
import { TWO_WAY_TRIP } from '#/utils/tripTypes';
import type { TripIndex } from '../types';

interface DayOfSearch {
  readonly lowfareMarket: LowFareMarket;
  readonly searchParams: Parameters<typeof makeSearchParams>[0];
  readonly tripIndex: TripIndex;
}

/** What a day of the date strip costs, null without a fare, and the query that searches for it. */
export function lowFareViewSegregation({ lowfareMarket, searchParams, tripIndex }: DayOfSearch) {
  const { departureDate, lowestFareAmount } = lowfareMarket;
  const day = dateUtils.getDateObj(departureDate.slice(0, 10), 'YYYY-MM-DD') ?? '';
  // The second list of a two-way trip moves the return date; any other case moves the onward one.
  const isReturn = searchParams.tripType === TWO_WAY_TRIP && tripIndex === 1;
  // The three amounts add up: 3000, 200 and 500 give 3700. A base fare of 0 gives null, whatever
  // the taxes.
  return {
    fareAmount: lowestFareAmount?.fareAmount
      ? lowestFareAmount.fareAmount + lowestFareAmount.farePointAmount + lowestFareAmount.taxesAndFeesAmount
      : null,
    params: makeSearchParams({ ...searchParams, [isReturn ? 'returnDate' : 'onWardDate']: day }),
  };
}
