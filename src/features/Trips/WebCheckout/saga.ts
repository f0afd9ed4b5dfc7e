import { takeLeading } from 'typed-redux-saga';
import { checkOut } from '#/api/checkin';
import { addError } from '#/features/App/model/actions';
import { sendChange } from '#/sagas/sendChange';
import { tripChange } from '#/sagas/tripChange';
import type { Booking } from '#/types/booking';
import type { CheckoutSegment } from '#/types/checkin';
import { errorFrom, notice } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { CHECKOUT_FOR_BOOKING } from '../model/constants';
import { passesOf } from './checkedIn';

const ID = 'web_checkout';

const done = notice(ID, 'Web check-out successful', { status: 200 });

const failed = {
  id: ID,
  title: 'Web check-out failed',
  description: 'Not everybody was checked out. Please try again for those who are left.',
};

const isCheckedOut = (booking: Booking, { segmentKey, passengers }: CheckoutSegment) =>
  !passesOf(booking).some(
    (pass) =>
      pass.segmentKey === segmentKey && passengers.some(({ passengerKey }) => passengerKey === pass.passengerKey),
  );

const checkoutForBooking = tripChange({
  *make(trip, segments: readonly CheckoutSegment[]) {
    for (const segment of segments.filter((asked) => !isCheckedOut(trip, asked))) {
      yield* sendChange(
        trip,
        () => checkOut(trip, segment),
        (current) => isCheckedOut(current, segment),
      );
    }
    return { tell: () => addError(done) };
  },
  failed: (failure) => addError(errorFrom(failure, failed)),
  done: actions.checkoutDone,
});

export function* checksOut() {
  yield* takeLeading(CHECKOUT_FOR_BOOKING, checkoutForBooking);
}
