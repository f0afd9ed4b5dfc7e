import { isOnHold } from '#/utils/booking/fareHold';
import type { AddonsFlow, LoadedAddons } from '../types';

/** The booking is made and paid; what is added now comes on top. */
export const isAfterSale = ({ flow }: AddonsFlow) => flow === 'webCheckInFlow' || flow === 'tripDetailsFlow';

/** Until a held fare is paid, what it includes is still to be chosen. */
export const isFarePaid = ({ currentBooking }: LoadedAddons, addonsFlow: AddonsFlow) =>
  isAfterSale(addonsFlow) && !isOnHold(currentBooking);
