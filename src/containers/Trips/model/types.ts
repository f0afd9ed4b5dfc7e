import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';
import type { UserBookingSummary } from '#/types/userBooking';

export interface TripsState {
  readonly loading: {
    readonly userBookings: boolean;
    /** From the start until the first answer, and while a further one is awaited. */
    readonly bookingByPNR: boolean;
    /** A booking is being looked up for the form. */
    readonly guestBookingByPNR: boolean;
  };
  readonly error: { readonly bookingByPNR: boolean };
  readonly userBookings: readonly UserBookingSummary[];
  /** The trip that is open, in the backend's session too. */
  readonly bookingByPNR: Maybe<Booking>;
  /** The key that it was opened by. */
  readonly recordKey?: string;
}
