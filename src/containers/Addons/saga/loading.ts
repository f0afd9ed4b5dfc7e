import { all, call, fork, put } from 'typed-redux-saga';
import { readAllSeatMaps, readAvailableSsrs, readInsuranceFee } from '#/api/addons';
import { readCurrentBooking } from '#/api/bookings';
import { removePendingPayments } from '#/api/payments';
import { fetchRates } from '#/containers/App/model/exchangeRates';
import { setTravellersBooking } from '#/containers/BookingPage/model/actions';
import { clearPartialPaymentState } from '#/containers/PrePayment/model/clearPartialPaymentState';
import { navigation } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import { withOwnJourneys } from '#/utils/booking/ownJourneys';
import { findJourney } from '#/utils/booking/segments';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { findPendingPayments } from '../model/pendingPayments';
import type { AddonsFlow } from '../model/types';

export function* readBooking() {
  const { data } = yield* call(readCurrentBooking);
  return withOwnJourneys(data);
}

function* readUnpaidBooking() {
  const booking = yield* call(readBooking);
  const pending = findPendingPayments(booking);
  if (!pending) return booking;
  yield* call(removePendingPayments, pending);
  return yield* call(readBooking);
}

/** When the page loads anew, the session may have another tab's booking open: nobody of it checks in. */
const isOfOthers = ({ flow, checkinJourneys }: AddonsFlow, booking: Booking) =>
  flow === 'webCheckInFlow' && !checkinJourneys.some(({ journeyKey }) => findJourney(booking, journeyKey));

export function* fetchCurrentBooking({ data }: ReturnType<typeof actions.fetchCurrentBooking>) {
  const { metaInfo, ...flow } = data;
  yield* call(clearPartialPaymentState);
  yield* call(storageUtils.clearJuspayOrderId);
  try {
    const { booking, seatMaps, isInsuranceLocallyOpted } = yield* all({
      booking: call(readUnpaidBooking),
      seatMaps: call(readAllSeatMaps),
      isInsuranceLocallyOpted: call(storageUtils.retrieveInsuranceOptedFlag),
    });
    if (isOfOthers(flow, booking)) {
      navigation.replace('/checkin');
      return;
    }
    const [paxKey = ''] = Object.keys(booking.passengers);
    yield* put(
      actions.setAddonsBooking({
        ...flow,
        bookingData: booking,
        seatMapData: seatMaps.data,
        isInsuranceLocallyOpted,
        now: new Date(),
      }),
    );
    yield* put(setTravellersBooking(booking));
    yield* put(actions.getAvailableSSRs({ currencyCode: booking.currencyCode, metaInfo }));
    yield* put(actions.getInsuranceFee(paxKey));
    yield* fork(
      fetchRates,
      booking.currencyCode,
      actions.setCurrencyConversionData,
      actions.setCurrencyConversionDataToINR,
    );
  } catch {
    // The page has nothing to show then, and offers to load again.
    yield* put(actions.endBookingUpdate());
    yield* put(actions.endAvailableSSRs());
    yield* put(actions.setInsuranceFee());
  }
}

export function* fetchAvailableSSRs({ data }: ReturnType<typeof actions.getAvailableSSRs>) {
  const { currencyCode, metaInfo } = data;
  const { addedKeys, soldSeats, soldKeys } = yield* all({
    addedKeys: call(storageUtils.retrieveSSRKeys),
    soldSeats: call(storageUtils.retrieveSoldSeatsInfo),
    soldKeys: call(storageUtils.retrieveSoldSsrKeys),
  });
  yield* put(actions.setCurrentSSRKeys(addedKeys));
  yield* put(actions.setSoldSeatsInfo(soldSeats));
  yield* put(actions.setSoldSsrKeys(soldKeys));
  try {
    const ssrs = yield* call(readAvailableSsrs, currencyCode);
    yield* put(actions.setBookingSSRs({ ssrs, metaInfo }));
  } catch {
    // The page tells that there are no offers, and asks for them again.
  }
  yield* put(actions.endAvailableSSRs());
}

/** The backend works the price out; it is charged once the insurance is taken. */
export function* fetchInsuranceFee({ data }: ReturnType<typeof actions.getInsuranceFee>) {
  try {
    yield* call(readInsuranceFee, data.paxKey);
  } catch {
    // The price list of the settings holds.
  }
  yield* put(actions.setInsuranceFee());
}
