import { hasTripsAhead, isTrip } from '#/features/Home/model/rules/upcomingUserBookings';
import type { UserBookingSummary } from '#/types/userBooking';

/** The member's trips that are still to come, or those that are over. */
export const tripsOfTab = (bookings: readonly UserBookingSummary[], isUpcoming: boolean) =>
  bookings.filter((booking) => isTrip(booking) && hasTripsAhead(booking) === isUpcoming);
