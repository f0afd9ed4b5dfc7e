/*
 * Turns a booking into a printable itinerary. itineraryLines gives plain text, in which the first
 * line is the title and an empty line parts the sections; itineraryPage relies on both when it
 * makes HTML of them. Text is escaped there and not before, so the lines can also be used as they
 * are.
 */
import type { Booking, Passenger, PersonName } from '#/types/booking';
import { formatLocal } from './time';

export interface ItineraryPassenger {
  readonly FirstName: string;
  readonly LastName: string;
}

const fullName = ({ title, first, last }: PersonName) => `${title} ${first} ${last}`;

const formatTime = (local: string) => formatLocal(local, 'ddd, D MMM YYYY HH:mm');

/** The itinerary as lines of text: for everyone, or for the passengers named. */
export function itineraryLines(booking: Booking, only: readonly ItineraryPassenger[] = []) {
  // An empty list means everyone. Otherwise first and last name must both match exactly, capitals
  // included.
  const isWanted = ({ name }: Passenger) =>
    only.length === 0 || only.some(({ FirstName, LastName }) => FirstName === name?.first && LastName === name.last);
  // An infant is listed right after the passenger they travel with, and is picked by that
  // passenger's name.
  const names = Object.values(booking.passengers)
    .filter(isWanted)
    .flatMap(({ name, infant }) => [name, infant?.name]);
  const flights = booking.journeys.flatMap(({ segments }) => segments);
  return [
    'Velora e-ticket',
    `Booking reference: ${booking.recordLocator}`,
    '',
    'Travellers',
    ...names.flatMap((name) => (name ? [fullName(name)] : [])),
    '',
    'Flights',
    ...flights.flatMap(({ identifier, designator }) => [
      `${identifier.carrierCode} ${identifier.identifier}: ${booking.stationsFullName[designator.origin]} to ${
        booking.stationsFullName[designator.destination]
      }`,
      `Leaves ${formatTime(designator.departure)}, arrives ${formatTime(designator.arrival)}`,
    ]),
    '',
    `Total: ${booking.currencyCode} ${booking.breakdown.totalAmount.toFixed(2)}`,
  ];
}

/**
 * One pass over the text, so the & of a new entity isn't escaped again: "&" becomes "&#38;".
 */
const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/**
 * An empty line becomes a rule across the page.
 */
export function itineraryPage([title = '', ...lines]: readonly string[]) {
  const body = lines.map((line) => (line ? `<p>${escapeHtml(line)}</p>` : '<hr>')).join('\n');
  return `<!doctype html>
<html lang="en">
<head><meta charset="utf-8"><title>${escapeHtml(title)}</title></head>
<body>
<h1>${escapeHtml(title)}</h1>
${body}
</body>
</html>`;
}
