import type { Booking } from '#/types/booking';
import { sum } from '#/utils/booking/charges';
import { currencySymbol } from '#/utils/currency';
import { PriceRow } from './PriceRow';
import { fareBreakUpTexts } from './texts';

const namesOf = (currencyCode: string): Readonly<Record<string, string>> => ({
  VO: fareBreakUpTexts.voucherApplied,
  TL: 'Paid Using Loyalty Pointss',
  TM: `Paid Using TarlaCash (${currencySymbol(currencyCode)})`,
  GC: 'Paid Using Gift Card',
  CF: 'Credit Shell',
});

type Props = {
  booking: Booking;
  /** Lists the money paid too, so that the rows lead to the amount still to pay. */
  withMoney: boolean;
};

/** What was paid already, by the way of paying. */
export function PaymentRows({ booking: { currencyCode, payments }, withMoney }: Props) {
  const names = namesOf(currencyCode);
  const rows = Object.entries(names).map(([name, title]) => ({
    title,
    paid: payments.filter(({ code }) => code === name),
  }));
  const money = payments.filter(({ code }) => !(code in names));
  if (withMoney) rows.push({ title: fareBreakUpTexts.bookingFlow.paidAmount, paid: money });

  return rows.map(({ title, paid }) => {
    const value = -sum(paid.map(({ amounts }) => amounts.amount));
    return value !== 0 && <PriceRow key={title} title={title} value={value} currencyCode={currencyCode} />;
  });
}
