/*
 * Takes the flights that a booking already holds out of the first trip of an answer; further trips
 * pass unchanged.
 */
import type { AvailabilityResult, AvailableJourney } from '#/types/availability';
import type { Booking, Journey } from '#/types/booking';

const flightsOf = ({ segments }: Journey | AvailableJourney) =>
  segments.flatMap(({ identifier, legs }) =>
    legs.map(({ designator }) => {
      // Whitespace goes, so that "6E" with " 123" and "6E" with "123" give the same flight.
      const flight = `${identifier.carrierCode}${identifier.identifier}`.replace(/\s/g, '');
      return [flight, designator.departure, designator.arrival].join(' ');
    }),
  );

/** A change offers no flight that the traveller holds already, unless that would empty a list of several journeys. */
export function withoutBookedFlights(answer: AvailabilityResult, { journeys }: Booking): AvailabilityResult {
  const [onward, ...others] = answer.trips;
  if (!onward || !journeys.length) return answer;
  const booked = journeys.flatMap(flightsOf);
  // One new leg is enough to keep a journey: of two legs, both must be booked for it to go.
  const isNew = (journey: AvailableJourney) => !flightsOf(journey).every((flight) => booked.includes(flight));
  const journeysAvailable = onward.journeysAvailable.filter(isNew);
  if (!journeysAvailable.length && onward.journeysAvailable.length > 1) return answer;
  return { ...answer, trips: [{ ...onward, journeysAvailable }, ...others] };
}
