import type { CountryInfo } from '#/types/country';
import { isMobileNumberOf } from './validations';

/** What is taken out of an entry, typed or pasted, before a form sees it. */
export const notInNames = /[^A-Za-z\s]/g;
export const notInNumbers = /\D/g;

/** A mobile number as its country writes it, also where it was pasted with the dialling code. */
export function nationalNumber(typed: string, country: CountryInfo) {
  const digits = typed.replace(notInNumbers, '');
  const dialCode = country.dial_code.replace('+', '');
  const rest = digits.startsWith(dialCode) ? digits.slice(dialCode.length) : digits;
  return isMobileNumberOf(country, digits) || !isMobileNumberOf(country, rest) ? digits : rest;
}
