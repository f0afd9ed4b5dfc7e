import type { FlightKeys } from '#/types/availability';
import type { FlightResults, ResultTrip } from '../types';

type PricedFare = FlightKeys & { readonly price: number };

/** The journey whose first fare costs least, with that fare; of equal ones the first in the list. */
export function findCheapestFare(trip: ResultTrip | null | undefined, faresAvailable: FlightResults['faresAvailable']) {
  const offers = (trip?.journeysAvailable ?? []).flatMap(({ journeyKey, fares }): PricedFare[] => {
    const [fareAvailabilityKey = ''] = Object.keys(fares);
    const price = faresAvailable[fareAvailabilityKey]?.passengerFares[0]?.fareAmount;
    return price === undefined ? [] : [{ fareAvailabilityKey, journeyKey, price }];
  });
  return offers.sort((one, other) => one.price - other.price)[0];
}
