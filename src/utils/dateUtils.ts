import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import utc from 'dayjs/plugin/utc';
import { getDateObj } from './dateLayouts';
import { DAY, HOUR, MINUTE } from './durations';
import {
  convertToTimeZone,
  getDateObjWithOffset,
  getHoursWithOffset,
  getMinsWithOffset,
  returnGmtString,
} from './stationTime';

dayjs.extend(advancedFormat);
dayjs.extend(utc);

export type DateInput = Date | string | number;

const MONTH_NAMES = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'June', 'July', 'Aug', 'Sept', 'Oct', 'Nov', 'Dec'] as const;

const WITHOUT_ZONE = /^\d{4}-\d\d-\d\d(T[\d:.]+)?$/;

/** A station's time shows as it is written. In the device's own zone it would move where that skips an hour. */
const asWritten = (date: DateInput) =>
  typeof date === 'string' && WITHOUT_ZONE.test(date) ? dayjs.utc(date) : dayjs(date);

/** A missing date is given back as it is; one that can't be read gives an empty text. */
function format(date: DateInput, pattern: string): string;
function format<T>(date: T | DateInput, pattern: string): T | string;
function format(date: DateInput | null | undefined, pattern: string) {
  if (!date) return date;
  const day = asWritten(date);
  return day.isValid() ? day.format(pattern) : '';
}

/** The platform's own reading: a text of only a date is midnight UTC. */
const formatInstant = (date: DateInput, pattern: string) => format(new Date(date), pattern);

const differenceInMinutes = (date: DateInput, earlier: DateInput) => dayjs(date).diff(earlier, 'minute');
const differenceInHours = (date: DateInput, earlier: DateInput) => dayjs(date).diff(earlier, 'hour');

/** Counts the days of the device's calendar, whose days can be an hour shorter or longer. */
const dayNumber = (date: DateInput) => {
  const day = dayjs(date);
  return Date.UTC(day.year(), day.month(), day.date()) / DAY;
};

type Comparison = (first: number, second: number) => boolean;

const compareDate =
  (compare: Comparison) =>
  (first?: DateInput | null, second?: DateInput | null, isExact = false) => {
    if (!first || !second) return false;
    const placeOf = isExact ? (date: DateInput) => new Date(date).getTime() : dayNumber;
    return compare(placeOf(first), placeOf(second));
  };

const durationBetween = (start: DateInput, end: DateInput) => new Date(end).getTime() - new Date(start).getTime();

/** Differences count from the second date to the first. */
export const dateUtils = {
  format,
  isValid: (date: DateInput) => dayjs(date).isValid(),

  differenceInMinutes,
  differenceInHours,
  differenceInCalendarDays: (date: DateInput, earlier: DateInput) => dayNumber(date) - dayNumber(earlier),
  differenceInYears: (date: DateInput, earlier: DateInput) => dayjs(date).diff(earlier, 'year'),

  addMinutes: (date: DateInput, minutes: number) => dayjs(date).add(minutes, 'minute').toDate(),
  addDays: (date: DateInput, days: number) => dayjs(date).add(days, 'day').toDate(),
  subDays: (date: DateInput, days: number) => dayjs(date).subtract(days, 'day').toDate(),
  addYears: (date: DateInput, years: number) => dayjs(date).add(years, 'year').toDate(),

  compareAsc: (first: DateInput, second: DateInput) => Math.sign(dayjs(first).valueOf() - dayjs(second).valueOf()),
  /** These three compare days, or instants with the third argument; a missing date gives false. */
  isAfter: compareDate((first, second) => first > second),
  isBefore: compareDate((first, second) => first < second),
  isEqual: compareDate((first, second) => first === second),

  getDate: (date: DateInput) => new Date(date).getDate(),
  getDay: (date: DateInput) => formatInstant(date, 'ddd'),
  getMonth: (date: DateInput) => formatInstant(date, 'MMMM'),
  getMonthName: (date: DateInput) => MONTH_NAMES[new Date(date).getMonth()],
  getYear: (date: DateInput) => new Date(date).getFullYear(),
  /** Months count from 1. */
  daysInMonth: (month: number, year: number) => new Date(year, month, 0).getDate(),

  getDateObjWithOffset,
  getHoursWithOffset,
  getMinsWithOffset,
  returnGmtString,
  convertToTimeZone,

  getDurationHours: (start: DateInput, end: DateInput) => Math.floor(durationBetween(start, end) / HOUR),
  /** The minutes beside the whole hours. */
  getDurationMinutes: (start: DateInput, end: DateInput) =>
    Math.floor(Math.max(durationBetween(start, end), 0) / MINUTE) % 60,

  getDateObj,
};
