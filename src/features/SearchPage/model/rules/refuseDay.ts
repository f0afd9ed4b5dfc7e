/*
 * Decides whether a trip can move to another day, and returns the notice that says why not, or
 * undefined if it can. The special fare's dates are checked first. After that a rebooking is
 * measured against the flights and passengers of its booking, and any other search against its own
 * two dates.
 */
import type { Booking } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import type { Maybe } from '#/types/maybe';
import { REBOOK } from '#/utils/booking/flow';
import { PLATINUM_CITIZENS } from '#/utils/booking/specialFares';
import { calendarDay } from '#/utils/calendarDay';
import { type DateInput, dateUtils } from '#/utils/dateUtils';
import type { SearchFromUrl } from '../searchFromUrl';
import type { TripIndex } from '../types';
import { lastDayOfInfants } from './lastDayOfInfants';
import { daysOverlap, dayTooEarly, dayWithoutFare, infantTooOld } from './refusals';
import { firstDayOfSuperSeniors } from './searchDateLimits';
import { checkFareDates } from './specialFares';

const checkOrder = (onward: DateInput, back?: DateInput) =>
  dateUtils.isBefore(back, onward) ? daysOverlap : undefined;

/** A changed flight stays on its side of the booking's other one, and super senior citizens travel once they are. */
function refuseChange(day: string, { origin }: SearchFromUrl, { journeys, passengers, typeOfSale }: Booking) {
  const [first, second] = journeys;
  const lastDay = lastDayOfInfants({ passengers });
  if (lastDay && calendarDay.ofTime(day) > lastDay) return infantTooOld(lastDay);
  // The second journey starts where the search does, so it is the one being changed: in a booking
  // A-B, B-A, a search from B compares the day with the departure of A-B. The age check below is
  // then skipped.
  if (first && second?.designator.origin === origin.stationCode) return checkOrder(first.designator.departure, day);
  // False for other promotions and empty without a known birthday; either way the next check is
  // passed over.
  const firstDay = typeOfSale.promotionCode === PLATINUM_CITIZENS && firstDayOfSuperSeniors({ passengers });
  if (firstDay && dateUtils.isBefore(day, firstDay)) return dayTooEarly(dateUtils.format(firstDay, 'D MMMM YYYY'));
  // Here the first journey is the one that moves, so the day is held against the second, if there
  // is one.
  return checkOrder(day, second?.designator.departure);
}

/** Why a trip can't be moved to the day, if it can't. */
export function refuseDay(
  day: string,
  search: SearchFromUrl,
  tripIndex: TripIndex,
  changed: Maybe<Booking>,
  metaInfo: MetaInfo,
) {
  // Both later checks on dates need the new day in place, so it replaces the old one in a copy of
  // the search.
  const dates = { ...search, [tripIndex === 0 ? 'onWardDate' : 'returnDate']: day };
  const { isOutOfDate, message } = checkFareDates(search.specialCategory ?? '', dates, metaInfo);
  if (isOutOfDate) return dayWithoutFare(message);
  if (search.flow === REBOOK && changed.journeys) return refuseChange(day, search, changed);
  return checkOrder(dates.onWardDate, dates.returnDate);
}
