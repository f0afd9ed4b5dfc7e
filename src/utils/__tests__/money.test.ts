import { convertDecimal, currencySymbol, priceText } from '#/utils/currency';
import { stringFormatting } from '#/utils/stringFormatting';

test.each([
  [1234567.891, '1,234,567.89'],
  [4999.999, '4,999.99'],
  [3 * 120.1, '360.3'],
  [0.1 + 0.2 - 0.3, '0'],
  [-1234.5, '-1,234.5'],
  [999, '999'],
  ['1234.5', '1,234.5'],
  ['1234.', '1,234.'],
  [0, 0],
  ['', ''],
])('shows the amount %p as %p', (amount, text) => {
  expect(stringFormatting.getCurrencyFormatting(amount)).toBe(text);
});

test.each([
  ['INR', '1,234,567.6', '1,234,568'],
  ['₹', '1,234.4', '1,234'],
  ['INR', '1234.5', '1234.5'],
  ['INR', 1234.567, 1234.567],
  ['USD', '1,234.5', '1,234.50'],
  ['USD', '1234.5', '1234.50'],
  ['USD', 1234.5, '1234.50'],
  ['USD', null, undefined],
])('gives %s %p the decimals of its currency: %p', (currency, amount, shown) => {
  expect(convertDecimal(currency, amount)).toBe(shown);
});

test('names a currency by its symbol, or by its code where it has none', () => {
  expect([currencySymbol('HKD'), currencySymbol('SEK'), currencySymbol()]).toEqual(['$', 'SEK', '₹']);
});

test('writes a price with both decimals or with none', () => {
  expect([priceText('INR', 2250), priceText('AED', 355.6), priceText('AED', undefined)]).toEqual([
    '₹ 2,250',
    'AED 355.60',
    'AED --',
  ]);
});
