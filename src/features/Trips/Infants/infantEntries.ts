import { genderOf } from '#/features/BookingPage/model/rules/travellerRequest';
import type { Booking } from '#/types/booking';
import type { InfantRequest } from '#/types/travellers';
import { calendarDay, type DayWindow, messageForDay } from '#/utils/calendarDay';
import { BIRTHDAY_MISSING, hasMessages } from '#/utils/formMessages';
import type { NewInfant } from '../model/types';

export const MAX_INFANTS = 4;

export const emptyInfant: NewInfant = { title: '', first: '', last: '', dateOfBirth: '', assignedTo: '' };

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
  const { name, dateOfBirth } = passengers[infant.assignedTo]?.infant ?? {};
  const wanted = newInfantRequest(infant).name;
  const isNamed = name?.first.toUpperCase() === wanted.first && name.last.toUpperCase() === wanted.last;
  return isNamed && calendarDay.ofTime(dateOfBirth ?? '') === infant.dateOfBirth;
}
