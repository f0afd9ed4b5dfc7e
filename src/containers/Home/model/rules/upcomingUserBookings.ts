import type { UserBookingSummary } from '#/types/userBooking';
import { stationInstant } from '#/utils/stationTime';

const CONFIRMED = 2;

/** A held booking is no trip yet, a cancelled one none any more. */
export const isTrip = ({ bookingStatus, origin }: UserBookingSummary) => bookingStatus === CONFIRMED && origin !== null;

interface Departure {
  readonly origin?: string | null;
  readonly departure: string;
}

const wayOut = ({ origin, flightDate }: UserBookingSummary): Departure => ({ origin, departure: flightDate });

const wayBack = ({ bookingObj }: UserBookingSummary): Departure | undefined => bookingObj?.journeys[1]?.designator;

function isAhead(booking: UserBookingSummary, { origin, departure }: Departure, now: Date) {
  const offset = booking.bookingObj?.stationCodeTimeZoneOffsets[origin ?? ''];
  const hasLeft = stationInstant(departure, offset) < now;
  return isTrip(booking) && !hasLeft;
}

export const isUpcomingBooking = (booking: UserBookingSummary, now = new Date()) =>
  isAhead(booking, wayOut(booking), now);

/** A round trip is ahead until its way back has begun. */
export const hasTripsAhead = (booking: UserBookingSummary, now = new Date()) =>
  isAhead(booking, wayBack(booking) ?? wayOut(booking), now);
