import type { SplitRequest } from '#/types/travellers';
import { roundToCents } from '#/utils/booking/charges';
import { Refusal } from '../refusal';
import { currentOf, keepReservation, type Visitor } from '../visitors';
import { toBooking } from './bookingRecord';
import { breakdownOf } from './breakdown';
import { newLocator } from './commitCurrent';
import { sum } from './money';
import type { Payment, Reservation, Sale } from './reservation';
import { commit } from './selling';

/** The reservation for some of its travellers, with what was sold to them. */
function onlyFor(reservation: Reservation, passengerKeys: readonly string[]): Reservation {
  const isTheirs = ({ passengerKey }: Pick<Sale, 'passengerKey'>) => passengerKeys.includes(passengerKey);
  const { travellers, seats, ssrs, fees } = reservation;
  return {
    ...reservation,
    travellers: travellers.filter(isTheirs),
    seats: seats.filter(isTheirs),
    ssrs: ssrs.filter(isTheirs),
    fees: fees.filter(isTheirs),
  };
}

const withAmount = (payment: Payment, amount: number): Payment => ({
  ...payment,
  amounts: { ...payment.amounts, amount, collected: amount },
});

/** Takes an amount off the payments, the same share of each. */
function sharePayments(payments: readonly Payment[], amount: number) {
  const total = sum(payments.map(({ amounts }) => amounts.amount));
  const share = total && amount / total; // all of it may have been paid back
  let paid = 0;
  const shares = payments.map((payment) => {
    const before = roundToCents(paid * share);
    paid = sum([paid, payment.amounts.amount]);
    const taken = sum([paid * share, -before]);
    return { taken: withAmount(payment, taken), kept: withAmount(payment, sum([payment.amounts.amount, -taken])) };
  });
  const hasAmount = ({ amounts }: Payment) => amounts.amount !== 0;
  return {
    taken: shares.map(({ taken }) => taken).filter(hasAmount),
    kept: shares.map(({ kept }) => kept).filter(hasAmount),
  };
}

/** What is due goes with those to whom something was sold since the last payment; the rest of it is for infants. */
function owedBy(moved: Reservation, booked: Reservation) {
  const due = Math.max(breakdownOf(booked).balanceDue, 0);
  const paidAt =
    booked.payments
      .map(({ createdDate }) => createdDate)
      .toSorted()
      .at(-1) ?? '';
  const soldSince = ({ seats, ssrs, fees }: Reservation) =>
    sum([...seats, ...ssrs, ...fees].filter(({ createdDate }) => createdDate > paidAt).map(({ amount }) => amount));
  const infantsOf = ({ travellers }: Reservation) => travellers.filter(({ infant }) => infant).length;
  const rest = Math.max(due - soldSince(booked), 0);
  const owed = soldSince(moved) + (rest * infantsOf(moved)) / Math.max(infantsOf(booked), 1);
  return Math.min(due, roundToCents(owed));
}

/** Moves travellers into a booking of their own. The visitor goes on with the old one. */
export function splitBooking(visitor: Visitor, { recordLocator, newPaxList }: SplitRequest, now: Date) {
  const booked = currentOf(visitor);
  if (booked.recordLocator !== recordLocator) throw new Refusal(409, 'nsk-server:BookingWasModified');
  const stayingKeys = booked.travellers
    .map(({ passengerKey }) => passengerKey)
    .filter((key) => !newPaxList.includes(key));
  const sides = [stayingKeys, newPaxList].map((keys) => onlyFor(booked, keys));
  const [staying, moved] = sides;
  const hasAdult = ({ travellers }: Reservation) =>
    travellers.some(({ passengerTypeCode }) => passengerTypeCode === 'ADT');
  if (!staying || !moved || !sides.every(hasAdult)) throw new Refusal(400, 'nsk-server:AdultNeeded');

  const owed = owedBy(moved, booked);
  const { taken, kept } = sharePayments(booked.payments, sum([breakdownOf(moved).totalAmount, -owed]));
  const locator = newLocator(visitor, moved);
  const added = commit({ ...moved, payments: taken }, locator, now);
  keepReservation(visitor, commit({ ...staying, payments: kept }, recordLocator, now));
  visitor.reservations.set(locator, added);
  return toBooking(added, now);
}
