import type { Booking } from '#/types/booking';
import { isHeldWithoutNames } from '#/utils/booking/fareHold';
import { hasMessages } from '#/utils/formMessages';
import type { Entries, KeptEntries } from '../types';
import { checkTraveller } from './checkTraveller';
import { checkInfant } from './infantForms';
import { areInfantsSaved, isTravellerSaved } from './keptEntries';
import { travellerForm } from './travellerForm';
import { isPassengerFilled } from './travellers';

/** Who can be saved on a new booking as they were on the last one, without another look at their form. */
export function knownTravellers(booking: Booking, { travellerEntries }: Entries, kept: KeptEntries) {
  if (isHeldWithoutNames(booking)) return [];
  return Object.values(booking.passengers).flatMap((passenger) => {
    const { passengerKey } = passenger;
    const form = { ...travellerForm(passenger), ...travellerEntries[passengerKey] };
    const isReady =
      !isPassengerFilled(passenger) &&
      isTravellerSaved(booking, kept, passengerKey) &&
      !hasMessages(checkTraveller(booking, passenger, form));
    return isReady ? [{ passenger, form }] : [];
  });
}

/** The infants, where the same holds for all of them. */
export function knownInfants(booking: Booking, { infantList = [] }: Entries, kept: KeptEntries) {
  const areReady =
    areInfantsSaved(booking, kept, infantList.length) &&
    infantList.every((infant) => !hasMessages(checkInfant(booking, infant)));
  return areReady ? infantList : [];
}
