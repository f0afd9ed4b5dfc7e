/*
 * Takes in what is typed into a card form and tells what is still missing or wrong. Each change
 * goes through enter, which gives new entries and leaves the old ones as they were; cardMessages
 * then judges them all. Both rely on card-validator, whose list of brands is adapted once, when
 * this module loads, and so before any call from here.
 */
import cardValidator from 'card-validator';
import { ask, refuse } from './fieldMessage';

const { creditCardType } = cardValidator;
// Discover shares beginnings such as 65 with the RuPay entry added below, so it goes first. The
// list belongs to the library: the change holds for whoever else uses the same copy.
creditCardType.removeCard('discover');
creditCardType.addCard({
  niceType: 'RuPay',
  type: 'rupay',
  patterns: [60, 65, 81, 82, 508],
  gaps: [4, 8, 12],
  lengths: [16],
  code: { name: 'CVV', size: 3 },
});

/** What is typed of a card. It stays in its form. */
export interface CardEntries {
  readonly cardNumber: string;
  readonly nameOnCard: string;
  readonly expiryMonth: string;
  readonly expiryYear: string;
  readonly cvv: string;
}

export const noEntries: CardEntries = { cardNumber: '', nameOnCard: '', expiryMonth: '', expiryYear: '', cvv: '' };

const LONGEST_NUMBER = 19;

const brandNames: Readonly<Record<string, string>> = { 'american-express': 'AMEX' };

/** The brand as its icon is called, once the first digits tell, and how long its code is. */
export function brandOf(cardNumber: string) {
  const { card } = cardValidator.number(cardNumber);
  // While the digits don't point to one brand, no brand is given and the code may have three
  // digits.
  if (!card) return { codeLength: 3 };
  // American Express becomes AMEX with a code of four; a type without an entry in brandNames is
  // put in capitals.
  return { brand: brandNames[card.type] ?? card.type.toUpperCase(), codeLength: card.code.size };
}

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Of a pasted year, only the last two digits count. */
const yearOf = (digits: string) => (digits.length === 4 ? digits.slice(2) : digits.slice(0, 2));

/** Keeps what can be read of a change. */
export function enter(entries: CardEntries, field: keyof CardEntries, text: string): CardEntries {
  const digits = digitsOf(text);
  switch (field) {
    case 'cardNumber':
      return { ...entries, cardNumber: digits.slice(0, LONGEST_NUMBER) };
    case 'nameOnCard':
      // A change without any letter, in whatever script, is ignored and the old name stays. Empty
      // text passes, so that the field can be cleared.
      return text && !/\p{L}/u.test(text) ? entries : { ...entries, nameOnCard: text };
    case 'expiryMonth':
      return { ...entries, expiryMonth: digits.slice(0, 2) };
    case 'expiryYear':
      // '2031' becomes '31', but '203' becomes '20'.
      return { ...entries, expiryYear: yearOf(digits) };
    case 'cvv':
      // The number entered so far sets the limit: a code of four digits is cut to three unless an
      // American Express number is already there.
      return { ...entries, cvv: digits.slice(0, brandOf(entries.cardNumber).codeLength) };
  }
}

function numberMessage({ cardNumber }: CardEntries) {
  if (!cardNumber) return ask('Please Enter Card Number');
  return cardValidator.number(cardNumber).isValid ? undefined : refuse('Invalid Card Number');
}

function expiryMessage({ expiryMonth, expiryYear }: CardEntries) {
  // Comes before the check for missing parts, so a month of 13 is refused at once, without waiting
  // for the year.
  if (expiryMonth && !cardValidator.expirationMonth(expiryMonth).isPotentiallyValid) return refuse('Invalid Expiry');
  if (!expiryMonth || expiryYear.length < 2) return ask('Please Enter Expiry');
  // The two digits are read as a year of this century, '31' as 2031. The library compares the date
  // with today, so a card that has run out is refused too.
  const isValid = cardValidator.expirationDate({ month: expiryMonth, year: `20${expiryYear}` }).isValid;
  return isValid ? undefined : refuse('Invalid Expiry');
}

/** What each field still lacks. */
export const cardMessages = (entries: CardEntries) => ({
  number: numberMessage(entries),
  name: entries.nameOnCard ? undefined : ask('Please Enter Name'),
  expiry: expiryMessage(entries),
  code: entries.cvv ? undefined : ask('Please Enter CVV'),
});
