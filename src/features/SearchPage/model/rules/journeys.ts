/*
 * Looks up a journey in the search results and answers questions about it: its cabin, its halts
 * and its times. The functions share no state and leave their input as it is. Only the times need
 * real work, as they weigh the expected times of the outer segments against the schedule.
 */
import type { AvailabilityResult, AvailableJourney } from '#/types/availability';
import type { Maybe } from '#/types/maybe';
import { expectedTimes } from '#/utils/booking/estimatedTimes';
import { getFlightDuration } from '#/utils/booking/flight';
import type { FlightResults, TripIndex } from '../types';

const BUSINESS_CLASS = 'BC';

export const findJourney = ({ trips }: Maybe<FlightResults>, tripIndex: TripIndex, journeyKey?: string) =>
  trips?.[tripIndex]?.journeysAvailable.find((journey) => journey.journeyKey === journeyKey);

/**
 * A fare key that is missing from `faresAvailable` counts as not business, so leaving that
 * argument out always gives false.
 */
export const hasBusinessClass = (
  { fares }: AvailableJourney,
  faresAvailable: AvailabilityResult['faresAvailable'] = {},
) => Object.keys(fares).some((key) => faresAvailable[key]?.productClass === BUSINESS_CLASS);

/** A flight that lands for technical reasons alone counts as a direct one. */
export const isHaltOnly = ({ segments }: AvailableJourney, technicalHaltStations: readonly string[]) =>
  segments.some(
    ({ legs }) => legs.length > 1 && legs.some(({ designator }) => technicalHaltStations.includes(designator.origin)),
  );

/** When a journey will leave and land, and how long it takes: as expected, or else as scheduled. */
export function journeyTimes(journey: AvailableJourney, offsets: Readonly<Record<string, number>> = {}) {
  const { departureTime, arrivalTime, flightDuration, designator, segments } = journey;
  // With a single segment both are the same one; with none both are undefined, and the schedule is
  // returned below.
  const [first, last] = [segments[0], segments.at(-1)];
  const start = first && expectedTimes(first);
  const end = last && expectedTimes(last);
  if (!start?.isDepartureDelayed && !end?.isArrivalDelayed) {
    return { isRescheduled: false, departureTime, arrivalTime, duration: flightDuration };
  }
  // The scheduled duration no longer holds, so it is worked out anew, each end with the offset of
  // its own station, or 0 where `offsets` lacks it.
  const { origin, destination, departure, arrival } = designator;
  return {
    isRescheduled: true,
    departureTime: start?.departureTime ?? departureTime,
    arrivalTime: end?.arrivalTime ?? arrivalTime,
    duration: getFlightDuration(
      end?.arrival ?? arrival,
      start?.departure ?? departure,
      offsets[destination] ?? 0,
      offsets[origin] ?? 0,
    ),
  };
}
