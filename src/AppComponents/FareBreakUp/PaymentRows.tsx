import type { Booking } from '#/types/booking';
import { sum } from '#/utils/booking/charges';
import { currencySymbol } from '#/utils/currency';
import { PriceRow } from './PriceRow';
import { fareBreakUpTexts } from './texts';

export const paymentNames = (currencyCode: string) => ({
  VO: fareBreakUpTexts.voucherApplied,
  TL: 'Paid Using Loyalty Points',
  TM: `Paid Using TarlaCash (${currencySymbol(currencyCode)})`,
  GC: 'Paid Using Gift Card',
  CF: 'Credit Shell',
});

/** What was paid already, by the way of paying: so the rows lead to what is still to pay. */
export function PaymentRows({ booking: { currencyCode, payments } }: { booking: Booking }) {
  const names = paymentNames(currencyCode);
  const rows = [
    ...Object.entries(names).map(([name, title]) => ({ title, paid: payments.filter(({ code }) => code === name) })),
    { title: fareBreakUpTexts.bookingFlow.paidAmount, paid: payments.filter(({ code }) => !(code in names)) },
  ];
  return rows.map(({ title, paid }) => {
    const value = -sum(paid.map(({ amounts }) => amounts.amount));
    return value !== 0 && <PriceRow key={title} title={title} value={value} currencyCode={currencyCode} />;
  });
}
