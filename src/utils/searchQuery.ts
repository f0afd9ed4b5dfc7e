import type { BookingLookup } from '#/types/bookingLookup';
import type { PaxCounts, TripDate } from '#/types/search';
import type { StationRecord } from '#/types/station';
import { tripPageOf } from './bookingPageQuery';
import { trip } from './trip';
import { TWO_WAY_TRIP } from './tripTypes';

type Station = Pick<StationRecord, 'stationCode' | 'currency' | 'currencyCode'>;

/** What the address holds of a search, be it the one in the form or one read from an address. */
interface SearchedTrip {
  readonly origin: Station;
  readonly destination: Station;
  readonly tripType: string;
  readonly onWardDate: TripDate;
  readonly returnDate?: TripDate;
  readonly pax: PaxCounts;
  readonly currency?: string;
  readonly flow?: string;
  readonly category?: string;
  readonly specialCategory?: string;
  readonly redirectTo?: string;
}

type Entry = readonly [name: string, value: string | number | undefined];

const currencyOf = ({ currency, origin, destination }: SearchedTrip) =>
  currency || origin.currency || origin.currencyCode || destination.currency || 'INR';

/**
 * The search as the results page's address holds it. Nothing is escaped: the page reads the values as they stand.
 * A change of a booking's flight leads back to that trip's page.
 */
export function makeSearchParams(search: SearchedTrip, booking?: BookingLookup) {
  const { origin, destination, tripType, onWardDate, returnDate, pax, flow, category, specialCategory } = search;
  const currency = currencyOf(search);
  const isRoundTrip = returnDate && tripType === TWO_WAY_TRIP;
  const flowEntries: readonly Entry[] = [
    ['flow', flow],
    ['currency', currency],
    ['category', category || '0'],
  ];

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
    ...(flow ? flowEntries : []),
    ['currency', currency],
    ['specialCategory', specialCategory || undefined],
    ['redirectTo', booking ? tripPageOf(booking) : search.redirectTo || undefined],
  ];
  return entries
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${value}`)
    .join('&');
}
