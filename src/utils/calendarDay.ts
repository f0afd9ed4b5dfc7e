import dayjs from 'dayjs';

const PATTERN = 'YYYY-MM-DD';

/** The first and the last day that can be chosen. */
export interface DayWindow {
  readonly min: string;
  readonly max: string;
}

/** A form may hold the thirty-first of February, or a year alone. */
const exists = (day: string) => dayjs(day).format(PATTERN) === day;

export const isWithin = ({ min, max }: DayWindow, day: string) => exists(day) && min <= day && day <= max;

const shown = (day: string) => dayjs(day).format('D MMM YYYY');

/** What is wrong with a day that was entered; `missing` asks for one. */
export function messageForDay(days: DayWindow, day: string, missing: string) {
  if (isWithin(days, day)) return undefined;
  if (day.length < PATTERN.length) return missing;
  return exists(day) ? `Must be from ${shown(days.min)} to ${shown(days.max)}` : 'This month has no such day';
}

/** Days as texts, "2024-03-05": a birthday is the same day in every time zone. */
export const calendarDay = {
  /** The day of one of the backend's times, as the clock there shows it. */
  ofTime: (time: string) => time.slice(0, PATTERN.length),
  /** The device's own day. */
  today: (now = new Date()) => dayjs(now).format(PATTERN),
  add: (day: string, amount: number, unit: 'day' | 'year') => dayjs(day).add(amount, unit).format(PATTERN),
  /** How requests name a day, if there is one. */
  toTime: (day: string) => (exists(day) ? `${day}T00:00:00.000Z` : undefined),
};
