import { routes, throughRoutes, wideBodyRoute } from '../data/routes';
import { chance } from './chance';
import { distance, findStation, type Station } from './stations';
import { addMinutes, daysBetween } from './time';

/** `type` and `suffix` name the model, as `equipmentData` tells. */
export interface Aircraft {
  readonly type: string;
  readonly suffix: string;
  readonly seats: number;
  /** How many infants of one booking may fly. */
  readonly infants: number;
  readonly kilometresAMinute: number;
}

export interface FlightLeg {
  readonly origin: Station;
  readonly destination: Station;
  readonly departure: string;
  readonly arrival: string;
}

/** One flight number on one day. */
export interface Flight {
  readonly number: string;
  readonly aircraft: Aircraft;
  readonly legs: readonly FlightLeg[];
}

interface TimetableEntry {
  readonly number: string;
  readonly aircraft: Aircraft;
  readonly stations: readonly Station[];
  /** Minutes after midnight. */
  readonly departure: number;
  /** 0 or 1 for a flight of every other day: the remainder of the days it stays on the ground. */
  readonly skippedDays?: number;
}

const TURBOPROP: Aircraft = { type: 'DH8', suffix: '90A', seats: 80, infants: 1, kilometresAMinute: 8.5 };
const WIDE_BODY: Aircraft = { type: '340', suffix: '313', seats: 396, infants: 9, kilometresAMinute: 13 };
const JETS: readonly Aircraft[] = [
  { type: '73H', suffix: '186', seats: 186, infants: 9, kilometresAMinute: 12.5 },
  { type: '7M8', suffix: '189', seats: 189, infants: 9, kilometresAMinute: 12.5 },
  { type: '73G', suffix: 'A04', seats: 144, infants: 9, kilometresAMinute: 12.5 },
];

const FIRST_NUMBER = 101;
const FIRST_DEPARTURE = 5.5 * 60;
const LAST_DEPARTURE = 22 * 60;
const MINUTES_ON_GROUND = 40;
const TAXI_AND_CLIMB = 40;

const roundToFive = (minutes: number) => 5 * Math.round(minutes / 5);

const station = (code: string) => {
  const found = findStation(code);
  if (!found) throw new Error(`The routes name an unknown station: ${code}`);
  return found;
};

function chooseAircraft(stations: readonly Station[], flightsADay: number, number: string) {
  if (stations.every(({ code }) => wideBodyRoute.includes(code))) return WIDE_BODY;
  const [from, to] = stations;
  const isShort = from && to && distance(from, to) < 650;
  if (isShort && flightsADay <= 2) return TURBOPROP;
  return JETS[Math.floor(chance(number) * JETS.length)] ?? TURBOPROP;
}

const lines: readonly { readonly stations: readonly Station[]; readonly flightsADay: number }[] = [
  ...Object.entries(routes).flatMap(([origin, destinations]) =>
    Object.entries(destinations).map(([destination, flightsADay]) => ({
      stations: [station(origin), station(destination)],
      flightsADay,
    })),
  ),
  ...throughRoutes.map((codes) => ({ stations: codes.map(station), flightsADay: 1 })),
];

/** Spread over the day; flight numbers count up, odd ones there and even ones back. */
function buildTimetable() {
  const timetable = new Map<string, TimetableEntry[]>();
  let nextNumber = FIRST_NUMBER;

  const addFlight = (stations: readonly Station[], flightsADay: number, shareOfDay: number, skippedDays?: number) => {
    const number = String(nextNumber++);
    const aircraft = chooseAircraft(stations, flightsADay, number);
    const departure = roundToFive(FIRST_DEPARTURE + shareOfDay * (LAST_DEPARTURE - FIRST_DEPARTURE));
    const market = `${stations[0]?.code}${stations.at(-1)?.code}`;
    const others = timetable.get(market) ?? [];
    timetable.set(market, [...others, { number, aircraft, stations, departure, skippedDays }]);
  };

  for (const [line, { stations, flightsADay }] of lines.entries()) {
    const skippedDays = flightsADay < 1 ? line % 2 : undefined;
    for (let flight = 0; flight < flightsADay; flight++) {
      for (const way of [stations, stations.toReversed()]) {
        const shareOfDay = (flight + 0.1 + 0.8 * chance(`departure ${nextNumber}`)) / Math.ceil(flightsADay);
        addFlight(way, flightsADay, shareOfDay, skippedDays);
      }
    }
  }
  return timetable;
}

const timetable = buildTimetable();
const byNumber = new Map([...timetable.values()].flat().map((entry) => [entry.number, entry]));

const isFlying = ({ skippedDays }: TimetableEntry, date: string) => daysBetween('2024-01-01', date) % 2 !== skippedDays;

function leaveAt(departure: string, { number, aircraft, stations }: Omit<TimetableEntry, 'departure'>): Flight {
  let leaves = departure;
  const legs = stations.slice(1).map((destination, index) => {
    const origin = stations[index] ?? destination;
    const minutes = roundToFive(TAXI_AND_CLIMB + distance(origin, destination) / aircraft.kilometresAMinute);
    const leg = {
      origin,
      destination,
      departure: leaves,
      arrival: addMinutes(leaves, minutes + destination.offset - origin.offset),
    };
    leaves = addMinutes(leg.arrival, MINUTES_ON_GROUND);
    return leg;
  });
  return { number, aircraft, legs };
}

const onDate = (entry: TimetableEntry, date: string) => leaveAt(addMinutes(date, entry.departure), entry);

/** The flights between two stations that keep their number all the way. */
export const flightsOn = (origin: string, destination: string, date: string) =>
  (timetable.get(origin + destination) ?? [])
    .filter((entry) => isFlying(entry, date))
    .map((entry) => onDate(entry, date));

export function flightNumbered(number: string, date: string) {
  const entry = byNumber.get(number);
  return entry && isFlying(entry, date) ? onDate(entry, date) : undefined;
}

/** A flight that is in no timetable. */
export function extraFlight(number: string, codes: readonly string[], departure: string) {
  const stations = codes.map(station);
  return leaveAt(departure, { number, stations, aircraft: chooseAircraft(stations, 1, number) });
}

export const isFlown = (origin: string, destination: string) => timetable.has(origin + destination);
