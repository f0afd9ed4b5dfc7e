import { call, join, put, race, spawn, take, takeLeading } from 'typed-redux-saga';
import { readCancelFees } from '#/api/bookings';
import type { OpenBooking } from '#/api/openBooking';
import { type Cancellation, cancelJourney, findCancellationVoucher } from '#/api/tripChanges';
import { addError } from '#/features/App/model/actions';
import { openForChange } from '#/sagas/openForChange';
import { bookChange } from '#/sagas/sendChange';
import { showChanged, showTrip } from '#/sagas/showChanged';
import type { Booking } from '#/types/booking';
import { flightsLeft } from '#/utils/booking/flightsLeft';
import { findJourney } from '#/utils/booking/segments';
import { tripDetailsOf } from '#/utils/bookingPageQuery';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import * as types from '../model/constants';
import { refundOf } from '../model/rules/refund';
import type { CancelOrder } from '../model/types';
import { cancelFailure, refundChanged } from './cancelFailure';

type VoucherAnswer = ReturnType<typeof actions.onUserSelectionOfVoucherCancellation>;

function isGone(booking: Booking, journeyKey: string) {
  const journey = findJourney(booking, journeyKey);
  return !journey || flightsLeft(journey.segments) === 'none';
}

function* tellCancelled(changed: Booking, { refund }: CancelOrder) {
  yield* showChanged(changed);
  const isCredited = refund.isTLCRAvailable;
  yield* put(actions.showCancelConfirmation({ tripAddress: tripDetailsOf(changed), isCredited }));
}

/** Whether the traveller still gets what they have seen. If not, they see what has changed. */
function* isRefundValid(current: OpenBooking, { journeyKey, refund }: CancelOrder) {
  const { data: fees } = yield* call(readCancelFees, current);
  if (JSON.stringify(refundOf(current, journeyKey, fees)) === JSON.stringify(refund)) return true;
  yield* showTrip(current);
  yield* put(actions.setCancelBookingFee(fees));
  yield* put(addError(refundChanged));
  return false;
}

/** What is to be asked for, once everything is settled with the traveller. Nothing is cancelled so far. */
function* prepare(order: CancelOrder) {
  const { booking, journeyKey } = order;
  try {
    const trip = yield* openForChange(booking);
    if (isGone(trip, journeyKey)) {
      // By an earlier request, whose answer got lost.
      yield* tellCancelled(trip, order);
      return undefined;
    }
    if (!(yield* isRefundValid(trip, order))) return undefined;
    const { data: voucher } = yield* call(findCancellationVoucher, trip);
    if (!voucher.VoucherNumber) return { trip, cancellation: { journeyKey } };

    yield* put(actions.showChooseCancellationVoucherModal(voucher));
    const { data } = yield* take<VoucherAnswer>(types.USER_REQUEST_FOR_CANCELLATION_VOUCHER);
    const details = yield* call(storageUtils.retrieveUserDetails);
    const credentials = details ? ({ domain: 'WWW', existingUserDetails: details } as const) : {};
    return {
      trip: yield* openForChange(booking), // the question may have stood there for long
      cancellation: { journeyKey, voucherNumber: data.VoucherNumber, credentials },
    };
  } catch (failure) {
    yield* put(addError(cancelFailure(failure)));
    return undefined;
  }
}

interface Prepared {
  readonly trip: OpenBooking;
  readonly cancellation: Cancellation;
}

function* cancelFlight(order: CancelOrder, { trip, cancellation }: Prepared) {
  const { journeyKey } = order;
  try {
    const changed = yield* bookChange(
      trip,
      () => cancelJourney(trip, cancellation),
      (current) => isGone(current, journeyKey),
    );
    yield* tellCancelled(changed, order);
  } catch (failure) {
    yield* put(addError(cancelFailure(failure)));
  }
}

/** Until the flight is being cancelled, whoever leaves the page keeps it. */
function* cancelSpecificBooking({ data: order }: ReturnType<typeof actions.cancelSpecificBooking>) {
  const { prepared } = yield* race({
    prepared: call(prepare, order),
    leaving: take(types.RESET_CANCEL_SPECIFIC_BOOKING),
  });
  if (prepared) yield* join(yield* spawn(cancelFlight, order, prepared));
  yield* put(actions.resetCancelSpecificBooking());
}

export function* cancelsFlights() {
  yield* takeLeading(types.CANCEL_SPECIFIC_BOOKING, cancelSpecificBooking);
}
