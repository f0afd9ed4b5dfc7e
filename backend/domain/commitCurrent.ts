import type { Booking, BookingPayment } from '#/types/booking';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { Refusal } from '../refusal';
import { currentOf, keepReservation, type Visitor } from '../visitors';
import { toBooking } from './bookingRecord';
import { breakdownOf } from './breakdown';
import { payBack } from './cancelling';
import { chance } from './chance';
import { nameBooking } from './clubAccount';
import type { Reservation } from './reservation';
import { commit } from './selling';

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

/** Six letters that no other booking of the visitor has. */
export function newLocator({ reservations }: Visitor, { createdDate, journeys }: Reservation) {
  const sale = [createdDate, ...journeys.map(({ journeyKey }) => journeyKey)].join();
  const locatorAt = (attempt: number) =>
    Array.from(
      { length: 6 },
      (_, place) => LETTERS[Math.floor(LETTERS.length * chance(`${sale} ${attempt} ${place}`))],
    );
  for (let attempt = 0; ; attempt++) {
    const locator = locatorAt(attempt).join('');
    if (!reservations.has(locator)) return locator;
  }
}

interface Terms {
  /** What the traveller pays with this commit. */
  readonly payment?: BookingPayment;
  /** A new booking may stay unpaid for now. */
  readonly isHeld?: boolean;
}

/**
 * Makes what the visitor works on a booking, with everything that was chosen since the last commit. A new one goes to the
 * trips of whoever is signed in by then.
 */
export function commitCurrent(visitor: Visitor, now: Date, { payment, isHeld = false }: Terms = {}): Booking {
  const current = currentOf(visitor);
  const isNewBooking = current.recordLocator === null;
  const isCovered = (payment?.amounts.amount ?? 0) >= breakdownOf(current).balanceDue;
  if (isNewBooking && !isCovered && !isHeld) throw new Refusal(400, 'nsk-server:BalanceDue');

  const owned = isNewBooking && visitor.signedIn ? { ...current, memberNumber: visitor.signedIn } : current;
  const paid = payment ? { ...owned, payments: [...owned.payments, payment] } : owned;
  const recordLocator = current.recordLocator ?? newLocator(visitor, current);
  const isConfirmed = current.status === bookingInfoStatus.Confirmed || breakdownOf(paid).balanceDue <= 0;
  const status = isConfirmed ? bookingInfoStatus.Confirmed : bookingInfoStatus.Hold;
  const committed = keepReservation(visitor, commit(payBack(paid, now), recordLocator, now, status));
  visitor.members = visitor.members.map((member) => nameBooking(member, recordLocator));
  return { ...toBooking(committed, now), isNewBooking };
}
