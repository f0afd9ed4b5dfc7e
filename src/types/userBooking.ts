import type { Booking } from './booking';

/** A line of the member's list of bookings. */
export interface UserBookingSummary {
  readonly recordLocator: string;
  readonly bookingKey: string;
  /** 2 is a confirmed booking. */
  readonly bookingStatus: number;
  /** Null once the flights are cancelled. */
  readonly origin?: string | null;
  readonly destination: string;
  /** "normal" for a booking of the member's own. */
  readonly bookingType?: string;
  /** The departure on the station's own clock. */
  readonly flightDate: string;
  readonly name: { readonly first: string; readonly last: string };
  readonly journeyType: number;
  readonly bookingObj: Booking;
}
