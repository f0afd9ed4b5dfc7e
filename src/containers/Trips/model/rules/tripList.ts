import type { UserBookingSummary } from '#/types/userBooking';
import { stationInstant } from '#/utils/stationTime';

const CONFIRMED = 2;

/** When a trip begins; a trip with a way back lasts until that one. */
function departureOf({ flightDate, origin, bookingObj }: UserBookingSummary) {
  const back = bookingObj?.journeys[1]?.designator;
  const station = back?.origin ?? origin ?? '';
  return stationInstant(back?.departure ?? flightDate, bookingObj?.stationCodeTimeZoneOffsets[station]);
}

/** The member's trips that are still to come, or those that are over. Held and cancelled ones are neither. */
export const tripsOfTab = (bookings: readonly UserBookingSummary[], isUpcoming: boolean, now = new Date()) =>
  bookings.filter(
    (booking) =>
      booking.bookingStatus === CONFIRMED && booking.origin !== null && departureOf(booking) < now !== isUpcoming,
  );
