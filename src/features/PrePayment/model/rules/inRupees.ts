import type { Booking } from '#/types/booking';
import { roundToCents } from '#/utils/booking/charges';
import type { PrePaymentState } from '../types';

/**
 * What is due in rupees, for bookings in another currency; unknown until the order has brought the exchange rate. The
 * order's own amount may be that of an earlier press of Pay.
 */
export function inRupees(
  { breakdown, currencyCode }: Booking,
  fee: number | undefined,
  { exchangeRate }: PrePaymentState['currencyConversionData'],
) {
  if (currencyCode === 'INR' || breakdown.balanceDue <= 0 || !exchangeRate) return undefined;
  return roundToCents((breakdown.balanceDue + (fee ?? 0)) / exchangeRate);
}
