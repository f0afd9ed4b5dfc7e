/*
 * Checks which typed text is taken into an entry, and when a number counts as complete.
 */
import { isInvoiceEntered, isPnrEntered, typeInvoiceEntry } from '../gstInvoices';

const NOTHING = { pnr: '', invoice: '' };

// Each case starts from the empty entry, so a refusal gives NOTHING. "12345/01234/" fails on its
// second slash.
test.each([
  ['pnr', 'AB12CD', { pnr: 'AB12CD', invoice: '' }],
  ['pnr', 'AB#', NOTHING],
  ['invoice', '12345/0123456789', { pnr: '', invoice: '12345/0123456789' }],
  ['invoice', '12345/01234/', NOTHING],
  ['invoice', '12A', NOTHING],
] as const)('typed as %s, "%s" is taken or refused whole', (field, text, expected) => {
  expect(typeInvoiceEntry(NOTHING, field, text)).toEqual(expected);
});

test('only one of the fields is filled, and only a whole number is looked up', () => {
  const pnr = typeInvoiceEntry({ pnr: '', invoice: '123' }, 'pnr', 'AB 123');
  expect(pnr).toEqual({ pnr: 'AB 123', invoice: '' });
  expect(isPnrEntered(pnr)).toBe(false);
  // This is 15 characters with the slash, one short of the 16 needed.
  expect(isInvoiceEntered({ pnr: '', invoice: '12345/012345678' })).toBe(false);
});
