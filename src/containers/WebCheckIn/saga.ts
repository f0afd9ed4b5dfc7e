import { call, put, select, takeLatest } from 'typed-redux-saga';
import { checkinLookup, lookUpBooking } from '#/AppComponents/GuestUser/lookUpBooking';
import { listCheckinBookings } from '#/api/bookings';
import { checkInAutomatically, readBoardingPasses, readCheckinRules } from '#/api/checkin';
import { addError } from '#/containers/App/model/actions';
import { selectMetaInfo } from '#/containers/App/model/selectors';
import type { JourneyPasses } from '#/types/boardingPass';
import type { Booking } from '#/types/booking';
import { getSoldSeatsAndSsrKeysInfo } from '#/utils/booking/seats';
import { isSodOrEltBooking } from '#/utils/booking/standby';
import { SECOND } from '#/utils/durations';
import { EMPTY } from '#/utils/empty';
import { ErrorItem } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from './model/actions';
import * as types from './model/constants';
import { onlyTraveller } from './model/rules/journeyRows';
import { tickPassenger } from './model/rules/picks';
import type { BoardingPassOrder } from './model/types';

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

const passesSent = new ErrorItem({
  id: 'boarding_pass_sent',
  status: 200,
  description: 'Boarding pass(es) have been sent to the email address(es) provided during web check-in.',
  action: 'DISMISS',
  duration: 4 * SECOND,
});

async function readPasses(booking: Booking, { selections, isNew }: BoardingPassOrder) {
  const passes: Record<string, JourneyPasses> = {};
  for (const { journeyKey, segments } of selections) {
    const { data } = await readBoardingPasses({
      passengerKeys: segments[0]?.passengers ?? [],
      journeyKey,
      segmentKeys: segments.map(({ segmentKey }) => segmentKey),
      skipLogToHistory: false,
      emailAddress: (isNew && booking.contacts.P?.emailAddress) || null,
      recordLocator: booking.recordLocator,
      isSodOrEltBooking: isSodOrEltBooking(booking),
    });
    passes[journeyKey] = data;
  }
  return passes;
}

/** The booking comes first: its times may have changed since the check-in. */
function* fetchBoardingPassWithJourneyKey({
  data: order,
}: ReturnType<typeof actions.fetchBoardingPassForBookingWithJourneyKey>) {
  const booking = yield* lookUpBooking(order.lookup, {
    ...checkinLookup,
    found: (bookingData) => actions.setBookingByPNR({ bookingData }),
    missed: actions.endBookingLookup,
    canTryAgain: true,
  });
  try {
    const passes = booking ? yield* call(readPasses, booking, order) : EMPTY;
    yield* put(Object.keys(passes).length > 0 ? actions.setBoardingPass(passes) : actions.boardingPassFailed());
    if (order.isNew && booking) yield* put(addError(passesSent));
  } catch {
    yield* put(actions.boardingPassFailed());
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
  yield* takeLatest(types.FETCH_BOARDING_PASS_WITH_JOURNEY_KEY, fetchBoardingPassWithJourneyKey);
  yield* takeLatest(types.AUTO_CHECKIN_FOR_BOOKING, autoCheckinForBooking);
}
