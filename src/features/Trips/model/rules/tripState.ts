import type { Booking } from '#/types/booking';
import { getDepartureInstant } from '#/utils/booking/flight';
import { flightsLeft, journeysLeft } from '#/utils/booking/flightsLeft';
import { isSoldWithOtherAirlines, withOwnJourneys } from '#/utils/booking/ownJourneys';
import { segmentsOf } from '#/utils/booking/segments';

const ownSegments = (booking: Booking) => segmentsOf(withOwnJourneys(booking));

/** The way back decides, be it cancelled or not. */
export function isUpcomingTrip(booking: Booking, now = new Date()) {
  const journey = booking.journeys[1] ?? booking.journeys[0];
  return journey !== undefined && getDepartureInstant(booking, journey) >= now;
}

export function isWhollyCancelled(booking: Booking) {
  const segments = ownSegments(booking);
  return segments.length > 0 && flightsLeft(segments) === 'none';
}

/** Whether a flight is left that can be changed: neither cancelled nor gone. */
export const hasFlightsAhead = (booking: Booking, now = new Date()) =>
  !isWhollyCancelled(booking) && journeysLeft(booking).some((journey) => getDepartureInstant(booking, journey) >= now);

export const isContactEditable = (booking: Booking) =>
  booking.flags.isEditContact && !isSoldWithOtherAirlines(booking) && hasFlightsAhead(booking);

/** A cancelled flight closes check-in for those after it. */
export function isCheckinOpen(booking: Booking) {
  const segments = ownSegments(booking);
  const firstCancelled = segments.findIndex((segment) => flightsLeft([segment]) !== 'all');
  return segments.slice(0, firstCancelled < 0 ? undefined : firstCancelled).some(({ isCheckinable }) => isCheckinable);
}
