import { call, put, takeLatest } from 'typed-redux-saga';
import { checkinLookup, lookUpBooking } from '#/AppComponents/GuestUser/lookUpBooking';
import { listCheckinBookings } from '#/api/bookings';
import * as actions from './model/actions';
import * as types from './model/constants';

function* fetchBookingByPNRDetails({ data: request }: ReturnType<typeof actions.fetchBookingByPNRDetails>) {
  yield* lookUpBooking(request, {
    ...checkinLookup,
    found: (bookingData) => actions.setBookingByPNR({ bookingData }),
    missed: actions.endBookingLookup,
  });
}

function* fetchUserBookings() {
  try {
    const { data } = yield* call(listCheckinBookings);
    yield* put(actions.setUserBookings(data));
  } catch {
    yield* put(actions.resetUserBookings());
  }
}

export function* WebCheckInSaga() {
  yield* takeLatest(types.FETCH_BOOKING_BY_PNR, fetchBookingByPNRDetails);
  yield* takeLatest(types.FETCH_USER_BOOKINGS, fetchUserBookings);
}
