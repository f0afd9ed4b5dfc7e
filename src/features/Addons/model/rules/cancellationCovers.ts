import type { Booking, Journey } from '#/types/booking';
import { isSpecialCategoryBooking } from '#/utils/booking/classification';
import { isFareLockBooking } from '#/utils/booking/fareHold';
import { hoursToDeparture } from '#/utils/booking/flight';
import { PLATINUM_CITIZENS } from '#/utils/booking/specialFares';
import { calendarDay } from '#/utils/calendarDay';
import { dateUtils } from '#/utils/dateUtils';
import type { LoadedAddons } from '../types';
import type { PassengerOnBoard } from './passengersOnBoard';

/** Pays for a cancelled flight: an insurance, or the airline itself. A journey has one or the other. */
export type CancellationCover = 'zeroCancellation' | 'tarlaCredit';

export const isCover = (id: string): id is CancellationCover => id === 'zeroCancellation' || id === 'tarlaCredit';

const OTHER = { zeroCancellation: 'tarlaCredit', tarlaCredit: 'zeroCancellation' } as const;

/** Whole hours before the departure. */
const NOTICE: Readonly<Record<CancellationCover, { readonly domestic: number; readonly international: number }>> = {
  zeroCancellation: { domestic: 36, international: 24 },
  tarlaCredit: { domestic: 72, international: 96 },
};

/** The day of the departure counts, too. */
const ZERO_CANCELLATION_DAYS = 90;

const isAbroad = ({ flags }: Booking) => flags.isInternational.booking;

const isDirect = ({ segments }: Journey) => segments.length === 1 && segments[0]?.legs.length === 1;

function isInTime(booking: Booking, journey: Journey, cover: CancellationCover, now: Date) {
  const notice = NOTICE[cover][isAbroad(booking) ? 'international' : 'domestic'];
  return hoursToDeparture(booking, journey, now) > notice;
}

export const isInsurable = (booking: Booking, journey: Journey, now: Date) =>
  booking.typeOfSale.promotionCode !== PLATINUM_CITIZENS &&
  booking.flags.DepartingIndia[journey.journeyKey]?.origin === true &&
  (!isAbroad(booking) || isDirect(journey)) &&
  isInTime(booking, journey, 'zeroCancellation', now) &&
  dateUtils.differenceInCalendarDays(journey.designator.departure, now) < ZERO_CANCELLATION_DAYS;

const isCreditable = (booking: Booking, journey: Journey, now: Date) =>
  !isFareLockBooking(booking) &&
  !isSpecialCategoryBooking(booking) &&
  isDirect(journey) &&
  isInTime(booking, journey, 'tarlaCredit', now);

const SALES = { zeroCancellation: isInsurable, tarlaCredit: isCreditable };

/** Whether the journey can have the cover, and nobody has the other one on it. */
export function canBeCovered(
  { currentBooking, selectedSSRs }: LoadedAddons,
  { journey, journeyKey, segmentKey }: PassengerOnBoard,
  cover: CancellationCover,
  now: Date,
) {
  const passengers = Object.values(selectedSSRs[journeyKey]?.[segmentKey] ?? {});
  return SALES[cover](currentBooking, journey, now) && !passengers.some((ssrs) => ssrs[OTHER[cover]]?.length);
}

const DAYS_OF_LIFE = 90;
const TOO_OLD = 70;

/** On trips abroad the insurer asks for the age. */
export function isOfInsuredAge(booking: Booking, { journey, passengerKey }: PassengerOnBoard) {
  const dateOfBirth = booking.passengers[passengerKey]?.info.dateOfBirth;
  if (!isAbroad(booking) || !dateOfBirth) return true;
  const departure = calendarDay.ofTime(journey.designator.departure);
  const birthday = calendarDay.ofTime(dateOfBirth);
  return (
    dateUtils.differenceInCalendarDays(departure, birthday) >= DAYS_OF_LIFE &&
    dateUtils.differenceInYears(departure, birthday) < TOO_OLD
  );
}
