/*
 * Sells travel insurance as fees on a reservation, and takes fees off again. insure prices the
 * travellers through the app's own insurance helpers, skips passengers who have the fee already,
 * and hands the rest to chargeFees.
 */
import type { TravellerAge } from '#/types/addons';
import { INSURANCE_FEE_KEY } from '#/utils/booking/feeCodes';
import { getAddonsInsuranceTotal, getInsuranceInfo, isInsuranceOnSale } from '#/utils/booking/insurance';
import { metaInfo } from '../data/metaInfo';
import { Refusal } from '../refusal';
import { toBooking } from './bookingRecord';
import { rateOf, sum } from './money';
import { feeKeyOf } from './passengerFees';
import type { Reservation } from './reservation';
import { chargeFees } from './selling';

/** One fee for each passenger, the infant on their lap included. Whoever is too young or too old isn't insured. */
export function insure(reservation: Reservation, travellers: readonly TravellerAge[], now: Date) {
  if (travellers.length === 0) return reservation;
  const booking = toBooking(reservation, now);
  if (!isInsuranceOnSale(booking, now)) throw new Refusal(400, 'Insurance is not available for this journey');
  // rateOf gives rupees for one unit, and the helper wants the inverse: at 80 rupees the rate is
  // 0.0125.
  const rate = { exchangeRate: 1 / rateOf(reservation.currencyCode) };
  const priceFor = (traveller: TravellerAge) => {
    const info = getInsuranceInfo(booking, [traveller], rate, metaInfo.travelInsurance);
    const insurance = { ...info, fee: info.insurancePriceDomestic };
    return getAddonsInsuranceTotal(booking, booking.flags.isInternational.booking, insurance);
  };
  // Keeps a second call from charging the same passenger twice.
  const isInsured = (key: string) =>
    reservation.fees.some(({ code, passengerKey }) => code === INSURANCE_FEE_KEY && passengerKey === key);
  const fees = reservation.travellers
    .filter(({ passengerKey }) => !isInsured(passengerKey))
    .map(({ passengerKey }) => {
      // Ages that share a paxKey are added up in one fee. A passenger without any comes to 0 and
      // is filtered out below.
      const insured = travellers.filter(({ paxKey }) => paxKey === passengerKey);
      return { passengerKey, code: INSURANCE_FEE_KEY, amount: sum(insured.map(priceFor)) };
    });
  return chargeFees(
    reservation,
    fees.filter(({ amount }) => amount > 0),
    now,
  );
}

/**
 * The key is rebuilt without details, just as otherFeesOf ends up with it, so the keys that the
 * app was shown match here.
 */
export const dropFees = (reservation: Reservation, feeKeys: readonly string[]): Reservation => ({
  ...reservation,
  fees: reservation.fees.filter((fee) => !feeKeys.includes(feeKeyOf(fee, fee.code))),
});
