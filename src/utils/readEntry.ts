import type { PersonName } from '#/types/booking';
import type { CountryInfo } from '#/types/country';
import { isMobileNumberOf } from './validations';

/**
 * What forms make of an entry. It stays in sight as it was typed, pasted or filled in by the browser. What can't be
 * understood is left as it is, for the form to judge.
 */

/** Blanks, hyphens, and the marks that phones put around the numbers in their address books. */
const GAPS = /[\s\u00AD\u200B-\u200F\u2010-\u2015\u202A-\u202E\u2060-\u2069\uFEFF-]/g;

/** A PNR, a one-time code. */
export const readCode = (typed: string) => typed.replace(GAPS, '').toUpperCase();

/** A voucher, a promo code, a student's number: hyphens and small letters belong to it. */
export const withoutEnds = (typed: string) => typed.trim();

/** No country's own numbers are longer. */
const LONGEST_NATIONAL_NUMBER = 11;

/** A mobile number as its country writes it, also where it was typed with the country's digits. */
export function readNumber(typed: string, country: CountryInfo) {
  const number = typed.replace(GAPS, '').replace(/[().]/g, '').replace(/^00/, '+');
  if (!/^\+?\d*$/.test(number)) return typed.trim();
  if (number.startsWith(country.dial_code)) return number.slice(country.dial_code.length);

  const digits = country.dial_code.replace('+', '');
  const rest = number.replace(RegExp(`^(${digits}|0)`), '');
  if (country.regex) return !isMobileNumberOf(country, number) && isMobileNumberOf(country, rest) ? rest : number;
  return number.startsWith(digits) && number.length > LONGEST_NATIONAL_NUMBER ? rest : number;
}

/** Letters that are no others with a mark. */
const LETTERS: Readonly<Record<string, string>> = {
  Æ: 'Ae',
  æ: 'ae',
  Œ: 'Oe',
  œ: 'oe',
  Ø: 'O',
  ø: 'o',
  Ł: 'L',
  ł: 'l',
  Đ: 'D',
  đ: 'd',
  Ð: 'D',
  ð: 'd',
  Þ: 'Th',
  þ: 'th',
  ß: 'ss',
  ı: 'i',
};

/** A name as the machine lines of passports write it: without marks, and with blanks for hyphens. */
export const readName = (typed: string) =>
  typed
    .normalize('NFD')
    .replace(/[\u0300-\u036F'’‘ʼ`]/g, '')
    .replace(/[ÆæŒœØøŁłĐđÐðÞþßı]/g, (letter) => LETTERS[letter] ?? letter)
    .replace(/[\s.\u2010-\u2015-]+/g, ' ')
    .trim();

type FullName = Pick<PersonName, 'first' | 'last'>;

/** For a name that wasn't typed here: members' profiles and other sellers' bookings have any letters. */
export const inPlainLetters = <Name extends FullName>(name: Name) => ({
  ...name,
  first: readName(name.first),
  last: readName(name.last),
});

const lettersOf = ({ first, last }: FullName) =>
  readName(first + last)
    .replace(/[ ,]/g, '')
    .toLowerCase();

/** Whether two names have the same letters: not everybody who sells tickets books a "D'Arcy" alike. */
export const isSameName = (one: FullName, other: FullName) => lettersOf(one) === lettersOf(other);

/** An amount, also with commas between its thousands. */
export const readAmount = (typed: string) => {
  const amount = typed.replace(GAPS, '');
  return /^[1-9]\d{0,2}(,\d{2,3})*,\d{3}(\.\d*)?$/.test(amount) ? amount.replace(/,/g, '') : amount;
};
