import { call, put, takeLatest } from 'typed-redux-saga';
import { listBookings } from '#/api/bookings';
import { clearPartialPaymentState } from '#/sagas/clearPartialPaymentState';
import { readAfterChanges } from '#/sagas/readAfterChanges';
import * as actions from './model/actions';
import * as types from './model/constants';

function* fetchUserBookings() {
  yield* call(clearPartialPaymentState);
  try {
    const { data } = yield* call(listBookings);
    yield* put(actions.setUserBookings(data));
  } catch {
    yield* put(actions.setUserBookings([]));
  }
}

/** Runs while the home screen is open: each action cancels the worker that still serves the one before. */
export function* homeSaga() {
  yield* takeLatest(
    types.FETCH_USER_BOOKINGS,
    readAfterChanges(fetchUserBookings, types.RESET_USER_BOOKINGS, actions.fetchUserBookings),
  );
}
