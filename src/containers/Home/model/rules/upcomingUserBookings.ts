import type { UserBookingSummary } from '#/types/userBooking';
import { getTripStatus } from '#/utils/booking/flight';
import { dateUtils } from '#/utils/dateUtils';

const CONFIRMED = 2;
const UPCOMING = 1;

const withCheckInDetails = (booking: UserBookingSummary) => ({
  ...booking,
  isCheckedin: false,
  isCheckinable: true,
  journeyType: 1,
  departureDateString: dateUtils.format(booking.flightDate, 'ddd,D MMM YY'),
  departureTime: dateUtils.format(booking.flightDate, 'HH:mm'),
});

/** The confirmed bookings that are still to be flown, the next one first. */
export const upcomingUserBookings = (bookings: readonly UserBookingSummary[], now = new Date()) =>
  bookings
    .filter(({ bookingStatus, origin, flightDate }) => {
      const isUpcoming = getTripStatus(flightDate, now) === UPCOMING;
      return bookingStatus === CONFIRMED && origin !== null && isUpcoming;
    })
    .map(withCheckInDetails)
    .sort((one, other) => dateUtils.compareAsc(one.flightDate, other.flightDate));
