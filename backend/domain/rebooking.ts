import type { JourneyFee } from '#/types/booking';
import { helpCodes } from '../data/addons';
import { changeFee, ownFees } from '../data/fares';
import { Refusal } from '../refusal';
import { priceOn } from './fares';
import { segmentKeyOf } from './flightRecords';
import { type JourneyPlan, marketOf } from './journeys';
import { fromRupees, sum } from './money';
import { journeysAhead } from './offers';
import type { BookedJourney, Reservation, SoldSsr } from './reservation';
import { chargeFees, markCategory, type Order, sellSsrs } from './selling';

/** What each passenger pays to change or cancel the journey, in the reservation's currency. */
export const changeFeeOf = (journey: BookedJourney, purpose: 'toChange' | 'toCancel', currencyCode: string) =>
  fromRupees(ownFees[journey.fare.productClass]?.[purpose] ?? priceOn(journey, changeFee), currencyCode);

/** By journey, for those that can still be changed. */
export const changeFeesOf = (reservation: Reservation, now: Date): readonly JourneyFee[] =>
  journeysAhead(reservation, now).map((journey) => ({
    journeykey: journey.journeyKey,
    data: { amount: changeFeeOf(journey, 'toChange', reservation.currencyCode) },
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

/** What helps travellers on a journey, for the one that takes its place. */
function helpOn({ ssrs }: Reservation, { flights }: BookedJourney, next: JourneyPlan) {
  const isOnIt = ({ segmentKeys }: SoldSsr) => flights.some((flight) => segmentKeys.includes(segmentKeyOf(flight)));
  return ssrs
    .filter((ssr) => helpCodes.includes(ssr.ssrCode) && isOnIt(ssr))
    .map((ssr) => ({ ...ssr, segmentKeys: next.flights.map(segmentKeyOf) }));
}

/** Puts the chosen journeys in the place of those between the same stations, with the fee for the change. */
export function rebook(reservation: Reservation, order: Order, now: Date): Reservation {
  const chosen = new Map(order.journeys.map(({ journey, fare }) => [marketOf(journey), { ...journey, fare }]));
  const replaced = journeysAhead(reservation, now).filter((journey) => chosen.has(marketOf(journey)));
  if (replaced.length < chosen.size) throw new Refusal(400, 'nsk-server:JourneyNotFound');
  const rebooked: Reservation = {
    ...withoutSalesOn(reservation, replaced),
    journeys: reservation.journeys.map((journey) => {
      const replacement = replaced.includes(journey) ? chosen.get(marketOf(journey)) : undefined;
      return replacement ? { ...replacement, isConfirming: true } : journey;
    }),
  };
  const help = replaced.flatMap((journey) => helpOn(reservation, journey, chosen.get(marketOf(journey)) ?? journey));
  const amount = sum(replaced.map((journey) => changeFeeOf(journey, 'toChange', reservation.currencyCode)));
  const charges = reservation.travellers.map(({ passengerKey }) => ({ passengerKey, code: 'CHG', amount }));
  const changed = rebooked.journeys.filter(({ isConfirming }) => isConfirming);
  return markCategory(chargeFees(sellSsrs(rebooked, help, now), charges, now), changed, now);
}
