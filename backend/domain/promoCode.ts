import type { Fare } from '#/types/booking';
import { PASSENGER_FARE_SERVICE_CHARGE_TPYE } from '#/utils/booking/charges';
import { promocodes } from '../data/promocodes';
import { Refusal } from '../refusal';
import { hasBeenPaid } from './breakdown';
import { isFarePrice, totalOf } from './fares';
import { fromRupees } from './money';
import type { Reservation } from './reservation';

export function findPromocode(code: string) {
  const found = promocodes.find(({ promocode }) => promocode === code.trim().toUpperCase());
  if (!found) throw new Refusal(400, 'is not valid for this booking');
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

/** Codes are for bookings that are still to be paid: what is changed on one later has its own price. */
export const promocodesFor = (reservation: Reservation) =>
  hasBeenPaid(reservation)
    ? []
    : promocodes.filter(({ needs }) => !needs || reservation.ssrs.some(({ ssrCode }) => ssrCode === needs));

export function applyPromocode(reservation: Reservation, code: string): Reservation {
  const found = findPromocode(code);
  const { promocode, amount } = found;
  if (!promocodesFor(reservation).includes(found)) throw new Refusal(400, 'is not valid for this booking');
  if (reservation.promotionCode) throw new Refusal(400, 'cannot be added to another promo code');
  return { ...discountFares(reservation, promocode, amount), promotionCode: promocode };
}

export function removePromocode(reservation: Reservation): Reservation {
  const { promotionCode } = reservation;
  if (!promotionCode) return reservation;
  if (hasBeenPaid(reservation)) throw new Refusal(400, 'has already been redeemed');
  return { ...discountFares(reservation, promotionCode, 0), promotionCode: undefined };
}
