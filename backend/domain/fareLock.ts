/*
 * Decides how long an unpaid booking keeps its fare, and what a traveller can pay to lock one. The
 * end of a hold is worked out from the status, the fees and the last change each time it is asked
 * for, so no separate expiry has to be kept up to date.
 */
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { FARE_HOLD_FEE_CODES } from '#/utils/booking/feeCodes';
import { HOUR } from '#/utils/durations';
import { fareLockFees } from '../data/fares';
import { metaInfo } from '../data/metaInfo';
import { isInternational } from './fares';
import { endsOf } from './journeys';
import { fromRupees } from './money';
import type { Reservation } from './reservation';
import { daysBetween, localTime } from './time';

const { farelockDaysDomestic, farelockDaysInternational } = metaInfo.fareLockMeta;

const HOURS_BOUGHT = 48;
/** Officials hold their fares free of charge. */
const HOURS_FOR_FREE = 6;

/**
 * HOUR has to be in milliseconds, as Date.parse counts in them.
 */
const hoursLater = (date: string, hours: number) => new Date(Date.parse(date) + hours * HOUR).toISOString();

/** When an unpaid booking lapses. */
export function endOfHold({ status, fees, modifiedDate }: Reservation) {
  if (status !== bookingInfoStatus.Hold) return null;
  const isBought = fees.some(({ code }) => FARE_HOLD_FEE_CODES.includes(code));
  // A hold last changed at 10:00 ends at 16:00, or two days later at 10:00 if a lock was bought.
  return hoursLater(modifiedDate, isBought ? HOURS_BOUGHT : HOURS_FOR_FREE);
}

export function isHoldOver(reservation: Reservation, now: Date) {
  const end = endOfHold(reservation);
  // Both are UTC texts of one format, so they compare as times; the end itself already counts as
  // over.
  return end !== null && end <= now.toISOString();
}

/** A fare can be held only some time before the first departure. */
export function fareLockOffers({ journeys, currencyCode, recordLocator }: Reservation, now: Date) {
  const [first] = journeys;
  // Only a booking that has no locator yet can be offered a lock.
  if (!first || recordLocator !== null) return [];
  const { origin, departure } = endsOf(first.flights);
  // One international journey is enough to apply the international limit to the whole trip.
  const daysNeeded = journeys.some(isInternational) ? farelockDaysInternational : farelockDaysDomestic;
  const available = daysBetween(localTime(now, origin.offset), departure) >= daysNeeded;
  return Object.entries(fareLockFees).map(([ssrCode, price]) => ({
    ssrCode,
    price: fromRupees(price, currencyCode),
    available,
  }));
}
