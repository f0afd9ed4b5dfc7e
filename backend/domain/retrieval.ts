/*
 * Looks up one of the visitor's own reservations and makes it the current one. `retrieve` depends
 * on `findReservation` and turns its undefined into a 404 before anything changes, so a failed
 * search leaves the visitor's current booking as it was.
 */
import type { Booking } from '#/types/booking';
import { Refusal } from '../refusal';
import type { Visitor } from '../visitors';
import { openInstead } from './benefits';
import { toBooking } from './bookingRecord';
import type { Reservation } from './reservation';
import { ticketNumberOf } from './ticketNumber';

export interface BookingQuery {
  readonly recordKey?: string;
  readonly recordLocator?: string;
  readonly lastName?: string;
  readonly emailAddress?: string;
}

/**
 * Missing values count as empty, and case and outer spaces don't matter: " Rao" equals "RAO".
 */
const isSame = (one = '', other = '') => one.trim().toLowerCase() === other.trim().toLowerCase();

const isOnBooking = ({ travellers, contact }: Reservation, lastName: string) =>
  [...travellers, { name: contact?.name }].some(({ name }) => name && isSame(name.last, lastName));

export const recordKeyOf = (recordLocator: string) => `booking_${recordLocator}`;

/** A booking is opened by its key, or by its record locator and a last name or e-mail address that is on it. */
export function findReservation({ reservations }: Visitor, query: BookingQuery) {
  const { recordKey, recordLocator = '', lastName, emailAddress } = query;
  // A key decides alone: no name or e-mail address is compared, and an unknown key isn't tried as
  // a locator.
  if (recordKey) return [...reservations].find(([locator]) => recordKeyOf(locator) === recordKey)?.[1];
  const asked = recordLocator.trim().toUpperCase();
  const reservation =
    reservations.get(asked) ?? [...reservations].find(([locator]) => ticketNumberOf(locator) === asked)?.[1];
  if (!reservation) return undefined;
  // Once an e-mail address is given, the last name is ignored, even if it would match.
  const isKnown = emailAddress
    ? isSame(reservation.contact?.emailAddress, emailAddress)
    : !!lastName && isOnBooking(reservation, lastName);
  return isKnown ? reservation : undefined;
}

/** Makes the booking the one that the visitor works on. */
export function retrieve(visitor: Visitor, query: BookingQuery, now: Date): Booking {
  const reservation = findReservation(visitor, query);
  if (!reservation) throw new Refusal(404, 'nsk-server:BookingNotFound');
  openInstead(visitor, reservation, now);
  return toBooking(reservation, now);
}
