/*
 * Builds the journeys between two stations from the timetable: direct flights, and pairs of
 * flights with a change at a hub. journeysOn joins both kinds, and planOf gives each a key made of
 * its date, stations and flight numbers. findJourney takes such a key apart and builds that day
 * again, so nothing is stored between a search and a sale. Departures and arrivals are in the
 * local time of their station, which decides where an offset is needed.
 */
import { hubs } from '../data/routes';
import { distance, findStation, stationRecords } from './stations';
import { addDays, localTime, minutesBetween, utcTime } from './time';
import { type Flight, flightsOn, isFlown } from './timetable';

/** The flights that take a traveller from one station to another. */
export interface JourneyPlan {
  readonly journeyKey: string;
  readonly flights: readonly Flight[];
}

const MAX_CONNECTIONS = 8;
const BUSY_ROUTE = 5;
const CONNECTIONS_ON_BUSY_ROUTE = 2;
const SHORTEST_CHANGE = 60;
const LONGEST_CHANGE = 300;

export const legsOf = ({ flights }: JourneyPlan) => flights.flatMap(({ legs }) => legs);

/**
 * Throws for a list without legs, so the helpers below can count on both ends being there.
 */
export function endsOf(flights: readonly Flight[]) {
  const first = flights[0]?.legs[0];
  const last = flights.at(-1)?.legs.at(-1);
  if (!first || !last) throw new Error('A journey has at least one leg');
  return { origin: first.origin, destination: last.destination, departure: first.departure, arrival: last.arrival };
}

/**
 * The clock is moved to the origin's local time first, because the departure is written in it.
 * Zero or less means that the journey has left.
 */
export function minutesToDeparture({ flights }: Pick<JourneyPlan, 'flights'>, now: Date) {
  const { origin, departure } = endsOf(flights);
  return minutesBetween(localTime(now, origin.offset), departure);
}

/** "DELBOM" */
export function marketOf({ flights }: JourneyPlan) {
  const { origin, destination } = endsOf(flights);
  return origin.code + destination.code;
}

/**
 * The two ends may lie in different time zones, so both are turned into UTC before they are
 * compared.
 */
export function minutesOf(flights: readonly Flight[]) {
  const { origin, destination, departure, arrival } = endsOf(flights);
  return minutesBetween(utcTime(departure, origin.offset), utcTime(arrival, destination.offset));
}

/**
 * Keeps out long detours: for stations 1000 apart, the way over the hub must be shorter than 1.5 *
 * 1000 + 400 = 1900. An unknown station rules the hub out.
 */
function isOnTheWay(origin: string, hub: string, destination: string) {
  const [from, over, to] = [origin, hub, destination].map(findStation);
  return from && over && to && distance(from, over) + distance(over, to) < 1.5 * distance(from, to) + 400;
}

const changesFor = (origin: string, destination: string) =>
  hubs.filter(
    (hub) =>
      hub !== origin &&
      hub !== destination &&
      isFlown(origin, hub) &&
      isFlown(hub, destination) &&
      isOnTheWay(origin, hub, destination),
  );

const isNonStop = ({ legs }: Flight) => legs.length === 1;

function connectionsOn(origin: string, destination: string, date: string) {
  const connections = changesFor(origin, destination).flatMap((hub) => {
    // The next day counts too: who lands at 23:30 can leave at 01:00, after 90 minutes.
    const onwardFlights = [date, addDays(date, 1)].flatMap((day) => flightsOn(hub, destination, day)).filter(isNonStop);
    return flightsOn(origin, hub, date)
      .filter(isNonStop)
      .flatMap((first) => {
        // Arrival and onward departure are both in the hub's local time, so they compare without
        // offsets.
        const { arrival } = endsOf([first]);
        const changes = onwardFlights
          .map((second) => ({ second, change: minutesBetween(arrival, endsOf([second]).departure) }))
          .filter(({ change }) => change >= SHORTEST_CHANGE && change <= LONGEST_CHANGE)
          .sort((one, other) => one.change - other.change);
        // Each first flight is paired with its shortest allowed change, or dropped when no onward
        // flight fits.
        return changes.slice(0, 1).map(({ second }) => [first, second]);
      });
  });
  // Quickest first, since journeysOn cuts this list from the end.
  return connections.sort((one, other) => minutesOf(one) - minutesOf(other));
}

export function planOf(date: string, flights: readonly Flight[]): JourneyPlan {
  const { origin, destination } = endsOf(flights);
  return {
    journeyKey: [date, origin.code, destination.code, ...flights.map(({ number }) => number)].join('_'),
    flights,
  };
}

/** Every journey of a day, by departure. */
export function journeysOn(origin: string, destination: string, date: string): JourneyPlan[] {
  const direct = flightsOn(origin, destination, date).map((flight) => [flight]);
  // With five direct flights or more, two connections are kept; with fewer, up to eight.
  const connections = connectionsOn(origin, destination, date).slice(
    0,
    direct.length >= BUSY_ROUTE ? CONNECTIONS_ON_BUSY_ROUTE : MAX_CONNECTIONS,
  );
  return [...direct, ...connections]
    .sort((one, other) => endsOf(one).departure.localeCompare(endsOf(other).departure))
    .map((flights) => planOf(date, flights));
}

/**
 * The key must be one from planOf. It finds nothing once the timetable, or the cut in journeysOn,
 * no longer yields that journey.
 */
export function findJourney(journeyKey: string) {
  const [date = '', origin = '', destination = ''] = journeyKey.split('_');
  return journeysOn(origin, destination, date).find((journey) => journey.journeyKey === journeyKey);
}

/** The stations that can be reached from one, with a change of planes where needed. */
export const marketsOf = (origin: string) =>
  stationRecords
    .map(({ stationCode }) => stationCode)
    .filter((code) => code !== origin && (isFlown(origin, code) || changesFor(origin, code).length > 0));
