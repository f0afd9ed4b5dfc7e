import type { Booking } from '#/types/booking';
import { infantCode } from '#/utils/booking/codeLists';
import { paxOf } from '#/utils/booking/searchOfBooking';

/** "2 Adults, 1 Child, 1 Infant" */
export function summarizePassengers(booking: Booking) {
  const { breakdown, journeys } = booking;
  const { adult, srCitizen, child } = paxOf(booking);
  const charges = breakdown.passengerTotals.infant?.charges.filter(({ code }) => code === infantCode).length ?? 0;
  return [
    { count: adult, one: 'Adult', several: 'Adults' },
    { count: srCitizen, one: 'Sr.Citizen', several: 'Sr.Citizen' },
    { count: child, one: 'Child', several: 'Children' },
    { count: journeys.length > 1 ? charges / 2 : charges, one: 'Infant', several: 'Infants' },
  ]
    .filter(({ count }) => count > 0)
    .map(({ count, one, several }) => `${count} ${count > 1 ? several : one}`)
    .join(', ');
}
