/*
 * Turns the query of an address into a typed search. Parameters that are absent get defaults,
 * which make a one-way trip for one adult in INR, and the dates pass through
 * trip.sanitizeTripDates.
 */
import type { TripDate } from '#/types/search';
import { queryParams } from '#/utils/queryParams';
import { trip } from '#/utils/trip';
import type { FlightSearch } from './types';

/** The search in the results page's address. */
export interface SearchFromUrl extends FlightSearch {
  readonly onWardDate: TripDate;
  /** Empty for a one-way trip. */
  readonly returnDate: TripDate;
}

/** Nothing without both stations. */
export function readSearch(query: string): SearchFromUrl | undefined {
  // return is a reserved word and can't name a variable, hence back. A default replaces an absent
  // parameter, not whatever value is present.
  const { from, to, tripType = '1', departure = '', return: back = '', currency = 'INR', ...rest } = queryParams(query);
  if (!from || !to) return undefined;
  // The counts are still text here; the unary plus below turns '2' into 2.
  const { adult = '1', child = '0', infant = '0', srCitizen = '0', flow, category, specialCategory, redirectTo } = rest;
  return {
    origin: { stationCode: from },
    destination: { stationCode: to },
    tripType,
    ...trip.sanitizeTripDates({ onWardDate: departure, returnDate: back }),
    pax: { adult: +adult, child: +child, infant: +infant, srCitizen: +srCitizen, journeyClass: 'ff' },
    currency,
    flow,
    category,
    specialCategory,
    redirectTo,
  };
}
