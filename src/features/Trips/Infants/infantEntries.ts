import { BIRTHDAY_MISSING, hasMessages } from '#/features/BookingPage/model/rules/messages';
import { genderOf } from '#/features/BookingPage/model/rules/travellerRequest';
import type { Booking } from '#/types/booking';
import type { InfantRequest } from '#/types/travellers';
import { getDepartureInstant } from '#/utils/booking/flight';
import { calendarDay, type DayWindow, messageForDay } from '#/utils/calendarDay';
import { DAY } from '#/utils/durations';
import type { NewInfant } from '../model/types';

export const MAX_INFANTS = 4;

export const emptyInfant: NewInfant = { title: '', first: '', last: '', dateOfBirth: '', assignedTo: '' };

/** Born before yesterday, and not yet two on the first flight. */
export function birthdaysOfInfants(booking: Booking, now = new Date()): DayWindow {
  const [first] = booking.journeys;
  if (!first) return { min: '', max: '' };
  const departure = calendarDay.ofTime(first.designator.departure);
  const daysLeft = Math.ceil((getDepartureInstant(booking, first).getTime() - now.getTime()) / DAY);
  return {
    min: calendarDay.add(calendarDay.add(departure, -2, 'year'), 1, 'day'),
    max: calendarDay.add(departure, -daysLeft - 1, 'day'),
  };
}

type Messages = { readonly [field in keyof NewInfant]?: string };

export const checkNewInfant = (infant: NewInfant, days: DayWindow): Messages => ({
  ...(!infant.title && { title: 'Select a title' }),
  ...(!infant.first.trim() && { first: 'Invalid first name' }),
  ...(!infant.last.trim() && { last: 'Invalid last name' }),
  dateOfBirth: messageForDay(days, infant.dateOfBirth, BIRTHDAY_MISSING),
  ...(!infant.assignedTo && { assignedTo: 'Select passenger' }),
});

export const isComplete = (infant: NewInfant, days: DayWindow) => !hasMessages(checkNewInfant(infant, days));

export const newInfantRequest = ({ title, first, last, dateOfBirth }: NewInfant): InfantRequest => ({
  dateOfBirth: calendarDay.toTime(dateOfBirth),
  gender: genderOf(title),
  name: { first: first.trim().toUpperCase(), middle: '', last: last.trim().toUpperCase(), title, suffix: '' },
});

export function isOnBooking({ passengers }: Booking, infant: NewInfant) {
  const name = passengers[infant.assignedTo]?.infant?.name;
  const wanted = newInfantRequest(infant).name;
  return name?.first.toUpperCase() === wanted.first && name.last.toUpperCase() === wanted.last;
}
