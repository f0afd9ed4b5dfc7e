/*
 * Renders the rows that close the price sheet of a changed trip: the new total, the earlier
 * payment as a deduction, and the rest to pay. The first and the last come from getFareBreakUp
 * with the choices counted in.
 */
import { showTotal } from '#/shared/FareBreakUp/amounts';
import { PayableAmount } from '#/shared/FareBreakUp/PayableAmount';
import { Row } from '#/shared/FareBreakUp/PriceRow';
import { fareBreakUpTexts } from '#/shared/FareBreakUp/texts';
import type { Booking } from '#/types/booking';
import type { SplitChoices } from '#/utils/booking/splitData';
import { getFareBreakUp } from '#/utils/fareBreakUp';

type Props = { booking: Booking; choices?: SplitChoices; convertedInrAmount?: number };

/** What a changed trip costs, what was paid for it before, and what is left to pay. */
export function ModificationFigures({ booking, choices, convertedInrAmount }: Props) {
  const { currencyCode, breakdown } = booking;
  const { totalAmount, amountToPay } = getFareBreakUp(booking, choices);
  // Derived from the booking alone, so choices can't alter it: a total of 8000 with 1500 still due
  // means 6500 was paid, shown as "- " and that sum.
  const initialAmount = breakdown.totalAmount - breakdown.balanceDue;
  return (
    <>
      <Row title={fareBreakUpTexts.totalFareLabel} text={showTotal(currencyCode, totalAmount)} />
      <Row title={fareBreakUpTexts.initialAmountPaidLabel} text={`- ${showTotal(currencyCode, initialAmount)}`} />
      <PayableAmount
        booking={booking}
        amountToPay={amountToPay}
        isHoldFee={false}
        convertedInrAmount={convertedInrAmount}
      />
    </>
  );
}
