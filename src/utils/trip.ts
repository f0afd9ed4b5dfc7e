import dayjs from 'dayjs';
import type { TripDate, TripDates } from '#/types/search';
import { dateUtils } from './dateUtils';

const DAYS_AHEAD = 7;
const DATE_PATTERN = 'YYYY-MM-DD';

interface GivenTripDates {
  readonly onWardDate: TripDate | string;
  readonly returnDate?: TripDate | string;
}

interface SanitizedTripDates extends TripDates {
  readonly onWardDateString: string;
  readonly returnDateString: string;
}

/** Flights are sold for a year. */
const lastDayOnSale = (now = new Date()) => new Date(new Date(now).setFullYear(now.getFullYear() + 1));

const getDepartureDate = (now = new Date()) => dateUtils.addDays(now, DAYS_AHEAD);

/** A week after the trip begins, as long as flights are sold for that day. */
function getReturnDate(start = new Date(), now = new Date()) {
  const weekLater = dateUtils.addDays(start, DAYS_AHEAD);
  const lastDay = lastDayOnSale(now);
  return dateUtils.isBefore(lastDay, weekLater) && !dateUtils.isBefore(lastDay, start) ? lastDay : weekLater;
}

const getFormattedDate = (date: TripDate = new Date(), pattern = DATE_PATTERN) => dateUtils.format(date, pattern);

/** A text of only a date is that day on the device's own calendar. */
function readTripDate(given: TripDate | string, fallback: Date): TripDate {
  if (given === '') return given;
  const date = typeof given === 'string' ? dayjs(given).toDate() : given;
  return dateUtils.isValid(date) ? date : fallback;
}

/** Puts right what can't be a trip. An empty return date marks a one-way trip and stays; a missing one does not. */
function sanitizeTripDates(given: GivenTripDates, now = new Date()): SanitizedTripDates {
  const onWardDate = readTripDate(given.onWardDate, getDepartureDate(now));
  const weekAfter = getReturnDate(onWardDate || now, now);
  const chosen = given.returnDate === undefined ? weekAfter : readTripDate(given.returnDate, getDepartureDate(now));
  const returnDate = dateUtils.isBefore(chosen, onWardDate) ? weekAfter : chosen;
  return {
    onWardDate,
    returnDate,
    onWardDateString: getFormattedDate(onWardDate),
    returnDateString: getFormattedDate(returnDate),
  };
}

export const trip = { lastDayOnSale, getDepartureDate, getReturnDate, getFormattedDate, sanitizeTripDates };
