import type { Booking } from '#/types/booking';
import { isBookingInternational } from '#/utils/booking/classification';
import { isWithin } from '#/utils/calendarDay';
import type { Entries, InfantForm, KeptEntries, TravellerForm } from '../types';
import { birthdaysOf, infantBirthdays, isDOBActive, passportExpiryDays } from './birthdays';
import { isHeldWithoutNames } from './bookingStage';
import { checkTraveller } from './checkTraveller';
import { checkInfant } from './infantForms';
import { areInfantsSaved, isTravellerSaved } from './keptEntries';
import { hasMessages } from './messages';
import { travellerForm } from './travellerForm';
import { isPassengerFilled } from './travellers';

const isPassportValid = (booking: Booking, { number, expirationDate }: TravellerForm | InfantForm) =>
  !isBookingInternational(booking) || !number || isWithin(passportExpiryDays(booking), expirationDate);

/** Who can be saved on a new booking as they were on the last one, without another look at their form. */
export function knownTravellers(booking: Booking, { travellerEntries }: Entries, kept: KeptEntries) {
  if (isHeldWithoutNames(booking)) return [];
  return Object.values(booking.passengers).flatMap((passenger) => {
    const { passengerKey } = passenger;
    const form = { ...travellerForm(passenger), ...travellerEntries[passengerKey] };
    const isReady =
      !isPassengerFilled(passenger) &&
      isTravellerSaved(booking, kept, passengerKey) &&
      (!isDOBActive(booking, passenger) || isWithin(birthdaysOf(booking, passenger), form.dateOfBirth)) &&
      isPassportValid(booking, form) &&
      !hasMessages(checkTraveller(booking, passenger, form));
    return isReady ? [{ passenger, form }] : [];
  });
}

/** The infants, where the same holds for all of them. */
export function knownInfants(booking: Booking, { infantList = [] }: Entries, kept: KeptEntries) {
  const areReady =
    areInfantsSaved(booking, kept, infantList.length) &&
    infantList.every(
      (infant) =>
        isWithin(infantBirthdays(booking), infant.dateOfBirth) &&
        isPassportValid(booking, infant) &&
        !hasMessages(checkInfant(infant)),
    );
  return areReady ? infantList : [];
}
