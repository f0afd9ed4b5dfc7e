import { call, put, race, take, takeLeading } from 'typed-redux-saga';
import { readCancelFees } from '#/api/bookings';
import type { OpenBooking } from '#/api/openBooking';
import { type Cancellation, cancelJourney, findCancellationVoucher } from '#/api/tripChanges';
import { addError } from '#/features/App/model/actions';
import { noteCode } from '#/sagas/noteCode';
import { openForChange } from '#/sagas/openForChange';
import { bookChange } from '#/sagas/sendChange';
import { showTrip } from '#/sagas/showChanged';
import { tripChange } from '#/sagas/tripChange';
import type { Booking } from '#/types/booking';
import { flightsLeft } from '#/utils/booking/flightsLeft';
import { isMoneyBack } from '#/utils/booking/refunds';
import { findJourney } from '#/utils/booking/segments';
import { tripDetailsOf } from '#/utils/bookingPageQuery';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import * as types from '../model/constants';
import { refundOf } from '../model/rules/refund';
import type { CancelOrder } from '../model/types';
import { cancelFailure, flightMoved, refundChanged } from './cancelFailure';

type VoucherAnswer = ReturnType<typeof actions.onUserSelectionOfVoucherCancellation>;

/** A flight that is missing was cancelled by an earlier request, or moved: then another one has taken its place. */
function isCancelled(trip: Booking, { booking, journeyKey }: CancelOrder) {
  const journey = findJourney(trip, journeyKey);
  if (journey) return flightsLeft(journey.segments) === 'none';
  return trip.journeys.every((other) => findJourney(booking, other.journeyKey));
}

/** Whether the traveller still gets what they have seen. If not, they see what has changed. */
function* isRefundValid(current: OpenBooking, { journeyKey, refund }: CancelOrder) {
  const { data: fees } = yield* call(readCancelFees, current);
  const isMoved = !findJourney(current, journeyKey);
  if (!isMoved && JSON.stringify(refundOf(current, journeyKey, fees)) === JSON.stringify(refund)) return true;
  yield* showTrip(current);
  yield* put(actions.setCancelBookingFee(fees));
  yield* put(addError(isMoved ? flightMoved : refundChanged));
  return false;
}

/** What is to be asked for, once everything is settled with the traveller. Nothing is cancelled so far. */
function* settle(order: CancelOrder) {
  const { booking, journeyKey } = order;
  try {
    const trip = yield* openForChange(booking);
    if (isCancelled(trip, order)) return { journeyKey }; // the answer got lost: there is only to tell of it
    if (!(yield* isRefundValid(trip, order))) return undefined;
    const { data: voucher } = yield* call(findCancellationVoucher, trip);
    if (!voucher.VoucherNumber) return { journeyKey };

    yield* put(actions.showChooseCancellationVoucherModal(voucher));
    const { data } = yield* take<VoucherAnswer>(types.USER_REQUEST_FOR_CANCELLATION_VOUCHER);
    const details = yield* call(storageUtils.retrieveUserDetails);
    const credentials = details ? ({ domain: 'WWW', existingUserDetails: details } as const) : {};
    return { journeyKey, voucherNumber: data.VoucherNumber, credentials };
  } catch (failure) {
    yield* put(addError(cancelFailure(failure)));
    return undefined;
  }
}

const cancelFlight = tripChange({
  *make(trip, { order, cancellation }: { readonly order: CancelOrder; readonly cancellation: Cancellation }) {
    const isDone = (booking: Booking) => isCancelled(booking, order);
    if (!isDone(trip)) yield* noteCode(trip, 'CANCELBOOKING');
    const changed = isDone(trip) ? trip : yield* bookChange(trip, () => cancelJourney(trip, cancellation), isDone);
    const refund = order.refund.isTLCRAvailable
      ? 'credited'
      : isMoneyBack(order.booking, changed)
        ? 'paidBack'
        : 'none';
    return {
      trip: changed,
      tell: () => actions.showCancelConfirmation({ tripAddress: tripDetailsOf(changed), refund }),
    };
  },
  failed: (failure) => addError(cancelFailure(failure)),
  done: actions.resetCancelSpecificBooking,
});

/** Until the flight is being cancelled, whoever leaves the page keeps it. */
function* cancelSpecificBooking({ type, data: order }: ReturnType<typeof actions.cancelSpecificBooking>) {
  const { cancellation } = yield* race({
    cancellation: call(settle, order),
    leaving: take(types.RESET_CANCEL_SPECIFIC_BOOKING),
  });
  if (cancellation) yield* cancelFlight({ type, data: { order, cancellation } });
  else yield* put(actions.resetCancelSpecificBooking());
}

export function* cancelsFlights() {
  yield* takeLeading(types.CANCEL_SPECIFIC_BOOKING, cancelSpecificBooking);
}
