import type { FlightStatusRecord } from '#/types/flightStatus';
import type { StatusSearch } from './statusSearch';

/** Of the flights found by a number, those that have it all the way. The ones on the given route come first. */
export function matchingFlights(
  flights: readonly FlightStatusRecord[],
  { source, destination, flightNumber }: Omit<StatusSearch, 'dateLabel'>,
) {
  if (!flightNumber) return flights;
  const matching = flights.filter(
    ({ legs }) => legs.length < 2 || legs.every(({ FlightNo }) => FlightNo.includes(flightNumber)),
  );
  const isOnRoute = ({ designator }: FlightStatusRecord) =>
    designator.origin === source && designator.destination === destination;
  return [...matching.filter(isOnRoute), ...matching.filter((flight) => !isOnRoute(flight))];
}
