import { all, call, put, takeLatest } from 'typed-redux-saga';
import { readCancelFees, readModifyFees } from '#/api/bookings';
import type { OpenBooking } from '#/api/openBooking';
import { openForChange } from '#/sagas/openForChange';
import { showTrip } from '#/sagas/showChanged';
import type { Booking, JourneyFee } from '#/types/booking';
import * as actions from './model/actions';
import { FETCH_CHANGE_FEES } from './model/constants';

/** Customer care tells them. */
const UNKNOWN: readonly JourneyFee[] = [];

async function feesFrom(read: typeof readCancelFees, trip: OpenBooking) {
  try {
    return (await read(trip)).data;
  } catch {
    return UNKNOWN;
  }
}

function* readFees(shown: Booking) {
  try {
    const trip = yield* openForChange(shown);
    yield* showTrip(trip);
    return yield* all({
      cancelFee: call(feesFrom, readCancelFees, trip),
      modifyFee: call(feesFrom, readModifyFees, trip),
    });
  } catch {
    return { cancelFee: UNKNOWN, modifyFee: UNKNOWN };
  }
}

function* fetchChangeFees({ data: shown }: ReturnType<typeof actions.fetchChangeFees>) {
  const { cancelFee, modifyFee } = yield* readFees(shown);
  yield* put(actions.setCancelBookingFee(cancelFee));
  yield* put(actions.setModifyBookingFee(modifyFee));
}

export function* readsChangeFees() {
  yield* takeLatest(FETCH_CHANGE_FEES, fetchChangeFees);
}
