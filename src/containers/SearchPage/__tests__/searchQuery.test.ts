/*
 * Compares what makeSearchParams writes with whole query strings, so the order and repetition of
 * parameters count as much as their values. Each row lays a few fields over one base search, a
 * one-way trip for one adult, and gives the full text expected.
 */
import type { SearchParams } from '#/types/search';
import { makeSearchParams } from '../model/searchQuery';

/**
 * Months count from 0 in the Date constructor, so new Date(2024, 4, 1) is the first of May and
 * appears as 2024-05-01.
 */
const search: SearchParams = {
  origin: { stationCode: 'DEL', fullName: 'Delhi' },
  destination: { stationCode: 'BOM', fullName: 'Mumbai' },
  onWardDate: new Date(2024, 4, 1),
  returnDate: '',
  pax: { adult: 1, child: 0, infant: 0, srCitizen: 0 },
  tripType: '1',
  redirectTo: '/',
  isChanged: false,
  flow: '',
  category: '',
  highlightedDateType: 'app/App/ONWARD_JOURNEY',
  specialCategory: '',
  currency: 'INR',
};
const roundTrip: Partial<SearchParams> = { tripType: '2', returnDate: new Date(2024, 4, 8) };
const abroad = { stationCode: 'DXB', fullName: 'Dubai', currency: 'AED' };

/**
 * Each expected text begins with this part; rows with another trip type or station replace just
 * that piece of it.
 */
const start = 'from=DEL&to=BOM&tripType=1&departure=2024-05-01&adult=1&child=0&srCitizen=0&infant=0';

it.each<[string, Partial<SearchParams>, string]>([
  ['a one-way trip', {}, `${start}&currency=INR&redirectTo=/`],
  ['a return date that a one-way trip keeps', { ...roundTrip, tripType: '1' }, `${start}&currency=INR&redirectTo=/`],
  [
    'a round trip',
    roundTrip,
    `${start.replace('tripType=1', 'tripType=2')}&return=2024-05-08&currency=INR&redirectTo=/`,
  ],
  ['a special fare', { specialCategory: 'STUDIS' }, `${start}&currency=INR&specialCategory=STUDIS&redirectTo=/`],
  [
    'a change of flight',
    { flow: 'rebook', specialCategory: 'SSTZ', redirectTo: '' },
    `${start}&flow=rebook&currency=INR&category=0&currency=INR&specialCategory=SSTZ`,
  ],
  [
    'the currency of the first station',
    { origin: abroad, currency: undefined },
    `${start.replace('DEL', 'DXB')}&currency=AED&redirectTo=/`,
  ],
  ['no currency at all', { currency: undefined }, `${start}&currency=INR&redirectTo=/`],
])('writes %s', (_, fields, query) => {
  // A field given as undefined still overrides the base in a spread. That is how the last rows get
  // past the base's INR, to the AED of the first station or to the default.
  expect(makeSearchParams({ ...search, ...fields })).toBe(query);
});
