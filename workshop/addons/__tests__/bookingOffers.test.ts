/*
 * Checks which extras a whole booking is offered: zero cancellation, TarlaPlus and drinks. The
 * tables vary departures, international flags and birth dates, and `bookingFor` turns each row
 * into a booking with one passenger. Time is fixed by `now`, which is passed to the rules that
 * depend on it.
 */
import { bookingOf, journeyOf, passengerOf, segmentOf } from '#/utils/booking/__tests__/bookings';
import { isBarOptionAvailable, isTarlaPlusAvailable } from '../bookingOffers';
import { isZeroCancellationAvailable } from '../zeroCancellation';

const now = new Date('2024-03-10T00:00:00Z');
const DOMESTIC = { booking: false, origin: false, destination: false };

/**
 * What a row may vary; whatever it leaves out makes a domestic trip of an adult born in 1985.
 */
interface Trip {
  /** When each journey leaves. */
  readonly departures: readonly string[];
  readonly isInternational?: typeof DOMESTIC;
  readonly dateOfBirth?: string;
}

function bookingFor({ departures, isInternational = DOMESTIC, dateOfBirth = '1985-04-12' }: Trip) {
  const journeys = departures.map((departure, index) => {
    const segment = segmentOf('DEL', 'DXB', departure, departure, { international: isInternational.booking });
    return journeyOf([segment], { journeyKey: String(index) });
  });
  // The flags of a default booking are kept, and the two that matter here are replaced.
  const { flags } = bookingOf({});
  // Marks each journey as departing from India, under the same index keys that the journeys got
  // above.
  const DepartingIndia = Object.fromEntries(journeys.map(({ journeyKey }) => [journeyKey, { origin: true }]));
  const info = { dateOfBirth, gender: 1, nationality: 'IN' };
  return bookingOf({
    journeys,
    passengers: [passengerOf('anna', { info })],
    stationCodeTimeZoneOffsets: {},
    flags: { ...flags, isInternational, DepartingIndia },
  });
}

const ABROAD = { booking: true, origin: false, destination: true };

// At home 12:00 on the next day is too soon and 13:00 is not, while abroad 12:00 will do. The far
// limit falls between 7 June, 89 days after `now`, and 8 June, 90 days after. In the last row the
// later journey qualifies for both.
test.each([
  [['2024-03-11T12:00:00'], DOMESTIC, false],
  [['2024-03-11T13:00:00'], DOMESTIC, true],
  [['2024-03-11T12:00:00'], ABROAD, true],
  [['2024-06-07T10:00:00'], DOMESTIC, true],
  [['2024-06-08T10:00:00'], DOMESTIC, false],
  [['2024-03-10T10:00:00', '2024-03-20T10:00:00'], DOMESTIC, true],
])('zero cancellation for flights at %j', (departures, isInternational, expected) => {
  expect(isZeroCancellationAvailable(bookingFor({ departures, isInternational }), now)).toBe(expected);
});

// A start abroad rules the offer out for one journey. Two journeys pass if the destination is not
// abroad, and three pass regardless.
test.each([
  [1, DOMESTIC, true],
  [1, ABROAD, true],
  [1, { ...ABROAD, origin: true }, false],
  [2, { ...ABROAD, origin: true, destination: false }, true],
  [2, { ...ABROAD, origin: true }, false],
  [3, { ...ABROAD, origin: true }, true],
])('TarlaPlus for %i journeys, %j', (count, isInternational, expected) => {
  const departures = Array.from({ length: count }, () => '2024-04-01T10:00:00');
  expect(isTarlaPlusAvailable(bookingFor({ departures, isInternational }))).toBe(expected);
});

// Somebody born on 10 March 1999 turns 25 on the day of the flight, and a day later is too young.
// The last row fails on notice alone, as it leaves an hour earlier.
test.each([
  ['2024-03-10T07:00:00', '1999-03-10', true],
  ['2024-03-10T07:00:00', '1999-03-11', false],
  ['2024-03-10T06:00:00', '1999-03-10', false],
])('drinks at %s for somebody born on %s', (departure, dateOfBirth, expected) => {
  const booking = bookingFor({ departures: [departure], isInternational: ABROAD, dateOfBirth });
  const offer = { ssrCode: 'BEER', name: 'Beer', available: 1, limitPerPassenger: 1, passengersAvailability: {} };
  expect(isBarOptionAvailable(booking, { 'DEL-DXB': { ssrs: [offer] } }, now)).toBe(expected);
  // The same booking gets nothing when the flight has no drinks to sell.
  expect(isBarOptionAvailable(booking, { 'DEL-DXB': { ssrs: [] } }, now)).toBe(false);
});
