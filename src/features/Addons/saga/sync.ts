import { call, put, select } from 'typed-redux-saga';
import * as api from '#/api/addons';
import { giveUpOpenTrip, type OpenBooking, readChanged } from '#/api/openBooking';
import { addError, deleteErrorItem } from '#/features/App/model/actions';
import { resetTravellersBooking } from '#/features/BookingPage/model/actions';
import { type ShownPage, thisPage } from '#/platform/navigation';
import { ignoringFailure } from '#/sagas/ignoringFailure';
import { leaveGoneBooking } from '#/sagas/leaveGoneBooking';
import { noteCode } from '#/sagas/noteCode';
import type { Booking } from '#/types/booking';
import { BookingGone } from '#/utils/booking/bookingGone';
import { withFlightsLeft } from '#/utils/booking/flightsLeft';
import { withOwnJourneys } from '#/utils/booking/ownJourneys';
import { passengerSegmentsOf } from '#/utils/booking/segments';
import { shownBooking } from '#/utils/booking/shownBooking';
import { tripDetailsOf } from '#/utils/bookingPageQuery';
import { ErrorItem, errorFrom } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { lostSeats } from '../model/lostSeats';
import { isAt } from '../model/rules/committed';
import { playSteps } from '../model/rules/playSteps';
import { selectLoadedAddons } from '../model/selectors';
import { adjacentSeatChanges } from '../model/sync/adjacentSeats';
import { checkinOrders, endedCheckins } from '../model/sync/checkin';
import { insuranceChange } from '../model/sync/insurance';
import { passengerPlaces } from '../model/sync/places';
import { keptInsurance, NOT_SAVED, Refused, soldOut, takenSeats } from '../model/sync/refusals';
import { contestedSeats, seatChanges, unitAt } from '../model/sync/seats';
import { ordersOf, ssrChanges } from '../model/sync/ssrs';
import type { LoadedAddons } from '../model/types';
import { holdAdjacentSeats, settleAdjacentSeats } from './adjacentSeats';
import { attempt } from './attempt';
import { finish, type SyncData } from './finish';
import { openAddonsBooking } from './openAddonsBooking';
import { changeSeats } from './seats';
import { isVirusTest, orderTests, removeSsrs } from './ssrs';

/**
 * All that the booking lacks: first what others may have taken meanwhile, then the rest, in one request. Whatever is
 * refused ends it, so that nothing is sold without what it belongs to.
 */
function* sendChanges(booking: OpenBooking, addons: LoadedAddons, data: SyncData) {
  yield* call(changeSeats, booking, addons, data);
  const extraSeats = adjacentSeatChanges(addons);
  const held = yield* call(holdAdjacentSeats, booking, addons, extraSeats);
  const seatNote = (journeyKey: string, passengerKey: string) => {
    const own = held.find((seats) => seats.journeyKey === journeyKey && seats.passengerKey === passengerKey);
    return own && `${own.hold.PseudoPNR}$${own.hold.TXNID}`;
  };

  const changes = ssrChanges(addons);
  yield* call(removeSsrs, booking, addons, [
    ...changes.flatMap(({ removed }) => removed),
    ...endedCheckins(addons, data.checkinJourneys),
  ]);
  const { order, feeKeys } = insuranceChange(addons, data);
  if (feeKeys?.length === 0)
    yield* call(ignoringFailure, (open: OpenBooking) => api.deleteFees(open, feeKeys), booking);
  else if (feeKeys && !(yield* call(attempt, api.deleteFees, booking, feeKeys))) throw keptInsurance();

  const chosen = changes.filter((change) => !isVirusTest(change));
  const keys = [
    ...chosen.flatMap((change) => ordersOf(addons, change, seatNote)),
    ...(data.flow === 'webCheckInFlow' ? checkinOrders(addons, data.checkinJourneys, changes) : []),
    ...(order ? [order] : []),
  ];
  if (keys.length > 0 && !(yield* call(attempt, api.addSsrs, booking, keys))) {
    const offers = yield* call(api.readAvailableSsrs, booking, booking.currencyCode);
    throw soldOut(addons, chosen, offers) ?? new Refused(NOT_SAVED.title, NOT_SAVED.description);
  }
  yield* call(orderTests, booking, addons, changes);
  if (data.flow === 'modificationFlow') yield* noteCode(booking, 'CHANGEBOOKING');
  if (data.addChangeFlightComment) yield* call(ignoringFailure, api.addConfirmComment, booking);
  if (data.flow === 'bookingFlow') {
    // It is settled for the booking as it was last read.
    yield* call(ignoringFailure, readChanged, booking);
    yield* call(ignoringFailure, api.settleZeroCancellation, booking);
  }
  yield* call(settleAdjacentSeats, booking, extraSeats, held);
}

/** Takes what is refused off the choice, and leads to where it can be chosen again. */
function* askAgain({ notice, lost }: Refused, page: ShownPage) {
  const addons = yield* select(selectLoadedAddons);
  if (addons && lost) {
    for (const action of playSteps(addons, lost.giveUp)) yield* put(action);
    const { place, subFlow } = lost;
    const data = { currentSegmentKey: place.segmentKey, paxKey: place.passengerKey };
    page.push(`${page.location().pathname}/seatmap`, { subFlow, data });
  }
  yield* put(addError(notice));
}

function* showCurrent() {
  const booking = yield* call(openAddonsBooking);
  yield* put(actions.refreshBooking(booking));
  return booking;
}

/** What the booking holds now, for the next attempt. */
function* readAgain() {
  try {
    yield* call(showCurrent);
  } catch {
    // The next attempt reads it first.
  }
}

/** Somebody has left the trip since, or one of its flights was cancelled: what was chosen there can't be booked. */
function hasLostPlaces(shown: Booking, current: Booking) {
  const places = passengerPlaces(withFlightsLeft(current));
  return passengerPlaces(withFlightsLeft(shown)).some((place) => !places.some(isAt(place)));
}

/** Whether a booked trip stays as it is: nothing was chosen, now or in an attempt that failed half-way. */
function isUntouched(booking: Booking, addons: LoadedAddons, data: SyncData) {
  const { removals, assignments } = seatChanges(addons);
  const { order, feeKeys = [] } = insuranceChange(addons, data);
  const ssrs = ssrChanges(addons).filter((change) => !isVirusTest(change));
  const changes = [removals, assignments, adjacentSeatChanges(addons), ssrs, feeKeys, order ?? []].flat();
  const isBooked = passengerSegmentsOf(booking).every(
    ({ seats, ssrs }) => seats.every((seat) => !seat.isaddedInState) && ssrs.every((ssr) => ssr.isConfirmed),
  );
  return data.flow === 'tripDetailsFlow' && booking.breakdown.balanceDue === 0 && changes.length === 0 && isBooked;
}

/** Whether somebody has neither their paid seat nor another one chosen. */
const hasLostSeat = (addons: LoadedAddons | null) =>
  addons !== null &&
  lostSeats(addons.currentBooking, addons.committed).some((place) => !unitAt(addons.selectedSeats, place));

/** Brings the booking in line with what the traveller has chosen, and goes on. */
export function* syncAddonsWithBooking({ data }: ReturnType<typeof actions.syncAddonsWithBooking>) {
  const page = thisPage();
  yield* put(actions.updateBooking());
  yield* put(deleteErrorItem(new ErrorItem(NOT_SAVED)));
  const shown = yield* select(selectLoadedAddons);
  try {
    let booking = yield* call(openAddonsBooking);
    if (shown && hasLostPlaces(shown.currentBooking, withOwnJourneys(booking))) {
      yield* put(actions.endBookingUpdate());
      yield* leaveGoneBooking(new BookingGone(shownBooking(shown.currentBooking)), page);
      return;
    }
    yield* put(actions.refreshBooking(booking));
    if (hasLostSeat(yield* select(selectLoadedAddons))) {
      giveUpOpenTrip();
      booking = yield* call(showCurrent);
    }
    const addons = yield* select(selectLoadedAddons);
    if (shown && addons) {
      const contested = contestedSeats(shown, addons);
      if (contested.length > 0) throw takenSeats(addons, data, contested);
      if (isUntouched(booking, addons, data)) {
        // The pages of a booking, which would show it before theirs has come, are not next.
        yield* put(resetTravellersBooking());
        yield* put(actions.endBookingUpdate());
        page.backTo(tripDetailsOf(booking));
        return;
      }
      yield* call(sendChanges, booking, addons, data);
    }
    const { url, state } = yield* call(finish, booking, data);
    yield* put(actions.endBookingUpdate());
    page.push(url, state);
  } catch (failure) {
    yield* call(readAgain);
    if (failure instanceof Refused) yield* call(askAgain, failure, page);
    else yield* put(addError(errorFrom(failure, NOT_SAVED)));
    yield* put(actions.endBookingUpdate());
  }
}
