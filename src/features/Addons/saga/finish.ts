import { call, put } from 'typed-redux-saga';
import { commitBooking } from '#/api/bookings';
import { giveUpOpenTrip, handOverConfirmed, type OpenBooking, readChanged } from '#/api/openBooking';
import { addError } from '#/features/App/model/actions';
import { checkPassengersIn } from '#/sagas/checkPassengersIn';
import { ignoringFailure } from '#/sagas/ignoringFailure';
import type { Booking } from '#/types/booking';
import { feesOf } from '#/utils/booking/charges';
import { openedTrip } from '#/utils/booking/openedTrip';
import { refundNotice } from '#/utils/booking/refunds';
import { isRefusal, notice } from '#/utils/errorItem';
import type { syncAddonsWithBooking } from '../model/actions';

export type SyncData = ReturnType<typeof syncAddonsWithBooking>['data'];

const REFUND = notice('addons_refund', refundNotice, { status: 'addons_refund', title: 'Booking Updated' });

/** Whether the next commit pays money back: the booking owes it, and no fee has claimed it since the last one. */
const isRefundDue = ({ breakdown, passengers, info }: Booking) =>
  breakdown.balanceDue < 0 &&
  !feesOf(passengers).some(({ code, createdDate }) => code?.startsWith('CFW') && createdDate > info.modifiedDate);

/** Contacts and passports are to be booked, too. Where all is booked already, a check-in can do without a commit. */
function* commitCheckin(booking: OpenBooking) {
  if (openedTrip.isUntouched(booking)) {
    yield* call(ignoringFailure, commitBooking, booking);
    return;
  }
  try {
    yield* call(commitBooking, booking);
  } catch (failure) {
    // It may be booked all the same: the trip tells, once it is opened anew.
    if (!isRefusal(failure)) giveUpOpenTrip();
    throw failure;
  }
}

/** A trip that was paid before is done when nothing is due; all others go on to the payment. */
export function* finish(open: OpenBooking, { flow, checkinJourneys, ssrAmountToPay }: SyncData) {
  const payment = {
    url: '/booking/prepayment',
    state: flow === 'tripDetailsFlow' ? { tripDetailsFlow: true } : undefined,
  };
  if (flow === 'bookingFlow') return payment;
  const booking = yield* call(readChanged, open);
  const isCheckin = flow === 'webCheckInFlow';
  if (booking.breakdown.balanceDue > 0 || (!isCheckin && ssrAmountToPay > 0)) return payment;

  if (isCheckin) yield* call(commitCheckin, booking);
  else handOverConfirmed((yield* call(commitBooking, booking)).data);
  if (isRefundDue(booking)) yield* put(addError(REFUND));
  return isCheckin
    ? yield* call(checkPassengersIn, booking, checkinJourneys, { open: booking })
    : { url: '/booking/confirmation', state: undefined };
}
