import type { Booking } from '#/types/booking';
import { dummyPaxDetailsHWSF, isHOSFAvailable, isHWSFAvailable } from '#/utils/booking/fareHold';

/** A page that sells something to a trip, with what it is told of the flow. */
export interface SaleStep {
  readonly to: string;
  readonly state?: { readonly tripDetailsFlow: true; readonly redirectTo?: string; readonly backUrl?: string };
}

/** A fare that is held without names needs them first. */
export const addonsStep = (booking: Booking, tripAddress: string): SaleStep =>
  dummyPaxDetailsHWSF(booking)
    ? { to: '/booking' }
    : { to: '/trips/details/addons', state: { tripDetailsFlow: true, redirectTo: tripAddress } };

/** Where a traveller pays what is due. For a fare that is held, the add-ons come first. */
export const paymentStep = (booking: Booking, tripAddress: string): SaleStep =>
  isHWSFAvailable(booking.passengers) || isHOSFAvailable(booking.passengers)
    ? addonsStep(booking, tripAddress)
    : { to: '/booking/prepayment', state: { tripDetailsFlow: true, backUrl: tripAddress } };
