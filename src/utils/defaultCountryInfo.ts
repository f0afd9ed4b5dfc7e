import type { CountryInfo } from '#/types/country';

/** The country that forms and pickers start with; on its own, so that they need not load the whole table. */
export const defaultCountryInfo: CountryInfo = {
  name: 'India',
  code: 'IN',
  dial_code: '+91',
  flag: '🇮🇳',
  regex: '^[6-9][0-9]{9}$',
};
