import { call, put, select } from 'typed-redux-saga';
import * as api from '#/api/bookings';
import { openShown } from '#/api/openBooking';
import * as actions from '../model/actions';
import { selectCurrentBooking } from '../model/selectors';

const feeWorker = (
  read: typeof api.readCancelFees,
  store: typeof actions.setCancelBookingFee | typeof actions.setModifyBookingFee,
) =>
  function* fetchFee() {
    const shown = yield* select(selectCurrentBooking);
    if (!shown.journeys) return;
    try {
      const { data } = yield* call(read, yield* call(openShown, shown));
      yield* put(store(data));
    } catch {
      // The fare rules name the terms all the same.
    }
  };

export const fetchCancelBookingFee = feeWorker(api.readCancelFees, actions.setCancelBookingFee);
export const fetchModifyBookingFee = feeWorker(api.readModifyFees, actions.setModifyBookingFee);
