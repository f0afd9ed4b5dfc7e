import { findCountry } from '../countries';
import { defaultCountryInfo as india } from '../defaultCountryInfo';
import { isSameName, readAmount, readCode, readName, readNumber } from '../readEntry';

const numberOf = (code: string) => (typed: string) => readNumber(typed, findCountry(code) ?? india);

it.each([
  [numberOf('IN'), '98765 43210', '9876543210'],
  [numberOf('IN'), '+91 (98765) 43210', '9876543210'],
  [numberOf('IN'), '\u202a+91 98765\u201143210\u202c', '9876543210'],
  [numberOf('IN'), '919876543211', '9876543211'],
  [numberOf('IN'), '00919876543211', '9876543211'],
  [numberOf('IN'), '09876543210', '9876543210'],
  [numberOf('IN'), '9198765432', '9198765432'],
  [numberOf('IN'), '98765432109', '98765432109'],
  [numberOf('IN'), '+971 50 123 45', '+9715012345'],
  [numberOf('IN'), 'a.b-c@example.com ', 'a.b-c@example.com'],
  [numberOf('AE'), '+971 50 123 4567', '501234567'],
  [numberOf('AE'), '971501234567', '501234567'],
  [numberOf('IT'), '3931234567', '3931234567'],

  [readCode, ' 246 810', '246810'],
  [readCode, 'one-way ', 'ONEWAY'],
  [readCode, 'ab/12', 'AB/12'],

  [readName, 'José Muñoz', 'Jose Munoz'],
  [readName, ' Shármä ', 'Sharma'],
  [readName, "O’Neill-D'Souza", 'ONeill DSouza'],
  [readName, 'Łukasz Strauß', 'Lukasz Strauss'],
  [readName, 'R2 प्रिया', 'R2 प्रिया'],

  [readAmount, '2,000', '2000'],
  [readAmount, '1,00,000.50', '100000.50'],
  [readAmount, '0.5', '0.5'],
  [readAmount, '0,500', '0,500'],
])('%p reads "%s" as "%s"', (read, typed, value) => {
  expect(read(typed)).toBe(value);
  expect(read(value)).toBe(value);
});

it.each([
  ['Anne-Marie', 'ANNE MARIE', true],
  ["D'Arcy", 'darcy', true],
  ['St. John', 'St John ', true],
  ['Anne', 'Anna', false],
  ['प्रिया', 'माया', false],
])('%s and %s: the same name? %p', (first, other, isSame) =>
  expect(isSameName({ first, last: 'Rao' }, { first: other, last: 'Rao' })).toBe(isSame),
);
