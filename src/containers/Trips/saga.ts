import { call, put, takeLatest } from 'typed-redux-saga';
import { lookUpBooking } from '#/AppComponents/GuestUser/lookUpBooking';
import { listBookings, retrieveTrip } from '#/api/bookings';
import { clearPartialPaymentState } from '#/containers/PrePayment/model/clearPartialPaymentState';
import type { BookingLookup } from '#/types/bookingLookup';
import { journeyLabel } from '#/utils/journeyLabel';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from './model/actions';
import * as types from './model/constants';

function* fetchUserBookings() {
  yield* call(clearPartialPaymentState);
  try {
    const { data } = yield* call(listBookings);
    yield* put(actions.setUserBookings(data));
  } catch {
    yield* put(actions.userBookingsFailed());
  }
}

async function retrieve(lookup: BookingLookup) {
  const { bookingData } = await retrieveTrip(lookup, await storageUtils.retrieveUserDetails());
  return bookingData;
}

function* fetchBookingByPNR({ data: request }: ReturnType<typeof actions.fetchBookingByPNR>) {
  yield* call(() => journeyLabel.save('MMB - SSR Flow'));
  yield* lookUpBooking(request, {
    notice: 'trip_details',
    retrieve,
    found: actions.setBookingByPNR,
    missed: actions.bookingByPNRFailed,
    formAddress: '/trips',
  });
}

export function* tripsSaga() {
  yield* takeLatest(types.FETCH_USER_BOOKINGS, fetchUserBookings);
  yield* takeLatest(types.FETCH_BOOKING_BY_PNR, fetchBookingByPNR);
}
