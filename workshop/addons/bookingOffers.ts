/*
 * Decides from the booking's flags, journeys and passengers whether TarlaPlus or drinks can be
 * offered at all.
 */
import { DRINKING_AGE, HOURS_OF_NOTICE_FOR_DRINKS } from '#/features/Addons/model/rules/meals/drinks';
import type { AvailableSsrTable } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { hoursToDeparture } from '#/utils/booking/flight';
import { calculateAge } from '#/utils/booking/passengers';

// What can be offered to a whole booking.

/** Abroad, one of the journeys has to start in India. */
export function isTarlaPlusAvailable({ flags: { isInternational }, journeys }: Booking) {
  const { booking, origin, destination } = isInternational;
  // Domestic bookings and those of three or more journeys pass without a look at the stations.
  if (!booking || journeys.length > 2) return true;
  // A trip that starts abroad needs exactly two journeys and a destination that is not abroad.
  return !origin || (journeys.length === 2 && !destination);
}

export function isBarOptionAvailable(booking: Booking, offers: AvailableSsrTable['bar'] = {}, now = new Date()) {
  const { flags, journeys, passengers } = booking;
  // The first international flight of the last journey sets the date at which ages are measured.
  const flightAbroad = journeys.at(-1)?.segments.find(({ international }) => international);
  if (!flags.isInternational.booking || !flightAbroad) return false;
  const departure = new Date(flightAbroad.designator.departure);
  // One passenger of age, one journey with more than the required notice and one flight with
  // drinks are enough; they needn't belong together.
  return (
    Object.values(passengers).some(
      ({ info: { dateOfBirth } }) => dateOfBirth && calculateAge(new Date(dateOfBirth), departure) >= DRINKING_AGE,
    ) &&
    journeys.some((journey) => hoursToDeparture(booking, journey, now) > HOURS_OF_NOTICE_FOR_DRINKS) &&
    Object.values(offers).some(({ ssrs }) => ssrs.length > 0)
  );
}
