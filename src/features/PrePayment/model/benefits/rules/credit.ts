import type { Booking } from '#/types/booking';
import type { CreditBalance } from '#/types/payment';
import { roundToCents } from '#/utils/booking/charges';
import * as messages from './benefitMessages';

/** What is left of a credit, in the booking's currency. */
export const creditLeft = ({ amount, currencyConversionData }: CreditBalance) =>
  roundToCents(amount * currencyConversionData.exchangeRate);

/** Why an amount can't be entered. */
export function creditRefusal(entry: string, { breakdown }: Booking, balance: CreditBalance) {
  const credit = creditLeft(balance);
  const due = breakdown.balanceDue;
  const amount = Number(entry);
  if (!(amount > 0)) return messages.invalidCreditAmount;
  if (amount > credit && credit <= due) return messages.moreThanCredit(credit);
  return amount > due ? messages.moreCreditThanDue(due) : undefined;
}
