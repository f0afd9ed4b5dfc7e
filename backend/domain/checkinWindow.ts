import { UNACCOMPANIED_MINOR } from '#/utils/booking/specialFares';
import { isPaid } from './breakdown';
import { isInIndia } from './fares';
import { endsOf, minutesToDeparture } from './journeys';
import { passKeysFor } from './passKeys';
import type { BookedJourney, Reservation } from './reservation';

const CHECKIN_OPENS = 48 * 60;
/** From then on the flight isn't sold either. */
export const CHECKIN_CLOSES = 75;
/** How long before the departure, as travellers read it. */
export const checkinLimits = { first: `${CHECKIN_OPENS / 60} hours`, last: `${CHECKIN_CLOSES} minutes` };
export const checkinHours = `Web check-in is open from ${checkinLimits.first} to ${checkinLimits.last} before departure.`;

/** Why nobody checks in for the journey on the web, whenever it leaves. */
function checkinObstacle({ category }: Reservation, { flights }: BookedJourney) {
  if (category === UNACCOMPANIED_MINOR) return 'Our staff at the airport check in children who travel alone.';
  if (!isInIndia(endsOf(flights).origin)) return 'Please check in at the airport for flights from abroad.';
  return undefined;
}

export function isCheckinOpen(reservation: Reservation, journey: BookedJourney, now: Date) {
  const minutes = minutesToDeparture(journey, now);
  const isInTime = minutes <= CHECKIN_OPENS && minutes >= CHECKIN_CLOSES;
  return isPaid(reservation) && !journey.isCancelled && isInTime && !checkinObstacle(reservation, journey);
}

/** What travellers read of a flight that is closed for check-in. */
export const whyClosed = (reservation: Reservation, journey: BookedJourney) =>
  checkinObstacle(reservation, journey) ?? checkinHours;

/** Somebody can still check in. */
export const isCheckinable = (reservation: Reservation, journey: BookedJourney, now: Date) =>
  isCheckinOpen(reservation, journey, now) &&
  passKeysFor(
    journey,
    reservation.travellers.map(({ passengerKey }) => passengerKey),
  ).some((pass) => !journey.checkedIn?.includes(pass));
