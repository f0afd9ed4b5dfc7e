import type { CountryInfo } from '#/types/country';

export const defaultMobileNumRegex = /^[6-9][0-9]{9}$/;

/** What travellers type into forms. */
export const validations = {
  isEmailValid: (email: string) => /^[a-z0-9._-]+@[a-z0-9.-]+\.[a-z]{2,4}$/.test(email.toLowerCase()),
  isMobileValid: (number: string, pattern: RegExp | string = defaultMobileNumRegex) => new RegExp(pattern).test(number),
};

/** For countries whose own pattern isn't known: at most 15 digits with the dialling code, as everywhere. */
export const otherPhoneNumbersValidation = (number: string, dialCode: string) =>
  /^[0-9]{6,}$/.test(number) && dialCode.replace('+', '').length + number.length <= 15;

export const isMobileNumberOf = ({ regex, dial_code }: CountryInfo, number: string) =>
  regex ? validations.isMobileValid(number, regex) : otherPhoneNumbersValidation(number, dial_code);
