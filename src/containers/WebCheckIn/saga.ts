import { call, put, takeLatest } from 'typed-redux-saga';
import { cancelledBooking, lookupFailure } from '#/AppComponents/GuestUser/lookupFailure';
import { listCheckinBookings, retrieveBooking } from '#/api/bookings';
import { addError } from '#/containers/App/model/actions';
import { clearPartialPaymentState } from '#/containers/PrePayment/model/clearPartialPaymentState';
import { navigation } from '#/platform/navigation';
import type { ErrorItem } from '#/utils/errorItem';
import * as actions from './model/actions';
import * as types from './model/constants';

const NOTICE = 'checkin_trip_details';

function* refuse(notice: ErrorItem, isFormOpen: boolean) {
  yield* put(actions.endBookingLookup());
  yield* put(addError(notice));
  if (!isFormOpen) navigation.replace('/checkin');
}

/** The form waits with `resolve`; whoever comes by an address goes on to the form when there is no booking. */
function* fetchBookingByPNRDetails({ data: request }: ReturnType<typeof actions.fetchBookingByPNRDetails>) {
  const isFormOpen = request.resolve !== undefined;
  yield* call(clearPartialPaymentState);
  try {
    const { data: bookingData } = yield* call(retrieveBooking, request);
    if (bookingData.journeys.length === 0) {
      yield* refuse(cancelledBooking(NOTICE), isFormOpen);
      return;
    }
    yield* put(actions.setBookingByPNR({ bookingData }));
    request.resolve?.();
  } catch (failure) {
    yield* refuse(lookupFailure(NOTICE, failure), isFormOpen);
  }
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
