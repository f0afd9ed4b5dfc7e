import { changeDay, type Day, dateOf, dayOf, getRange } from '#/components/dayChoice';
import { setDeviceZone } from '#/utils/__tests__/deviceZone';

const day = (text: string) => dayOf(`${text}T00:00:00.000Z`);
const limits = { min: day('1924-03-10'), max: day('2012-06-15') };

describe.each(['America/Los_Angeles', 'UTC', 'Asia/Kolkata', 'Pacific/Kiritimati'])('in %s', (zone) => {
  setDeviceZone(zone);

  it('reads a picked day back as it was picked', () => {
    const picked = dateOf({ day: 1, month: 0, year: 2010 });
    expect(picked.toISOString()).toBe('2010-01-01T00:00:00.000Z');
    expect(dayOf(picked)).toEqual({ day: 1, month: 0, year: 2010 });
  });

  it('reads any other moment on the device’s calendar', () => {
    expect(dayOf(new Date(2010, 0, 1, 23, 30))).toEqual({ day: 1, month: 0, year: 2010 });
    expect(dayOf('2010-01-01T09:15:00')).toEqual({ day: 1, month: 0, year: 2010 });
  });
});

it.each<[string, Partial<Day>, string]>([
  ['2000-01-31', { month: 1 }, '2000-02-28'],
  ['2000-02-29', { year: 2001 }, '2001-02-26'],
  ['2011-09-20', { year: 2012 }, '2012-01-20'],
  ['1924-06-05', { month: 2 }, '1924-03-10'],
  ['2012-05-20', { month: 5 }, '2012-06-01'],
  ['1980-05-31', { year: 1924 }, '1924-05-31'],
  ['1980-01-31', { year: 1924 }, '1924-03-31'],
])('%s changed by %j is %s', (before, change, after) => {
  expect(changeDay(day(before), change, limits)).toEqual(day(after));
});

it.each([
  ['1924-03-20', 10, 31, 2, 11],
  ['2012-06-01', 1, 15, 0, 5],
  ['2000-02-01', 1, 29, 0, 11],
  ['1950-02-01', 1, 28, 0, 11],
])('beside %s offers days %i to %i and months %i to %i', (reference, firstDay, lastDay, firstMonth, lastMonth) => {
  const { dayRange, monthRange, yearRange } = getRange(day(reference), limits);

  expect([dayRange[0], dayRange.at(-1)]).toEqual([firstDay, lastDay]);
  expect([monthRange[0]?.number, monthRange.at(-1)?.number]).toEqual([firstMonth, lastMonth]);
  expect([yearRange[0], yearRange.at(-1)]).toEqual([1924, 2012]);
});
