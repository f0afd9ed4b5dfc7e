import { call, put } from 'typed-redux-saga';
import * as api from '#/api/bookings';
import * as actions from '../model/actions';

const feeWorker = (
  read: typeof api.readCancelFees,
  store: typeof actions.setCancelBookingFee | typeof actions.setModifyBookingFee,
) =>
  function* fetchFee() {
    try {
      const { data } = yield* call(read);
      yield* put(store(data));
    } catch {
      // The fare rules name the terms all the same.
    }
  };

export const fetchCancelBookingFee = feeWorker(api.readCancelFees, actions.setCancelBookingFee);
export const fetchModifyBookingFee = feeWorker(api.readModifyFees, actions.setModifyBookingFee);
