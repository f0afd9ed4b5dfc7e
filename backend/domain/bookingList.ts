import type { Booking } from '#/types/booking';
import { memberOf, type Visitor } from '../visitors';
import { toBooking } from './bookingRecord';
import { recordKeyOf } from './retrieval';

const summaryOf = (booking: Booking) => {
  const [first] = booking.journeys;
  const isCancelled = booking.journeys.every(({ segments }) =>
    segments.every(({ legs }) => legs.every(({ legInfo }) => legInfo.status === 2)),
  );
  const recordLocator = booking.recordLocator ?? '';
  const { title, ...name } = booking.contacts.P?.name ?? { title: '', first: '', last: '' };
  return {
    recordLocator,
    bookingKey: recordKeyOf(recordLocator),
    bookingStatus: booking.info.status,
    bookingType: 'normal',
    origin: isCancelled ? null : first?.designator.origin,
    destination: first?.designator.destination ?? '',
    flightDate: first?.designator.departure ?? booking.info.bookedDate,
    journeyType: booking.journeys.length,
    name,
    bookingObj: booking,
  };
};

/** The signed-in member's bookings, by departure. */
export function listBookings(visitor: Visitor, now: Date) {
  const number = memberOf(visitor)?.info.customerNumber;
  return [...visitor.reservations.values()]
    .filter(
      ({ contact, memberNumber = contact?.customerNumber, journeys }) =>
        number && memberNumber === number && journeys.length,
    )
    .map((reservation) => summaryOf(toBooking(reservation, now)))
    .sort((one, other) => one.flightDate.localeCompare(other.flightDate));
}
