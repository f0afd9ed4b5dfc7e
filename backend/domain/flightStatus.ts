/*
 * Answers how flights stand at a given moment, asked for by number or by route. Flights are
 * gathered from the timetable and from the visitor's trips, freed of duplicates, and each leg is
 * then described by a course: whether the flight is cancelled, how late it leaves and how much it
 * makes up on the way. The course comes from the observation itself, else from a trip, and only
 * then from chance, so that this answer agrees with the visitor's bookings.
 */
import type { FlightStatusAnswer, FlightStatusLeg, FlightStatusRequest } from '#/types/flightStatus';
import { type Course, type ObservedFlight, observedFlights } from '../data/observedFlights';
import { terminals } from '../data/terminals';
import { chance } from './chance';
import { CARRIER, delayOf, segmentKeyOf } from './flightRecords';
import { endsOf, type JourneyPlan, journeysOn, legsOf, planOf } from './journeys';
import type { BookedJourney } from './reservation';
import { findStation } from './stations';
import { addMinutes, localTime, minutesBetween } from './time';
import { extraFlight, type Flight, type FlightLeg, flightNumbered } from './timetable';

/**
 * The base for courses that are told only in part.
 */
const AS_PLANNED: Course = { isCancelled: false, late: 0, gained: 0 };
const SHARE_CANCELLED = 0.03;
const SHARE_LATE = 0.25;
/** How long before its departure a flight is known to be late. */
const NOTICE = 180;

/**
 * Invents a course that stays the same whenever it is asked for, as it depends only on the number
 * and the departure.
 */
function courseOf(flight: Flight): Course {
  const { departure } = endsOf([flight]);
  const name = `${flight.number} ${departure}`;
  const luck = chance(`course ${name}`);
  // One draw serves both shares: below 0.03 a flight is cancelled, and from there up to 0.25 it is
  // just late. Delays come in steps of five up to 90 minutes; a chance of 0.5 makes 45.
  return {
    isCancelled: luck < SHARE_CANCELLED,
    late: luck < SHARE_LATE ? 5 * Math.ceil(18 * chance(`delay ${name}`)) : 0,
    gained: Math.floor(10 * chance(`wind ${name}`)),
  };
}

/** What a visitor's trips tell of a flight holds here, too. */
function courseOnTrip(flight: Flight, booked: readonly BookedJourney[]): Course | undefined {
  const courses = booked.flatMap(({ flights, delays, cancelledFlight }) => {
    const index = flights.findIndex((other) => segmentKeyOf(other) === segmentKeyOf(flight));
    if (index < 0) return [];
    // Delays are listed by the position of the flight in its journey. A listed 0 counts as
    // punctual and keeps delayOf from being asked.
    const late = delays?.[index] ?? delayOf(flight);
    return [{ ...AS_PLANNED, isCancelled: cancelledFlight === flight.number, late, isAnnounced: true }];
  });
  // If several trips hold the flight, one that tells of trouble wins over one that goes as
  // planned. Without any trip this is undefined, and the caller draws a course.
  return courses.find(({ isCancelled, late }) => isCancelled || late > 0) ?? courses[0];
}

/**
 * Describes one leg; the course belongs to the whole flight, so each of its legs gets the same
 * delay.
 */
function legAt(
  now: Date,
  { number }: Flight,
  leg: FlightLeg,
  { isCancelled, late, gained, isAnnounced }: Course,
): FlightStatusLeg {
  const { origin, destination, departure, arrival } = leg;
  const clock = localTime(now, origin.offset);
  const left = addMinutes(departure, late);
  // Time made up in the air shortens the delay: 30 minutes late with 9 gained lands 21 late.
  const landed = addMinutes(arrival, late - gained);
  const hasLeft = !isCancelled && left <= clock;
  const hasLanded = !isCancelled && landed <= localTime(now, destination.offset);
  // Known from the trip at once, otherwise only near departure: with a delay of 45, the estimate
  // equals the plan four hours ahead and moves by 45 two hours ahead.
  const knownDelay = isAnnounced || minutesBetween(clock, departure) <= NOTICE ? late : 0;
  return {
    FlightNo: `${CARRIER} ${number}`,
    DepStation: origin.code,
    ArrStation: destination.code,
    STD: departure,
    ETD: addMinutes(departure, knownDelay),
    ...(hasLeft && { ATD: left }),
    STA: arrival,
    ETA: hasLanded ? landed : addMinutes(arrival, knownDelay),
    ...(hasLanded && { ATA: landed }),
    Operationalstatus: isCancelled ? 'Cancelled' : 'Scheduled',
    terminalInfo: { departureTerminal: terminals[origin.code], arrivalTerminal: terminals[destination.code] },
  };
}

/**
 * Without a course, the flight's own one is looked up when the answer is put together.
 */
interface Observation {
  readonly plan: JourneyPlan;
  readonly course?: Course;
}

/** On the traveller's own present day, wherever that is. */
function observe(number: string, { stations, leaves, course }: ObservedFlight, now: Date): Observation {
  const clock = localTime(now, findStation(stations[0])?.offset ?? 0);
  const today = clock.slice(0, 10);
  // A text is a fixed time of day, and a number is minutes from now, counted from the last full
  // ten minutes: at 14:37 a value of 20 gives 14:50.
  const departure = typeof leaves === 'string' ? `${today}T${leaves}:00` : addMinutes(`${clock.slice(0, 15)}0`, leaves);
  const plan = planOf(today, [extraFlight(number, stations, departure)]);
  return { plan, course: { ...AS_PLANNED, ...course } };
}

function findByNumber(number: string, date: string, today: string, now: Date): readonly Observation[] {
  const observed = observedFlights[number];
  // An observed flight exists only today; on other dates the timetable is not asked for its
  // number.
  if (observed) return date === today ? [observe(number, observed, now)] : [];
  const flight = flightNumbered(number, date);
  return flight ? [{ plan: planOf(date, [flight]) }] : [];
}

/** Trips may have flights that the timetable doesn't: they leave at a fixed distance from now. */
function findOnTrips(
  { origin, destination, flightNumber }: FlightStatusRequest,
  date: string,
  booked: readonly BookedJourney[],
): readonly Observation[] {
  // A number picks single flights, even out of a connection, while a route needs the journey as a
  // whole.
  const plans = booked.flatMap((journey) =>
    flightNumber
      ? journey.flights.filter(({ number }) => number === flightNumber).map((flight) => planOf(date, [flight]))
      : [journey],
  );
  return plans
    .filter(({ flights }) => {
      const ends = endsOf(flights);
      const isMeant = flightNumber || (ends.origin.code === origin && ends.destination.code === destination);
      // Compares the planned departure, so a flight that is delayed into the next day still
      // belongs to its own date.
      return isMeant && ends.departure.startsWith(date);
    })
    .map((plan) => ({ plan }));
}

/**
 * Joins the keys of all flights, so a connection differs from each of its flights alone.
 */
const keyOf = ({ plan }: Observation) => plan.flights.map(segmentKeyOf).join();

/** The flights of a day, as they stand now. The day is that of the station where they begin. */
export function findFlightStatus(
  request: FlightStatusRequest,
  booked: readonly BookedJourney[],
  now: Date,
): FlightStatusAnswer {
  const { origin, destination, flightNumber, clientTimeZone } = request;
  const date = request.StartDateTime.slice(0, 10);
  const scheduled: readonly Observation[] = flightNumber
    ? findByNumber(flightNumber, date, localTime(now, clientTimeZone).slice(0, 10), now)
    : journeysOn(origin, destination, date).map((plan) => ({ plan }));
  const all = [...scheduled, ...findOnTrips(request, date, booked)];
  // A map keeps the last value for a key, so a trip's plan takes the place of the same flights
  // from the timetable.
  const observations = [...new Map(all.map((observation) => [keyOf(observation), observation])).values()];

  const stations = observations.flatMap(({ plan }) => legsOf(plan)).flatMap((leg) => [leg.origin, leg.destination]);
  return {
    allFlightsData: observations.map(({ plan: { journeyKey, flights }, course }) => {
      // A connection is answered as one entry from its first origin to its last destination, with
      // the legs of all its flights in a row.
      const ends = endsOf(flights);
      return {
        journeyKey,
        designator: { origin: ends.origin.code, destination: ends.destination.code },
        legs: flights.flatMap((flight) =>
          flight.legs.map((leg) => legAt(now, flight, leg, course ?? courseOnTrip(flight, booked) ?? courseOf(flight))),
        ),
      };
    }),
    timeZones: Object.fromEntries(stations.map(({ code, offset }) => [code, offset])),
  };
}
