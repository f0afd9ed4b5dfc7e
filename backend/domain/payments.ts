import type { Booking } from '#/types/booking';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { type OrderBook, type PaymentOrder, saleOf } from '../orders';
import { Refusal } from '../refusal';
import type { Visitor } from '../visitors';
import { takeAgain, takeOff } from './benefits';
import { toBooking } from './bookingRecord';
import { isFareBeingLocked } from './breakdown';
import { commitCurrent } from './commitCurrent';
import { isInternational } from './fares';
import { fromRupees, rateOf } from './money';
import type { Reservation } from './reservation';
import { chargeFees, payment } from './selling';

const ANOTHER_BOOKING = 'The payment belongs to another booking';
const FARE_HOLD = 'FL';
const [CONVENIENCE_FEE = ''] = defaultMetaInfo.convenienceFeeCodes;

/** What comes on top of each payment through the gateway. */
export function convenienceFeeOf({ journeys, currencyCode }: Reservation) {
  const { domestic, international } = defaultMetaInfo.convenienceFee;
  return fromRupees(journeys.some(isInternational) ? international : domestic, currencyCode);
}

/** What the traveller's card is charged, in the order's currency. */
export function chargedAmount({ amount, bookingCurrency, currency }: PaymentOrder) {
  return currency === bookingCurrency ? amount : fromRupees(amount * rateOf(bookingCurrency), currency);
}

/** Keeps the booking as it stands for as long as it is being paid. */
export function holdForOrder({ current }: Visitor, orders: OrderBook, id: string) {
  if (!current || saleOf(current) !== orders.find(id).sale) throw new Refusal(409, ANOTHER_BOOKING);
  orders.edit(id, { held: current });
}

/** Books what an order has paid for, once. */
export function commitPaid(visitor: Visitor, orders: OrderBook, order: PaymentOrder, now: Date): Booking {
  const { current, reservations } = visitor;
  const booked = order.recordLocator && reservations.get(order.recordLocator);
  if (booked) return toBooking(booked, now);
  if (order.visitor !== visitor || order.status !== 'CHARGED') throw new Refusal(402, 'Payment not received');
  if (!current || saleOf(current) !== order.sale) throw new Refusal(409, ANOTHER_BOOKING);

  const sold = order.held ?? current;
  takeOff(visitor, now, (paid) => !sold.payments.includes(paid)); // redeemed after Pay was pressed
  takeAgain(visitor, sold.payments, now);
  const passengerKey = sold.travellers[0]?.passengerKey ?? '';
  const code = isFareBeingLocked(sold) ? FARE_HOLD : undefined;
  visitor.current = chargeFees(sold, [{ passengerKey, code: CONVENIENCE_FEE, amount: convenienceFeeOf(sold) }], now);
  const booking = commitCurrent(visitor, now, { payment: payment(order.amount, sold.currencyCode, now, code) });
  orders.complete(order.id, booking.recordLocator ?? '');
  return booking;
}
