/*
 * Converts rupees to other currencies and adds or splits amounts, rounded to cents at each step.
 */
import { roundToCents } from '#/utils/booking/charges';
import { rupeesFor } from '../data/exchangeRates';
import { Refusal } from '../refusal';

export function rateOf(currency: string) {
  const rupees = rupeesFor[currency];
  if (!rupees) throw new Refusal(400, `No exchange rate for ${currency}`);
  return rupees;
}

export const fromRupees = (amount: number, currency: string) => roundToCents(amount / rateOf(currency));

export const sum = (amounts: readonly number[]) => roundToCents(amounts.reduce((total, amount) => total + amount, 0));

/** What is left over by rounding goes to one or the other. */
export function evenShares(total: number, count: number) {
  // Shares are differences of rounded running totals, so they add up to the whole: 100 among 3 has
  // totals 33.33, 66.67 and 100, which gives 33.33, 33.34 and 33.33.
  const upTo = (shares: number) => roundToCents((total * shares) / count);
  return Array.from({ length: count }, (_, index) => sum([upTo(index + 1), -upTo(index)]));
}
