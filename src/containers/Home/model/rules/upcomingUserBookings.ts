import type { UserBookingSummary } from '#/types/userBooking';
import { getTripStatus } from '#/utils/booking/flight';
import { dateUtils } from '#/utils/dateUtils';

const CONFIRMED = 2;
const UPCOMING = 1;

/** Confirmed, and still to be flown. */
export const isUpcomingBooking = ({ bookingStatus, origin, flightDate }: UserBookingSummary, now = new Date()) =>
  bookingStatus === CONFIRMED && origin !== null && getTripStatus(flightDate, now) === UPCOMING;

/** A round trip is ahead until its way back has begun. */
export const hasTripsAhead = (booking: UserBookingSummary, now = new Date()) =>
  isUpcomingBooking(
    { ...booking, flightDate: booking.bookingObj.journeys[1]?.designator.departure ?? booking.flightDate },
    now,
  );

const withCheckInDetails = (booking: UserBookingSummary) => ({
  ...booking,
  isCheckedin: false,
  isCheckinable: true,
  journeyType: 1,
  departureDateString: dateUtils.format(booking.flightDate, 'ddd,D MMM YY'),
  departureTime: dateUtils.format(booking.flightDate, 'HH:mm'),
});

/** The next one first. */
export const upcomingUserBookings = (bookings: readonly UserBookingSummary[], now = new Date()) =>
  bookings
    .filter((booking) => isUpcomingBooking(booking, now))
    .map(withCheckInDetails)
    .sort((one, other) => dateUtils.compareAsc(one.flightDate, other.flightDate));
