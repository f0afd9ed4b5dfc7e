/*
 * Checks which stations a typed text finds, grouped by region, and when that text is enough to
 * tell which one is meant. Both tests share one small set of stations, grouped by
 * filterStationsForWeb.
 */
import type { StationRecord } from '#/types/station';
import { filterStationsForWeb } from '#/utils/filterStationsForWeb';
import { filterRegions, findMeant } from '../filterRegions';

const india = { countryCode: 'IN', country: 'India' };
const emirates = { countryCode: 'AE', country: 'United Arab Emirates' };
const station = (stationCode: string, fullName: string, locationDetails = india, aliasStations?: string) =>
  ({ stationCode, fullName, locationDetails, aliasStations }) satisfies StationRecord;

const regions = filterStationsForWeb([
  station('COK', 'Kochi'),
  station('CCU', 'Kolkata'),
  station('CCJ', 'Kozhikode'),
  station('IXB', 'Bagdogra', india, 'Siliguri, Darjeeling'),
  station('DXB', 'Dubai', emirates),
  station('RKT', 'Ras Al-Khaimah', emirates),
]);

// Former names count, so "cal" finds both Kolkata and Kozhikode, and one hit abroad brings in its
// whole country: "dubai" also gives RKT. The order of the codes within a region is checked, that
// of the regions isn't.
test.each([
  ['', { India: ['COK', 'CCU', 'CCJ', 'IXB'], International: ['DXB', 'RKT'] }],
  ['coch', { India: ['COK'] }],
  ['cochin airport', {}],
  ['Calcutta', { India: ['CCU'] }],
  ['cal', { India: ['CCU', 'CCJ'] }],
  ['darjeeling', { India: ['IXB'] }],
  ['dubai', { International: ['DXB', 'RKT'] }],
  ['khaimah', { International: ['DXB', 'RKT'] }],
  ['emirates', { International: ['DXB', 'RKT'] }],
  ['india', { India: ['COK', 'CCU', 'CCJ', 'IXB'] }],
  ['atlantis', {}],
])('"%s" finds its stations by region', (text, expected) => {
  const found = filterRegions(regions, text);
  const codes = found.map(({ label, content }) => [label, content.map(({ stationCode }) => stationCode)]);
  expect(Object.fromEntries(codes)).toEqual(expected);
});

// "kozhi" leaves only CCJ, while "ko" fits several stations and is the full name of none.
test('only a name that leaves one station says which is meant', () => {
  expect(findMeant(filterRegions(regions, 'kozhi'), 'kozhi')?.stationCode).toBe('CCJ');
  expect(findMeant(filterRegions(regions, 'ko'), 'ko')).toBeUndefined();
  expect(findMeant(filterRegions(regions, 'atlantis'), 'atlantis')).toBeUndefined();
});
