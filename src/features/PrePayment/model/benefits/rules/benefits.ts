import type { Booking } from '#/types/booking';
import { DISCOUNT_ON_FEE, feesOf, roundToCents } from '#/utils/booking/charges';
import { ALTERNATIVE_PAYMENT_METHODS } from '#/utils/booking/feeCodes';
import type { PrePaymentState } from '../../types';

/** What was paid since the last commit, other than with money. It comes off again if the booking isn't made. */
export const pendingBenefits = ({ payments, info }: Booking, code?: string) =>
  payments.filter(
    (payment) =>
      (code ? payment.code === code : ALTERNATIVE_PAYMENT_METHODS.includes(payment.code)) &&
      payment.amounts.amount > 0 &&
      (payment.modifiedDate || payment.createdDate) > info.modifiedDate,
  );

/** Something has been paid for the booking before, apart from the hold of its fare. */
export const isPaidBefore = ({ payments, info }: Booking) =>
  payments.some(
    ({ code, amounts, createdDate }) => code !== 'FL' && amounts.amount > 0 && createdDate <= info.modifiedDate,
  );

/** A promo code has lowered what is bought for a trip just now. */
const hasDiscountedPurchase = ({ passengers, info }: Booking) =>
  feesOf(passengers).some(
    ({ createdDate, serviceCharges }) =>
      createdDate > info.modifiedDate && serviceCharges.some(({ detail }) => detail === DISCOUNT_ON_FEE),
  );

/** Benefits may leave nothing due. Then the traveller has still to press Pay. */
export const isPaidWithBenefits = (booking: Booking) =>
  pendingBenefits(booking).length > 0 ||
  (booking.recordLocator === null ? Boolean(booking.typeOfSale.promotionCode) : hasDiscountedPurchase(booking));

/** Tells whether a benefit was added or taken off between two readings of a booking. */
export const hasOtherBenefits = (one: Booking, other: Booking) => benefitsOf(one) !== benefitsOf(other);

const benefitsOf = (booking: Booking) =>
  JSON.stringify([
    booking.typeOfSale.promotionCode || null,
    ...pendingBenefits(booking).map(({ code, amounts, createdDate }) => [code, amounts.amount, createdDate]),
  ]);

/** From rupees to the booking's currency. Until the order has brought it, other currencies have none. */
export const rateFromRupees = (
  { currencyCode }: Booking,
  { exchangeRate }: PrePaymentState['currencyConversionData'],
) => (currencyCode === 'INR' ? 1 : exchangeRate);

/** How much of a benefit can be redeemed, in the booking's currency. `rate` leads there from the benefit's own. */
export const redeemable = ({ breakdown }: Booking, worth: number, rate: number | undefined) =>
  rate === undefined ? 0 : Math.max(0, Math.min(breakdown.balanceDue, roundToCents(worth * rate)));

/** Less than a cent by far: the computer's own rounding must not make one more of them. */
const NOISE = 1e-6;
const roundUpToCents = (amount: number) => Math.ceil(amount * 100 - NOISE) / 100;

/**
 * What such an amount takes from a benefit, in the benefit's own currency, where a cent may be worth more than one of the
 * booking. No rounding takes more than there is, or leaves a rest of a bill that is paid whole.
 */
export function takenFrom({ breakdown }: Booking, worth: number, amount: number, rate: number) {
  const round = amount === breakdown.balanceDue ? roundUpToCents : roundToCents;
  return Math.min(worth, round(amount / rate));
}
