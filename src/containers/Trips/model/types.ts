import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';
import type { UserBookingSummary } from '#/types/userBooking';

export interface TripsState {
  readonly loading: { readonly userBookings: boolean; readonly guestBookingByPNR: boolean };
  readonly userBookings: readonly UserBookingSummary[];
  readonly bookingByPNR: Maybe<Booking>;
}
