/*
 * Finds the cheapest fare for the searched day and for the days on both sides of it. Each day goes
 * through the same steps as a search: the journeys on sale, their fares, then the lowest of these.
 * The amounts are in the currency asked for, or in rupees when none is given.
 */
import type { LowFareMarket, LowFareRequest, LowFareResult } from '#/types/availability';
import type { PassengerFare } from '#/types/booking';
import { fareRequest, journeysOnSale, station } from './availability';
import { faresOf } from './fares';
import { sum } from './money';
import { addDays, daysBetween, formatLocal } from './time';

const DAYS_AROUND = 5;

/**
 * On a tie the earlier fare stays.
 */
const cheaper = (one: PassengerFare, other: PassengerFare) => (other.fareAmount < one.fareAmount ? other : one);

/** The lowest fare of each day around the searched one. */
export function findLowFares(request: LowFareRequest, now: Date): LowFareResult {
  const { centerDate, codes } = request;
  const origin = station(request.origin);
  const destination = station(request.destination);
  const asked = fareRequest({ ...request, currency: codes.currency || 'INR' }, origin, now);

  const dayOf = (departureDate: string): LowFareMarket => {
    // Of each fare just the first passenger fare is compared, so the result is a price for one
    // passenger type and not for the whole party.
    const fares = journeysOnSale(origin, destination, departureDate, now)
      .flatMap((journey) => faresOf(journey, asked))
      .flatMap(({ passengerFares }) => passengerFares.slice(0, 1));
    // reduce without a start value throws on an empty list; such a day gets null as its lowest
    // fare.
    const lowest = fares.length ? fares.reduce(cheaper) : undefined;
    const daysAhead = daysBetween(centerDate, departureDate);
    // Taxes are what the fare amount has above the revenue fare: 5200 and 4400 give 800.
    return {
      departureDate: `${departureDate}T00:00:00`,
      departureDateToShow: formatLocal(departureDate, 'ddd, D MMM'),
      isCurrentDate: daysAhead === 0,
      isOneDayBehindDate: daysAhead === -1,
      isOneDayAheadDate: daysAhead === 1,
      lowestFareAmount: lowest
        ? {
            fareAmount: lowest.revenueFare,
            farePointAmount: 0,
            taxesAndFeesAmount: sum([lowest.fareAmount, -lowest.revenueFare]),
          }
        : null,
    };
  };

  // Eleven days: index 0 is five days before the centre, index 5 the centre itself.
  const days = Array.from({ length: 2 * DAYS_AROUND + 1 }, (_, index) => addDays(centerDate, index - DAYS_AROUND));
  return {
    lowFareDateMarkets: days.map(dayOf),
    stationCodeTimeZoneOffsets: { [origin.code]: origin.offset, [destination.code]: destination.offset },
  };
}
