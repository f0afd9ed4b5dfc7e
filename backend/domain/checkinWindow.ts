import { passesFor } from './boardingPasses';
import { isPaid } from './breakdown';
import { minutesToDeparture } from './journeys';
import type { BookedJourney, Reservation } from './reservation';

const CHECKIN_OPENS = 48 * 60;
const CHECKIN_CLOSES = 75;

export function isCheckinOpen(reservation: Reservation, journey: BookedJourney, now: Date) {
  const minutes = minutesToDeparture(journey, now);
  return isPaid(reservation) && !journey.isCancelled && minutes <= CHECKIN_OPENS && minutes >= CHECKIN_CLOSES;
}

/** Somebody can still check in. */
export const isCheckinable = (reservation: Reservation, journey: BookedJourney, now: Date) =>
  isCheckinOpen(reservation, journey, now) &&
  passesFor(
    journey,
    reservation.travellers.map(({ passengerKey }) => passengerKey),
  ).some((pass) => !journey.checkedIn?.includes(pass));
