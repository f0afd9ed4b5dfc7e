/*
 * Adds up a booking's payments by their code and draws a row for each sum that isn't zero, with
 * all remaining codes gathered in one row for money.
 */
import type { Booking } from '#/types/booking';
import { sum } from '#/utils/booking/charges';
import { currencySymbol } from '#/utils/currency';
import { PriceRow } from './PriceRow';
import { fareBreakUpTexts } from './texts';

/**
 * The keys are matched against the codes of payments, and their order is that of the rows. A code
 * added here gets its own row and leaves the money row.
 */
export const paymentNames = (currencyCode: string) => ({
  VO: fareBreakUpTexts.voucherApplied,
  TL: 'Paid Using Loyalty Points',
  TM: `Paid Using TarlaCash (${currencySymbol(currencyCode)})`,
  GC: 'Paid Using Gift Card',
  CF: 'Credit Shell',
});

/** What was paid already, by the way of paying: so the rows lead to what is still to pay. Refunds come as money. */
export function PaymentRows({ booking: { currencyCode, payments } }: { booking: Booking }) {
  const names = paymentNames(currencyCode);
  const { paidAmount, refundedAmount } = fareBreakUpTexts.bookingFlow;
  const paidWith = (isMeant: (code: string) => boolean) =>
    sum(payments.filter(({ code }) => isMeant(code)).map(({ amounts }) => amounts.amount));
  // With 500 paid and 700 refunded this is -200: the title becomes that of a refund, and the
  // negated value below shows a plain 200. A payment of 500 shows as -500.
  const money = paidWith((code) => !(code in names));
  const rows = [
    ...Object.entries(names).map(([name, title]) => ({ title, paid: paidWith((code) => code === name) })),
    { title: money < 0 ? refundedAmount : paidAmount, paid: money },
  ];
  return rows.map(
    ({ title, paid }) => paid !== 0 && <PriceRow key={title} title={title} value={-paid} currencyCode={currencyCode} />,
  );
}
