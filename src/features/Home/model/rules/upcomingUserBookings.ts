import type { UserBookingSummary } from '#/types/userBooking';
import { journeysLeft } from '#/utils/booking/flightsLeft';
import { stationInstant } from '#/utils/stationTime';

const CONFIRMED = 2;

/** A held booking is no trip yet, a cancelled one none any more. */
export const isTrip = ({ bookingStatus, origin }: UserBookingSummary) => bookingStatus === CONFIRMED && Boolean(origin);

interface Departure {
  readonly origin?: string | null;
  readonly departure: string;
}

const wayOut = ({ origin, flightDate }: UserBookingSummary): Departure => ({ origin, departure: flightDate });

/** The last flight that isn't cancelled. */
const lastFlight = ({ bookingObj }: UserBookingSummary): Departure | undefined =>
  bookingObj && journeysLeft(bookingObj).at(-1)?.designator;

/** Without the station's time zone, the device's must do. */
function leavesAt({ bookingObj }: UserBookingSummary, { origin, departure }: Departure) {
  const offset = bookingObj?.stationCodeTimeZoneOffsets[origin ?? ''];
  return (offset === undefined ? new Date(departure) : stationInstant(departure, offset)).getTime();
}

const isAhead = (booking: UserBookingSummary, departure: Departure, now: Date) =>
  isTrip(booking) && leavesAt(booking, departure) >= now.getTime();

/** For sorting: the next trip comes first. */
export const compareDepartures = (one: UserBookingSummary, other: UserBookingSummary) =>
  leavesAt(one, wayOut(one)) - leavesAt(other, wayOut(other));

export const isUpcomingBooking = (booking: UserBookingSummary, now = new Date()) =>
  isAhead(booking, wayOut(booking), now);

/** A round trip is ahead until its way back has begun. */
export const hasTripsAhead = (booking: UserBookingSummary, now = new Date()) =>
  isAhead(booking, lastFlight(booking) ?? wayOut(booking), now);
