import type { CountryInfo } from '#/types/country';

/** Enough of it to be recognised by its owner. */
export const maskNumber = (number: string) => number.replace(/.(?=.{4})/g, 'X');

/** No longer than numbers are. The field itself sets no limit: it would cut a number that is pasted with its country. */
export const cutNumber = (number: string, { name }: CountryInfo) => number.slice(0, name === 'India' ? 10 : 13);
