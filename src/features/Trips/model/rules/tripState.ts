import type { Booking } from '#/types/booking';
import { hasCancelledLeg, isLeft, isLegCancelled } from '#/utils/booking/cancelledFlights';
import { getDepartureInstant } from '#/utils/booking/flight';
import { isSoldWithOtherAirlines, withOwnJourneys } from '#/utils/booking/ownJourneys';
import { segmentsOf } from '#/utils/booking/segments';

const ownSegments = (booking: Booking) => segmentsOf(withOwnJourneys(booking));

/** The way back decides, be it cancelled or not. */
export function isUpcomingTrip(booking: Booking, now = new Date()) {
  const journey = booking.journeys[1] ?? booking.journeys[0];
  return journey !== undefined && getDepartureInstant(booking, journey) >= now;
}

export function isWhollyCancelled(booking: Booking) {
  const legs = ownSegments(booking).flatMap((segment) => segment.legs);
  return legs.length > 0 && legs.every(isLegCancelled);
}

/** Whether a flight is left that can be changed: neither cancelled nor gone. */
export const hasFlightsAhead = (booking: Booking, now = new Date()) =>
  !isWhollyCancelled(booking) &&
  booking.journeys.some((journey) => isLeft(journey) && getDepartureInstant(booking, journey) >= now);

export const isContactEditable = (booking: Booking) =>
  booking.flags.isEditContact && !isSoldWithOtherAirlines(booking) && hasFlightsAhead(booking);

/** A cancelled flight closes check-in for those after it. */
export function isCheckinOpen(booking: Booking) {
  const segments = ownSegments(booking);
  const firstCancelled = segments.findIndex(hasCancelledLeg);
  return segments.slice(0, firstCancelled < 0 ? undefined : firstCancelled).some(({ isCheckinable }) => isCheckinable);
}
