/*
 * Saves the wheelchair choices of tripExtras to the booking. The watcher's saga first checks them
 * against the trip on screen, and stops at an obstacle or when nothing differs. Otherwise it
 * raises the loader and hands the choices to changeAssistance, which compares them with the opened
 * trip, sends the deletions and additions, and commits.
 */
import type { Action } from 'redux';
import { call, put, select, takeLeading } from 'typed-redux-saga';
import { changeSsrs, readAvailableSsrs } from '#/api/addons';
import { commitBooking } from '#/api/bookings';
import type { OpenBooking } from '#/api/openBooking';
import { addError } from '#/features/App/model/actions';
import { orderSsrs } from '#/features/BookingPage/model/rules/assistance';
import { selectBookingByPNR } from '#/features/Trips/model/selectors';
import { bookChange } from '#/sagas/sendChange';
import { tripChange } from '#/sagas/tripChange';
import type { Booking } from '#/types/booking';
import { ErrorItem, notice } from '#/utils/errorItem';
import * as actions from './state';
import { compareWheelchairs, wheelchairsOf } from './wheelchairs';

const refuse = (description: string) => notice('special_assistance_error', description);

const nobodyChosen = refuse('Please select at least one passenger and journey for the wheelchair.');
const kindMissing = refuse(
  'Please make sure you select till where you want the wheelchair and reason for the selected passenger(s).',
);
const failed = refuse('Some error occured. Please try again.');

/**
 * Booked wheelchairs count as well as wanted ones: with one booked and none wanted the sum is 1,
 * so giving up the last wheelchair is no obstacle.
 */
function findObstacle(booking: Booking, extras: actions.TripExtras) {
  const wheelchairs = Object.keys(booking.passengers).map((key) => wheelchairsOf(booking, extras, key));
  if (wheelchairs.every(({ booked, journeyKeys }) => booked.length + journeyKeys.length === 0)) return nobodyChosen;
  const missing = compareWheelchairs(booking, extras).flatMap((passenger) => passenger.missing);
  // Looks only at wheelchairs still to be added, so a passenger who merely gives one up is not
  // asked for a reason.
  return missing.some(({ ssrCode, note }) => !ssrCode || !note) ? kindMissing : undefined;
}

/**
 * Serves twice: to skip a save that would change nothing, and to recognise in the current booking
 * a change that went through.
 */
const isAsChosen = (booking: Booking, extras: actions.TripExtras) =>
  compareWheelchairs(booking, extras).every(({ deleted, missing }) => deleted.length + missing.length === 0);

function* save(trip: OpenBooking, extras: actions.TripExtras) {
  const offers = yield* call(readAvailableSsrs, trip);
  const changes = compareWheelchairs(trip, extras).map(({ deleted, missing }) => {
    const added = orderSsrs(missing, offers);
    // Every missing wheelchair must find an offer. With two missing and one ordered, the throw
    // comes before changeSsrs, so no part of the change is sent.
    if (added.length < missing.length) throw failed;
    return { deleted, added };
  });
  yield* call(changeSsrs, trip, changes);
  return yield* bookChange(
    trip,
    () => commitBooking(trip),
    (current) => isAsChosen(current, extras),
  );
}

const changeAssistance = tripChange({
  *make(trip, extras: actions.TripExtras) {
    // Compares again, now with the opened trip. If it already holds what was chosen, nothing is
    // sent.
    const changed = isAsChosen(trip, extras) ? trip : yield* save(trip, extras);
    return { trip: changed, tell: actions.resetSpecialAssistanceSsrs };
  },
  // An ErrorItem keeps its own message, and other failures get the general one.
  failed: (failure) => addError(failure instanceof ErrorItem ? failure : failed),
  done: () => actions.setTripDetailsLoader(false),
});

function* updateSpecialAssistanceSsrsForBooking({ type }: Action) {
  const extras = yield* select(actions.selectTripExtras);
  const shown = yield* select(selectBookingByPNR);
  if (!shown.journeys) return;
  const obstacle = findObstacle(shown, extras);
  if (obstacle) yield* put(addError(obstacle));
  if (obstacle || isAsChosen(shown, extras)) return;

  // Raised only after the checks, since the early returns above have nothing that would lower it
  // again.
  yield* put(actions.setTripDetailsLoader(true));
  yield* put(actions.setSpecialAssistanceTnCStatus(false)); // agreed to for this attempt
  // The choices are handed over as they were read at the start, so edits made during the save do
  // not alter what is sent.
  yield* changeAssistance({ type, data: extras });
}

export function* changesAssistance() {
  // Further presses are dropped while a save is running.
  yield* takeLeading(actions.UPDATE_SPECIAL_ASSISTANCE_SSRS_FOR_BOOKING, updateSpecialAssistanceSsrsForBooking);
}
