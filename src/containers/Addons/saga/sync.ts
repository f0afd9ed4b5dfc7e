import { call, put, select } from 'typed-redux-saga';
import * as api from '#/api/addons';
import { commitBooking } from '#/api/bookings';
import { type OpenBooking, readChanged } from '#/api/openBooking';
import { addError, deleteErrorItem } from '#/containers/App/model/actions';
import { setTravellersBooking } from '#/containers/BookingPage/model/actions';
import { navigation } from '#/platform/navigation';
import type { SelectedSsr } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { BookingGone } from '#/utils/booking/bookingGone';
import { withFlownFlights } from '#/utils/booking/cancelledFlights';
import { TARLA_CREDIT_FEE_KEY } from '#/utils/booking/feeCodes';
import { withOwnJourneys } from '#/utils/booking/ownJourneys';
import { shownBooking } from '#/utils/booking/shownBooking';
import { ErrorItem, errorFrom, isRefusal } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import { checkPassengersIn } from '#/workers/checkPassengersIn';
import { leaveGoneBooking } from '#/workers/leaveGoneBooking';
import * as actions from '../model/actions';
import { isAt } from '../model/rules/committed';
import { isAfterSale } from '../model/rules/flow';
import { selectLoadedAddons } from '../model/selectors';
import { adjacentSeatChanges } from '../model/sync/adjacentSeats';
import { automaticCheckins, checkinOrders, endedCheckins } from '../model/sync/checkin';
import { insuranceChange } from '../model/sync/insurance';
import { passengerPlaces } from '../model/sync/places';
import { seatChanges } from '../model/sync/seats';
import { ordersOf, type SsrChange, ssrChanges } from '../model/sync/ssrs';
import { refundNotice } from '../model/texts';
import type { LoadedAddons } from '../model/types';
import { holdAdjacentSeats, settleAdjacentSeats } from './adjacentSeats';
import { openAddonsBooking } from './openAddonsBooking';

type SyncData = ReturnType<typeof actions.syncAddonsWithBooking>['data'];

const NOT_SAVED = {
  id: 'addons_not_saved',
  title: 'Your add-ons could not be saved',
  description: 'Nothing that you chose is lost. Please try again.',
};

const PARTLY_SAVED = new ErrorItem({
  id: 'addons_partly_saved',
  status: 'addons_partly_saved',
  title: 'Please check your add-ons',
  description: 'Some of your changes could not be made. Your seat may have been taken by someone else.',
  action: 'DISMISS',
});

const REFUND = new ErrorItem({
  id: 'addons_refund',
  status: 'addons_refund',
  title: 'Booking Updated',
  description: refundNotice,
  action: 'DISMISS',
});

/** Whether the next commit pays money back: the booking owes it, and no fee has claimed it since the last one. */
const isRefundDue = ({ breakdown, passengers, info }: Booking) =>
  breakdown.balanceDue < 0 &&
  !Object.values(passengers).some(({ fees }) =>
    fees.some(({ code, createdDate }) => code?.startsWith('CFW') && createdDate > info.modifiedDate),
  );

/** False after a refusal. Any other failure ends the saving, as nobody knows what was done: all stays chosen. */
function* attempt<Args extends readonly unknown[]>(request: (...args: Args) => Promise<unknown>, ...args: Args) {
  try {
    yield* call(request, ...args);
    return true;
  } catch (failure) {
    if (!isRefusal(failure)) throw failure;
    return false;
  }
}

function* changeSeats(booking: OpenBooking, addons: LoadedAddons) {
  const { removals, assignments } = seatChanges(addons);
  let isDone = true;
  for (const seat of removals) isDone = (yield* call(attempt, api.removeSeat, booking, seat)) && isDone;
  for (const seat of assignments) isDone = (yield* call(attempt, api.assignSeat, booking, seat)) && isDone;
  return isDone;
}

function* removeSsrs(booking: OpenBooking, removed: readonly SelectedSsr[]) {
  let isDone = true;
  for (const { ssrKey = '', ssrCode } of removed) {
    isDone = (yield* call(attempt, api.deleteSsr, booking, { ssrKey, ssrCode })) && isDone;
  }
  const creditFees = removed.flatMap(({ code, passengerFeeKey }) =>
    code === TARLA_CREDIT_FEE_KEY && passengerFeeKey ? passengerFeeKey : [],
  );
  if (creditFees.length > 0) isDone = (yield* call(attempt, api.deleteFees, booking, creditFees)) && isDone;
  return isDone;
}

/** The payment page has to know whom the airline checks in by itself. */
function* prepareCheckin(addons: LoadedAddons, { checkinJourneys }: SyncData, changes: readonly SsrChange[]) {
  const automatic = automaticCheckins(changes);
  yield* call(storageUtils.storeAutoCheckInSsrs, automatic);
  return checkinOrders(addons, checkinJourneys, automatic.length > 0);
}

/** Everything that the booking lacks, in one request. Tells whether all of it was accepted. */
function* sendChanges(booking: OpenBooking, addons: LoadedAddons, data: SyncData) {
  const areSeatsSaved = yield* call(changeSeats, booking, addons);

  const extraSeats = adjacentSeatChanges(addons);
  const held = yield* call(holdAdjacentSeats, booking, extraSeats);
  const seatNote = (journeyKey: string, passengerKey: string) => {
    const own = held.find((seats) => seats.journeyKey === journeyKey && seats.passengerKey === passengerKey);
    return own && `${own.hold.PseudoPNR}$${own.hold.TXNID}`;
  };

  const changes = ssrChanges(addons);
  const areSsrsRemoved = yield* call(removeSsrs, booking, [
    ...changes.flatMap(({ removed }) => removed),
    ...endedCheckins(addons, data.checkinJourneys),
  ]);
  const { order, feeKeys } = insuranceChange(addons, data);
  const isInsuranceSettled = !feeKeys || (yield* call(attempt, api.deleteFees, booking, feeKeys));

  const keys = [
    ...changes.flatMap((change) => ordersOf(addons, change, seatNote)),
    ...(data.flow === 'webCheckInFlow' ? yield* call(prepareCheckin, addons, data, changes) : []),
    ...(order ? [order] : []),
  ];
  if (keys.length > 0) yield* call(api.addSsrs, booking, keys);
  if (data.addChangeFlightComment) yield* call(attempt, api.addConfirmComment, booking);
  if (data.flow === 'bookingFlow') yield* call(attempt, api.settleZeroCancellation, booking);
  yield* call(settleAdjacentSeats, booking, held);

  const areEmptySeatsHeld = held.length === extraSeats.filter(({ chosen }) => chosen).length;
  return areSeatsSaved && areEmptySeatsHeld && areSsrsRemoved && isInsuranceSettled;
}

/**
 * A trip that was paid before is done when nothing is due; all others go on to the payment. With a change refused it
 * isn't, and nobody is checked in: the traveller stays.
 */
function* finish(open: OpenBooking, data: SyncData, isComplete: boolean) {
  const { flow, checkinJourneys, ssrAmountToPay } = data;
  const payment = {
    url: '/booking/prepayment',
    state: flow === 'tripDetailsFlow' ? { tripDetailsFlow: true } : undefined,
  };
  if (flow === 'bookingFlow') return payment;
  const booking = yield* call(readChanged, open);
  const isCheckin = flow === 'webCheckInFlow';
  const isRefused = !isComplete && isAfterSale(data);
  if (booking.breakdown.balanceDue > 0 || (!isCheckin && !isRefused && ssrAmountToPay > 0)) return payment;

  const { data: booked } = yield* call(commitBooking, booking);
  if (isRefundDue(booking)) yield* put(addError(REFUND));
  if (isRefused) return undefined;
  if (isCheckin) return yield* call(checkPassengersIn, booking, checkinJourneys);
  yield* put(setTravellersBooking(withOwnJourneys(booked)));
  return { ...payment, url: '/booking/confirmation' };
}

/** What the booking holds now, for the next attempt. */
function* readAgain() {
  try {
    yield* put(actions.refreshBooking(withOwnJourneys(yield* call(openAddonsBooking))));
  } catch {
    // The next attempt reads it first.
  }
}

/** Somebody has left the trip since, or one of its flights was cancelled: what was chosen there can't be booked. */
function hasLostPlaces(shown: Booking, current: Booking) {
  const places = passengerPlaces(withFlownFlights(current));
  return passengerPlaces(withFlownFlights(shown)).some((place) => !places.some(isAt(place)));
}

/** Brings the booking in line with what the traveller has chosen, and goes on. */
export function* syncAddonsWithBooking({ data }: ReturnType<typeof actions.syncAddonsWithBooking>) {
  yield* put(actions.updateBooking());
  yield* put(deleteErrorItem(new ErrorItem(NOT_SAVED)));
  yield* put(deleteErrorItem(PARTLY_SAVED));
  const shown = (yield* select(selectLoadedAddons))?.currentBooking;
  try {
    const booking = yield* call(openAddonsBooking);
    if (shown && hasLostPlaces(shown, withOwnJourneys(booking))) {
      yield* put(actions.endBookingUpdate());
      yield* leaveGoneBooking(new BookingGone(shownBooking(shown)));
      return;
    }
    yield* put(actions.refreshBooking(withOwnJourneys(booking)));
    const addons = yield* select(selectLoadedAddons);
    const isComplete = !addons || (yield* call(sendChanges, booking, addons, data));
    const next = yield* call(finish, booking, data, isComplete);
    if (!isComplete) yield* put(addError(PARTLY_SAVED));
    if (!next) yield* call(readAgain);
    yield* put(actions.endBookingUpdate());
    if (next) navigation.push(next.url, next.state);
  } catch (failure) {
    yield* call(readAgain);
    yield* put(actions.endBookingUpdate());
    yield* put(addError(errorFrom(failure, NOT_SAVED)));
  }
}
