/*
 * Turns a traveller's chosen fare keys into a reservation, either as a new sale or by changing a
 * present one. The request is first checked and translated into an order, which is then reserved
 * or rebooked, and only the result is tested for journeys that don't go together. Bad input throws
 * a Refusal, while journeys that clash come back as an obstacle for the caller to handle.
 */
import type { CreateBookingRequest } from '#/types/availability';
import { Refusal } from '../refusal';
import { CHECKIN_CLOSES } from './checkinWindow';
import { faresOf } from './fares';
import { endsOf, findJourney, type JourneyPlan, minutesToDeparture } from './journeys';
import { rebook } from './rebooking';
import { journeysLeft, type Reservation } from './reservation';
import { type Order, reserve } from './selling';
import { localTime, minutesBetween } from './time';

const SHORTEST_STAY = 90;
const LARGEST_PARTY = 9;

const flightsOf = (journeys: readonly JourneyPlan[]) => journeys.flatMap(({ flights }) => flights);

/** Why the journeys can't be flown together, if they can't. */
function findObstacle(journeys: readonly JourneyPlan[], infants: number) {
  // The order of the checks decides which reason is told when several apply; the infant limit
  // comes first because it concerns a single journey, too.
  const [onward, back] = journeys;
  if (flightsOf(journeys).some(({ aircraft }) => aircraft.infants < infants)) return 'nsk:Trip:SellInfantsUnavailable';
  if (!onward || !back) return undefined;
  if (onward.journeyKey === back.journeyKey) return 'Duplicate Booking';
  const stay = minutesBetween(endsOf(onward.flights).arrival, endsOf(back.flights).departure);
  if (stay < 0) return 'nsk-server:JourneysOverlap';
  // Between landing and the next departure 89 minutes are too few, and 90 are enough.
  return stay < SHORTEST_STAY ? 'nsk-server:MinimumTimeBetweenJourneysError' : undefined;
}

/**
 * Looks up journeys and fares afresh from their keys, so prices come from faresOf and not from the
 * request.
 */
function orderOf(request: CreateBookingRequest, now: Date): Order {
  const { passengers, keys, currencyCode, infantCount, specialCategory, fareLockSelected, fareLockCode } = request;
  // Counts only the listed types; infantCount is not added to the sum.
  if (passengers.types.reduce((sum, { count }) => sum + count, 0) > LARGEST_PARTY) {
    throw new Refusal(400, 'nsk-server:TooManyPassengers');
  }
  const passengerTypes = passengers.types.flatMap(({ count, type }) => Array.from({ length: count }, () => type));
  const trips = keys.map(({ journeyKey, fareAvailabilityKey, journeyIndex = 0 }) => {
    const journey = findJourney(journeyKey);
    if (!journey || minutesToDeparture(journey, now) < CHECKIN_CLOSES)
      throw new Refusal(400, 'nsk-server:JourneyNotFound');
    // The day at the station of departure sets the price, whatever the server's own day is.
    const today = localTime(now, endsOf(journey.flights).origin.offset).slice(0, 10);
    const fares = faresOf(journey, { passengerTypes, currency: currencyCode, category: specialCategory, today });
    // A key holds only the journey and the product class, so it is found only if today's offers
    // still include that product.
    const fare = fares.find((offer) => offer.fareAvailabilityKey === fareAvailabilityKey);
    if (!fare) throw new Refusal(400, 'nsk-server:FareNotFound');
    return { journey, fare, journeyIndex };
  });
  // Equal indexes, such as the default 0 for all, fall back to the local departure times, which
  // sort correctly as text.
  return {
    journeys: trips.sort(
      (one, other) =>
        one.journeyIndex - other.journeyIndex ||
        endsOf(one.journey.flights).departure.localeCompare(endsOf(other.journey.flights).departure),
    ),
    passengerTypes,
    infants: infantCount,
    currencyCode,
    category: specialCategory,
    fareLockCode: fareLockSelected ? fareLockCode : undefined,
  };
}

/** Turns the chosen fares into a reservation, or tells why that can't be. */
export function createBooking(
  request: CreateBookingRequest,
  changing: Reservation | undefined,
  now: Date,
): { readonly reservation: Reservation } | { readonly obstacle: string } {
  const order = orderOf(request, now);
  const reservation = changing ? rebook(changing, order, now) : reserve(order, now);
  // Checked on the finished reservation, since after a change the journeys that count are those
  // left in it, not just the ones in the order.
  const obstacle = findObstacle(journeysLeft(reservation), order.infants);
  return obstacle ? { obstacle } : { reservation };
}
