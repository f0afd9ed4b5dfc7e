import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { listBookings } from '#/api/bookings';
import { readExchangeRate } from '#/api/payments';
import { thisPage } from '#/platform/navigation';
import { claimPoints, lookUpClaimants } from '#/sagas/claimPoints';
import { clearPartialPaymentState } from '#/sagas/clearPartialPaymentState';
import { emailsTickets } from '#/sagas/emailTicket';
import { lookUpBooking } from '#/sagas/lookUpBooking';
import { openTrip } from '#/sagas/openForChange';
import { readAfterChanges } from '#/sagas/readAfterChanges';
import type { ExchangeRate } from '#/types/exchangeRate';
import { isUnanswered, notice } from '#/utils/errorItem';
import { cancelsFlights } from './CancelTrip/workers';
import { changesContacts } from './ContactDetails/saga';
import { readsChangeFees } from './changeFees';
import { followRedirect } from './followRedirect';
import { changesInfants } from './Infants/saga';
import * as actions from './model/actions';
import * as types from './model/constants';
import { splitsBookings } from './Split/saga';
import { checksOut } from './WebCheckout/saga';

const NOTICE = 'trip_details';

function* fetchUserBookings() {
  yield* call(clearPartialPaymentState);
  try {
    const { data } = yield* call(listBookings);
    yield* put(actions.setUserBookings(data));
  } catch {
    yield* put(actions.userBookingsFailed());
  }
}

async function readRate(currencyCode: string) {
  if (currencyCode === 'INR') return { exchangeRate: 1 };
  try {
    return await readExchangeRate(currencyCode);
  } catch (failure) {
    if (isUnanswered(failure)) throw failure;
    const description = `We could not convert the prices of your trip to ${currencyCode}. Please try again.`;
    throw notice(NOTICE, description, { status: 500 });
  }
}

function* fetchBookingByPNR(action: ReturnType<typeof actions.fetchBookingByPNR | typeof actions.resetBookingByPNR>) {
  if (action.type === types.RESET_BOOKING_BY_PNR) return;
  const page = thisPage();
  const { data: request } = action;
  let rate: ExchangeRate | undefined;
  const booking = yield* lookUpBooking(request, {
    notice: NOTICE,
    retrieve: async (lookup) => {
      const trip = await openTrip(lookup);
      rate = await readRate(trip.currencyCode);
      return trip;
    },
    found: (trip) => actions.setBookingByPNR(trip, rate),
    missed: actions.bookingByPNRFailed,
    formAddress: '/trips',
    canTryAgain: true,
  });
  if (request.key && booking?.redirectTo && page.shows()) followRedirect(booking.redirectTo);
}

const getPassengerDetailsByPnr = ({ data }: ReturnType<typeof actions.getPassengerListByPnrRequest>) =>
  lookUpClaimants(data.pnr, actions.setAddPnrPassengerList);

const addPnr = ({ data }: ReturnType<typeof actions.postAddPnrRequest>) =>
  claimPoints(data.passengerList, actions.updateAddPnrStatus, actions.clearAddPnrPassengerList);

export function* tripsSaga() {
  yield* takeLatest(
    types.FETCH_USER_BOOKINGS,
    readAfterChanges(fetchUserBookings, types.RESET_USER_BOOKINGS, actions.fetchUserBookings),
  );
  // Closing the trip ends the wait for it.
  yield* takeLatest([types.FETCH_BOOKING_BY_PNR, types.RESET_BOOKING_BY_PNR], fetchBookingByPNR);
  yield* takeLatest(types.GET_PASSENGER_DETAILS_BY_PNR, getPassengerDetailsByPnr);
  yield* takeLeading(types.POST_ADD_PNR_REQUEST, addPnr);
  yield* emailsTickets();
  yield* changesContacts();
  yield* changesInfants();
  yield* splitsBookings();
  yield* checksOut();
  yield* readsChangeFees();
  yield* cancelsFlights();
}
