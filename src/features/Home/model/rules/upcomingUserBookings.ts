import type { Journey } from '#/types/booking';
import type { UserBookingSummary } from '#/types/userBooking';
import { expectedEnds } from '#/utils/booking/estimatedTimes';
import { journeysLeft } from '#/utils/booking/flightsLeft';
import { dateUtils } from '#/utils/dateUtils';
import { stationInstant } from '#/utils/stationTime';

const CONFIRMED = 2;

/** A held booking is no trip yet, a cancelled one none any more. */
export const isTrip = ({ bookingStatus, origin }: UserBookingSummary) => bookingStatus === CONFIRMED && Boolean(origin);

interface Departure {
  readonly origin?: string | null;
  readonly departure: string;
}

/** When the flight leaves that the list names: a late one later than it was booked for. */
export function expectedDeparture({ flightDate, bookingObj }: UserBookingSummary) {
  const isNamed = ({ designator }: Journey) => dateUtils.isEqual(designator.departure, flightDate, true);
  const journey = bookingObj?.journeys.find(isNamed);
  return journey ? expectedEnds(journey).departure : flightDate;
}

const wayOut = (booking: UserBookingSummary): Departure => ({
  origin: booking.origin,
  departure: expectedDeparture(booking),
});

/** The last flight that isn't cancelled. */
function lastFlight({ bookingObj }: UserBookingSummary): Departure | undefined {
  const journey = bookingObj && journeysLeft(bookingObj).at(-1);
  return journey && { origin: journey.designator.origin, departure: expectedEnds(journey).departure };
}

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
