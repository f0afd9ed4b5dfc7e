import { minutesBetween } from '#/utils/stationTime';
import { ASCENDING, DEPARTURE, DURATION, PRICE } from '../constants';
import type { FlightResults, ResultJourney, SortingOption, SortingType, TripIndex } from '../types';
import { lowestPrice } from './offeredFares';

const ranks: Readonly<Record<SortingOption, (journey: ResultJourney, results: FlightResults) => number>> = {
  [DEPARTURE]: ({ designator }) => Date.parse(designator.departure),
  // All journeys of a trip share their stations, so the zones between them make no difference.
  [DURATION]: ({ designator }) => minutesBetween(designator.departure, designator.arrival),
  [PRICE]: (journey, { searchParams }) => lowestPrice(journey, searchParams, {}) ?? Number.MAX_VALUE,
};

export const withJourneys = (
  results: FlightResults,
  tripIndex: TripIndex,
  change: (journeys: readonly ResultJourney[]) => readonly ResultJourney[],
): FlightResults => ({
  ...results,
  trips: results.trips.map(
    (trip, index) =>
      trip && (index === tripIndex ? { ...trip, journeysAvailable: change(trip.journeysAvailable) } : trip),
  ),
});

/** Direct flights come first whatever the order, then those with a landing on the way, then connections. */
export const sortFlights = (
  results: FlightResults,
  option: SortingOption,
  type: SortingType,
  tripIndex: TripIndex,
): FlightResults =>
  withJourneys(results, tripIndex, (journeys) => {
    const direction = type === ASCENDING ? 1 : -1;
    return journeys
      .map((journey) => ({ journey, rank: ranks[option](journey, results) }))
      .sort((one, other) => one.journey.flightType - other.journey.flightType || direction * (one.rank - other.rank))
      .map(({ journey }) => journey);
  });
