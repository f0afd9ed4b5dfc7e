/*
 * Small date helpers on top of dateUtils, for parts of a date, shifts and durations.
 */
import { type DateInput, dateUtils } from '#/utils/dateUtils';

const format = (date: DateInput, pattern: string) => dateUtils.format(new Date(date), pattern);

export const subYears = (date: DateInput, years: number) => dateUtils.addYears(date, -years);

export const getMins = (date: DateInput) => format(date, 'mm');
export const getHours = (date: DateInput) => format(date, 'HH');
export const getMonthInMMM = (date: DateInput) => format(date, 'MMM');
/**
 * Counts from 0, so January is 0, and gives a number where the helpers above give text.
 */
export const getMonthInNum = (date: DateInput) => new Date(date).getMonth();

/**
 * Expects the later date first. A difference of 165 minutes gives 2 hours and 165 % 60 = 45
 * minutes.
 */
export const getDurationInHoursAndMinutes = (date: DateInput, earlier: DateInput) => ({
  hours: dateUtils.differenceInHours(date, earlier),
  minutes: dateUtils.differenceInMinutes(date, earlier) % 60,
});

/**
 * Turns 2024-01-05 into 2024/01/05. Every hyphen in the text is replaced.
 */
export const fixDateForAllBrowsers = (text: string) => text.replaceAll('-', '/');
