import { MINUTE } from './durations';

const NAMES_ITS_ZONE = /(Z|[+-]\d\d:?\d\d)$/i;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "+05:30" for 330 minutes east of UTC, "-05:00" for -300. */
export function returnGmtString(offset: number) {
  const minutes = Math.abs(offset);
  return `${offset < 0 ? '-' : '+'}${twoDigits(Math.trunc(minutes / 60))}:${twoDigits(minutes % 60)}`;
}

/** When the station's clock shows the time. */
export const stationInstant = (stationTime: string, offset = 0) => new Date(stationTime + returnGmtString(offset));

/** Whole minutes from one time to another, both at the same station. */
export const minutesBetween = (from: string, to: string) =>
  Math.trunc((stationInstant(to).getTime() - stationInstant(from).getTime()) / MINUTE);

/** What a clock at the offset shows, in the UTC fields of a date: those know no daylight saving. */
const clockAt = (date: Date, offset: number) => new Date(date.getTime() + offset * MINUTE);

/**
 * The station's clock, in UTC fields. A text without a zone is the station's local time, unless `isInstant` says that
 * it is the device's.
 */
function stationClock(time: string | Date, offset: number, isInstant = false) {
  const isStationTime = typeof time === 'string' && !isInstant && !NAMES_ITS_ZONE.test(time);
  return clockAt(isStationTime ? stationInstant(time, offset) : new Date(time), offset);
}

const toLocalFields = (clock: Date) =>
  new Date(
    clock.getUTCFullYear(),
    clock.getUTCMonth(),
    clock.getUTCDate(),
    clock.getUTCHours(),
    clock.getUTCMinutes(),
    clock.getUTCSeconds(),
    clock.getUTCMilliseconds(),
  );

type StationTime = Parameters<typeof stationClock>;

export const getHoursWithOffset = (...time: StationTime) => twoDigits(stationClock(...time).getUTCHours());
export const getMinsWithOffset = (...time: StationTime) => twoDigits(stationClock(...time).getUTCMinutes());

/** A date whose local fields show the station's clock, but for the hour that the device skips once a year. */
export const getDateObjWithOffset = (...time: StationTime) => toLocalFields(stationClock(...time));

/** A date whose local fields show what a clock at the offset shows at the given instant. */
export const convertToTimeZone = (date: Date, offset: number) => toLocalFields(clockAt(date, offset));
