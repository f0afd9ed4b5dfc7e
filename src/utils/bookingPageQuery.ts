import type { Booking } from '#/types/booking';
import type { BookingLookup } from '#/types/bookingLookup';
import type { UserBookingSummary } from '#/types/userBooking';
import { queryParams } from './queryParams';

/** What the address of a booking's page holds, for the page to find it again. */
export function bookingPageQuery({ key, pnr, email, lastName }: BookingLookup) {
  const parameters: Readonly<Record<string, string | undefined>> = key
    ? { key }
    : { pnr, email, last: email ? undefined : lastName };
  return Object.entries(parameters)
    .flatMap(([name, value]) => (value ? [`${name}=${encodeURIComponent(value)}`] : []))
    .join('&');
}

export function readBookingPageQuery(query: string): BookingLookup {
  const { key, pnr = '', email, last } = queryParams(query);
  return { key, pnr, email, lastName: last };
}

/** Not every contact has a last name: their e-mail address finds the booking, too. */
const lookupBy = (pnr: string, lastName?: string, email?: string): BookingLookup =>
  lastName ? { pnr, lastName } : { pnr, email };

/** How a booking that is open is found again, whatever e-mail address or traveller is changed on it. */
export function lookupOf({ recordLocator, contacts, passengers, primaryPassengerKey }: Booking) {
  const travellers = [passengers[primaryPassengerKey], ...Object.values(passengers)];
  const lastNames = [contacts.P?.name.last, ...travellers.map((traveller) => traveller?.name?.last)];
  return lookupBy(recordLocator ?? '', lastNames.find(Boolean), contacts.P?.emailAddress);
}

/** The same for a line of a member's list. */
export const lookupOfListed = ({ recordLocator, name, bookingObj }: UserBookingSummary) =>
  lookupBy(recordLocator, name.last, bookingObj?.contacts.P?.emailAddress);

/** The page of a booked trip among the traveller's own. */
export const tripDetailsOf = (booking: Booking) => `/trips/details?${bookingPageQuery(lookupOf(booking))}`;

/**
 * The page where a trip's flight is changed, as the results' address holds it: with "_" in place of "&", which would
 * end it there, and escaped once more.
 */
export const tripPageOf = (lookup: BookingLookup) =>
  `/trips/details/modify?${bookingPageQuery(lookup).replaceAll('%', '%25').replaceAll('&', '_')}`;

export const tripPageAddress = (tripPage: string) => tripPage.replace(/_(?=(first|last|email)=)/g, '&');

export const bookingOnTripPage = (tripPage = '') => readBookingPageQuery(tripPageAddress(tripPage).split('?')[1] ?? '');
