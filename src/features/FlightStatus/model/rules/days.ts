import { type DateInput, dateUtils } from '#/utils/dateUtils';

/** The days whose flights can be looked up. */
export const DAYS = ['Yesterday', 'Today', 'Tomorrow'] as const;
export type DayLabel = (typeof DAYS)[number];

type DayTable = Readonly<Record<DayLabel, Date>>;

export const daysAround = (now = new Date()): DayTable => ({
  Yesterday: dateUtils.subDays(now, 1),
  Today: now,
  Tomorrow: dateUtils.addDays(now, 1),
});

/** A day that is too long ago gives "Today". */
export const nameDay = (date: DateInput, now = new Date()): DayLabel =>
  DAYS[1 + dateUtils.differenceInCalendarDays(date, now)] ?? 'Today';
