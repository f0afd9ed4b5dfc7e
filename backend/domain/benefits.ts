import type { LoyaltyPayment } from '#/types/payment';
import { filterActiveVouchers } from '#/utils/booking/vouchers';
import { credits, giftCards } from '../data/prepaid';
import { Refusal } from '../refusal';
import { currentOf, memberOf, updateMember, type Visitor } from '../visitors';
import { breakdownOf } from './breakdown';
import { PENDING, redeemVoucher, returnPoints, spendPoints } from './clubAccount';
import { fromRupees, rateOf, sum } from './money';
import { spendCode, verifyCode } from './oneTimeCodes';
import type { Payment } from './reservation';
import { payment, saleDate } from './selling';

const AUTHORISED = 2;
const PURPOSE = 'REDEMPTION';
const HALF_A_RUPEE = 0.5;
/** Between two currencies. */
const ROUNDING = 0.01;

const refuse = (message: string) => new Refusal(400, message, message);

/** Adds a payment that comes off again unless the booking is committed. */
function payWith(
  visitor: Visitor,
  code: string,
  amount: number,
  redeemed: Payment['redeemed'],
  now: Date,
  accountNumber?: string,
) {
  const current = currentOf(visitor);
  const { balanceDue } = breakdownOf(current);
  if (amount <= 0 || amount > balanceDue + ROUNDING) throw refuse('The amount is not what is due');
  const date = new Date(saleDate(current, now));
  const added: Payment = {
    ...payment(Math.min(amount, balanceDue), current.currencyCode, date, code),
    status: AUTHORISED,
    details: { accountNumber },
    redeemed,
  };
  visitor.current = { ...current, payments: [...current.payments, added] };
}

/** What is left on a gift card, or of a cancelled booking. */
export const balanceOf = ({ prepaid }: Visitor, key: string) => prepaid.get(key) ?? 0;

interface Prepaid {
  readonly code: 'GC' | 'CF';
  readonly key: string;
  /** In the balance's own currency. */
  readonly amount: number;
}

function payFrom(visitor: Visitor, { code, key, amount }: Prepaid, rupees: number, now: Date) {
  const left = sum([balanceOf(visitor, key), -amount]);
  if (left < 0) throw refuse('There is not enough left');
  payWith(visitor, code, fromRupees(rupees, currentOf(visitor).currencyCode), { from: key, amount }, now);
  visitor.prepaid.set(key, left);
}

export function findGiftCard(cardNumber: string, cardPIN: string) {
  const card = giftCards.find(({ key, pin }) => key === cardNumber && pin === cardPIN);
  if (!card) throw refuse('The gift card number or the PIN is wrong');
  return card.key;
}

/** The amount is in rupees. */
export const redeemGiftCard = (visitor: Visitor, key: string, amount: number, now: Date) =>
  payFrom(visitor, { code: 'GC', key, amount }, amount, now);

export function findCredit(recordLocator: string) {
  const credit = credits.find(({ key }) => key === recordLocator.toUpperCase());
  if (!credit) throw new Refusal(404, 'No credit');
  return credit;
}

/** The amount is in the credit's currency. */
export function redeemCredit(visitor: Visitor, recordLocator: string, amount: number, now: Date) {
  const { key, currencyCode } = findCredit(recordLocator);
  payFrom(visitor, { code: 'CF', key, amount }, amount * rateOf(currencyCode), now);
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
  if (current.payments.some(({ code }) => code === 'VO')) throw refuse('Another voucher is applied already');
  const amount = Math.min(fromRupees(voucher.amount, current.currencyCode), breakdownOf(current).balanceDue);
  payWith(visitor, 'VO', amount, { from: voucherNumber, amount: 1 }, now, voucherNumber);
  markVoucher(visitor, voucherNumber, current.recordLocator ?? PENDING, now);
}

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
  if (amount !== Math.trunc(points * HALF_A_RUPEE)) throw refuse('The points are worth another amount');
  const { recordLocator, currencyCode } = currentOf(visitor);
  const charged = spendPoints(member, { points, pnr: recordLocator ?? PENDING, remarks: 'Flight' }, now);
  payWith(
    visitor,
    'TL',
    fromRupees(amount, currencyCode),
    { from: member.info.customerNumber ?? '', amount: points },
    now,
  );
  updateMember(visitor, charged);
  return spendCode(visitor, PURPOSE, userId);
}

/** Takes what a payment was made with from its balance, or gives it back. */
function settle(visitor: Visitor, { code, redeemed }: Payment, isUsed: boolean, now: Date) {
  if (!redeemed) return;
  const { from, amount } = redeemed;
  if (code === 'VO') {
    markVoucher(visitor, from, isUsed ? PENDING : undefined, now);
  } else if (code === 'TL') {
    const member = visitor.members.find(({ info }) => info.customerNumber === from);
    const movement = { points: amount, pnr: isUsed ? PENDING : '', remarks: isUsed ? 'Flight' : 'Not booked' };
    if (member) updateMember(visitor, (isUsed ? spendPoints : returnPoints)(member, movement, now));
  } else {
    visitor.prepaid.set(from, sum([balanceOf(visitor, from), isUsed ? -amount : amount]));
  }
}

/** Takes payments off again that belong to no booking yet; what they were made with can be used anew. */
export function takeOff(visitor: Visitor, now: Date, isMeant: (payment: Payment) => boolean = () => true) {
  const { current } = visitor;
  if (!current) return;
  const removed = current.payments.filter((paid) => paid.createdDate > current.modifiedDate && isMeant(paid));
  for (const paid of removed) settle(visitor, paid, false, now);
  visitor.current = { ...current, payments: current.payments.filter((paid) => !removed.includes(paid)) };
}

/** The bank was asked for no more than some benefits left due: they pay, though they were taken off since. */
export function takeAgain(visitor: Visitor, held: readonly Payment[], now: Date) {
  const { payments } = currentOf(visitor);
  for (const paid of held.filter((one) => !payments.includes(one))) settle(visitor, paid, true, now);
}
