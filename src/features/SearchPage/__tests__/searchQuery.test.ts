/*
 * Pins how a search is written into an address and read back from one. The writing cases lay a few
 * changed fields over one base search and compare the whole string, so the order of the parameters
 * counts as well as their values. The reading cases cover three outcomes: an address that comes
 * back unchanged, one whose gaps are filled, and one that gives no search.
 */
import type { SearchParams } from '#/types/search';
import { makeSearchParams } from '#/utils/searchQuery';
import { readSearch } from '../model/searchFromUrl';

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
/**
 * Its own currency is written only because that case also clears the currency of the search; with
 * neither, the address falls back to INR.
 */
const abroad = { stationCode: 'DXB', fullName: 'Dubai', currencyCode: 'AED' };

const start = 'from=DEL&to=BOM&tripType=1&departure=2024-05-01&adult=1&child=0&srCitizen=0&infant=0';
const startOfRoundTrip = start.replace('tripType=1', 'tripType=2');

describe('the address of a search', () => {
  it.each<[string, Partial<SearchParams>, string]>([
    ['a one-way trip', {}, `${start}&currency=INR&redirectTo=/`],
    ['a return date that a one-way trip keeps', { ...roundTrip, tripType: '1' }, `${start}&currency=INR&redirectTo=/`],
    ['a round trip', roundTrip, `${startOfRoundTrip}&return=2024-05-08&currency=INR&redirectTo=/`],
    ['a special fare', { specialCategory: 'STUDIS' }, `${start}&currency=INR&specialCategory=STUDIS&redirectTo=/`],
    [
      'a change of flight',
      { flow: 'rebook', specialCategory: 'SSTZ', redirectTo: '' },
      `${start}&flow=rebook&currency=INR&category=0&currency=INR&specialCategory=SSTZ`,
    ],
    [
      'the currency of the first station',
      { origin: abroad, currency: undefined, specialCategory: 'F' },
      `${start.replace('DEL', 'DXB')}&currency=AED&specialCategory=F&redirectTo=/`,
    ],
    ['no currency at all', { currency: undefined }, `${start}&currency=INR&redirectTo=/`],
  ])('writes %s', (_, fields, query) => {
    expect(makeSearchParams({ ...search, ...fields })).toBe(query);
  });

  // The booking reference and the last name are joined by an underscore, not an ampersand, so the
  // way back stays a single parameter at the end of the address.
  it('leads back to the booking whose flight is changed', () => {
    const query = makeSearchParams({ ...search, flow: 'rebook' }, { pnr: 'ABC123', lastName: 'Rao' });
    expect(query).toMatch(/&redirectTo=\/trips\/details\/modify\?pnr=ABC123_last=Rao$/);
  });

  // These must survive reading and writing to the letter, and isChanged must stay false, which
  // says that nothing had to be filled in. The last one shows that two children without an adult
  // are kept as they are under that special category.
  it.each([
    `${start}&currency=INR&redirectTo=/`,
    `${startOfRoundTrip}&return=2024-05-08&currency=AED&specialCategory=F&redirectTo=/`,
    `${start}&flow=rebook&currency=INR&category=1&currency=INR&redirectTo=/trips/details/modify?pnr=ABC123_last=Rao`,
    `${start.replace('adult=1&child=0', 'adult=0&child=2')}&currency=INR&specialCategory=UNMR`,
  ])('gives the search that it was written from: %s', (query) => {
    const read = readSearch(`?${query}`);
    expect(read?.isChanged).toBe(false);
    expect(read && makeSearchParams(read)).toBe(query);
  });

  // The departure in the complete address is this same day, already past its morning, and it still
  // counts as usable.
  const now = new Date(2024, 4, 1, 15);
  const complete = `${start}&currency=INR`;

  // A missing or unreadable departure becomes a week from now, 8 May. A round trip without a
  // return gets one on 8 May, a week after its departure, while a one-way trip loses the return
  // that it names. Passenger counts that are no number or absurdly large fall back to one adult.
  it.each([
    ['from=DEL&to=BOM', '2024-05-08', ''],
    [complete.replace('tripType=1', 'tripType=3'), '2024-05-01', ''],
    [`${complete}&return=2024-05-09`, '2024-05-01', ''],
    [complete.replace('tripType=1', 'tripType=2'), '2024-05-01', '2024-05-08'],
    [complete.replace('2024-05-01', 'soon'), '2024-05-08', ''],
    [complete.replace('adult=1', 'adult=some'), '2024-05-01', ''],
    [complete.replace('adult=1', 'adult=1000000000'), '2024-05-01', ''],
  ])('is completed where it lacks something: %s', (query, onWardDateString, returnDateString) => {
    const pax = { adult: 1, child: 0, infant: 0, srCitizen: 0 };
    expect(readSearch(query, now)).toMatchObject({ isChanged: true, onWardDateString, returnDateString, pax });
  });

  // An empty code and the literal text "null" count as no station, just like a parameter that is
  // absent.
  it.each(['to=BOM', 'from=DEL&to=', 'from=null&to=BOM'])('names no search without both stations: %s', (query) => {
    expect(readSearch(query)).toBeUndefined();
  });
});
