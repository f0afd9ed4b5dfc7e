/*
 * Pins down the rules for the number of travellers: the range open to each type, the types that a
 * special fare locks, the label, and how the counts change when a special fare is tapped. These
 * are plain functions of counts and a category, so tables of numbers suffice and no store is
 * started.
 */
import type { PaxCounts } from '#/types/search';
import { getPaxTypeCountLabel, isPaxTypeLocked, type PaxType, passengerRows } from '../model/rules/passengers';
import { tapSpecialCat } from '../model/rules/specialFares';

/**
 * The counts stand in this order throughout the tables, with senior citizens before children.
 */
type Counts = [adult: number, srCitizen: number, child: number, infant: number];

const pax = ([adult, srCitizen, child, infant]: Counts): PaxCounts => ({ adult, srCitizen, child, infant });
const types: readonly PaxType[] = ['adult', 'srCitizen', 'child', 'infant'];

// Adults, senior citizens and children share nine places, and infants do not count: with 5 adults
// and 4 children the adults stop at 5, although 2 infants travel too. Infants are limited by the
// adults and senior citizens, one for each, and by four in total. The last grown-up cannot be
// removed.
it.each<[Counts, string[]]>([
  [
    [1, 0, 0, 0],
    ['1-9', '0-8', '0-4', '0-1'],
  ],
  [
    [0, 1, 0, 0],
    ['0-8', '1-9', '0-4', '0-1'],
  ],
  [
    [5, 0, 4, 2],
    ['1-5', '0-0', '0-4', '0-4'],
  ],
  [
    [9, 0, 0, 0],
    ['1-9', '0-0', '0-0', '0-4'],
  ],
])('allows beside %p of each type %p', (counts, ranges) => {
  const rows = passengerRows(pax(counts));
  expect(rows.map((row) => `${row.enabledLowerLimit}-${row.enabledUpperLimit}`)).toEqual(ranges);
});

it.each<[string, PaxType[]]>([
  ['', []],
  ['F', ['srCitizen']],
  ['SNTZ', ['srCitizen', 'child']],
  ['STUDIS', ['srCitizen', 'child', 'infant']],
  ['UNMR', ['adult', 'srCitizen', 'infant']],
])('the special fare %p leaves out %p', (category, locked) => {
  // The filter keeps the order of types, so the expected lists must follow it.
  expect(types.filter((type) => isPaxTypeLocked(type, category))).toEqual(locked);
});

// A type with a count of zero is left out, and Sr. Citizen has no plural.
it.each<[Counts, string]>([
  [[2, 1, 1, 2], '2 Adults, 1 Sr. Citizen, 1 Child, 2 Infants'],
  [[0, 2, 3, 0], '2 Sr. Citizen, 3 Children'],
  [[1, 0, 0, 1], '1 Adult, 1 Infant'],
])('names %p as %p', (counts, label) => {
  expect(getPaxTypeCountLabel(pax(counts))).toBe(label);
});

describe('a tap on a special fare', () => {
  // Types that the fare excludes drop to zero, and an adult steps in when nobody would be left.
  // Infants are then cut to the grown-ups who remain: [1, 1, 0, 2] loses its senior citizen and so
  // keeps one infant.
  it.each<[string, string, Counts, Counts]>([
    ['', 'SNTZ', [2, 1, 1, 3], [2, 1, 0, 3]],
    ['', 'SNTZ', [0, 9, 0, 0], [0, 9, 0, 0]],
    ['', 'STUDIS', [0, 2, 0, 1], [1, 0, 0, 0]],
    ['', 'UNMR', [2, 0, 0, 1], [0, 0, 1, 0]],
    ['', 'F', [1, 0, 2, 0], [1, 0, 0, 0]],
    ['UNMR', 'DFNSDISC', [0, 0, 2, 0], [1, 0, 0, 0]],
    ['', 'DFNSDISC', [1, 1, 0, 2], [1, 0, 0, 1]],
  ])('from %p to %p turns %p into %p', (specialCategory, category, before, after) => {
    expect(tapSpecialCat({ specialCategory, pax: pax(before) }, category)).toEqual({
      specialCategory: category,
      pax: pax(after),
    });
  });

  // A tap on the fare that is already chosen clears it. Children who travelled alone give way to
  // one adult.
  it.each<[string, Counts, Counts]>([
    ['UNMR', [0, 0, 2, 0], [1, 0, 0, 0]],
    ['F', [2, 0, 0, 1], [2, 0, 0, 1]],
  ])('takes %p back and turns %p into %p', (category, before, after) => {
    expect(tapSpecialCat({ specialCategory: category, pax: pax(before) }, category)).toEqual({
      specialCategory: '',
      pax: pax(after),
    });
  });

  // Without the third argument the same tap sets the children to zero, as the table above shows.
  it('keeps the children where the results page asks for it', () => {
    const search = { specialCategory: '', pax: pax([1, 0, 2, 0]) };
    expect(tapSpecialCat(search, 'F', true).pax.child).toBe(2);
  });
});
