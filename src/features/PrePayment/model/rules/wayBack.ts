import type { PaymentOrigin } from '#/types/storage';
import { skipsAddons } from '#/utils/booking/fareHold';
import type { Sale } from '../types';

/** The step before the payment, by the flow that led to it. */
export function wayBack({ booking, flow }: Sale, { backUrl, tripDetailsFlow }: PaymentOrigin) {
  if (backUrl) return backUrl;
  if (flow.checkin.isCheckinFlow) return '/checkin/addons';
  if (tripDetailsFlow) return '/trips/details/addons';
  return skipsAddons(booking) ? '/booking' : '/booking/addons';
}
