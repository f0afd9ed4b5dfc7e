import type { JourneyFee } from '#/types/booking';
import { getTLCRAvailable } from '#/utils/booking/flight';
import { toBooking } from './bookingRecord';
import { breakdownOf } from './breakdown';
import { evenShares } from './money';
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

/** By journey, for those that can still be cancelled. */
export const cancelFeesOf = (reservation: Reservation, now: Date): readonly JourneyFee[] =>
  journeysAhead(reservation, now).map((journey) => ({
    journeykey: journey.journeyKey,
    data: { amount: changeFeeOf(journey, 'toCancel', reservation.currencyCode) },
  }));

/** The fee takes at most what the journey has cost. */
function chargeCancellation(before: Reservation, journey: BookedJourney, after: Reservation, now: Date) {
  const { travellers, currencyCode } = before;
  const cost = breakdownOf(before).totalAmount - breakdownOf(after).totalAmount;
  const total = Math.min(changeFeeOf(journey, 'toCancel', currencyCode) * travellers.length, cost);
  const shares = evenShares(total, travellers.length);
  return chargeFees(
    after,
    travellers.map(({ passengerKey }, index) => ({ passengerKey, code: 'RCXL', amount: shares[index] ?? 0 })),
    now,
  );
}

/** Takes a journey off with all that was sold for it. The fee stays, the rest is paid back. */
export function cancelJourney(reservation: Reservation, journeyKey: string, isFree: boolean, now: Date) {
  const gone = reservation.journeys.find((journey) => journey.journeyKey === journeyKey);
  if (!gone) return reservation;
  const isCovered = isFree || getTLCRAvailable(toBooking(reservation, now), journeyKey, now);
  const left = {
    ...withoutSalesOn(reservation, [gone]),
    journeys: reservation.journeys.map((journey) => (journey === gone ? { ...journey, isCancelled: true } : journey)),
  };
  return payBack(isCovered ? left : chargeCancellation(reservation, gone, left, now), now);
}
