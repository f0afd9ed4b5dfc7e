import type { UserBookingSummary } from '#/types/userBooking';
import { read, sampleOf } from '#/utils/booking/__tests__/samples';
import { upcomingUserBookings } from '../model/rules/upcomingUserBookings';

const now = new Date('2024-03-05T07:05:00');

const bookingOf = (recordLocator: string, fields: Partial<UserBookingSummary> = {}): UserBookingSummary => ({
  recordLocator,
  bookingKey: '',
  bookingStatus: 2,
  origin: 'DEL',
  destination: 'BOM',
  flightDate: '2024-03-05T07:05:00',
  name: { first: 'Priya', last: 'Sharma' },
  journeyType: 1,
  bookingObj: read(sampleOf('ONEWAY')),
  ...fields,
});

it('keeps the confirmed flights that have not left, the next one first', () => {
  const bookings = [
    bookingOf('LATER', { flightDate: '2024-04-01T10:00:00' }),
    bookingOf('NOW'),
    bookingOf('GONE', { flightDate: '2024-03-05T07:04:59' }),
    bookingOf('CANCELLED', { origin: null }),
    bookingOf('HELD', { bookingStatus: 1 }),
  ];
  const upcoming = upcomingUserBookings(bookings, now);
  expect(upcoming.map(({ recordLocator }) => recordLocator)).toEqual(['NOW', 'LATER']);
  expect(upcoming[0]).toMatchObject({ departureDateString: 'Tue,5 Mar 24', departureTime: '07:05' });
});
