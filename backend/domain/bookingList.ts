/*
 * Lists the signed-in member's reservations as short summaries, each with its full booking record
 * attached. listBookings filters the visitor's reservations, has toBooking work out the records as
 * of now, and sorts what summaryOf makes of them.
 */
import type { Booking } from '#/types/booking';
import { journeysLeft } from '#/utils/booking/flightsLeft';
import { memberOf, type Visitor } from '../visitors';
import { toBooking } from './bookingRecord';
import { recordKeyOf } from './retrieval';

const summaryOf = (booking: Booking) => {
  const left = journeysLeft(booking);
  // Shows the next journey left, or the first one once none is left. In that case origin is null
  // and journeyType is 0, while destination and date are still filled.
  const first = left[0] ?? booking.journeys[0];
  const recordLocator = booking.recordLocator ?? '';
  const { title, ...name } = booking.contacts.P?.name ?? { title: '', first: '', last: '' };
  return {
    recordLocator,
    bookingKey: recordKeyOf(recordLocator),
    bookingStatus: booking.info.status,
    bookingType: 'normal',
    origin: left.length > 0 ? first?.designator.origin : null,
    destination: first?.designator.destination ?? '',
    flightDate: first?.designator.departure ?? booking.info.bookedDate,
    journeyType: left.length,
    name,
    bookingObj: booking,
  };
};

/** The signed-in member's bookings, by departure. */
export function listBookings(visitor: Visitor, now: Date) {
  // Without a signed-in member this is undefined and the list comes out empty. A reservation's own
  // memberNumber goes before the one of its contact.
  const number = memberOf(visitor)?.info.customerNumber;
  return [...visitor.reservations.values()]
    .filter(
      ({ contact, memberNumber = contact?.customerNumber, journeys }) =>
        number && memberNumber === number && journeys.length,
    )
    .map((reservation) => summaryOf(toBooking(reservation, now)))
    .sort((one, other) => one.flightDate.localeCompare(other.flightDate));
}
