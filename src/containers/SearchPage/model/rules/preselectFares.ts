import type { FlightKeys } from '#/types/availability';
import type { FlightResults, ResultJourney } from '../types';
import { SHORTEST_STAY } from './chooseFare';
import { minutesBetween } from './minutesBetween';

interface Offer {
  readonly journey: ResultJourney;
  readonly fare: FlightKeys;
  readonly price: number;
}

/** Each journey with its first fare, the cheapest in front; of equal ones the first in the list. */
function rankOffers({ trips, faresAvailable }: FlightResults, tripIndex: number) {
  const offers = (trips[tripIndex]?.journeysAvailable ?? []).flatMap((journey): Offer[] => {
    const [fareAvailabilityKey = ''] = Object.keys(journey.fares);
    const price = faresAvailable[fareAvailabilityKey]?.passengerFares[0]?.fareAmount;
    if (price === undefined) return [];
    return [{ journey, price, fare: { fareAvailabilityKey, journeyKey: journey.journeyKey, price } }];
  });
  return offers.sort((one, other) => one.price - other.price);
}

/** The cheapest fare of each trip, with a return flight that can be reached if there is one. */
export function preselectFares(results: FlightResults) {
  const [onward] = rankOffers(results, 0);
  const returns = rankOffers(results, 1);
  const arrival = onward?.journey.designator.arrival;
  const back =
    returns.find(({ journey }) => arrival && minutesBetween(arrival, journey.designator.departure) >= SHORTEST_STAY) ??
    returns[0];
  return { onward: onward?.fare, back: back?.fare };
}
