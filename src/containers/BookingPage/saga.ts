import { call, put, takeLatest } from 'typed-redux-saga';
import { readCurrentBooking } from '#/api/bookings';
import { addError } from '#/containers/App/model/actions';
import { clearPartialPaymentState } from '#/containers/PrePayment/model/clearPartialPaymentState';
import { navigation } from '#/platform/navigation';
import { errorFrom, errorRecord } from '#/utils/errorItem';
import * as actions from './model/actions';
import { FETCH_CURRENT_BOOKING } from './model/constants';

const FAILURE = {
  id: 'booking_failure',
  description: 'Something went wrong. Please try again.',
  duration: 5000,
};

function* fetchCurrentBooking() {
  yield* call(clearPartialPaymentState);
  try {
    const { data } = yield* call(readCurrentBooking);
    yield* put(actions.setCurrentBooking(data));
  } catch (failure) {
    const { status = 0 } = errorRecord(failure);
    yield* put(actions.resetCurrentBooking());
    if (status < 500) return;
    yield* put(addError(errorFrom(failure, FAILURE)));
    navigation.replace('/');
  }
}

export function* BookingSaga() {
  yield* takeLatest(FETCH_CURRENT_BOOKING, fetchCurrentBooking);
}
