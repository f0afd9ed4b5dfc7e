import { call, put, takeLatest } from 'typed-redux-saga';
import { lookUpBooking } from '#/AppComponents/GuestUser/lookUpBooking';
import { listBookings } from '#/api/bookings';
import { clearPartialPaymentState } from '#/containers/PrePayment/model/clearPartialPaymentState';
import { journeyLabel } from '#/utils/journeyLabel';
import * as actions from './model/actions';
import * as types from './model/constants';
import { openTrip } from './openForChange';

function* fetchUserBookings() {
  yield* call(clearPartialPaymentState);
  try {
    const { data } = yield* call(listBookings);
    yield* put(actions.setUserBookings(data));
  } catch {
    yield* put(actions.userBookingsFailed());
  }
}

function* fetchBookingByPNR(action: ReturnType<typeof actions.fetchBookingByPNR | typeof actions.resetBookingByPNR>) {
  if (action.type === types.RESET_BOOKING_BY_PNR) return;
  yield* call(() => journeyLabel.save('MMB - SSR Flow'));
  yield* lookUpBooking(action.data, {
    notice: 'trip_details',
    retrieve: openTrip,
    found: actions.setBookingByPNR,
    missed: actions.bookingByPNRFailed,
    formAddress: '/trips',
    canTryAgain: true,
  });
}

export function* tripsSaga() {
  yield* takeLatest(types.FETCH_USER_BOOKINGS, fetchUserBookings);
  // Whoever closes the trip waits for it no more.
  yield* takeLatest([types.FETCH_BOOKING_BY_PNR, types.RESET_BOOKING_BY_PNR], fetchBookingByPNR);
}
