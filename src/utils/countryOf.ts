import { getCountryCodeInfoByCode } from '#/utils/countries';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';

/** By its two letters. */
export const countryOf = (code?: string | null) => getCountryCodeInfoByCode(code ?? '') ?? defaultCountryInfo;
