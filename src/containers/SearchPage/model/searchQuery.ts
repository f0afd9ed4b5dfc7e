/*
 * Writes a search as name=value pairs in a fixed order. The pairs are listed first, with undefined
 * for what is to be left out, and then filtered and joined, so each condition stands beside its
 * parameter.
 */
import { TWO_WAY_TRIP } from '#/containers/App/model/constants';
import type { SearchParams } from '#/types/search';
import { trip } from '#/utils/trip';

type Entry = readonly [name: string, value: string | number | undefined];

const stationCurrency = ({ origin, destination }: SearchParams) =>
  origin.currency || (origin.currencyCode ?? origin.currency ?? destination.currency ?? 'INR');

/** The search as the results page's address holds it. Nothing is escaped: the page reads the values as they stand. */
export function makeSearchParams(search: SearchParams) {
  const { origin, destination, tripType, onWardDate, returnDate, pax, flow, category, specialCategory } = search;
  const currency = search.currency ?? (origin.currency || 'INR');
  // A one-way search may still hold a return date from before, so the date alone doesn't make a
  // round trip.
  const isRoundTrip = returnDate && tripType === TWO_WAY_TRIP;

  // A flow brings its own currency and category ahead of the general currency, which then stands
  // twice: flow=rebook&currency=INR&category=0&currency=INR.
  const entries: readonly Entry[] = [
    ['from', origin.stationCode],
    ['to', destination.stationCode],
    ['tripType', tripType],
    ['departure', trip.getFormattedDate(onWardDate)],
    ['adult', pax.adult],
    ['child', pax.child],
    ['srCitizen', pax.srCitizen],
    ['infant', pax.infant],
    ['return', isRoundTrip ? trip.getFormattedDate(returnDate) : undefined],
    ...(flow
      ? ([
          ['flow', flow],
          ['currency', currency],
          ['category', category || '0'],
        ] as const)
      : []),
    ['currency', specialCategory ? currency : search.currency || stationCurrency(search)],
    ['specialCategory', specialCategory || undefined],
    ['redirectTo', search.redirectTo || undefined],
  ];
  // Only undefined is dropped, so a count of 0 is still written as child=0. Empty text would pass
  // too, which is why the optional values above are turned into undefined.
  return entries
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${value}`)
    .join('&');
}
