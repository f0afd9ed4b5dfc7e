import type { BookingLookup } from '#/types/bookingLookup';

/** What the backend is asked for to find a booking. */
export function retrievalQuery({ key, pnr, email, lastName = '' }: BookingLookup) {
  if (key) return `recordKey=${encodeURIComponent(key)}`;
  const holder = email ? `emailAddress=${encodeURIComponent(email)}` : `lastName=${encodeURIComponent(lastName)}`;
  return `recordLocator=${encodeURIComponent(pnr)}&${holder}`;
}
