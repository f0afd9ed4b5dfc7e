import type { Booking, ChargeTotals, ServiceCharge } from '#/types/booking';

/** The `type` of a service charge. */
export const PASSENGER_FARE_SERVICE_CHARGE_TPYE = {
  FarePrice: 0,
  Discount: 1,
  IncludedTravelFee: 2,
  IncludedTax: 3,
  TravelFee: 4,
  Tax: 5,
  ServiceCharge: 6,
  PromotionDiscount: 7,
  ConnectionAdjustmentAmount: 8,
  AddOnsPrice: 9,
  FarePoints: 10,
  DiscountPoints: 11,
  IncludedAddOnsFee: 16,
  AddOnsFee: 17,
  AddOnsMarkup: 18,
  FareSurcharge: 19,
  Loyalty: 20,
  AddOnsCancelFee: 21,
  Calculated: 22,
  Note: 23,
} as const;

const { Discount, PromotionDiscount, ServiceCharge: Fee, Tax } = PASSENGER_FARE_SERVICE_CHARGE_TPYE;

/** The `detail` of what a promo code takes off an add-on or a fee. */
export const DISCOUNT_ON_FEE = 'Fee OR';

export const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** The fees of all passengers; infants have theirs apart. */
export const feesOf = (passengers: Booking['passengers']) => Object.values(passengers).flatMap(({ fees }) => fees);

/** What a group of charges comes to, 0 where there is none. */
export const totalWithTaxes = (group: ChargeTotals | null | undefined) => (group ? group.total + group.taxes : 0);

type Charge = Pick<ServiceCharge, 'amount' | 'type'>;

/** What an add-on or a fee costs: the fee and its taxes less its discounts. */
export const netAmount = (charges: readonly Charge[]) =>
  charges.reduce((total, { amount, type }) => {
    if (type === Fee || type === Tax) return total + amount;
    return type === Discount ? total - amount : total;
  }, 0);

/** What a fare costs: all its charges, less discounts. */
export const priceWithDiscounts = (charges: readonly Charge[]) =>
  charges.reduce(
    (total, { amount, type }) => (type === Discount || type === PromotionDiscount ? total - amount : total + amount),
    0,
  );

/** The amount of the first charge of a type, 0 without one. */
export const amountOfType = (charges: readonly Charge[], type: number) =>
  charges.find((charge) => charge.type === type)?.amount ?? 0;

/** Never -0, which reads as a debt. */
export const roundToCents = (amount: number) => Math.round(amount * 100) / 100 + 0;
