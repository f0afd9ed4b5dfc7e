/*
 * Reads the chosen fares out of the search state and answers questions about them. The order is
 * that of the trips, onward first, which minutesOfStay relies on.
 */
import type { FlightKeys } from '#/types/availability';
import type { Maybe } from '#/types/maybe';
import { minutesBetween } from '#/utils/stationTime';
import type { FlightResults, SearchState } from '../types';
import { findJourney } from './journeys';

/**
 * In minutes, and itself allowed: 89 is refused, 90 is not.
 */
export const SHORTEST_STAY = 90;

/** The fares held for each trip of the results. */
export const readChoice = ({
  flightsList,
  onwardFlightKeys,
  returnFlightKeys,
}: SearchState): readonly Maybe<FlightKeys>[] =>
  flightsList.trips?.length === 2 ? [onwardFlightKeys, returnFlightKeys] : [onwardFlightKeys];

type FareOfJourney = Partial<Pick<FlightKeys, 'journeyKey' | 'fareAvailabilityKey'>>;

/**
 * Both keys must match, since a journey is sold with several fares; prices are not compared.
 */
export const isSameFare = (one: FareOfJourney, other: FareOfJourney) =>
  one.journeyKey === other.journeyKey && one.fareAvailabilityKey === other.fareAvailabilityKey;

/**
 * Narrows the type too, so that callers may use the keys without further checks.
 */
export const isComplete = (choice: readonly Maybe<FlightKeys>[]): choice is readonly FlightKeys[] =>
  choice.every(({ fareAvailabilityKey }) => fareAvailabilityKey !== undefined);

/** Minutes between the two trips; undefined for a one-way trip. */
export function minutesOfStay(flights: Maybe<FlightResults>, [onwardFare, returnFare]: readonly FlightKeys[]) {
  // A journey that isn't found makes the result undefined, the same as for a one-way trip.
  const onward = findJourney(flights, 0, onwardFare?.journeyKey);
  const back = findJourney(flights, 1, returnFare?.journeyKey);
  return onward && back && minutesBetween(onward.designator.arrival, back.designator.departure);
}
