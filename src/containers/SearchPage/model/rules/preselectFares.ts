import type { FlightKeys } from '#/types/availability';
import type { Maybe } from '#/types/maybe';
import type { FlightResults, ResultJourney, SearchState, TripIndex } from '../types';
import { SHORTEST_STAY } from './chooseFare';
import { findJourney } from './journeys';
import { minutesBetween } from './minutesBetween';

interface Offer {
  readonly journey: ResultJourney;
  readonly fare: FlightKeys;
  readonly price: number;
}

function offersOf({ faresAvailable }: FlightResults, journey?: ResultJourney, fareAvailabilityKey = ''): Offer[] {
  const price = faresAvailable[fareAvailabilityKey]?.passengerFares[0]?.fareAmount;
  if (!journey || !(fareAvailabilityKey in journey.fares) || price === undefined) return [];
  return [{ journey, price, fare: { fareAvailabilityKey, journeyKey: journey.journeyKey, price } }];
}

const offersOfChoice = (results: FlightResults, tripIndex: TripIndex, chosen: Maybe<FlightKeys>) =>
  offersOf(results, findJourney(results, tripIndex, chosen.journeyKey), chosen.fareAvailabilityKey);

/** Whether a fare was chosen that can't be had any more. */
export const isChoiceGone = (results: FlightResults, tripIndex: TripIndex, chosen: Maybe<FlightKeys>) =>
  chosen.journeyKey !== undefined && offersOfChoice(results, tripIndex, chosen).length === 0;

/** The chosen fare, then each journey with its first fare, the cheapest in front; of equal ones the first in the list. */
function rankOffers(results: FlightResults, tripIndex: TripIndex, chosen: Maybe<FlightKeys>) {
  const journeys = results.trips[tripIndex]?.journeysAvailable ?? [];
  const offers = journeys.flatMap((journey) => offersOf(results, journey, Object.keys(journey.fares)[0]));
  return [...offersOfChoice(results, tripIndex, chosen), ...offers.sort((one, other) => one.price - other.price)];
}

/**
 * The chosen fare of each trip, or else the cheapest one, with a return flight that can be reached if there is one.
 */
export function preselectFares(
  results: FlightResults,
  { onwardFlightKeys, returnFlightKeys }: Pick<SearchState, 'onwardFlightKeys' | 'returnFlightKeys'>,
) {
  const [onward] = rankOffers(results, 0, onwardFlightKeys);
  const returns = rankOffers(results, 1, returnFlightKeys);
  const arrival = onward?.journey.designator.arrival;
  const back =
    returns.find(({ journey }) => arrival && minutesBetween(arrival, journey.designator.departure) >= SHORTEST_STAY) ??
    returns[0];
  return { onward: onward?.fare, back: back?.fare };
}
