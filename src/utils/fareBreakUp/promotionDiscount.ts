import type { Booking } from '#/types/booking';
import { DISCOUNT_ON_FEE, PASSENGER_FARE_SERVICE_CHARGE_TPYE, sum } from '#/utils/booking/charges';

/** Services that promotions don't lower. */
const NOT_PROMOTED = ['EXSF', 'ZXSF'];

/** What a booking's promotion code takes off its fares and add-ons; their prices are without it already. */
export function getPromotionDiscount({ typeOfSale, breakdown }: Booking) {
  if (!typeOfSale.promotionCode) return 0;
  const { seats, services, specialServices } = breakdown.passengerTotals;
  const charges = [
    ...(seats?.charges ?? []),
    ...(services?.charges ?? []).filter(({ code }) => !NOT_PROMOTED.includes(code ?? '')),
    ...(specialServices?.charges ?? []),
  ];
  const discounts = charges.filter(
    ({ type, detail }) => type === PASSENGER_FARE_SERVICE_CHARGE_TPYE.Discount && detail === DISCOUNT_ON_FEE,
  );
  return breakdown.journeyTotals.totalDiscount + sum(discounts.map(({ amount }) => amount));
}
