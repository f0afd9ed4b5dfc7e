/*
 * Decides whether a hold can be offered for the chosen fares. The booking must come with an
 * available hold price, and then the fares, currency, special category and days until departure
 * must all fit the settings.
 */
import type { AvailableFare } from '#/types/availability';
import type { Booking } from '#/types/booking';
import type { FareLockMeta } from '#/types/config';
import { UNACCOMPANIED_MINOR } from '#/utils/booking/specialFares';
import { dateUtils } from '#/utils/dateUtils';
import type { SearchFromUrl } from '../searchFromUrl';
import type { SearchState } from '../types';
import { readChoice } from './choice';

/**
 * Counts calendar days, today included: a departure in 3 days counts as 4 and is enough when 4 are
 * needed. International bookings have their own number.
 */
function isEarlyEnough(departure: Date, { flags }: Booking, meta: FareLockMeta, now: Date) {
  const daysNeeded = flags.isInternational.booking ? meta.farelockDaysInternational : meta.farelockDaysDomestic;
  return dateUtils.differenceInCalendarDays(departure, now) + 1 >= daysNeeded;
}

/** Single flights have a list of classes to leave out; without one none of them is held. */
const isSingleHeld = ({ classOfService }: AvailableFare, { unAllowedClassOfServices: leftOut }: FareLockMeta) =>
  leftOut.length > 0 && !leftOut.includes(classOfService);

/** Whether the chosen fares can be held for a fee before they are paid. */
export function canHoldFares(
  search: SearchState,
  { currency, specialCategory, onWardDate }: SearchFromUrl,
  meta: FareLockMeta | undefined,
  now = new Date(),
) {
  const { currentBooking, flightsList } = search;
  // Without settings, or before the booking has brought its hold price, the answer is no.
  if (!meta || !currentBooking.fareLockPrice?.[0]?.available) return false;
  const choice = readChoice(search);
  // A fare that isn't among the results comes out undefined, which isHeld rejects.
  const fares = choice.map(({ fareAvailabilityKey = '' }) => flightsList.faresAvailable?.[fareAvailabilityKey]);
  // With two trips the product class alone decides; the list of left-out classes is for a single
  // one.
  const isHeld = (fare?: AvailableFare) =>
    fare && meta.allowedProductClasses.includes(fare.productClass) && (choice.length > 1 || isSingleHeld(fare, meta));
  // An empty list of currencies allows them all, unlike the empty list in isSingleHeld, which
  // allows nothing.
  return (
    fares.every(isHeld) &&
    (meta.supportedCurrency.length === 0 || meta.supportedCurrency.includes(currency)) &&
    (!specialCategory || specialCategory === UNACCOMPANIED_MINOR) &&
    isEarlyEnough(onWardDate, currentBooking, meta, now)
  );
}
