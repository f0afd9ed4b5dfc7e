import type { BookingLookup } from '#/types/bookingLookup';
import { queryParams } from './queryParams';

/** What the address of a booking's page holds, for the page to find it again. */
export const bookingPageQuery = ({ pnr, email, lastName }: BookingLookup) =>
  `pnr=${pnr}&${email ? `email=${email}` : `last=${lastName}`}`;

export function readBookingPageQuery(query: string): BookingLookup {
  const { pnr = '', email, last } = queryParams(query);
  return { pnr, email, lastName: last };
}
