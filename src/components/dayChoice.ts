import { dateUtils } from '#/utils/dateUtils';
import { DAY } from '#/utils/durations';

export type Day = {
  readonly day: number;
  /** 0 to 11 */
  readonly month: number;
  readonly year: number;
};

export type Limits = { readonly min: Day; readonly max: Day };

const months = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
].map((name, number) => ({ name, number }));

/** A chosen day is kept as its midnight in UTC, so such a value names its day there and any other names it here. */
export function dayOf(value: Date | string): Day {
  const date = new Date(value);
  return date.getTime() % DAY === 0
    ? { day: date.getUTCDate(), month: date.getUTCMonth(), year: date.getUTCFullYear() }
    : { day: date.getDate(), month: date.getMonth(), year: date.getFullYear() };
}

export const dateOf = ({ day, month, year }: Day) => new Date(Date.UTC(year, month, day));

const lengthOf = (month: number, year: number) => dateUtils.daysInMonth(month + 1, year);

const numbers = (first: number, last: number) =>
  Array.from({ length: Math.max(last - first + 1, 0) }, (_, index) => first + index);

/** What may be chosen beside the rest of the given day. */
export function getRange({ month, year }: Day, { min, max }: Limits) {
  const isMinYear = year === min.year;
  const isMaxYear = year === max.year;
  const firstDay = isMinYear && month === min.month ? min.day : 1;
  const lastDay = isMaxYear && month === max.month ? max.day : lengthOf(month, year);
  return {
    dayRange: numbers(firstDay, lastDay),
    monthRange: months.slice(isMinYear ? min.month : 0, isMaxYear ? max.month + 1 : months.length),
    yearRange: numbers(min.year, max.year),
  };
}

function intoRange(value: number, range: readonly number[]) {
  return range.includes(value) ? value : (range[0] ?? value);
}

/** The day after one of its parts was chosen anew. */
export function changeDay(current: Day, change: Partial<Day>, limits: Limits): Day {
  const wanted = { ...current, ...change };
  const existing = wanted.day > lengthOf(wanted.month, wanted.year) ? { ...wanted, day: wanted.day - 3 } : wanted;
  const monthNumbers = getRange(existing, limits).monthRange.map(({ number }) => number);
  const inMonths = { ...existing, month: intoRange(existing.month, monthNumbers) };
  return { ...inMonths, day: intoRange(inMonths.day, getRange(inMonths, limits).dayRange) };
}
