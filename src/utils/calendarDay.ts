import dayjs from 'dayjs';

const PATTERN = 'YYYY-MM-DD';

/** The first and the last day that can be chosen. */
export interface DayWindow {
  readonly min: string;
  readonly max: string;
}

export const isWithin = ({ min, max }: DayWindow, day: string) => min <= day && day <= max;

/** Days as texts, "2024-03-05": a birthday is the same day in every time zone. */
export const calendarDay = {
  /** The day that a date picker reports as its midnight in UTC. */
  chosen: (date: Date) => date.toISOString().slice(0, PATTERN.length),
  /** The day of one of the backend's times, as the clock there shows it. */
  ofTime: (time: string) => time.slice(0, PATTERN.length),
  /** The device's own day. */
  today: (now = new Date()) => dayjs(now).format(PATTERN),
  add: (day: string, amount: number, unit: 'day' | 'year') => dayjs(day).add(amount, unit).format(PATTERN),
  /** How requests name a day. */
  toTime: (day: string) => `${day}T00:00:00.000Z`,
};
