import dayjs from 'dayjs';
import type { DateInput } from '#/utils/dateUtils';

export type Bounds = { readonly minDate: Date; readonly maxDate: Date };

/** The date's local midnight, also where a text tells only the day. */
export const dayOf = (date: DateInput) => dayjs(date).startOf('day').toDate();

/** Whole weeks, from the Sunday on or before the month's first day to the Saturday on or after its last. */
export function daysOnView(month: Date) {
  const first = dayjs(month).startOf('month');
  const weeks = Math.ceil((first.day() + first.daysInMonth()) / 7);
  return Array.from({ length: weeks * 7 }, (_, index) => first.date(1 - first.day() + index).toDate());
}

export const isDayOff = (day: Date, { minDate, maxDate }: Bounds) => day < minDate || day > maxDate;

export const isMonthOff = (year: number, month: number, { minDate, maxDate }: Bounds) =>
  new Date(year, month + 1, 0) < minDate || new Date(year, month, 1) > maxDate;

export function yearsFromLast({ minDate, maxDate }: Bounds) {
  const last = maxDate.getFullYear();
  return Array.from({ length: last - minDate.getFullYear() + 1 }, (_, index) => last - index);
}
