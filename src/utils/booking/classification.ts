/*
 * Sorts bookings by how they were sold and what they contain: through an agent or not,
 * international or domestic, under a special category or not. The category comes from the service
 * codes on one segment, with the family and friends fare as a further case.
 */
import type { Booking } from '#/types/booking';
import { feesOf } from './charges';
import { lastingJourneys } from './flightsLeft';
import { isFamilyAndFriendsFareBooking } from './productClasses';
import { segmentsOf } from './segments';
import { SPECIAL_CAT_SSR_CODES } from './specialFares';

export const OWN_ORGANIZATIONS = ['ZV', 'NMOBILEAPP'];

export const hasFee = (passengers: Booking['passengers'], feeCode: string) =>
  feesOf(passengers).some(({ code }) => code === feeCode);

const isAgentPNR = ({ sales }: Booking) => !OWN_ORGANIZATIONS.includes(sales.source.organizationCode);

export const agentCode = (booking: Booking) => (isAgentPNR(booking) ? booking.sales.source.agentCode : '');

export const isPNRGenerated = (booking?: Partial<Booking>) => Boolean(booking?.recordLocator);

export const isBookingInternational = (booking: Booking) =>
  segmentsOf(booking).some(({ international }) => international);

/** The special category under which the booking was sold. A test for the virus is listed among them, but is none. */
export function getSpecialCategorySsrFromBooking(booking: Booking, skipRtPcr = false) {
  // Only the first segment of the first lasting journey is read, so codes held on later segments
  // don't count.
  const segment = lastingJourneys(booking)[0]?.segments[0];
  // Each passenger yields one code at most, and the first usable one in passenger order wins.
  // Without skipRtPcr, a passenger whose first match is 'RTPC' yields just that, which the last
  // step discards; with it, the search goes on to that passenger's next code.
  return Object.keys(booking.passengers)
    .map((key) =>
      segment?.passengerSegment[key]?.ssrs
        .map(({ ssrCode }) => ssrCode)
        .find((code) => SPECIAL_CAT_SSR_CODES.includes(code) && !(skipRtPcr && code === 'RTPC')),
    )
    .find((code) => code && code !== 'RTPC');
}

/** The special fare of the booking; a test for the virus is none. */
export const specialFareOf = (booking: Booking) => getSpecialCategorySsrFromBooking(booking, true);

/**
 * Gives the code itself when there is one, so the result is to be read as truthy or falsy.
 */
export const isSpecialCategoryBooking = (booking: Booking) =>
  getSpecialCategorySsrFromBooking(booking) ?? isFamilyAndFriendsFareBooking(booking);

export function formatTerminal<T extends string | number | null | undefined>(terminal: T) {
  // Turning the value into text first keeps a numeric 0 apart from a missing terminal: 3 becomes
  // "T-3" and 0 becomes "T-0", while "T3", "t3", null and '' come back as they are.
  const text = `${terminal ?? ''}`;
  return !text || text.toUpperCase().startsWith('T') || text.includes('T-') ? terminal : `T-${text}`;
}
