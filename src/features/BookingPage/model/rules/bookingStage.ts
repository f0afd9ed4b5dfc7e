import type { Booking } from '#/types/booking';
import { isPNRGenerated } from '#/utils/booking/classification';
import { isHeldWithNames, isHWSFAvailable, isOnHold, skipsAddons } from '#/utils/booking/fareHold';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { checkIfAllInfantsIsNotFilled, isPassengerFilled } from './travellers';

/** A booked trip has all its names. A fare that was held without them gets them when it is paid in full. */
export const takesNames = (booking: Booking) =>
  !isPNRGenerated(booking) || (isOnHold(booking) && isHWSFAvailable(booking.passengers));

/** A new booking is for people with names, whom the airline can reach. A fare that is only held may lack them. */
export const lacksTravellers = (booking: Booking) =>
  !isPNRGenerated(booking) &&
  !skipsAddons(booking) &&
  !(
    booking.contacts.P &&
    Object.values(booking.passengers).every(isPassengerFilled) &&
    !checkIfAllInfantsIsNotFilled(booking)
  );

/** A booked trip keeps its names, and so does a fare that was held with them. */
export const areNamesFinal = (booking: Booking) =>
  flowOfBookingSteps(booking) === 'modificationFlow' || isHeldWithNames(booking);
