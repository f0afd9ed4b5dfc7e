import { dateUtils } from '#/utils/dateUtils';
import { trip } from '#/utils/trip';
import { setDeviceZone } from './deviceZone';

describe.each(['America/New_York', 'America/Santiago', 'UTC', 'Asia/Kolkata'])('on a device in %s', (zone) => {
  setDeviceZone(zone);

  test.each([
    ['ddd, D MMM', 'Fri, 5 Jan'],
    ['Do MMMM, YYYY', '5th January, 2024'],
    ['DD/MM/YY', '05/01/24'],
    ['h:mm A', '12:00 AM'],
  ])('the date 2024-01-05 reads "%s" as %s', (pattern, text) => {
    expect(dateUtils.format('2024-01-05', pattern)).toBe(text);
  });

  test('a station’s time shows as it is written, also in an hour that the device skips', () => {
    expect(dateUtils.format('2024-03-10T02:30:00', 'D MMM HH:mm')).toBe('10 Mar 02:30'); // New York has none
  });

  test.each([
    ['2024-01-05T10:00:00', 330, false, '10:00'],
    ['2024-01-05T10:00:00', -300, false, '10:00'],
    ['2024-01-05T10:00:00', 0, false, '10:00'],
    ['2024-01-05T10:00:00Z', -300, true, '05:00'],
    ['2024-01-05T10:00:00Z', 345, true, '15:45'],
    ['2024-01-05T10:00:00Z', 345, false, '15:45'],
    [new Date('2024-01-05T10:00:00Z'), -210, false, '06:30'],
    ['2024-03-10T02:30:00', 330, false, '02:30'], // New York has no such hour that day
  ])('%s at the offset %i (an instant: %s) shows %s', (time, offset, isInstant, clock) => {
    const hours = dateUtils.getHoursWithOffset(time, offset, isInstant);
    expect(`${hours}:${dateUtils.getMinsWithOffset(time, offset, isInstant)}`).toBe(clock);
  });

  test('days are counted and compared by the calendar', () => {
    const morning = new Date(2024, 2, 10, 1);
    const night = new Date(2024, 2, 10, 23);
    expect(dateUtils.isEqual(morning, night)).toBe(true);
    expect(dateUtils.isEqual(morning, night, true)).toBe(false);
    expect(dateUtils.isBefore(morning, night)).toBe(false);
    expect(dateUtils.isBefore(null, night)).toBe(false);
    expect(dateUtils.differenceInCalendarDays('2024-03-11T00:10:00', night)).toBe(1);
    expect(dateUtils.differenceInCalendarDays('2024-09-09', '2024-09-08')).toBe(1); // Santiago's 8th begins at one
    expect(dateUtils.addDays(morning, 1)).toEqual(new Date(2024, 2, 11, 1));
  });

  test.each([
    ['05012024', 'DDMMYYYY', undefined],
    ['05/01/2024', 'DDMMYYYY', '/'],
    ['20240105', 'YYYYMMDD', undefined],
    ['2024-01-05', 'YYYY-MM-DD', undefined],
    ['2024-01-05T00:00:00Z', 'ISO8061', undefined],
  ] as const)('%s in the layout %s is local midnight', (text, layout, separator) => {
    expect(dateUtils.getDateObj(text, layout, separator)).toEqual(new Date(2024, 0, 5));
  });

  test('a trip keeps the days that were named', () => {
    expect(trip.sanitizeTripDates({ onWardDate: '2024-01-05', returnDate: '2024-01-09' })).toEqual({
      onWardDate: new Date(2024, 0, 5),
      returnDate: new Date(2024, 0, 9),
      onWardDateString: '2024-01-05',
      returnDateString: '2024-01-09',
    });
  });

  test.each([
    ['one way', { onWardDate: '2024-01-05', returnDate: '' }, '2024-01-05', ''],
    [
      'a return on the same day',
      { onWardDate: '2024-01-05T15:00', returnDate: '2024-01-05' },
      '2024-01-05',
      '2024-01-05',
    ],
    ['no return given', { onWardDate: '2024-01-05' }, '2024-01-05', '2024-01-12'],
    ['a return before the start', { onWardDate: '2024-01-05', returnDate: '2024-01-04' }, '2024-01-05', '2024-01-12'],
    ['an unreadable start', { onWardDate: 'soon' }, '2024-03-08', '2024-03-15'],
    ['an unreadable return', { onWardDate: '2024-01-05', returnDate: 'later' }, '2024-01-05', '2024-03-08'],
    ['a start on the last day on sale', { onWardDate: '2025-03-01' }, '2025-03-01', '2025-03-01'],
    ['nothing chosen', { onWardDate: '', returnDate: '' }, '', ''],
  ])('a trip with %s', (_, given, onWardDateString, returnDateString) => {
    const dates = trip.sanitizeTripDates(given, new Date(2024, 2, 1, 12));
    expect(dates).toMatchObject({ onWardDateString, returnDateString });
  });
});

test.each([
  ['', 'DDMMYYYY'],
  ['', 'YYYY-MM-DD'],
  ['05/2024', 'DDMMYYYY'],
  ['next-sunny-day', 'YYYY-MM-DD'],
] as const)('"%s" is no date in the layout %s', (text, layout) => {
  expect(dateUtils.getDateObj(text, layout)).toBeNull();
});

test.each([
  [330, '+05:30'],
  [0, '+00:00'],
  [600, '+10:00'],
  [-300, '-05:00'],
  [-210, '-03:30'],
])('the offset %i is written %s', (offset, text) => {
  expect(dateUtils.returnGmtString(offset)).toBe(text);
});

test.each([
  ['2024-01-05T10:00:00', '2024-01-05T12:45:00', 2, 45],
  ['2024-01-05T10:00:00', '2024-01-05T10:05:00', 0, 5],
])('from %s to %s are %i h %i min', (start, end, hours, minutes) => {
  expect(dateUtils.getDurationHours(start, end)).toBe(hours);
  expect(dateUtils.getDurationMinutes(start, end)).toBe(minutes);
  expect(dateUtils.getDurationMinutes(end, start)).toBe(0);
});

test('missing dates are given back, unreadable ones give no text', () => {
  expect([null, undefined, '', 'soon'].map((date) => dateUtils.format(date, 'D MMM'))).toEqual([
    null,
    undefined,
    '',
    '',
  ]);
});

test('months have their own lengths', () => {
  expect([2, 4, 12].map((month) => dateUtils.daysInMonth(month, 2024))).toEqual([29, 30, 31]);
  expect(dateUtils.daysInMonth(2, 2023)).toBe(28);
});
