import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';
import type { UserBookingSummary } from '#/types/userBooking';

export interface CheckinState {
  readonly loading: boolean;
  readonly currentBooking: Maybe<Booking>;
  readonly checkinbaleUpcomingBookings: readonly UserBookingSummary[];
}

export interface UserBookingsAnswer {
  readonly upcomingBookings: { readonly checkinableBookings: readonly UserBookingSummary[] };
}
