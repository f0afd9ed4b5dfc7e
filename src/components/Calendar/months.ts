import { dateUtils } from '#/utils/dateUtils';

export interface DayCell {
  /** Its local midnight. */
  readonly value: Date;
  readonly isDisabled: boolean;
}

export interface MonthGrid {
  readonly key: string;
  /** Its first day. */
  readonly month: Date;
  /** From Monday to Sunday; nothing where the day belongs to another month. */
  readonly weeks: readonly (readonly (DayCell | undefined)[])[];
}

const DAYS_OF_WEEK = 7;

const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

const monthAfter = (month: Date, count = 1) => new Date(month.getFullYear(), month.getMonth() + count, 1);

function constructMonth(month: Date, minDate: Date, maxDate: Date): MonthGrid {
  const blanks = (month.getDay() + DAYS_OF_WEEK - 1) % DAYS_OF_WEEK;
  const length = dateUtils.daysInMonth(month.getMonth() + 1, month.getFullYear());
  const cellAt = (index: number) => {
    const date = index - blanks + 1;
    if (date < 1 || date > length) return undefined;
    const value = new Date(month.getFullYear(), month.getMonth(), date);
    return { value, isDisabled: value < minDate || value > maxDate };
  };
  const weeks = Array.from({ length: Math.ceil((blanks + length) / DAYS_OF_WEEK) }, (_, week) =>
    Array.from({ length: DAYS_OF_WEEK }, (_, day) => cellAt(week * DAYS_OF_WEEK + day)),
  );
  return { key: dateUtils.format(month, 'MMYYYY'), month, weeks };
}

/** From the current month to that of the last day. A month of which only its first day is left is not worth a page. */
export function constructMonths(minDate: Date, maxDate: Date, today = new Date()): readonly MonthGrid[] {
  const [first, last] = [startOfDay(minDate), startOfDay(maxDate)];
  const current = monthAfter(today, 0);
  const months = [constructMonth(current, first, last)];
  for (let month = monthAfter(current); month < last; month = monthAfter(month)) {
    months.push(constructMonth(month, first, last));
  }
  return months;
}
