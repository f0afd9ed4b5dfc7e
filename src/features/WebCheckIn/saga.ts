import { call, fork, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { listCheckinBookings } from '#/api/bookings';
import { checkInAutomatically, readBoardingPasses, readCheckinRules } from '#/api/checkin';
import { openForPage, openShown } from '#/api/openBooking';
import { addError } from '#/features/App/model/actions';
import { selectMetaInfo } from '#/features/App/model/selectors';
import { thisPage } from '#/platform/navigation';
import { checkPassengersIn } from '#/sagas/checkPassengersIn';
import { checkinLookup, lookUpBooking } from '#/sagas/lookUpBooking';
import { lookupFailure } from '#/sagas/lookupFailure';
import { saveContacts } from '#/sagas/saveContacts';
import type { JourneyPasses } from '#/types/boardingPass';
import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { noBookingOpen } from '#/utils/booking/bookingGone';
import { areOnBooking, checkinDetailsOf } from '#/utils/booking/checkinHandover';
import { findJourney } from '#/utils/booking/segments';
import { isSodOrEltBooking } from '#/utils/booking/standby';
import { EMPTY } from '#/utils/empty';
import { errorFrom, isUnanswered } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from './model/actions';
import * as types from './model/constants';
import { notCheckedIn, passesSent, paymentDue, travellersGone } from './model/notices';
import { onlyTraveller } from './model/rules/journeyRows';
import { missingPassengers, passesHeld } from './model/rules/missingPassengers';
import { tickPassenger } from './model/rules/picks';
import { selectCheckin } from './model/selectors';
import type { BoardingPassOrder, CheckinState } from './model/types';

const lookupSteps = {
  ...checkinLookup,
  found: (bookingData: Booking) => actions.setBookingByPNR({ bookingData }),
  missed: actions.endBookingLookup,
};

function* fetchBookingByPNRDetails({ data: request }: ReturnType<typeof actions.fetchBookingByPNRDetails>) {
  const booking = yield* lookUpBooking(request, lookupSteps);
  if (!booking) return;
  const only = onlyTraveller(booking, yield* select(selectMetaInfo));
  for (const action of only ? tickPassenger(only.journey, only.paxKey) : []) yield* put(action);
}

function* fetchUserBookings() {
  try {
    const { data } = yield* call(listCheckinBookings);
    yield* put(actions.setUserBookings(data));
  } catch {
    yield* put(actions.userBookingsFailed());
  }
}

/** The booking of this page, or the one that the session has open. */
function* fetchCurrentBooking() {
  const page = thisPage();
  try {
    const bookingData = yield* call(openForPage);
    yield* put(actions.setBookingByPNR({ bookingData }));
  } catch (failure) {
    yield* put(actions.endBookingLookup());
    if (failure !== noBookingOpen) yield* put(addError(lookupFailure(checkinLookup.notice, failure)));
    page.replace(checkinLookup.formAddress);
  }
}

/** The way on: who flies only if a seat is left has no add-ons to choose. */
function* nextPage(booking: Booking, selections: readonly CheckinSelection[]) {
  if (!isSodOrEltBooking(booking)) return { url: '/checkin/addons' };
  if (booking.breakdown.balanceDue !== 0) return { url: '/booking/prepayment', state: { checkinJourneys: selections } };
  const existingUserDetails = yield* call(storageUtils.retrieveUserDetails);
  const credentials = existingUserDetails && { domain: 'WWW', existingUserDetails };
  return yield* call(checkPassengersIn, booking, selections, { credentials });
}

/**
 * The hours for check-in may end while the form is filled in: nobody buys a seat for it then. A seat that was just chosen
 * and isn't paid closes it too.
 */
const isClosed = (booking: Booking, selection: CheckinSelection) =>
  booking.breakdown.balanceDue <= 0 &&
  !findJourney(booking, selection.journeyKey)?.segments[0]?.isCheckinable &&
  missingPassengers(booking, selection).length > 0;

/** Where anything isn't saved, the traveller stays with all that was typed. */
function* updatePrimaryContactDetailsCheckIn({
  data: selections,
}: ReturnType<typeof actions.updatePrimaryContactDetailsCheckIn>) {
  const page = thisPage();
  const { currentBooking: booking } = yield* select(selectCheckin);
  try {
    if (!booking.journeys) throw notCheckedIn();
    const current = yield* call(openShown, booking);
    yield* call(saveContacts, current, booking, selections);
    const areThere = areOnBooking(current, selections);
    if (!areThere || selections.some((selection) => isClosed(current, selection))) {
      yield* put(addError(areThere ? notCheckedIn() : travellersGone));
      page.backTo(checkinDetailsOf(current, selections));
      return;
    }
    const { url, state } = { state: undefined, ...(yield* call(nextPage, current, selections)) };
    page.push(url, state);
  } catch (failure) {
    const notice = notCheckedIn();
    yield* put(addError(isUnanswered(failure) ? errorFrom(failure, { id: notice.id }) : notice));
  } finally {
    yield* put(actions.setReviewDetailLoader(false));
  }
}

/** Only who is checked in has a pass. */
async function readPasses(booking: Booking, { selections, isNew }: BoardingPassOrder) {
  const passes: Record<string, JourneyPasses> = {};
  for (const selection of selections) {
    const { journeyKey } = selection;
    const held = passesHeld(booking, selection);
    if (held.passengerKeys.length === 0) continue;
    const { data } = await readBoardingPasses({
      ...held,
      journeyKey,
      skipLogToHistory: false,
      emailAddress: (isNew && booking.contacts.P?.emailAddress) || null,
      recordLocator: booking.recordLocator,
      isSodOrEltBooking: isSodOrEltBooking(booking),
    });
    if (data.boardingPasses.length > 0) passes[journeyKey] = data;
  }
  return passes;
}

/** The booking comes first: its times may have changed since the check-in. */
function* fetchBoardingPassWithJourneyKey({
  data: order,
}: ReturnType<typeof actions.fetchBoardingPassForBookingWithJourneyKey>) {
  const page = thisPage();
  const booking = yield* lookUpBooking(order.lookup, { ...lookupSteps, canTryAgain: true });
  if (booking && booking.breakdown.balanceDue > 0) {
    yield* put(actions.setBoardingPass(EMPTY));
    yield* put(addError(paymentDue));
    page.replace('/checkin');
    return;
  }
  const isHeld = (selection: CheckinSelection) => booking && passesHeld(booking, selection).passengerKeys.length > 0;
  if (booking && !order.isNew && !order.selections.some(isHeld)) {
    // A kept address outlives a change of flights, a check-out or a cancellation.
    yield* put(actions.setBoardingPass(EMPTY));
    page.replace(checkinDetailsOf(booking, order.selections));
    return;
  }
  try {
    const passes = booking ? yield* call(readPasses, booking, order) : EMPTY;
    const haveCome = Object.keys(passes).length > 0;
    yield* put(
      booking && haveCome ? actions.setBoardingPass({ order, booking, passes }) : actions.boardingPassFailed(),
    );
    if (order.isNew && haveCome) {
      yield* put(addError(passesSent));
      // Without its state the page doesn't send them once more after a reload.
      const { pathname, search } = page.location();
      page.replace({ pathname, search });
    }
  } catch {
    yield* put(actions.boardingPassFailed());
  }
}

function* autoCheckinForBooking({ data: { passengerKey } }: ReturnType<typeof actions.autoCheckinForBooking>) {
  const { currentBooking: shown } = yield* select(selectCheckin);
  try {
    if (!shown.journeys) throw notCheckedIn();
    const { data: booking } = yield* call(checkInAutomatically, yield* call(openShown, shown), passengerKey);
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

interface KeptContacts {
  readonly checkin?: CheckinState['contactDetails'];
}

function* keepContacts() {
  const { contactDetails: checkin } = yield* select(selectCheckin);
  storageUtils.editTypedEntries<KeptContacts>((earlier) => ({ ...earlier, checkin }));
}

/** Takes up what was typed before the page was loaded anew. */
function* takeUpContacts() {
  const { checkin } = yield* call(storageUtils.retrieveTypedEntries<KeptContacts>);
  const { contactDetails } = yield* select(selectCheckin);
  for (const [key, entry] of Object.entries(checkin ?? {})) {
    if (!contactDetails[key]) yield* put(actions.setContactDetails({ key, entry }));
  }
}

export function* WebCheckInSaga() {
  yield* fork(takeUpContacts);
  yield* takeLatest(types.SET_CONTACT_DETAILS, keepContacts);
  yield* takeLatest(types.FETCH_BOOKING_BY_PNR, fetchBookingByPNRDetails);
  yield* takeLatest(types.FETCH_USER_BOOKINGS, fetchUserBookings);
  yield* takeLatest(types.GET_CHECKIN_INFO_STATIC, getWebCheckinRules);
  yield* takeLatest(types.FETCH_CURRENT_BOOKING, fetchCurrentBooking);
  yield* takeLeading(types.UPDATE_PRIMARY_CONTACT_DETAILS_CHECKIN, updatePrimaryContactDetailsCheckIn);
  yield* takeLatest(types.FETCH_BOARDING_PASS_WITH_JOURNEY_KEY, fetchBoardingPassWithJourneyKey);
  yield* takeLatest(types.AUTO_CHECKIN_FOR_BOOKING, autoCheckinForBooking);
}
