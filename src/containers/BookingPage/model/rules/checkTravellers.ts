import type { Booking } from '#/types/booking';
import { infantsMissing, passengersMissing, samePassengers } from './messages';
import { checkIfAllInfantsIsNotFilled, checkIfAllPassengersIsNotFilled, checkIfAnyPassengerIsSame } from './travellers';

/** Why the booking can't go on with the travellers that it has, if it can't. */
export function findTravellerObstacle(booking: Booking) {
  const names = Object.values(booking.passengers).flatMap(({ name }) => name ?? []);
  if (checkIfAllPassengersIsNotFilled(booking.passengers)) return passengersMissing;
  if (checkIfAnyPassengerIsSame(names)) return samePassengers;
  return checkIfAllInfantsIsNotFilled(booking) ? infantsMissing : undefined;
}
