import type { Booking, Passenger } from '#/types/booking';
import { birthdaysOf, isDOBActive, passportExpiryDays } from '#/utils/booking/birthdays';
import { isBookingInternational } from '#/utils/booking/classification';
import { messageForDay } from '#/utils/calendarDay';
import { BIRTHDAY_MISSING, EXPIRY_MISSING } from '#/utils/formMessages';
import { isMobileNumberOf, validations } from '#/utils/validations';
import type { TravellerForm, TravellerMessages } from '../types';
import { type FareProof, findFareProof } from './fareProofs';

function checkNumber({ documentTypeCode }: FareProof, number: string) {
  if (documentTypeCode !== 'DDID') return validations.isStudentValid(number) ? undefined : 'Invalid document number';
  if (!/^\d*$/.test(number)) return 'Only numeric values are allowed';
  return number.length === 14 ? undefined : 'Required length is 14  numeric values';
}

const detailMessages = { organizationName: 'Invalid Organization Name', nameOnCertificate: 'Invalid Name' };

function checkProof(proof: FareProof, form: TravellerForm): TravellerMessages {
  const { detail } = proof;
  const number = checkNumber(proof, form.number);
  const isWrong = detail && !validations.isNameValid(form[detail]);
  return { ...(number && { number }), ...(isWrong && { [detail]: detailMessages[detail] }) };
}

function checkFrequentFlyer(member: TravellerForm['frequentFlyer']): TravellerMessages {
  if (typeof member === 'string') {
    return member && !validations.isEmailValid(member) ? { frequentFlyerNo: 'Invalid Email' } : {};
  }
  const { mobileNumberWithoutCC: number, countryDetails } = member;
  return number && !isMobileNumberOf(countryDetails, number) ? { frequentFlyerNo: 'Invalid Mobile Number' } : {};
}

/** A message for each field that can't be saved as it is. */
export function checkTraveller(booking: Booking, passenger: Passenger, form: TravellerForm): TravellerMessages {
  const { title, first, last, number, frequentFlyer } = form;
  const isAbroad = isBookingInternational(booking);
  const proof = isAbroad ? undefined : findFareProof(booking, passenger);
  return {
    ...validations.validateNameObjectHWFS({ title, first, last }),
    ...(isDOBActive(booking, passenger) && {
      dateOfBirth: messageForDay(birthdaysOf(booking, passenger), form.dateOfBirth, BIRTHDAY_MISSING),
    }),
    ...(proof && checkProof(proof, form)),
    ...(isAbroad &&
      number && {
        expirationDate: messageForDay(passportExpiryDays(booking), form.expirationDate, EXPIRY_MISSING),
      }),
    ...checkFrequentFlyer(frequentFlyer),
  };
}
