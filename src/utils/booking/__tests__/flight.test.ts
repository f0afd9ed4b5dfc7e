/*
 * Checks what is derived from a flight's equipment, times, offsets and numbers, and who operates
 * it. Times in the fixtures are local to their airport, so durations and payment windows depend on
 * offsets in minutes. Two shared segments form a connection through AMD, and the tests on flight
 * numbers and partners build on them.
 */
import {
  daysCalculation,
  getAircraftType,
  getFlightCarrierString,
  getFlightDuration,
  getFlightDurationInMinutes,
  getJourneyTypeLabel,
  getTLCRAvailable,
} from '../flight';
import { getOperatingFlightDetails } from '../partnerFlights';
import { bookingOf, journeyOf, segmentOf, ssrOf } from './bookings';

const toAhmedabad = segmentOf('DEL', 'AMD', '2024-03-10T06:00:00', '2024-03-10T07:35:00');
const toMumbai = segmentOf('AMD', 'BOM', '2024-03-10T08:30:00', '2024-03-10T09:45:00', {
  identifier: { carrierCode: 'ZV', identifier: '8449' },
});

// A missing suffix is fine for DH8, but a 737 without one gets no label.
test.each([
  ['737', '802', 'TC-737'],
  ['DH8', null, 'Q-400'],
  ['737', '', ''],
])('the equipment %s with the suffix %s is a "%s"', (type, suffix, label) => {
  expect(getAircraftType(type, suffix)).toBe(label);
});

// The duration is the difference of the local times, less the arrival offset, plus the departure
// offset. Eastwards that is 290 - 330 + 240 = 200 minutes, or 3h 20m; across Greenwich it is 300 +
// 300 + 330 = 930. The minutes come back as text.
test.each([
  ['within a country', '2024-03-10T08:05:00', '2024-03-10T06:00:00', 330, 330, '2h 5m', '125'],
  ['eastwards', '2024-03-10T13:00:00', '2024-03-10T08:10:00', 330, 240, '3h 20m', '200'],
  ['to the other side of Greenwich', '2024-03-10T07:00:00', '2024-03-10T02:00:00', -300, 330, '15h 30m', '930'],
])('a flight %s lasts as long as its passengers sit in it', (_, arrival, departure, to, from, duration, minutes) => {
  expect(getFlightDuration(arrival, departure, to, from)).toBe(duration);
  expect(getFlightDurationInMinutes(arrival, departure, to, from)).toBe(minutes);
});

test('25 hours are two days, or 25 hours', () => {
  const [one, other] = [new Date('2024-03-10T10:00Z'), new Date('2024-03-11T11:00Z')];
  // Days are rounded up, so one hour past a full day counts as a second day; the flag asks for
  // hours instead.
  expect([daysCalculation(one, other), daysCalculation(one, other, true)]).toEqual([2, 25]);
});

test('TarlaCredit pays from 90 days until 72 hours before the departure in Delhi, abroad until 96 hours', () => {
  const held = { anna: { ssrs: [ssrOf('TLCR')] } };
  // At Delhi's offset of 330 minutes, 05:30 is midnight UTC on 10 March, which makes the limits
  // below easy to count.
  const journeys = [journeyOf([segmentOf('DEL', 'BOM', '2024-03-10T05:30:00', '2024-03-10T07:35:00', { held })])];
  const domestic = bookingOf({ journeys });
  const isInternational = { booking: true, origin: false, destination: true };
  // Given flags replace the defaults entirely, so the others are copied from the domestic booking.
  const international = bookingOf({ journeys, flags: { ...domestic.flags, isInternational } });
  const isAvailable = (booking: typeof domestic, time: string) =>
    getTLCRAvailable(booking, 'journey-DEL-BOM', new Date(time));

  // Exactly 72 hours before is already too late, and 73 is early enough. For the international
  // booking 73 hours are too few and 97 will do. At the far end, exactly 90 days before is still
  // too early.
  expect(isAvailable(domestic, '2024-03-07T00:00Z')).toBe(false);
  expect(isAvailable(domestic, '2024-03-06T23:00Z')).toBe(true);
  expect(isAvailable(international, '2024-03-06T23:00Z')).toBe(false);
  expect(isAvailable(international, '2024-03-05T23:00Z')).toBe(true);
  expect(isAvailable(domestic, '2023-12-11T00:00Z')).toBe(false);
  // This booking has neither the journey asked for nor a TLCR service.
  expect(isAvailable(bookingOf({ journeys: [journeyOf([toMumbai])] }), '2024-03-01T00:00Z')).toBe(false);
});

test('a journey names its flights, and its direction by their number', () => {
  // The carrier is written once, and later flights add only their number.
  expect(getFlightCarrierString(journeyOf([toAhmedabad, toMumbai]))).toBe('ZV 123 /8449');
  const trip = journeyOf([toMumbai]);
  // Only one or two journeys have a direction; none and three both count as cancelled.
  expect([[], [trip], [trip, trip], [trip, trip, trip]].map(getJourneyTypeLabel)).toEqual([
    'Cancelled Trip',
    'One Way',
    'Round Trip',
    'Cancelled Trip',
  ]);
});

test('a flight that a partner operates tells who flies it', () => {
  const [leg] = toMumbai.legs;
  // The operator's name and flight number are both taken from this one text, the number from
  // inside the brackets.
  const partnerLeg = { ...leg, legInfo: { ...leg?.legInfo, operatedByText: 'Sunvia (S9 309)' } } as typeof leg & object;
  const details = getOperatingFlightDetails('ZV 123', [toAhmedabad, { ...toMumbai, legs: [partnerLeg] }]);

  // One partner flight is enough to mark the whole journey. The list keeps an entry per segment in
  // order, and only the partner's entry is expected to have its ZV number as the marketing one.
  expect(details).toMatchObject({ isOtherOperator: true, operatedBy: 'Sunvia', operatingCarrierString: 'S9 309' });
  expect(details.carrData).toMatchObject([
    { isOtherOperator: false, carrierString: 'ZV 123' },
    { isOtherOperator: true, marketingCarrierString: 'ZV 8449' },
  ]);
});
