import type { Booking } from '#/types/booking';

/** The charge of an infant for one journey. */
const INFANT_CHARGE = 'INFT';

/** "2 Adults, 1 Child, 1 Infant" */
export function summarizePassengers({ passengers, breakdown, journeys }: Booking) {
  const countOf = (type: string) =>
    Object.values(passengers).filter(({ passengerTypeCode }) => passengerTypeCode === type).length;
  const charges = breakdown.passengerTotals.infant?.charges.filter(({ code }) => code === INFANT_CHARGE).length ?? 0;
  return [
    { count: countOf('ADT'), one: 'Adult', several: 'Adults' },
    { count: countOf('SNCT'), one: 'Sr.Citizen', several: 'Sr.Citizen' },
    { count: countOf('CHD'), one: 'Child', several: 'Children' },
    { count: journeys.length > 1 ? charges / 2 : charges, one: 'Infant', several: 'Infants' },
  ]
    .filter(({ count }) => count > 0)
    .map(({ count, one, several }) => `${count} ${count > 1 ? several : one}`)
    .join(', ');
}
