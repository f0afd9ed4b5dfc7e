import type { Booking } from '#/types/booking';
import { dummyPaxDetailsHWSF, isHOSFAvailable, isHWSFAvailable } from '#/utils/booking/classification';

const ADDONS = '/trips/details/addons';

/** The step where a traveller can pay what is due, with the way back from there. A fare held without names needs them first. */
export function nextPayment(booking: Booking, tripAddress: string) {
  if (dummyPaxDetailsHWSF(booking)) return { to: '/booking', state: { tripDetailsFlow: true } };
  if (isHWSFAvailable(booking.passengers) || isHOSFAvailable(booking.passengers))
    return { to: ADDONS, state: { tripDetailsFlow: true, redirectTo: tripAddress } };
  return { to: '/booking/prepayment', state: { tripDetailsFlow: true, backUrl: tripAddress } };
}
