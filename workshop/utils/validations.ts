/*
 * Pattern checks for single text fields, date checks counted in whole calendar days, and one
 * function that gathers a traveller's errors into an object keyed by field.
 */
import { type DateInput, dateUtils } from '#/utils/dateUtils';
import { checkName, type Name, nameValidations } from '#/utils/nameValidations';
import { matches } from '#/utils/validations';

interface Traveller extends Name {
  readonly dateOfBirth?: Date | string | null;
  /** Of the passport. */
  readonly number?: string | null;
}

export const textChecks = {
  isInternationalMobileValid: matches(/^[+0-9][0-9]{9,20}$/),
  isCityValid: matches(/^[A-Za-z\u0080-\u024F]+(?:(?:[ '-]|\. )[A-Za-z\u0080-\u024F]+)*$/),
  isInvoiceValid: matches(/^[^0-9{}/$][0-9]{16}$/),
  isValidPasport: matches(/^[a-z0-9]+$/i),
  isValidPassportIN: matches(/^[a-z][0-9]{7}$/i),
  isValidPassportOthers: matches(/^[a-z0-9]{1,32}$/i),
};

/**
 * Both limits are exclusive: with 1 March and 10 March, only 2 to 9 March pass, as a date on a
 * limit gives a difference of 0.
 */
export const isIssuanceDateValid = (date: DateInput, earliest: DateInput, latest: DateInput) =>
  dateUtils.differenceInCalendarDays(date, earliest) >= 1 && dateUtils.differenceInCalendarDays(latest, date) >= 1;

export const isExpiryDateValid = (date: DateInput, now = new Date()) =>
  dateUtils.differenceInCalendarDays(date, now) >= 1;

/** A message for each field that fails. */
export function validateInterNationalObject(traveller: Traveller) {
  const { dateOfBirth, number } = traveller;
  // A missing or blank name is wrong before `isNameValid` is asked.
  const isWrong = (name: string | null | undefined) => !name?.trim() || !nameValidations.isNameValid(name);
  // Spreading `false` adds no key, so a field that passes leaves no entry. A null or undefined
  // `number` skips the passport test, but an empty string fails it.
  return {
    ...checkName(traveller, (field) => isWrong(traveller[field]), 'Invalid'),
    ...(!dateOfBirth && { dob: 'Please enter date of birth' }),
    ...(typeof number === 'string' &&
      !textChecks.isValidPasport(number) && { passport: 'Enter valid passport number' }),
  };
}
