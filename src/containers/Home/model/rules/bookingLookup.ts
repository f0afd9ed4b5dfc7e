import { queryParams } from '#/utils/queryParams';
import type { BookingLookup } from '../types';

/** What the backend is asked for to find a booking. */
export function retrievalQuery({ key, pnr, email, lastName = '' }: BookingLookup) {
  if (key) return `recordKey=${encodeURIComponent(key)}`;
  const holder = email ? `emailAddress=${encodeURIComponent(email)}` : `lastName=${encodeURIComponent(lastName)}`;
  return `recordLocator=${encodeURIComponent(pnr)}&${holder}`;
}

/** What the address of a booking's page holds, for the page to find it again. */
export const bookingPageQuery = ({ pnr, email, lastName }: BookingLookup) =>
  `pnr=${pnr}&${email ? `email=${email}` : `last=${lastName}`}`;

export function readBookingPageQuery(query: string): BookingLookup {
  const { pnr = '', email, last } = queryParams(query);
  return { pnr, email, lastName: last };
}
