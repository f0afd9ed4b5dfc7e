import type { ContactPhone } from '#/types/booking';
import { countryCodes } from './countryCodes';
import { defaultCountryInfo } from './defaultCountryInfo';

/** Where several countries share a dialling code, the one that most of its numbers belong to, if it isn't the first. */
const mainCountries = ['CW', 'FI', 'GB', 'RE', 'RU', 'US'];

/** By its two letters. */
export const findCountry = (code: string) => countryCodes.find((country) => country.code === code);

export function getCountryCodeInfo(dialCode: string) {
  const countries = countryCodes.filter((country) => country.dial_code === dialCode);
  return countries.find(({ code }) => mainCountries.includes(code)) ?? countries[0];
}

export const getCountryCodeInfoByCode = (code: string) => findCountry(code) ?? getCountryCodeInfo(code);

/** Of a stored number; older ones know no more than the dialling code. */
export const countryOfPhone = ({
  countryDetails,
  countryCode,
}: Pick<Partial<ContactPhone>, 'countryDetails' | 'countryCode'>) =>
  (countryDetails?.dial_code ? countryDetails : getCountryCodeInfo(`+${countryCode}`)) ?? defaultCountryInfo;

export const getCountryNameByCode = (code: string) => findCountry(code)?.name;
