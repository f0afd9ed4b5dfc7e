import type { Booking, Infant } from '#/types/booking';
import { calendarDay } from '#/utils/calendarDay';

interface WithInfants {
  readonly passengers: Readonly<Record<string, { readonly infant?: Pick<Infant, 'dateOfBirth'> | null }>>;
}

/** The last day on which all infants of a booking still fly on a lap: on the next one, the first of them turns two. */
export function lastDayOfInfants({ passengers }: WithInfants) {
  const birthdays = Object.values(passengers).flatMap(({ infant }) => infant?.dateOfBirth ?? []);
  const [first] = birthdays.map(calendarDay.ofTime).sort();
  return first && calendarDay.add(calendarDay.add(first, 2, 'year'), -1, 'day');
}

/** Whether a flight was moved so far that one of the infants needs a seat there. Gives the last day on which none does. */
export function findInfantsLimit(booking: Booking) {
  const lastDay = lastDayOfInfants(booking);
  const isTooLate = booking.journeys.some(
    ({ designator, segments }) =>
      segments[0]?.isConfirming && lastDay && calendarDay.ofTime(designator.departure) > lastDay,
  );
  return isTooLate ? lastDay : undefined;
}
