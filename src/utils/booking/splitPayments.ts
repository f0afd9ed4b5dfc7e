/*
 * Divides a booking's payments by payment code into vouchers, points, cash, gift cards, credit
 * shells and the customer's own money.
 */
import type { BookingPayment } from '#/types/booking';
import { sum } from './charges';
import { ALTERNATIVE_PAYMENT_METHODS } from './feeCodes';

const collected = (payments: readonly BookingPayment[]) => sum(payments.map(({ amounts }) => amounts.collected));

/** What was paid in which way. */
export function splitPayments(payments: readonly BookingPayment[]) {
  // Payments of zero or less are dropped here, but `amountPaidByCustomer` does not pass through
  // this filter.
  const paidWith = (code: string) => payments.filter((payment) => payment.code === code && payment.amounts.amount > 0);
  // Only the first voucher payment is reported, while the other methods add up all of theirs.
  const [voucher] = paidWith('VO');
  const loyaltyPoints = paidWith('TL');

  return {
    voucherApplied: voucher?.amounts.collected ?? 0,
    voucherCurrency: voucher?.amounts.collectedCurrencyCode ?? 'INR',
    loyaltyPointsUsed: collected(loyaltyPoints),
    loyaltyPointsCurrency: loyaltyPoints.at(-1)?.amounts.collectedCurrencyCode ?? 'INR',
    tarlaCashUsed: collected(paidWith('TM')),
    giftCardUsed: collected(paidWith('GC')),
    creditShellUsed: sum(paidWith('CF').map(({ amounts }) => amounts.amount)),
    amountPaidByCustomer: collected(payments.filter(({ code }) => !ALTERNATIVE_PAYMENT_METHODS.includes(code))),
  };
}
