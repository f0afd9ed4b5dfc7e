/*
 * Draws a price row for each entry of the break-up's `bookingRows`, or nothing while the booking's
 * prices are hidden.
 */
import type { Booking } from '#/types/booking';
import type { FareBreakUpData } from '#/utils/fareBreakUp';
import { PriceRow } from './PriceRow';
import { useIsPriceHidden } from './useIsPriceHidden';

type Props = { booking: Booking; breakUp: Pick<FareBreakUpData, 'bookingRows'> };

/** What a booking costs beside its flights. */
export function BookingRows({ booking, breakUp }: Props) {
  if (useIsPriceHidden(booking)) return null;
  // Values keep their sign, so a negative one is drawn as a deduction.
  return breakUp.bookingRows.map(({ id, title, value }) => (
    <PriceRow key={id} title={title} value={value} currencyCode={booking.currencyCode} />
  ));
}
