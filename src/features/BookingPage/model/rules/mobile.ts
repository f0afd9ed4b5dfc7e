import type { CountryInfo } from '#/types/country';
import { readNumber } from '#/utils/readEntry';
import type { Mobile } from '../types';

/** The number may have been typed with the digits of the country that is chosen now. */
export const inCountry = ({ mobileNumberWithoutCC }: Mobile, countryDetails: CountryInfo): Mobile => ({
  countryDetails,
  mobileNumberWithoutCC: readNumber(mobileNumberWithoutCC, countryDetails),
});
