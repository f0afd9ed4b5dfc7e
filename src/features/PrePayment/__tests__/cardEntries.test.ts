import { type CardEntries, cardMessages, enter, noEntries } from '../model/rules/cardEntries';

const typed = (entries: Partial<CardEntries>) =>
  Object.entries(entries).reduce<CardEntries>(
    (card, [field, text]) => enter(card, field as keyof CardEntries, text),
    noEntries,
  );

it.each<[string, Partial<CardEntries>, Partial<CardEntries>]>([
  ['a number with blanks', { cardNumber: '4111 1111 1111 1111' }, { cardNumber: '4111111111111111' }],
  ['a pasted year', { expiryYear: '2031' }, { expiryYear: '31' }],
  ['a name without letters', { nameOnCard: '1234' }, { nameOnCard: '' }],
  ['a code of three digits', { cardNumber: '4111', cvv: '12345' }, { cvv: '123' }],
  ['a code of four digits', { cardNumber: '3782', cvv: '12345' }, { cvv: '1234' }],
])('keeps what can be read of %s', (_, entries, kept) => {
  expect(typed(entries)).toMatchObject(kept);
});

it.each([
  ['', '', 'Please Enter Expiry'],
  ['12', '', 'Please Enter Expiry'],
  ['13', '', 'Invalid Expiry'],
  ['01', '20', 'Invalid Expiry'],
  ['12', '40', undefined],
])('judges the expiry %s/%s as a whole', (expiryMonth, expiryYear, text) => {
  expect(cardMessages(typed({ expiryMonth, expiryYear })).expiry?.text).toBe(text);
});
