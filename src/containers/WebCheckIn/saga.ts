import { call, put, takeLatest } from 'typed-redux-saga';
import { guestUserTexts } from '#/AppComponents/GuestUser/texts';
import { listCheckinBookings, retrieveBooking } from '#/api/bookings';
import { addError } from '#/containers/App/model/actions';
import { clearPartialPaymentState } from '#/containers/PrePayment/model/clearPartialPaymentState';
import { navigation } from '#/platform/navigation';
import { errorFrom } from '#/utils/errorItem';
import * as actions from './model/actions';
import * as types from './model/constants';

const { cancelledBooking, errorMessage } = guestUserTexts.guestLogin;

function* refuse(description: string, isFormOpen: boolean, failure?: unknown) {
  yield* put(actions.endBookingLookup());
  yield* put(addError(errorFrom(failure, { id: 'checkin_trip_details', description })));
  if (!isFormOpen) navigation.replace('/checkin');
}

/** The form waits with `resolve`; whoever comes by an address goes on to the form when there is no booking. */
function* fetchBookingByPNRDetails({ data: request }: ReturnType<typeof actions.fetchBookingByPNRDetails>) {
  const isFormOpen = request.resolve !== undefined;
  yield* call(clearPartialPaymentState);
  try {
    const { data: bookingData } = yield* call(retrieveBooking, request);
    if (bookingData.journeys.length === 0) {
      yield* refuse(cancelledBooking, isFormOpen);
      return;
    }
    yield* put(actions.setBookingByPNR({ bookingData }));
    request.resolve?.();
  } catch (failure) {
    yield* refuse(errorMessage, isFormOpen, failure);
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
