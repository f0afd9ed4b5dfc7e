import type { CountryInfo } from '#/types/country';
import type { DateInput } from './dateUtils';
import { DAY } from './durations';
import { nameValidations } from './nameValidations';

export const defaultMobileNumRegex = /^[6-9][0-9]{9}$/;

const EIGHTEEN_YEARS = 18 * 365 * DAY;

type Text = string | null | undefined;

export const matches =
  (pattern: RegExp) =>
  (text: Text): boolean =>
    pattern.test(text ?? '');

/** What browsers take for an address, with a point in the domain. */
const isEmail = matches(
  /^[a-z0-9.!#$%&'*+/=?^_`{|}~-]+@[a-z0-9](?:[a-z0-9-]{0,61}[a-z0-9])?(?:\.[a-z0-9](?:[a-z0-9-]{0,61}[a-z0-9])?)+$/i,
);

const isCompany = matches(/^(?=.*[a-z])[a-z0-9 '~?!]{2,}$/i);

const isPNRValid = matches(/^[a-z0-9]{6}$/i);
const isTicketNumberValid = matches(/^[0-9]{8}$/);

const passportMessage = (number: Text, pattern: RegExp) => {
  if (!number) return 'Passport number field cannot be empty';
  return pattern.test(number) ? null : 'Invalid passport number';
};

/** What travellers type into forms. */
export const validations = {
  ...nameValidations,
  defaultMobileNumRegex,

  isEmailValid: isEmail,
  isUserNameValid: matches(/^[a-z0-9]{8,64}$/i),
  isPasswordValid: matches(/^(?=.*[A-Z])(?=.*[a-z])(?=.*[0-9])(?=.*[!@#$%^&*])[A-Za-z0-9!@#$%^&*]{8,16}$/),

  isMobileValid: (number: Text, pattern: RegExp | string = defaultMobileNumRegex) =>
    Boolean(number) && new RegExp(pattern).test(number ?? ''),

  isCompanyValid: (company: Text) => isCompany(company?.trim()),
  /** State, PAN of the company, its number in the state, "Z", a check character. */
  isGSTIDValid: matches(/^(0[1-9]|[12][0-9]|3[0-8]|9[679])[a-z]{5}[0-9]{4}[a-z][1-9a-z]z[0-9a-z]$/i),
  isPanValid: matches(/^[A-Z]{5}[0-9]{4}[A-Z]$/),
  isPinCodeValid: matches(/^[0-9]{6,8}$/),

  isPNRValid,
  isTicketNumberValid,
  /** Either finds a booking. */
  isLocatorValid: (text: Text) => isPNRValid(text) || isTicketNumberValid(text),
  isStudentValid: matches(/^[a-z0-9/-]+$/i),

  validatePassport: (number: Text) => passportMessage(number, /^[a-z0-9]+$/i),
  validatePassportOthers: (number: Text) => passportMessage(number, /^[a-z0-9]{1,36}$/i),

  isDateOfBirthValid: (date: DateInput, now = new Date()) => now.getTime() - new Date(date).getTime() >= EIGHTEEN_YEARS,
};

/** For countries whose own pattern isn't known: at most 15 digits with the dialling code, as everywhere. */
const otherPhoneNumbersValidation = (number: string, dialCode: string) =>
  /^[0-9]{6,}$/.test(number) && dialCode.replace('+', '').length + number.length <= 15;

export const isMobileNumberOf = ({ regex, dial_code }: CountryInfo, number: string) =>
  regex ? validations.isMobileValid(number, regex) : otherPhoneNumbersValidation(number, dial_code);
