import type { Booking } from '#/types/booking';
import { paxOf } from '#/utils/booking/searchOfBooking';

/** "2 Adults, 1 Child, 1 Infant" */
export function summarizePassengers(booking: Booking) {
  const { adult, srCitizen, child, infant } = paxOf(booking);
  return [
    { count: adult, one: 'Adult', several: 'Adults' },
    { count: srCitizen, one: 'Sr.Citizen', several: 'Sr.Citizen' },
    { count: child, one: 'Child', several: 'Children' },
    { count: infant, one: 'Infant', several: 'Infants' },
  ]
    .filter(({ count }) => count > 0)
    .map(({ count, one, several }) => `${count} ${count > 1 ? several : one}`)
    .join(', ');
}
