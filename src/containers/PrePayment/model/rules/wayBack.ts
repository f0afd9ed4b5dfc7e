import { isFareLockBooking } from '#/utils/booking/classification';
import type { Sale } from '../types';
import type { PageState } from './paymentFlow';

/** The step before the payment, by the road that led to it. */
export function wayBack({ booking, flow }: Sale, { backUrl, tripDetailsFlow }: PageState) {
  if (backUrl) return backUrl;
  if (flow.checkin.isCheckinFlow) return '/checkin/addons';
  if (tripDetailsFlow) return '/trips/details/addons';
  return isFareLockBooking(booking) ? '/booking' : '/booking/addons';
}
