import type { UserBookingSummary } from '#/types/userBooking';
import { setDeviceZone } from '#/utils/__tests__/deviceZone';
import { read, sampleOf } from '#/utils/booking/__tests__/samples';
import { compareDepartures, hasTripsAhead, isUpcomingBooking } from '../model/rules/upcomingUserBookings';

const out = (pnr: string) => {
  const bookingObj = read(sampleOf(pnr));
  const [first] = bookingObj.journeys;
  return { bookingObj, flightDate: first?.designator.departure ?? '' };
};

const bookingOf = (pnr: string, fields: Partial<UserBookingSummary> = {}): UserBookingSummary => ({
  recordLocator: pnr,
  bookingKey: '',
  bookingStatus: 2,
  origin: 'DEL',
  destination: 'BOM',
  name: { first: 'Priya', last: 'Sharma' },
  journeyType: 1,
  ...out(pnr),
  ...fields,
});

describe.each(['Asia/Kolkata', 'America/New_York'])('on a device in %s', (zone) => {
  setDeviceZone(zone);

  test.each([
    ['a minute before it leaves', 'ONEWAY', -1, {}, [true, true]],
    ['a minute after it has left', 'ONEWAY', 1, {}, [false, false]],
    ['with its way back to come', 'RETURN', 1, {}, [false, true]],
    ['put off by 45 minutes', 'LATEFL', 44, {}, [true, true]],
    ['put off, with a cancelled way back', 'LATEFL', 46, {}, [false, false]],
    ['held', 'ONEWAY', -1, { bookingStatus: 1 }, [false, false]],
    ['cancelled', 'ONEWAY', -1, { origin: null }, [false, false]],
    ['without an origin, which is cancelled too', 'ONEWAY', -1, { origin: undefined }, [false, false]],
  ])('a trip %s', (_, pnr, minutes, fields, expected) => {
    const booking = bookingOf(pnr, fields);
    const now = new Date(Date.parse(`${booking.flightDate}+05:30`) + minutes * 60_000);
    expect([isUpcomingBooking(booking, now), hasTripsAhead(booking, now)]).toEqual(expected);
  });

  test('trips are sorted by their departure, whatever the clocks say', () => {
    const trips = [
      bookingOf('ONEWAY', { flightDate: '2026-05-03T10:00:00' }),
      bookingOf('ABROAD', { flightDate: '2026-05-02T08:00:00', origin: 'DXB' }),
      bookingOf('RETURN', { flightDate: '2026-05-02T09:00:00' }),
    ];
    expect(trips.sort(compareDepartures).map(({ recordLocator }) => recordLocator)).toEqual([
      'RETURN',
      'ABROAD',
      'ONEWAY',
    ]);
  });
});
