import { MINUTE } from '#/utils/durations';

/** Whole minutes from one local time to another, both at the same station. */
export const minutesBetween = (start: string, end: string) =>
  Math.floor((Date.parse(`${end}Z`) - Date.parse(`${start}Z`)) / MINUTE);
