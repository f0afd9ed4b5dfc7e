import dayjs from 'dayjs';
import { DAY, MINUTE } from '#/utils/durations';

/** Local times are texts without a zone, "2024-01-05T06:30:00". Here they are reckoned as if they were UTC. */
const toText = (milliseconds: number) => new Date(milliseconds).toISOString().slice(0, 19);
const toMilliseconds = (local: string) => Date.parse(local.length > 10 ? `${local}Z` : local);

/** The clock of a place, its offset in minutes east of UTC. */
export const localTime = (instant: Date, offset: number) => toText(instant.getTime() + offset * MINUTE);

export const utcTime = (local: string, offset: number) => addMinutes(local, -offset);

export const addMinutes = (local: string, minutes: number) => toText(toMilliseconds(local) + minutes * MINUTE);

export const addDays = (date: string, days: number) => toText(toMilliseconds(date) + days * DAY).slice(0, 10);

export const minutesBetween = (from: string, to: string) => (toMilliseconds(to) - toMilliseconds(from)) / MINUTE;

export const daysBetween = (from: string, to: string) =>
  (toMilliseconds(to.slice(0, 10)) - toMilliseconds(from.slice(0, 10))) / DAY;

/** Sunday is 0. */
export const weekday = (date: string) => new Date(toMilliseconds(date)).getUTCDay();

export const formatLocal = (local: string, pattern: string) => dayjs(local).format(pattern);
