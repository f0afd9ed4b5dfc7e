import { createSelector } from 'reselect';
import type { AppState } from '#/features/App/model/appState';
import type { Booking, Passenger } from '#/types/booking';
import type { InfantRequest } from '#/types/travellers';
import { infantBirthdays, passportExpiryDays } from '#/utils/booking/birthdays';
import { isBookingInternational } from '#/utils/booking/classification';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { calendarDay, messageForDay } from '#/utils/calendarDay';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { BIRTHDAY_MISSING, EXPIRY_MISSING } from '#/utils/formMessages';
import { validations } from '#/utils/validations';
import type { InfantForm, InfantMessages } from '../types';
import { identityDocumentOf, knownBirthday, knownName, knownPapers } from './travellerForm';
import { genderOf } from './travellerRequest';

const MINIMUM_PASSPORT_LENGTH = 7;

function infantForm({ passengerKey, infant }: Passenger): InfantForm {
  const document = identityDocumentOf(infant?.travelDocuments);
  return {
    title: infant?.name?.title || 'MR',
    first: knownName(infant?.name?.first),
    last: knownName(infant?.name?.last),
    dateOfBirth: knownBirthday(infant?.dateOfBirth, infant?.name?.first),
    assignedTo: passengerKey,
    ...knownPapers(document),
    nationality: document?.nationality ?? defaultCountryInfo.code,
  };
}

/** The infants as the booking has them. */
export const infantsOf = (booking: Booking) =>
  Object.values(booking.passengers)
    .filter(({ infant }) => infant)
    .map(infantForm);

/** The infants as they were changed, or as the booking has them. */
export const selectInfantForms = createSelector(
  [({ booking }: AppState) => booking.infantList, ({ booking }: AppState) => booking.currentBooking],
  (changed, booking) => changed ?? (booking.journeys ? infantsOf(booking) : []),
);

/** Whether the booking still has infants under other names, birthdays or passports than were entered last. */
export function selectHasUnsavedInfants({ booking: { infantList, currentBooking } }: AppState) {
  const own = currentBooking.journeys ? infantsOf(currentBooking) : [];
  return (
    own.some(({ first }) => first) && infantList !== undefined && JSON.stringify(infantList) !== JSON.stringify(own)
  );
}

/** The grown-ups whom an infant may travel with: each takes one. */
export const companionsOf = ({ passengers }: Booking, infants: readonly InfantForm[], { assignedTo }: InfantForm) =>
  Object.values(passengers).filter(
    ({ passengerKey, passengerTypeCode }) =>
      passengerTypeCode !== 'CHD' &&
      (passengerKey === assignedTo || !infants.some((infant) => infant.assignedTo === passengerKey)),
  );

function checkPassport({ number, nationality }: InfantForm) {
  if (number.length < MINIMUM_PASSPORT_LENGTH) return 'Minimum length should be 7 characters';
  return nationality === 'IN' ? validations.validatePassport(number) : validations.validatePassportOthers(number);
}

/** A message for each field of the infant that can't be saved as it is; a passport may be given later. */
export function checkInfant(booking: Booking, infant: InfantForm): InfantMessages {
  const number = infant.number ? checkPassport(infant) : undefined;
  return {
    ...(!infant.first.trim() && { first: 'Please fill in the First Name' }),
    ...(!infant.last.trim() && { last: 'Please fill in the Last Name' }),
    dateOfBirth: messageForDay(infantBirthdays(booking), infant.dateOfBirth, BIRTHDAY_MISSING),
    ...(number && { number }),
    ...(isBookingInternational(booking) &&
      infant.number && {
        expirationDate: messageForDay(passportExpiryDays(booking), infant.expirationDate, EXPIRY_MISSING),
      }),
  };
}

export function infantRequest(booking: Booking, infant: InfantForm): InfantRequest {
  const { title, first, last, dateOfBirth, assignedTo, number, nationality, expirationDate } = infant;
  const document = identityDocumentOf(booking.passengers[assignedTo]?.infant?.travelDocuments);
  return {
    dateOfBirth: calendarDay.toTime(dateOfBirth),
    gender: genderOf(title),
    name: { first: first.trim(), middle: '', last: last.trim(), title: title.toUpperCase(), suffix: '' },
    specialCategoryInfo: {
      assignedTo,
      nationality,
      issuedByCode: nationality,
      number,
      passengerTravelDocumentKey: document?.passengerTravelDocumentKey ?? '',
      ...(isBookingInternational(booking) && {
        documentTypeCode: 'P',
        expirationDate: calendarDay.toTime(expirationDate),
      }),
    },
    tripDetailsFlow: flowOfBookingSteps(booking) === 'tripDetailsFlow',
  };
}
