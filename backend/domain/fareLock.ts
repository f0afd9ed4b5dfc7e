import { fareLockFees } from '../data/fares';
import { metaInfo } from '../data/metaInfo';
import { isInternational } from './fares';
import { endsOf } from './journeys';
import { fromRupees } from './money';
import type { Reservation } from './reservation';
import { daysBetween, localTime } from './time';

const { farelockDaysDomestic, farelockDaysInternational } = metaInfo.fareLockMeta;

/** A fare can be held only some time before the first departure. */
export function fareLockOffers({ journeys, currencyCode, recordLocator }: Reservation, now: Date) {
  const [first] = journeys;
  if (!first || recordLocator !== null) return [];
  const { origin, departure } = endsOf(first.flights);
  const daysNeeded = journeys.some(isInternational) ? farelockDaysInternational : farelockDaysDomestic;
  const available = daysBetween(localTime(now, origin.offset), departure) >= daysNeeded;
  return Object.entries(fareLockFees).map(([ssrCode, price]) => ({
    ssrCode,
    price: fromRupees(price, currencyCode),
    available,
  }));
}
