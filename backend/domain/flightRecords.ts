/*
 * Translates flights of the timetable into the records that a booking shows: designators, keys,
 * references and legs. Keys and references are made only of the kind, number, stations and planned
 * local date, so they can be rebuilt at will and compared to tell whether two flights are the
 * same. A delay therefore never touches the designator; it is added beside it as operation
 * details.
 */
import type { Designator, FlightIdentifier, Leg } from '#/types/booking';
import { SENIOR_CITIZEN, SPECIAL_CAT_SSR_CODE_MAP } from '#/utils/booking/specialFares';
import { lateRoute } from '../data/routes';
import { terminals } from '../data/terminals';
import { chance } from './chance';
import { endsOf } from './journeys';
import { addMinutes, localTime, utcTime } from './time';
import type { Flight, FlightLeg } from './timetable';

export const CARRIER = 'ZV';

/**
 * Spans all flights given, from the first origin to the last destination, with each time local to
 * its station.
 */
export function designatorOf(flights: readonly Flight[]): Designator {
  const { origin, destination, departure, arrival } = endsOf(flights);
  return { origin: origin.code, destination: destination.code, departure, arrival };
}

export const identifierOf = ({ number }: Flight): FlightIdentifier => ({ carrierCode: CARRIER, identifier: number });

const reference = (number: string, { origin, destination, departure }: Designator) =>
  `${departure.slice(0, 10).replaceAll('-', '')} ${CARRIER} ${number} ${origin}${destination}`;

export const flightReferenceOf = (flight: Flight) => reference(flight.number, designatorOf([flight]));

/**
 * The date is the planned one at the origin, so a flight that slips past midnight keeps its key.
 */
const keyOf = (kind: string, number: string, { origin, destination, departure }: Designator) =>
  [kind, departure.slice(0, 10), number, origin, destination].join('_');

/**
 * Seat holds and flight status recognise a flight by this key, so a change to its format affects
 * both.
 */
export const segmentKeyOf = (flight: Flight) => keyOf('segment', flight.number, designatorOf([flight]));

/** The seats left for a special fare; senior citizens share one stock with super senior citizens. */
function inventoryOf(legKey: string, category: string) {
  const ssrNestCode = category === SENIOR_CITIZEN ? 'SNST' : SPECIAL_CAT_SSR_CODE_MAP[category];
  // Between 0 and 11 seats, and 6 for a chance of 0.5. As the leg key feeds the chance, each leg
  // has a stock of its own. An unknown category yields an empty list.
  return ssrNestCode ? [{ ssrNestCode, available: Math.floor(12 * chance(`${ssrNestCode} ${legKey}`)) }] : [];
}

function legRecord({ number, aircraft }: Flight, leg: FlightLeg, category?: string): Leg {
  // The designator keeps local times, while legInfo converts each with the offset of its own
  // station.
  const { origin, destination, departure, arrival } = leg;
  const designator = { origin: origin.code, destination: destination.code, departure, arrival };
  const ownTerminals = {
    departureTerminal: terminals[origin.code] ?? '',
    arrivalTerminal: terminals[destination.code] ?? '',
  };
  // Made from the leg's own ends, so the legs of a flight with a landing on the way have different
  // keys.
  const legKey = keyOf('leg', number, designator);
  return {
    legKey,
    designator,
    flightReference: reference(number, designator),
    terminalInfo: ownTerminals,
    ...(category && { ssrs: inventoryOf(legKey, category) }),
    legInfo: {
      status: 0,
      capacity: aircraft.seats,
      equipmentType: aircraft.type,
      equipmentTypeSuffix: aircraft.suffix,
      ...ownTerminals,
      departureTimeUtc: utcTime(departure, origin.offset),
      arrivalTimeUtc: utcTime(arrival, destination.offset),
    },
  };
}

/** What is known of a leg's way: when it is expected, and what has happened. */
function observe(leg: Leg, delay: number, stations: FlightLeg, now: Date): Leg {
  const leaves = addMinutes(leg.designator.departure, delay);
  const lands = addMinutes(leg.designator.arrival, delay);
  // Departure and arrival are each compared with the clock of their own station. The times are
  // texts of one format, so comparing them as text works.
  const hasLeft = leaves <= localTime(now, stations.origin.offset);
  const hasLanded = lands <= localTime(now, stations.destination.offset);
  // A punctual leg has nothing to tell before it leaves, so it goes back without details.
  if (delay === 0 && !hasLeft) return leg;
  // Leaving at 10:00 with a delay of 40, a leg shows 10:40 as its estimate from the start, but
  // gets its offBlockTime only once the clock reads 10:40.
  const tripOperationTimes = {
    departureTimes: { estimated: leaves },
    ...(hasLeft && { offBlockTime: leaves }),
    touchDownTimes: { estimated: lands },
    ...(hasLanded && { onBlockTimes: { actual: lands } }),
  };
  return { ...leg, legDetails: { operationDetails: { identifier: { carrierCode: CARRIER }, tripOperationTimes } } };
}

/** Minutes; a flight may be late on a route alone. */
export const delayOf = ({ legs }: Flight) =>
  legs.every(({ origin, destination }) => [origin, destination].every(({ code }) => lateRoute.stations.includes(code)))
    ? lateRoute.minutes
    : 0;

/** The legs as they stand now, of a flight that may be late. */
export const observedLegsOf = (flight: Flight, category: string | undefined, now: Date, delay = delayOf(flight)) =>
  flight.legs.map((leg) => observe(legRecord(flight, leg, category), delay, leg, now));

export const legRecordsOf = (flight: Flight, category?: string) =>
  flight.legs.map((leg) => legRecord(flight, leg, category));

/** 1 direct, 2 with a landing on the way, 4 with a change of planes. */
export function flightTypeOf(flights: readonly Flight[]) {
  // A change of planes counts more than landings, so the legs matter only for a single flight.
  if (flights.length > 1) return 4;
  return flights[0]?.legs.length === 1 ? 1 : 2;
}

/**
 * Changes of planes count as stops, too: two flights of one leg each make one stop.
 */
export const stopsOf = (flights: readonly Flight[]) => flights.flatMap(({ legs }) => legs).length - 1;
