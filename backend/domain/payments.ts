import type { Booking } from '#/types/booking';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { ownFees } from '../data/fares';
import { convenienceFee } from '../data/metaInfo';
import { type OrderBook, type PaymentOrder, saleOf } from '../orders';
import { Refusal } from '../refusal';
import { currentOf, isUpToDate, refuseOutdated, type Visitor } from '../visitors';
import { takeForGood, takeOff } from './benefits';
import { toBooking } from './bookingRecord';
import { breakdownOf, FARE_HOLD, hasBeenPaid, isFareBeingLocked } from './breakdown';
import { commitCurrent } from './commitCurrent';
import { isHoldOver } from './fareLock';
import { priceOn } from './fares';
import { segmentKeyOf } from './flightRecords';
import { minutesToDeparture } from './journeys';
import { fromRupees, rateOf, sum } from './money';
import { journeysLeft, type Payment, type Reservation, type Sale } from './reservation';
import { chargeFees, payment } from './selling';
import type { Flight } from './timetable';

const ANOTHER_BOOKING = 'The payment belongs to another booking';
const [CONVENIENCE_FEE = ''] = defaultMetaInfo.convenienceFeeCodes;

/**
 * What comes on top of a payment through the gateway: for a new booking by passenger and flight, later on once. A fare is
 * locked without it, and brings it with the rest. Some fares have none.
 */
export function convenienceFeeOf(reservation: Reservation) {
  const { journeys, travellers, currencyCode } = reservation;
  if (isFareBeingLocked(reservation)) return 0;
  const fees = journeys.map((journey) => ({
    fee: ownFees[journey.fare.productClass]?.hasNoConvenienceFee ? 0 : priceOn(journey, convenienceFee),
    flights: journey.flights.length,
  }));
  const rupees = hasBeenPaid(reservation)
    ? Math.max(...fees.map(({ fee }) => fee))
    : travellers.length * sum(fees.map(({ fee, flights }) => fee * flights));
  return fromRupees(rupees, currencyCode);
}

/** An order may be for the booking's price alone, where the app couldn't learn of the fee. */
const feeIn = ({ amount }: PaymentOrder, held: Reservation) => sum([amount, -breakdownOf(held).balanceDue]);

/** What the traveller's card is charged, in the order's currency. */
export function chargedAmount({ amount, bookingCurrency, currency }: PaymentOrder) {
  return currency === bookingCurrency ? amount : fromRupees(amount * rateOf(bookingCurrency), currency);
}

/** Keeps the booking as it stands for as long as it is being paid. */
export function holdForOrder(visitor: Visitor, orders: OrderBook, id: string) {
  const { current } = visitor;
  if (!current || saleOf(current) !== orders.find(id).sale) throw new Refusal(409, ANOTHER_BOOKING);
  refuseOutdated(visitor, current);
  orders.edit(id, { held: current });
}

/** The flights for which something was chosen since the last commit; until a booking is paid, all of them. */
function flightsToPay(reservation: Reservation) {
  const { status, modifiedDate, seats, ssrs } = reservation;
  const journeys = journeysLeft(reservation);
  if (status !== bookingInfoStatus.Confirmed) return journeys.flatMap(({ flights }) => flights);
  const isNew = ({ createdDate }: Sale) => createdDate > modifiedDate;
  const segmentKeys = [
    ...seats.filter(isNew).map(({ segmentKey }) => segmentKey),
    ...ssrs.filter(isNew).flatMap((ssr) => ssr.segmentKeys),
  ];
  return journeys.flatMap(({ isConfirming, flights }) =>
    isConfirming ? flights : flights.filter((flight) => segmentKeys.includes(segmentKeyOf(flight))),
  );
}

const hasLeft = (flight: Flight, now: Date) => minutesToDeparture({ flights: [flight] }, now) <= 0;

/** The bank's page may stay open for long: the hold ends and flights leave. Or another booking was opened or changed. */
function isBookable({ visitor, sale }: PaymentOrder, held: Reservation, now: Date) {
  if (isHoldOver(held, now) || flightsToPay(held).some((flight) => hasLeft(flight, now))) return false;
  if (held.recordLocator) return isUpToDate(visitor, held);
  return visitor.current !== undefined && saleOf(visitor.current) === sale;
}

/** The bank's customer agrees. Takes the money and what was redeemed beside it, or nothing: then the order has failed. */
export function approve(orders: OrderBook, id: string, method: string, now: Date) {
  const order = orders.find(id);
  const { visitor, held, sale, status } = order;
  if (status !== 'NEW') return order;
  const isExact = held && [0, convenienceFeeOf(held)].includes(feeIn(order, held));
  if (!isExact || !isBookable(order, held, now)) return orders.decline(id, method);

  const isLater = (paid: Payment) => !held.payments.includes(paid);
  const isOpen = visitor.current && saleOf(visitor.current) === sale;
  let sold = takeForGood(visitor, held, now);
  if (!sold && isOpen) {
    takeOff(visitor, now, isLater); // the same card may have been redeemed for the same booking once more
    sold = takeForGood(visitor, held, now);
  }
  if (!sold) return orders.decline(id, method);
  if (isOpen) {
    const current = currentOf(visitor);
    visitor.current = { ...current, payments: [...sold.payments, ...current.payments.filter(isLater)] };
  }
  return orders.charge(id, method, sold);
}

/** Books what an order has paid for, once. */
export function commitPaid(visitor: Visitor, orders: OrderBook, order: PaymentOrder, now: Date): Booking {
  const { current, reservations } = visitor;
  const booked = order.recordLocator && reservations.get(order.recordLocator);
  if (booked) return toBooking(booked, now);
  if (order.visitor !== visitor || order.status !== 'CHARGED') throw new Refusal(402, 'Payment not received');
  if (!current || saleOf(current) !== order.sale) throw new Refusal(409, ANOTHER_BOOKING);

  takeOff(visitor, now); // redeemed after the bank's approval
  const sold = order.held ?? current;
  const passengerKey = sold.travellers[0]?.passengerKey ?? '';
  const code = isFareBeingLocked(sold) ? FARE_HOLD : undefined;
  const fee = feeIn(order, sold);
  visitor.current = fee > 0 ? chargeFees(sold, [{ passengerKey, code: CONVENIENCE_FEE, amount: fee }], now) : sold;
  const booking = commitCurrent(visitor, now, { payment: payment(order.amount, sold.currencyCode, now, code) });
  orders.complete(order.id, booking.recordLocator ?? '');
  return booking;
}
