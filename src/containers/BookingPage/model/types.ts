import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';

export interface BookingPageState {
  readonly loading: { readonly fetchCurrentBooking: boolean };
  readonly currentBooking: Maybe<Booking>;
}
