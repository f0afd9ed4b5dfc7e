import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';
import type { SearchParams } from '#/types/search';

/** The navigation state that lets "/#date-picker" look for another day of a booked flight. */
export interface FlightChange {
  /** With the trip's page to return to as its `redirectTo`. */
  readonly searchParams: SearchParams;
  readonly currentBookingByPNR: Maybe<Booking>;
}
