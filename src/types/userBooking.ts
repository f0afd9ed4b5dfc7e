import type { Booking } from './booking';

/** What a list tells of a booking beside its first flight. */
export type ListedBooking = Pick<Booking, 'contacts' | 'journeys' | 'stationsFullName' | 'stationCodeTimeZoneOffsets'>;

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
  /** Missing where the backend hasn't looked it up. */
  readonly bookingObj?: ListedBooking;
}
