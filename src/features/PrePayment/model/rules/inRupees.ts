import type { Booking } from '#/types/booking';
import { roundToCents } from '#/utils/booking/charges';
import type { PrePaymentState } from '../types';
import { orderCurrency } from './orderRequest';

/** Whether the bank takes rupees for a booking in another currency. */
export const isPaidInRupees = (booking: Booking, unsupportedCurrency?: readonly string[]) =>
  booking.currencyCode !== 'INR' && orderCurrency(booking, unsupportedCurrency) === 'INR';

/** What is due in rupees; unknown until the order, whose own amount may be an earlier one, has brought the rate. */
export function inRupees(
  { breakdown }: Booking,
  fee: number | undefined,
  { exchangeRate }: PrePaymentState['currencyConversionData'],
) {
  if (breakdown.balanceDue <= 0 || !exchangeRate) return undefined;
  return roundToCents((breakdown.balanceDue + (fee ?? 0)) / exchangeRate);
}
