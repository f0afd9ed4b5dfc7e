/*
 * Saves the wheelchairs chosen for a booked trip. The choice is checked against the shown booking
 * first, then the booking is opened for change, compared again, altered and committed. Errors end
 * in one place, which reports them and shows the old booking again.
 */
import { call, put, select, takeLeading } from 'typed-redux-saga';
import { changeSsrs, readAvailableSsrs } from '#/api/addons';
import { commitBooking } from '#/api/bookings';
import { addError } from '#/containers/App/model/actions';
import { orderSsrs } from '#/containers/BookingPage/model/rules/assistance';
import type { Booking } from '#/types/booking';
import { ErrorItem } from '#/utils/errorItem';
import { openForChange } from '#/workers/openForChange';
import { bookChange } from '#/workers/sendChange';
import { showAgain, showChanged } from '#/workers/showChanged';
import * as actions from '../model/actions';
import { UPDATE_SPECIAL_ASSISTANCE_SSRS_FOR_BOOKING } from '../model/constants';
import { selectTrips } from '../model/selectors';
import type { TripsState } from '../model/types';
import { compareWheelchairs, wheelchairsOf } from './wheelchairs';

const refuse = (description: string) =>
  new ErrorItem({ id: 'special_assistance_error', status: 400, description, action: 'DISMISS' });

const nobodyChosen = refuse('Please select at least one passenger and journey for the wheelchair.');
const kindMissing = refuse(
  'Please make sure you select till where you want the wheelchair and reason for the selected passenger(s).',
);
const failed = refuse('Some error occured. Please try again.');

/**
 * Looks for an empty choice first, then for incomplete wheelchairs. Booked ones count as well, so
 * removing the last wheelchair is no obstacle: 1 booked and 0 chosen journeys add up to 1.
 */
function findObstacle(booking: Booking, trips: TripsState) {
  const wheelchairs = Object.keys(booking.passengers).map((key) => wheelchairsOf(booking, trips, key));
  if (wheelchairs.every(({ booked, journeyKeys }) => booked.length + journeyKeys.length === 0)) return nobodyChosen;
  const missing = compareWheelchairs(booking, trips).flatMap((passenger) => passenger.missing);
  return missing.some(({ ssrCode, note }) => !ssrCode || !note) ? kindMissing : undefined;
}

/**
 * True when no passenger has a wheelchair left to delete or to add.
 */
const isAsChosen = (booking: Booking, trips: TripsState) =>
  compareWheelchairs(booking, trips).every(({ deleted, missing }) => deleted.length + missing.length === 0);

function* save(shown: Booking, trips: TripsState) {
  const trip = yield* call(openForChange, shown);
  // The opened booking can differ from the shown one; if it already matches the choice, nothing is
  // sent.
  if (isAsChosen(trip, trips)) return trip;
  const offers = yield* call(readAvailableSsrs, trip);
  const changes = compareWheelchairs(trip, trips).map(({ deleted, missing }) => {
    const added = orderSsrs(missing, offers);
    // With 2 missing wheelchairs and an order for just 1, the save stops here, before any change
    // is sent.
    if (added.length < missing.length) throw failed;
    return { deleted, added };
  });
  yield* call(changeSsrs, trip, changes);
  // The check passed along tells whether a booking already holds the chosen wheelchairs.
  return yield* bookChange(
    trip,
    () => commitBooking(trip),
    (current) => isAsChosen(current, trips),
  );
}

function* updateSpecialAssistanceSsrsForBooking() {
  const trips = yield* select(selectTrips);
  const shown = trips.bookingByPNR;
  // An emptied state has no journeys, and the comparisons below need a loaded booking.
  if (!shown.journeys) return;
  const obstacle = findObstacle(shown, trips);
  if (obstacle) yield* put(addError(obstacle));
  // A choice that changes nothing ends silently, without the loader.
  if (obstacle || isAsChosen(shown, trips)) return;

  yield* put(actions.setTripDetailsLoader(true));
  try {
    yield* showChanged(yield* call(save, shown, trips));
    yield* put(actions.resetSpecialAssistanceSsrs());
  } catch (failure) {
    // An ErrorItem keeps its own message; anything else gets the general one. The chosen
    // wheelchairs are not reset here, unlike after a success.
    yield* put(addError(failure instanceof ErrorItem ? failure : failed));
    yield* put(actions.setSpecialAssistanceTnCStatus(false));
    yield* showAgain(shown);
  }
  // Reached after success and failure alike, as the catch swallows the error.
  yield* put(actions.setTripDetailsLoader(false));
}

/**
 * While one save is running, further requests are dropped rather than queued, so a second tap
 * cannot start a second change.
 */
export function* changesAssistance() {
  yield* takeLeading(UPDATE_SPECIAL_ASSISTANCE_SSRS_FOR_BOOKING, updateSpecialAssistanceSsrsForBooking);
}
