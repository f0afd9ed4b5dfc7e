import { call, put, select, takeLeading } from 'typed-redux-saga';
import { checkOut } from '#/api/checkin';
import { addError } from '#/features/App/model/actions';
import { openForChange } from '#/sagas/openForChange';
import { sendChange } from '#/sagas/sendChange';
import { showAgain } from '#/sagas/showChanged';
import type { Booking } from '#/types/booking';
import type { CheckoutSegment } from '#/types/checkin';
import { errorFrom, notice } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { CHECKOUT_FOR_BOOKING } from '../model/constants';
import { selectBookingByPNR } from '../model/selectors';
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

function* checkoutForBooking({ data }: ReturnType<typeof actions.checkoutForBooking>) {
  const shown = yield* select(selectBookingByPNR);
  if (!shown.journeys) return;
  try {
    const trip = yield* call(openForChange, shown);
    // An earlier request may have been carried out, though its answer got lost.
    for (const segment of data.filter((asked) => !isCheckedOut(trip, asked))) {
      yield* sendChange(
        trip,
        () => checkOut(trip, segment),
        (current) => isCheckedOut(current, segment),
      );
    }
    yield* put(addError(done));
  } catch (failure) {
    yield* put(addError(errorFrom(failure, failed)));
  }
  yield* showAgain(shown);
  yield* put(actions.checkoutDone());
}

export function* checksOut() {
  yield* takeLeading(CHECKOUT_FOR_BOOKING, checkoutForBooking);
}
