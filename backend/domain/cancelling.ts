import { getTLCRAvailable } from '#/utils/booking/flight';
import { toBooking } from './bookingRecord';
import { breakdownOf } from './breakdown';
import { changeFeesOf, withoutSalesOn } from './rebooking';
import type { Reservation } from './reservation';
import { chargeFees, payment } from './selling';

/** Gives the traveller what was paid for more than the reservation still costs. */
export function payBack(reservation: Reservation, now: Date): Reservation {
  const { balanceDue } = breakdownOf(reservation);
  if (balanceDue >= 0) return reservation;
  return { ...reservation, payments: [...reservation.payments, payment(balanceDue, reservation.currencyCode, now)] };
}

/** Takes a journey off with all that was sold for it. The fee stays, the rest is paid back. */
export function cancelJourney(reservation: Reservation, journeyKey: string, isFree: boolean, now: Date) {
  const gone = reservation.journeys.filter((journey) => journey.journeyKey === journeyKey);
  const fee =
    changeFeesOf(reservation, 'toCancel', now).find(({ journeykey }) => journeykey === journeyKey)?.data.amount ?? 0;
  const isCovered = isFree || getTLCRAvailable(toBooking(reservation, now), journeyKey, now);
  const charges = reservation.travellers.map(({ passengerKey }) => ({ passengerKey, code: 'RCXL', amount: fee }));
  const charged = isCovered ? reservation : chargeFees(reservation, charges, now);
  const journeys = reservation.journeys.map((journey) =>
    gone.includes(journey) ? { ...journey, isCancelled: true } : journey,
  );
  return payBack({ ...withoutSalesOn(charged, gone), journeys }, now);
}
