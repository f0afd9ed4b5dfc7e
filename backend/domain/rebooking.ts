import type { JourneyFee } from '#/types/booking';
import { FLEX_CLASSES } from '#/utils/booking/productClasses';
import { changeFee } from '../data/fares';
import { priceOn } from './fares';
import { segmentKeyOf } from './flightRecords';
import { marketOf } from './journeys';
import { fromRupees, sum } from './money';
import { flyingJourneys } from './offers';
import type { BookedJourney, Reservation } from './reservation';
import { chargeFees, markCategory, type Order } from './selling';

/** What each passenger pays to change or cancel the journey, in the reservation's currency. */
const changeFeeOf = (journey: BookedJourney, currencyCode: string) =>
  FLEX_CLASSES.includes(journey.fare.productClass) ? 0 : fromRupees(priceOn(journey, changeFee), currencyCode);

/** By journey; a cancelled one can't be changed any more. */
export const changeFeesOf = (reservation: Reservation): readonly JourneyFee[] =>
  flyingJourneys(reservation).map((journey) => ({
    journeykey: journey.journeyKey,
    data: { amount: changeFeeOf(journey, reservation.currencyCode) },
  }));

/** Seats and services go with the flights that they were sold for. */
export function withoutSalesOn(reservation: Reservation, journeys: readonly BookedJourney[]): Reservation {
  const goneSegments = journeys.flatMap(({ flights }) => flights).map(segmentKeyOf);
  return {
    ...reservation,
    seats: reservation.seats.filter(({ segmentKey }) => !goneSegments.includes(segmentKey)),
    ssrs: reservation.ssrs.filter(({ segmentKeys }) => !segmentKeys.some((key) => goneSegments.includes(key))),
  };
}

/** Puts the chosen journeys in the place of those between the same stations, with the fee for the change. */
export function rebook(reservation: Reservation, order: Order, now: Date): Reservation {
  const chosen = new Map(order.journeys.map(({ journey, fare }) => [marketOf(journey), { ...journey, fare }]));
  const replaced = reservation.journeys.filter((journey) => chosen.has(marketOf(journey)));
  const rebooked: Reservation = {
    ...withoutSalesOn(reservation, replaced),
    journeys: reservation.journeys.map((journey) => {
      const replacement = chosen.get(marketOf(journey));
      return replacement ? { ...replacement, isConfirming: true } : journey;
    }),
  };
  const amount = sum(replaced.map((journey) => changeFeeOf(journey, reservation.currencyCode)));
  const charges = reservation.travellers.map(({ passengerKey }) => ({ passengerKey, code: 'CHG', amount }));
  const changed = rebooked.journeys.filter(({ isConfirming }) => isConfirming);
  return markCategory(chargeFees(rebooked, charges, now), changed, now);
}
