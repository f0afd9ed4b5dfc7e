import type { LoyaltyPayment } from '#/types/payment';
import { roundToCents } from '#/utils/booking/charges';
import { filterActiveVouchers } from '#/utils/booking/vouchers';
import { credits, giftCards } from '../data/prepaid';
import { Refusal } from '../refusal';
import { currentOf, memberOf, updateMember, type Visitor } from '../visitors';
import { breakdownOf } from './breakdown';
import { PENDING, redeemVoucher, returnPoints, spendPoints } from './clubAccount';
import { endsOf } from './journeys';
import { fromRupees, rateOf, sum } from './money';
import { spendCode, verifyCode } from './oneTimeCodes';
import type { Payment, Reservation } from './reservation';
import { payment, saleDate } from './selling';

const AUTHORISED = 2;
const PURPOSE = 'REDEMPTION';
const HALF_A_RUPEE = 0.5;
const CENT = 0.01;

const refuse = (message: string) => new Refusal(400, message, message);

interface Money {
  readonly amount: number;
  readonly currencyCode: string;
}

/** What an amount pays towards the booking. What is due may not be a whole number of cents in another currency. */
function worthTowards(balanceDue: number, { amount, currencyCode }: Money, bookingCurrency: string) {
  const rate = rateOf(currencyCode) / rateOf(bookingCurrency);
  const worth = roundToCents(amount * rate);
  const rounding = currencyCode === bookingCurrency ? 0 : CENT * rate + CENT;
  if (amount <= 0 || worth > balanceDue + rounding) throw refuse('The amount is not what is due');
  return worth < balanceDue - rounding ? worth : balanceDue;
}

/** Adds a payment that comes off again unless the booking is committed. */
function payWith(
  visitor: Visitor,
  code: string,
  money: Money,
  redeemed: Payment['redeemed'],
  now: Date,
  accountNumber?: string,
) {
  const current = currentOf(visitor);
  const { currencyCode } = current;
  const amount = worthTowards(breakdownOf(current).balanceDue, money, currencyCode);
  const added: Payment = {
    ...payment(amount, currencyCode, new Date(saleDate(current, now)), code),
    status: AUTHORISED,
    details: { accountNumber },
    redeemed,
  };
  visitor.current = { ...current, payments: [...current.payments, added] };
}

/** What is left on a gift card, or of a cancelled booking. */
export const balanceOf = ({ prepaid }: Visitor, key: string) => prepaid.get(key) ?? 0;

function leftAfter(visitor: Visitor, key: string, amount: number) {
  const left = sum([balanceOf(visitor, key), -amount]);
  if (left < 0) throw refuse('There is not enough left');
  return left;
}

function payFrom(visitor: Visitor, code: 'GC' | 'CF', key: string, money: Money, now: Date) {
  const left = leftAfter(visitor, key, money.amount);
  payWith(visitor, code, money, { from: key, amount: money.amount }, now);
  visitor.prepaid.set(key, left);
}

export function findGiftCard(cardNumber: string, cardPIN: string) {
  const card = giftCards.find(({ key, pin }) => key === cardNumber && pin === cardPIN);
  if (!card) throw refuse('The gift card number or the PIN is wrong');
  return card.key;
}

/** The amount is in rupees. */
export const redeemGiftCard = (visitor: Visitor, key: string, amount: number, now: Date) =>
  payFrom(visitor, 'GC', key, { amount, currencyCode: 'INR' }, now);

export function findCredit({ prepaid, reservations }: Visitor, recordLocator: string) {
  const key = recordLocator.toUpperCase();
  const { currencyCode } = credits.find((credit) => credit.key === key) ?? reservations.get(key) ?? {};
  if (!currencyCode || !prepaid.has(key)) throw new Refusal(404, 'No credit');
  return { key, currencyCode };
}

/** A refund that stays with the airline: its record locator pays for other bookings. */
export function giveCredit(visitor: Visitor, recordLocator: string, amount: number) {
  visitor.prepaid.set(recordLocator, sum([balanceOf(visitor, recordLocator), amount]));
}

/** The amount is in the credit's currency. */
export function redeemCredit(visitor: Visitor, recordLocator: string, amount: number, now: Date) {
  const { key, currencyCode } = findCredit(visitor, recordLocator);
  payFrom(visitor, 'CF', key, { amount, currencyCode }, now);
}

const holderOf = ({ members }: Visitor, voucherNumber: string) =>
  members.find(({ info }) =>
    info.clubInfo?.clubUserInfo?.Vouchers?.some(({ VoucherNumber }) => VoucherNumber === voucherNumber),
  );

/** A member's voucher, or one that was won in the game. */
function findVoucher(visitor: Visitor, voucherNumber: string, now: Date) {
  const vouchers = holderOf(visitor, voucherNumber)?.info.clubInfo?.clubUserInfo?.Vouchers;
  const voucher = vouchers?.find(({ VoucherNumber }) => VoucherNumber === voucherNumber);
  if (!voucher) return visitor.games.findVoucher(voucherNumber, now);
  return { amount: voucher.Amount, isActive: filterActiveVouchers(voucher, now) };
}

/** A voucher that is used for no booking is free again. */
function markVoucher(visitor: Visitor, voucherNumber: string, pnr: string | undefined, now: Date) {
  const holder = holderOf(visitor, voucherNumber);
  if (holder) updateMember(visitor, redeemVoucher(holder, voucherNumber, pnr, now));
  else visitor.games.markVoucher(voucherNumber, pnr !== undefined);
}

export function applyVoucher(visitor: Visitor, voucherNumber: string, now: Date) {
  const current = currentOf(visitor);
  const voucher = findVoucher(visitor, voucherNumber, now);
  if (!voucher) throw refuse('This voucher number is not valid');
  if (!voucher.isActive) throw refuse('This voucher has expired or was used before');
  if (pendingOn(current).some(({ code }) => code === 'VO')) throw refuse('Another voucher is applied already');
  const { currencyCode } = current;
  const amount = Math.min(fromRupees(voucher.amount, currencyCode), breakdownOf(current).balanceDue);
  payWith(visitor, 'VO', { amount, currencyCode }, { from: voucherNumber, amount: 1 }, now, voucherNumber);
  markVoucher(visitor, voucherNumber, current.recordLocator ?? PENDING, now);
}

const departureOf = ({ journeys: [first], createdDate }: Reservation) =>
  first ? endsOf(first.flights).departure : createdDate;

/** False when the one-time password is another one. */
export function redeemPoints(
  visitor: Visitor,
  { userId, otp }: { readonly userId: string; readonly otp: string },
  { amount, loyaltyPointsApplied: points }: LoyaltyPayment,
  now: Date,
) {
  const member = memberOf(visitor);
  if (!member) throw new Refusal(401, 'Sign in to redeem points');
  if (!verifyCode(visitor, PURPOSE, userId, otp)) return false;
  if (amount > points * HALF_A_RUPEE) throw refuse('The points are worth less');
  const current = currentOf(visitor);
  const departure = departureOf(current);
  const charged = spendPoints(member, { points, pnr: current.recordLocator ?? PENDING, departure, remarks: 'Flight' });
  const redeemed = { from: member.info.customerNumber ?? '', amount: points };
  payWith(visitor, 'TL', { amount, currencyCode: 'INR' }, redeemed, now);
  updateMember(visitor, charged);
  return spendCode(visitor, PURPOSE, userId);
}

/** Takes what a payment was made with from its balance for a booking, or gives it back when no booking is named. */
function moveBalance(
  visitor: Visitor,
  booking: Reservation,
  { code, redeemed }: Payment,
  pnr: string | undefined,
  now: Date,
) {
  if (!redeemed) return;
  const { from, amount } = redeemed;
  if (code === 'VO') {
    if (pnr && !findVoucher(visitor, from, now)?.isActive) throw refuse('The voucher was used meanwhile');
    markVoucher(visitor, from, pnr, now);
  } else if (code === 'TL') {
    const member = visitor.members.find(({ info }) => info.customerNumber === from);
    const remarks = pnr ? 'Flight' : 'Not booked';
    const movement = { points: amount, pnr: pnr ?? '', departure: departureOf(booking), remarks };
    if (member) updateMember(visitor, (pnr ? spendPoints : returnPoints)(member, movement));
  } else {
    visitor.prepaid.set(from, leftAfter(visitor, from, pnr ? amount : -amount));
  }
}

const giveBack = (visitor: Visitor, booking: Reservation, paid: Payment, now: Date) =>
  moveBalance(visitor, booking, paid, undefined, now);

/** What was redeemed since the last commit. */
const pendingOn = ({ payments, modifiedDate }: Reservation) =>
  payments.filter(({ createdDate }) => createdDate > modifiedDate);

/**
 * Takes payments off again that belong to no booking yet; what they were made with can be used anew. From the bank's
 * approval on, they belong to its order.
 */
export function takeOff(visitor: Visitor, now: Date, isMeant: (payment: Payment) => boolean = () => true) {
  const { current } = visitor;
  if (!current) return;
  const removed = pendingOn(current).filter((paid) => !paid.redeemed?.isCharged && isMeant(paid));
  for (const paid of removed) giveBack(visitor, current, paid, now);
  visitor.current = { ...current, payments: current.payments.filter((paid) => !removed.includes(paid)) };
}

/** Another booking takes the place of the open one, or none: what was redeemed for it and not booked comes back. */
export function openInstead(visitor: Visitor, reservation: Reservation | undefined, now: Date) {
  const { current } = visitor;
  // Orders for a new booking that was left can't be booked any more.
  if (current?.recordLocator === null) for (const paid of pendingOn(current)) giveBack(visitor, current, paid, now);
  else takeOff(visitor, now);
  visitor.current = reservation;
}

/**
 * The bank was asked for no more than some benefits left due. They may have been given back since: takes them again, all
 * or none. Gives the booking with them for good, or nothing where some of it is spent.
 */
export function takeForGood(visitor: Visitor, held: Reservation, now: Date): Reservation | undefined {
  const pending = pendingOn(held);
  const taken: Payment[] = [];
  try {
    for (const paid of pending.filter((one) => !visitor.current?.payments.includes(one))) {
      moveBalance(visitor, held, paid, held.recordLocator ?? PENDING, now);
      taken.push(paid);
    }
  } catch {
    for (const paid of taken) giveBack(visitor, held, paid, now);
    return undefined;
  }
  const keep = (paid: Payment) =>
    paid.redeemed && pending.includes(paid) ? { ...paid, redeemed: { ...paid.redeemed, isCharged: true } } : paid;
  return { ...held, payments: held.payments.map(keep) };
}
