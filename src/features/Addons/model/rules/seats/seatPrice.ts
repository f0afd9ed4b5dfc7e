import type { Place } from '#/types/addons';
import type { Booking, Segment } from '#/types/booking';
import type { SeatUnit, SegmentSeatMap } from '#/types/seatMap';
import { DISCOUNT_ON_FEE, netAmount, PASSENGER_FARE_SERVICE_CHARGE_TPYE, roundToCents } from '#/utils/booking/charges';
import { SEAT_FEE_CODES } from '#/utils/booking/feeCodes';
import { findSegment, isFeeOn, marketOf } from '#/utils/booking/segments';
import { priceText } from '#/utils/currency';

const { Discount, ServiceCharge } = PASSENGER_FARE_SERVICE_CHARGE_TPYE;

/** What the seat costs the passenger. */
export const seatFeeOf = ({ fees }: SegmentSeatMap, passengerKey: string, { group }: SeatUnit) =>
  fees?.[passengerKey]?.groups[group]?.fees[0];

export function seatPriceText(map: SegmentSeatMap, passengerKey: string, seat: SeatUnit, currencyCode: string) {
  const charges = seatFeeOf(map, passengerKey, seat)?.serviceCharges ?? [];
  if (Math.trunc(charges[0]?.amount ?? 0) === 0) return 'Free';
  const amount = netAmount(charges.filter(({ type }) => type !== Discount));
  return priceText(currencyCode, roundToCents(amount));
}

export const isSeatCode = (code: string | null | undefined) => Boolean(code && SEAT_FEE_CODES.includes(code));

/** The fee for the seat that the passenger has on the flight. */
export const bookedSeatFee = ({ passengers }: Booking, segment: Segment, passengerKey: string) =>
  passengers[passengerKey]?.fees.find((fee) => isSeatCode(fee.code) && isFeeOn(segment, fee));

/** What was paid for the passenger's seat on the flight; undefined where no seat was. */
export function paidSeatPrice(booking: Booking, { journeyKey, segmentKey, passengerKey }: Place) {
  const segment = findSegment(booking, journeyKey, segmentKey);
  if (!segment || segment.passengerSegment[passengerKey]?.seats[0]?.isaddedInState) return undefined;
  const { breakdown } = booking;
  const charges = breakdown.passengers[passengerKey]?.seats?.charges ?? [];
  const prices = charges.filter(({ type, detail }) => type === ServiceCharge && detail === marketOf(segment, '-'));
  const discounts = charges.filter(({ type, detail }) => type === Discount && detail === DISCOUNT_ON_FEE);
  const price = prices.at(-1);
  if (!price) return undefined;
  return price.amount - (prices.length === discounts.length ? (discounts.at(-1)?.amount ?? 0) : 0);
}
