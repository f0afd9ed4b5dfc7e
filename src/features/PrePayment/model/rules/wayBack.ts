import type { PaymentOrigin } from '#/types/storage';
import { isFareLockBooking } from '#/utils/booking/fareHold';
import type { Sale } from '../types';

/** The step before the payment, by the flow that led to it. */
export function wayBack({ booking, flow }: Sale, { backUrl, tripDetailsFlow }: PaymentOrigin) {
  if (backUrl) return backUrl;
  if (flow.checkin.isCheckinFlow) return '/checkin/addons';
  if (tripDetailsFlow) return '/trips/details/addons';
  return isFareLockBooking(booking) ? '/booking' : '/booking/addons';
}
