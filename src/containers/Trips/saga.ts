import { call, put, takeLatest } from 'typed-redux-saga';
import { lookupFailure } from '#/AppComponents/GuestUser/lookupFailure';
import { listBookings, retrieveTrip } from '#/api/bookings';
import { addError } from '#/containers/App/model/actions';
import { clearPartialPaymentState } from '#/containers/PrePayment/model/clearPartialPaymentState';
import { navigation } from '#/platform/navigation';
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

/** The form waits with `resolve`; whoever comes by an address goes on to the form when there is no booking. */
function* fetchBookingByPNR({ data: request }: ReturnType<typeof actions.fetchBookingByPNR>) {
  yield* call(clearPartialPaymentState);
  yield* call(() => journeyLabel.save('MMB - SSR Flow'));
  try {
    const existingUserDetails = yield* call(storageUtils.retrieveUserDetails);
    const { bookingData } = yield* call(retrieveTrip, request, existingUserDetails);
    yield* put(actions.setBookingByPNR(bookingData));
    request.resolve?.();
  } catch (failure) {
    yield* put(actions.bookingByPNRFailed());
    yield* put(addError(lookupFailure('trip_details', failure)));
    if (!request.resolve) navigation.replace('/trips');
  }
}

export function* tripsSaga() {
  yield* takeLatest(types.FETCH_USER_BOOKINGS, fetchUserBookings);
  yield* takeLatest(types.FETCH_BOOKING_BY_PNR, fetchBookingByPNR);
}
