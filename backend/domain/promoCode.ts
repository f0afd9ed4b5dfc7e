import type { Fare } from '#/types/booking';
import { PASSENGER_FARE_SERVICE_CHARGE_TPYE } from '#/utils/booking/charges';
import { promocodes } from '../data/promocodes';
import { Refusal } from '../refusal';
import { breakdownOf, hasBeenPaid } from './breakdown';
import { holdsCombo } from './combo';
import { isFarePrice, totalOf } from './fares';
import { fromRupees, sum } from './money';
import type { Reservation, Sale, SoldSeat } from './reservation';

const notValid = new Refusal(400, 'is not valid for this booking');

export function findPromocode(code: string) {
  const found = promocodes.find(({ promocode }) => promocode === code.trim().toUpperCase());
  if (!found) throw notValid;
  return found;
}

/** Puts a code's discount on every traveller's fare of the first journey, or takes it off when the code has none. */
function discountFares(reservation: Reservation, code: string, rupees: number): Reservation {
  const { currencyCode, journeys } = reservation;
  const amount = fromRupees(rupees, currencyCode);
  const discount = {
    amount,
    code,
    type: PASSENGER_FARE_SERVICE_CHARGE_TPYE.PromotionDiscount,
    currencyCode,
    detail: '',
  };
  const discounted = (fare: Fare): Fare => ({
    ...fare,
    passengerFares: fare.passengerFares.map((passengerFare) => {
      const others = passengerFare.serviceCharges.filter((charge) => charge.code !== code);
      const serviceCharges = amount ? [...others, discount] : others;
      const revenueFare = totalOf(serviceCharges.filter(isFarePrice));
      return { ...passengerFare, serviceCharges, revenueFare, fareAmount: totalOf(serviceCharges) };
    }),
  });
  return {
    ...reservation,
    journeys: journeys.map((journey, index) =>
      index === 0 ? { ...journey, fare: discounted(journey.fare) } : journey,
    ),
  };
}

/** What was bought for a trip since it was paid. A Seat + Meal Combo pays for its seat and its meal. */
function changePurchases(reservation: Reservation, change: <T extends Sale>(sale: T) => T): Reservation {
  const { modifiedDate, fees, seats, ssrs } = reservation;
  const isPaid = ({ createdDate }: Sale) => createdDate <= modifiedDate;
  const isInCombo = ({ passengerKey, segmentKey }: SoldSeat) => holdsCombo(reservation, passengerKey, segmentKey);
  return {
    ...reservation,
    fees: fees.map((fee) => (isPaid(fee) ? fee : change(fee))),
    seats: seats.map((seat) => (isPaid(seat) || isInCombo(seat) ? seat : change(seat))),
    ssrs: ssrs.map((ssr) => (isPaid(ssr) || ssr.isComboMeal ? ssr : change(ssr))),
  };
}

/** Lowers what is due for purchases: their fares and what was paid for them before stay as they are. */
function discountPurchases(reservation: Reservation, rupees: number) {
  let left = Math.min(fromRupees(rupees, reservation.currencyCode), breakdownOf(reservation).balanceDue);
  return changePurchases(reservation, (sale) => {
    const discount = Math.max(0, Math.min(left, sale.amount));
    left = sum([left, -discount]);
    return { ...sale, amount: sum([sale.amount, -discount]), discount };
  });
}

const atFullPrice = <T extends Sale>(sale: T): T => ({
  ...sale,
  amount: sum([sale.amount, sale.discount ?? 0]),
  discount: 0,
});

const isDueLess = (one: Reservation, other: Reservation) => breakdownOf(one).balanceDue < breakdownOf(other).balanceDue;

/** The code for what is being bought for a trip. One that was paid with stays. */
export function withoutTripCode(reservation: Reservation): Reservation {
  const full = changePurchases(reservation, atFullPrice);
  return isDueLess(reservation, full) ? { ...full, promotionCode: undefined } : reservation;
}

/** Each code is for bookings that are still to be paid, or for what is bought later. */
export const promocodesFor = (reservation: Reservation) =>
  promocodes.filter(
    ({ needs, isForTrips = false }) =>
      isForTrips === hasBeenPaid(reservation) && (!needs || reservation.ssrs.some(({ ssrCode }) => ssrCode === needs)),
  );

export function applyPromocode(reservation: Reservation, code: string): Reservation {
  const found = findPromocode(code);
  const { promocode, amount, isForTrips } = found;
  if (reservation.promotionCode) throw new Refusal(400, 'cannot be added to another promo code');
  if (!promocodesFor(reservation).includes(found)) throw notValid;
  const lowered = isForTrips ? discountPurchases(reservation, amount) : discountFares(reservation, promocode, amount);
  if (isForTrips && !isDueLess(lowered, reservation)) throw notValid;
  return { ...lowered, promotionCode: promocode };
}

export function removePromocode(reservation: Reservation): Reservation {
  const { promotionCode } = reservation;
  if (!promotionCode) return reservation;
  if (!hasBeenPaid(reservation)) return { ...discountFares(reservation, promotionCode, 0), promotionCode: undefined };
  const free = withoutTripCode(reservation);
  if (free === reservation) throw new Refusal(400, 'has already been redeemed');
  return free;
}
