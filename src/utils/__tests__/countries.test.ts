import { getCountryCodeInfo, getCountryCodeInfoByCode } from '#/utils/countries';
import { countryCodes } from '#/utils/countryCodes';

test.each([
  ['IN', 'IN'],
  ['+91', 'IN'],
  ['+1', 'US'],
  ['+44', 'GB'],
  ['+61', 'AU'],
  ['+000', undefined],
])('finds the country of %s', (code, country) => {
  expect(getCountryCodeInfoByCode(code)?.code).toBe(country);
});

test('the country table is sorted for its letter headings, names each country once and has real dialling codes', () => {
  const names = countryCodes.map(({ name }) => name);
  expect(names).toEqual([...names].sort((one, other) => one.localeCompare(other, 'en')));
  expect(new Set(countryCodes.map(({ code }) => code)).size).toBe(countryCodes.length);
  expect(countryCodes.filter(({ dial_code }) => !/^\+[1-9]\d{0,3}$/.test(dial_code))).toEqual([]);
  expect(getCountryCodeInfo('+91')?.regex).toBeDefined();
});
