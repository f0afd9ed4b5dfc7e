import { call, put, select, takeLatest } from 'typed-redux-saga';
import { checkinLookup, lookUpBooking } from '#/AppComponents/GuestUser/lookUpBooking';
import { listCheckinBookings } from '#/api/bookings';
import { checkInAutomatically, readCheckinRules } from '#/api/checkin';
import { selectMetaInfo } from '#/containers/App/model/selectors';
import type { Booking } from '#/types/booking';
import { getSoldSeatsAndSsrKeysInfo } from '#/utils/booking/seats';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from './model/actions';
import * as types from './model/constants';
import { onlyTraveller } from './model/rules/journeyRows';
import { tickPassenger } from './model/rules/picks';

/** The add-ons don't charge again for what is sold. */
function rememberSold(booking: Booking) {
  const { soldSeatsInfo, soldSsrKeys } = getSoldSeatsAndSsrKeysInfo(booking);
  storageUtils.storeSoldSeatsInfo(soldSeatsInfo);
  storageUtils.storeSoldSsrKeys(soldSsrKeys);
}

function* fetchBookingByPNRDetails({ data: request }: ReturnType<typeof actions.fetchBookingByPNRDetails>) {
  const booking = yield* lookUpBooking(request, {
    ...checkinLookup,
    found: (bookingData) => actions.setBookingByPNR({ bookingData }),
    missed: actions.endBookingLookup,
  });
  if (!booking) return;
  rememberSold(booking);
  const only = onlyTraveller(booking, yield* select(selectMetaInfo));
  for (const action of only ? tickPassenger(only.journey, only.paxKey) : []) yield* put(action);
}

function* fetchUserBookings() {
  try {
    const { data } = yield* call(listCheckinBookings);
    yield* put(actions.setUserBookings(data));
  } catch {
    yield* put(actions.resetUserBookings());
  }
}

function* autoCheckinForBooking({ data: { passengerKey } }: ReturnType<typeof actions.autoCheckinForBooking>) {
  try {
    const { data: booking } = yield* call(checkInAutomatically, passengerKey);
    yield* put(actions.setAutoCheckin(booking));
  } catch {
    yield* put(actions.endAutoCheckin());
  }
}

function* getWebCheckinRules() {
  try {
    const { data } = yield* call(readCheckinRules);
    yield* put(actions.setWebCheckinRules(data));
  } catch {
    // The terms can be accepted without them.
  }
}

export function* WebCheckInSaga() {
  yield* takeLatest(types.FETCH_BOOKING_BY_PNR, fetchBookingByPNRDetails);
  yield* takeLatest(types.FETCH_USER_BOOKINGS, fetchUserBookings);
  yield* takeLatest(types.GET_CHECKIN_INFO_STATIC, getWebCheckinRules);
  yield* takeLatest(types.AUTO_CHECKIN_FOR_BOOKING, autoCheckinForBooking);
}
