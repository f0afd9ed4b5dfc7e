/*
 * Answers a flight search. findFlights resolves the two stations, takes the journeys still on sale
 * for the outbound way and, if asked for, the way back, prices and sorts them, and then builds the
 * answer through journeyOf, segmentOf and textsOf. Journeys carry just fare keys, while the full
 * fares stand once in faresAvailable under the same keys. The same now is handed through all
 * steps, so sale limits, fare dates and leg details agree. Input that can't be served ends in a
 * Refusal.
 */
import type {
  AvailabilityRequest,
  AvailabilityResult,
  AvailableFare,
  AvailableJourney,
  AvailableTrip,
  FlightTexts,
  SearchEcho,
} from '#/types/availability';
import type { Designator, PassengerTypeCode } from '#/types/booking';
import type { PaxCounts } from '#/types/search';
import { SPECIAL_CAT_CODES } from '#/utils/booking/specialFares';
import { searchFailures } from '../data/searchFailures';
import { Refusal } from '../refusal';
import { CHECKIN_CLOSES } from './checkinWindow';
import { type FareRequest, faresOf, infantCharges, isInternational, totalOf } from './fares';
import {
  CARRIER,
  designatorOf,
  flightTypeOf,
  identifierOf,
  observedLegsOf,
  segmentKeyOf,
  stopsOf,
} from './flightRecords';
import { endsOf, type JourneyPlan, journeysOn, legsOf, minutesOf, minutesToDeparture } from './journeys';
import { findStation, type Station } from './stations';
import { formatLocal, localTime, minutesBetween } from './time';
import type { Flight } from './timetable';

/**
 * Lists which types travel, not how many: two adults and one child give ['ADT', 'CHD']. A count of
 * 0 leaves its type out.
 */
const passengerTypesOf = ({ adult, child, srCitizen }: PaxCounts): PassengerTypeCode[] => [
  ...(adult > 0 ? (['ADT'] as const) : []),
  ...(child > 0 ? (['CHD'] as const) : []),
  ...(srCitizen > 0 ? (['SNCT'] as const) : []),
];

/** The app may send other texts where no special fare is asked for. */
const categoryOf = (code = '') => (SPECIAL_CAT_CODES.includes(code) ? code : undefined);

/**
 * Turns a failed lookup into a 400, so callers can use the result without checking for undefined.
 */
export function station(code: string) {
  const found = findStation(code);
  if (!found) throw new Refusal(400, `No station ${code}`);
  return found;
}

/** The journeys that can still be booked. */
export const journeysOnSale = (origin: Station, destination: Station, date: string, now: Date) =>
  journeysOn(origin.code, destination.code, date).filter(
    (journey) => minutesToDeparture(journey, now) >= CHECKIN_CLOSES,
  );

/**
 * The day is the calendar day at the departure station, cut from its local time, so it can differ
 * from the server's day. For a return trip findFlights calls this once per way, each with its own
 * origin.
 */
export const fareRequest = (
  { pax, currency, specialCategory }: Pick<AvailabilityRequest, 'pax' | 'currency' | 'specialCategory'>,
  origin: Station,
  now: Date,
): FareRequest => ({
  passengerTypes: passengerTypesOf(pax),
  currency,
  category: categoryOf(specialCategory),
  today: localTime(now, origin.offset).slice(0, 10),
});

const formatDay = (local: string) => formatLocal(local, 'ddd, D MMM');

/**
 * Cuts the clock time out of local date-time text: "2024-05-09T18:40:00" gives "18:40". The
 * duration comes in separately because departure and arrival may be in different time zones, so
 * subtracting them could give a wrong length. 135 minutes become "2h 15m", and 1500 become "25h
 * 0m", as days are not split off.
 */
function textsOf(numbers: readonly string[], { departure, arrival }: Designator, minutes: number): FlightTexts {
  return {
    carrierString: numbers.map((number) => `${CARRIER} ${number}`).join(', '),
    departureTime: departure.slice(11, 16),
    arrivalTime: arrival.slice(11, 16),
    departureDateString: formatDay(departure),
    arrivalDateString: formatDay(arrival),
    flightDuration: `${Math.floor(minutes / 60)}h ${minutes % 60}m`,
  };
}

/**
 * The same texts are made twice, for the flight as a whole and for each of its legs. A leg's
 * length is taken from its UTC times, which need no offsets.
 */
const segmentOf = (flight: Flight, now: Date, category?: string) => ({
  segmentKey: segmentKeyOf(flight),
  designator: designatorOf([flight]),
  identifier: identifierOf(flight),
  ...textsOf([flight.number], designatorOf([flight]), minutesOf([flight])),
  legs: observedLegsOf(flight, category, now).map((leg) => ({
    ...leg,
    ...textsOf(
      [flight.number],
      leg.designator,
      minutesBetween(leg.legInfo.departureTimeUtc, leg.legInfo.arrivalTimeUtc),
    ),
  })),
});

/**
 * Expects the category already checked by categoryOf. The fares here are reduced to their class
 * under the fare key; a reader finds the prices by that key in faresAvailable.
 */
function journeyOf(
  journey: JourneyPlan,
  fares: readonly AvailableFare[],
  now: Date,
  category?: string,
): AvailableJourney {
  const { flights, journeyKey } = journey;
  const { origin, destination } = endsOf(flights);
  const designator = designatorOf(flights);
  const numbers = flights.map(({ number }) => number);
  return {
    journeyKey,
    designator: { ...designator, originFullName: origin.name, destinationFullName: destination.name },
    fares: Object.fromEntries(
      fares.map(({ fareAvailabilityKey, classOfService }) => [fareAvailabilityKey, { classOfService }]),
    ),
    stops: stopsOf(flights),
    flightType: flightTypeOf(flights),
    isInternational: isInternational(journey),
    ...textsOf(numbers, designator, minutesOf(flights)),
    segments: flights.map((flight) => segmentOf(flight, now, category)),
  };
}

function echo(request: AvailabilityRequest, origin: Station, destination: Station): SearchEcho {
  // Without a return date, tripType is '1', returnDate is an empty string and the two return texts
  // are absent altogether. The special category is repeated only if categoryOf accepts it, so an
  // unknown text from the app is not echoed as if it had been applied.
  const { onWardDate, returnDate, currency, pax, category = '', mode = '', specialCategory } = request;
  return {
    origin: { ...origin.record, currency },
    destination: destination.record,
    onWardDate: `${onWardDate}T00:00:00`,
    onWardDateString: onWardDate,
    onWardDateFormattedStringDDMM: formatLocal(onWardDate, 'D MMM'),
    returnDate: returnDate ? `${returnDate}T00:00:00` : '',
    ...(returnDate && {
      returnDateString: returnDate,
      returnDateFormattedStringDDMM: formatLocal(returnDate, 'D MMM'),
    }),
    tripType: returnDate ? '2' : '1',
    currency,
    pax,
    category,
    flow: mode,
    ...(categoryOf(specialCategory) && { specialCategory }),
    redirectTo: '/',
    isChanged: false,
    highlightedDateType: 'app/App/ONWARD_JOURNEY',
  };
}

/**
 * The smallest single passenger fare, not the price for the whole party: fares of 5000 for an
 * adult and 4000 for a child give 4000. Without any fares the result is Infinity, which sorts the
 * journey behind those with a price.
 */
const lowestPrice = (fares: readonly AvailableFare[]) =>
  Math.min(...fares.flatMap(({ passengerFares }) => passengerFares.map(({ fareAmount }) => fareAmount)));

/** The flights of a search with all their fares, the cheapest first. */
export function findFlights(request: AvailabilityRequest, now: Date): AvailabilityResult {
  const { originStationCode, destinationStationCode, onWardDate, returnDate, currency } = request;
  // Checked before the stations are looked up, so a destination in this table gets the refusal
  // listed there whatever the origin is.
  const failure = searchFailures[destinationStationCode];
  if (failure) throw new Refusal(failure.status, failure.statusText);

  const origin = station(originStationCode);
  const destination = station(destinationStationCode);
  // The outbound way has to stay first: found and trips are matched to this list by index, and the
  // check for an empty result looks at index 0.
  const ways = [
    { from: origin, to: destination, date: onWardDate },
    ...(returnDate ? [{ from: destination, to: origin, date: returnDate }] : []),
  ];
  // Each way is priced and sorted by itself. Journeys with the same lowest price keep the order in
  // which journeysOnSale gave them, since sort is stable.
  const found = ways.map(({ from, to, date }) =>
    journeysOnSale(from, to, date, now)
      .map((journey) => ({
        journey,
        fares: faresOf(journey, fareRequest(request, from, now)).map((fare) => ({ ...fare, isSumOfSector: false })),
      }))
      .sort((one, other) => lowestPrice(one.fares) - lowestPrice(other.fares)),
  );
  // The cheapest outbound journey. Without one the search fails with a 404, even if there are
  // flights back; if just the way back is empty, its trip is returned with no journeys. The sample
  // also sets the one infant fare that is given for the whole search.
  const [sample] = found[0] ?? [];
  if (!sample) throw new Refusal(404, 'No flights found');

  const all = found.flat();
  // Goes through the legs, so that stations of a stop on the way are included. Stations repeat
  // here, but the lookups built below keep one entry per code.
  const stations = all.flatMap(({ journey }) => legsOf(journey)).flatMap((leg) => [leg.origin, leg.destination]);
  const category = categoryOf(request.specialCategory);
  return {
    trips: ways.map(
      ({ from, to }, index): AvailableTrip => ({
        origin: from.code,
        destination: to.code,
        journeysAvailable: (found[index] ?? []).map(({ journey, fares }) => journeyOf(journey, fares, now, category)),
      }),
    ),
    faresAvailable: Object.fromEntries(
      all.flatMap(({ fares }) => fares.map((fare) => [fare.fareAvailabilityKey, fare])),
    ),
    searchParams: echo(request, origin, destination),
    stationCodeTimeZoneOffsets: Object.fromEntries(stations.map(({ code, offset }) => [code, offset])),
    stationsFullName: Object.fromEntries(stations.map(({ code, name }) => [code, name])),
    airportNames: Object.fromEntries(stations.map(({ code, airport }) => [code, airport])),
    infantFare: { amount: totalOf(infantCharges(sample.journey, currency)) },
  };
}
