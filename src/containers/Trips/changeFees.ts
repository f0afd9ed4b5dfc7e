/*
 * Reads the fees for cancelling or modifying a booking, with one worker shape for both.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { readCancelFees, readModifyFees } from '#/api/bookings';
import * as actions from './model/actions';
import { FETCH_CANCEL_BOOKING_FEE, FETCH_MODIFY_BOOKING_FEE } from './model/constants';
import { openForChange } from './openForChange';
import { showTrip } from './showChanged';

type FetchFee = ReturnType<typeof actions.fetchCancelBookingFee | typeof actions.fetchModifyBookingFee>;

/**
 * The read gets no booking as an argument; it runs after openForChange has been given the shown
 * one. The trip is shown before its fees are stored.
 */
const feeWorker = (
  read: typeof readCancelFees,
  store: typeof actions.setCancelBookingFee | typeof actions.setModifyBookingFee,
) =>
  function* fetchFee({ data: shown }: FetchFee) {
    try {
      const booking = yield* openForChange(shown);
      const { data } = yield* call(read);
      yield* showTrip(booking);
      yield* put(store(data));
    } catch {
      yield* put(store([])); // whoever wants to know them is told to ask customer care
    }
  };

/**
 * A newer request cancels an unfinished one of the same kind, but not of the other kind.
 */
export function* readsChangeFees() {
  yield* takeLatest(FETCH_CANCEL_BOOKING_FEE, feeWorker(readCancelFees, actions.setCancelBookingFee));
  yield* takeLatest(FETCH_MODIFY_BOOKING_FEE, feeWorker(readModifyFees, actions.setModifyBookingFee));
}
