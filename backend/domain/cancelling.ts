import type { JourneyFee } from '#/types/booking';
import { getTLCRAvailable } from '#/utils/booking/flight';
import { toBooking } from './bookingRecord';
import { breakdownOf } from './breakdown';
import { sum } from './money';
import { journeysAhead } from './offers';
import { changeFeeOf, withoutSalesOn } from './rebooking';
import type { BookedJourney, Reservation } from './reservation';
import { chargeFees, payment } from './selling';

/** Gives the traveller what was paid for more than the reservation still costs. */
export function payBack(reservation: Reservation, now: Date): Reservation {
  const { balanceDue } = breakdownOf(reservation);
  if (balanceDue >= 0) return reservation;
  return { ...reservation, payments: [...reservation.payments, payment(balanceDue, reservation.currencyCode, now)] };
}

/** What each passenger is charged for a cancelled journey, after the traveller has been told the sum. */
const feesFor = (journey: BookedJourney, { currencyCode }: Reservation) => [
  { code: 'RCXL', amount: changeFeeOf(journey, 'toCancel', currencyCode) },
];

/** By journey, for those that can still be cancelled. */
export const cancelFeesOf = (reservation: Reservation, now: Date): readonly JourneyFee[] =>
  journeysAhead(reservation, now).map((journey) => ({
    journeykey: journey.journeyKey,
    data: { amount: sum(feesFor(journey, reservation).map(({ amount }) => amount)) },
  }));

/** Takes a journey off with all that was sold for it. The fee stays, the rest is paid back. */
export function cancelJourney(reservation: Reservation, journeyKey: string, isFree: boolean, now: Date) {
  const gone = reservation.journeys.filter((journey) => journey.journeyKey === journeyKey);
  const isCovered = isFree || getTLCRAvailable(toBooking(reservation, now), journeyKey, now);
  const fees = gone.flatMap((journey) => feesFor(journey, reservation));
  const charges = reservation.travellers.flatMap(({ passengerKey }) => fees.map((fee) => ({ passengerKey, ...fee })));
  const charged = isCovered ? reservation : chargeFees(reservation, charges, now);
  const journeys = reservation.journeys.map((journey) =>
    gone.includes(journey) ? { ...journey, isCancelled: true } : journey,
  );
  return payBack({ ...withoutSalesOn(charged, gone), journeys }, now);
}
