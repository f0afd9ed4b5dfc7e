/*
 * Lists what a booking costs: a total from getFareBreakUp first, then either the paid and due sums
 * of a fare-lock booking or, for other bookings, the rows of PaymentRows.
 */
import { showTotal } from '#/shared/FareBreakUp/amounts';
import { PaymentRows } from '#/shared/FareBreakUp/PaymentRows';
import { Row } from '#/shared/FareBreakUp/PriceRow';
import { Total } from '#/shared/FareBreakUp/Total';
import { fareBreakUpTexts } from '#/shared/FareBreakUp/texts';
import type { Booking } from '#/types/booking';
import { isFareLockBookingOnly } from '#/utils/booking/fareHold';
import { getFareBreakUp } from '#/utils/fareBreakUp';

/** What the booking costs and how it was paid; of a held fare, what is left to pay. */
export function ConfirmationFigures({ booking }: { booking: Booking }) {
  const { currencyCode, breakdown } = booking;
  const { totalFareLabel, amountPaidLabel, amountDueTitle } = fareBreakUpTexts;
  // The paid sum is derived, not read from a field: a breakdown total of 5000 with 4500 still due
  // shows 500 as paid and 4500 as due.
  return (
    <>
      <Total title={totalFareLabel} text={showTotal(currencyCode, getFareBreakUp(booking).totalAmount)} />
      {isFareLockBookingOnly(booking) ? (
        <>
          <Row title={amountPaidLabel} text={showTotal(currencyCode, breakdown.totalAmount - breakdown.balanceDue)} />
          <Total isDue title={amountDueTitle} text={showTotal(currencyCode, breakdown.balanceDue)} />
        </>
      ) : (
        <PaymentRows booking={booking} />
      )}
    </>
  );
}
