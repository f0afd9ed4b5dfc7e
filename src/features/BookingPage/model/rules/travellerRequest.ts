import type { Booking, Passenger, PersonName } from '#/types/booking';
import type { ClubMemberDocument, PassengerDocument, PassengerUpdate } from '#/types/travellers';
import { isDOBActive } from '#/utils/booking/birthdays';
import { isBookingInternational } from '#/utils/booking/classification';
import { calendarDay } from '#/utils/calendarDay';
import { isSameName } from '#/utils/readEntry';
import { stringFormatting } from '#/utils/stringFormatting';
import type { TravellerForm } from '../types';
import { findFareProof } from './fareProofs';
import { identityDocumentOf, membershipOf } from './travellerForm';
import { isPassengerFilled, isPlaceholder } from './travellers';

const { camelize } = stringFormatting;

/** A booked traveller without a name gets one free of charge. */
const hadNoName = ({ name, fees }: Passenger) => isPlaceholder(name?.first) && fees.some(({ code }) => code === 'HWSF');

/** "1" male, "2" female. */
export const genderOf = (title: string) => (['MR', 'DR'].includes(title) ? '1' : '2');

const nameOf = ({ name }: Passenger, { title, first, last }: TravellerForm): PersonName => ({
  first: camelize(first),
  last: camelize(last),
  middle: name?.middle,
  title: title.toUpperCase(),
});

/** Without a number it takes a membership away that the booking holds. */
function clubMember(passenger: Passenger, form: TravellerForm): ClubMemberDocument | undefined {
  const { frequentFlyer, title, dateOfBirth } = form;
  const isMobile = typeof frequentFlyer !== 'string';
  const typed = isMobile ? frequentFlyer.mobileNumberWithoutCC : frequentFlyer;
  if (!typed && !membershipOf(passenger)) return undefined;
  return {
    default: false,
    documentTypeCode: 'OAFF',
    birthCountry: 'IN',
    issuedByCode: 'ZV',
    nationality: isMobile ? frequentFlyer.countryDetails.code : 'IN',
    number: typed && isMobile ? frequentFlyer.countryDetails.dial_code.replace('+', '') + typed : typed,
    name: { ...nameOf(passenger, form), middle: '', suffix: '' },
    gender: genderOf(title),
    dateOfBirth: calendarDay.toTime(dateOfBirth),
    issuedDate: '1800-01-01T10:19:56.844Z',
    expirationDate: '9999-12-31T00:00:00.000Z',
  };
}

const isSomebodyElse = (passenger: Passenger, name: PersonName) =>
  passenger.name !== null && isPassengerFilled(passenger) && !isSameName(passenger.name, name);

/** A birthday that the form doesn't ask for is that of the person who had the place before. */
const birthdayOf = (booking: Booking, passenger: Passenger, form: TravellerForm) =>
  !isDOBActive(booking, passenger) && isSomebodyElse(passenger, nameOf(passenger, form))
    ? null
    : calendarDay.toTime(form.dateOfBirth);

export function passengerUpdate(booking: Booking, passenger: Passenger, form: TravellerForm): PassengerUpdate {
  const name = nameOf(passenger, form);
  return {
    passengerKey: passenger.passengerKey,
    waiveNameChangeFees: hadNoName(passenger),
    data: { name, info: { gender: genderOf(form.title), dateOfBirth: birthdayOf(booking, passenger, form) } },
    frequentFlyerData: clubMember(passenger, form),
  };
}

/** The passport, or what proves the right to the fare. Without a number it takes the one away that the booking holds. */
export function passengerDocument(
  booking: Booking,
  passenger: Passenger,
  form: TravellerForm,
): PassengerDocument | undefined {
  const isPassport = isBookingInternational(booking);
  const documentTypeCode = isPassport ? 'P' : findFareProof(booking, passenger)?.documentTypeCode;
  const held = identityDocumentOf(passenger.travelDocuments);
  if (!documentTypeCode || !(form.number || held?.number)) return undefined;
  return {
    passengerKey: passenger.passengerKey,
    gender: genderOf(form.title),
    name: nameOf(passenger, form),
    number: form.number,
    nationality: form.nationality,
    issuedByCode: form.nationality,
    expirationDate: isPassport ? calendarDay.toTime(form.expirationDate) : undefined,
    documentTypeCode,
    organizationName: form.organizationName || undefined,
    nameOnCertificate: form.nameOnCertificate || undefined,
    passengerTravelDocumentKey: held?.passengerTravelDocumentKey,
  };
}
