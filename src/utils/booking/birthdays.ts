import type { Booking, Passenger } from '#/types/booking';
import { calendarDay, type DayWindow } from '#/utils/calendarDay';
import { specialFareOf } from './classification';
import { lastingJourneys } from './flightsLeft';

interface Ages {
  readonly from: number;
  readonly to: number;
}

const adults: Ages = { from: 12, to: 100 };
const children: Ages = { from: 2, to: 12 };
const seniors: Ages = { from: 60, to: 110 };

const agesOfFares: Readonly<Record<string, Ages | undefined>> = {
  SNCT: seniors,
  SSCT: { from: 80, to: 110 },
  GEOT: { from: 18, to: 100 },
};

function agesOf({ passengerTypeCode }: Passenger, specialFare = ''): Ages {
  if (passengerTypeCode === 'CHD') return specialFare === 'UNMR' ? { from: 5, to: 12 } : children;
  return passengerTypeCode === 'SNCT' ? seniors : (agesOfFares[specialFare] ?? adults);
}

/** The days of the first and the last departure. */
function daysOfTravel(booking: Booking) {
  const days = lastingJourneys(booking).map(({ designator }) => calendarDay.ofTime(designator.departure));
  return { first: days[0] ?? '', last: days.at(-1) ?? '' };
}

/**
 * On the day of the first departure the traveller must have the age of their fare. Infants who turn two before the last
 * one fly as children.
 */
export function birthdaysOf(booking: Booking, passenger: Passenger): DayWindow {
  const specialFare = specialFareOf(booking);
  const { from, to } = agesOf(passenger, specialFare);
  const { first, last } = daysOfTravel(booking);
  const min = calendarDay.add(first, -to, 'year');
  const max = calendarDay.add(from === children.from ? last : first, -from, 'year');
  if (passenger.passengerTypeCode !== 'ADT' || specialFare === 'SSCT') return { min, max };
  return specialFare === 'SNCT'
    ? { min: calendarDay.add(min, 1, 'day'), max }
    : { min, max: calendarDay.add(max, -1, 'day') };
}

/** Infants are a week old on their first flight, and not yet two on the last one. */
export function infantBirthdays(booking: Booking, now = new Date()): DayWindow {
  const { first, last } = daysOfTravel(booking);
  const today = calendarDay.today(now);
  const youngest = calendarDay.add(first, -7, 'day');
  const oldest = calendarDay.add(calendarDay.add(last, -children.from, 'year'), 1, 'day');
  const isUnborn = youngest > today;
  return { min: oldest, max: isUnborn ? today : youngest };
}

/** Domestic fares ask for it where the age decides on them. */
export function isDOBActive(booking: Booking, { passengerTypeCode }: Passenger) {
  const specialFare = specialFareOf(booking);
  const dependsOnAge = specialFare !== undefined && !['STUD', 'DFNS'].includes(specialFare);
  return dependsOnAge || booking.flags.isInternational.booking || passengerTypeCode === 'SNCT';
}

/** A passport must hold beyond the last departure. */
export function passportExpiryDays(booking: Booking): DayWindow {
  const { last } = daysOfTravel(booking);
  return { min: calendarDay.add(last, 1, 'day'), max: calendarDay.add(last, 20, 'year') };
}
