import { call, put } from 'typed-redux-saga';
import { assignSeat, removeSeat } from '#/api/addons';
import { giveUpOpenTrip, type OpenBooking } from '#/api/openBooking';
import type { Place } from '#/types/addons';
import { openedTrip } from '#/utils/booking/openedTrip';
import { askForSeats } from '../model/actions';
import { committedSeatPrice, isAt } from '../model/rules/committed';
import { keptSeats, takenSeats } from '../model/sync/refusals';
import { findReturning, seatChanges } from '../model/sync/seats';
import type { AddonsFlow, LoadedAddons, SeatChange } from '../model/types';
import { attempt } from './attempt';

const without = (seats: readonly SeatChange[], places: readonly Place[]) =>
  seats.filter((seat) => !places.some(isAt(seat)));

/** Gives those that were refused. All are tried, so that one notice names them. */
function* sendAll(request: typeof assignSeat, booking: OpenBooking, seats: readonly SeatChange[]) {
  const refused: SeatChange[] = [];
  for (const seat of seats) if (!(yield* call(attempt, request, booking, seat))) refused.push(seat);
  return refused;
}

/** Old seats are given back before new ones are taken. Whoever gets no new one goes back to their own. */
export function* changeSeats(booking: OpenBooking, addons: LoadedAddons, addonsFlow: AddonsFlow) {
  const changes = seatChanges(addons);
  const { removals, assignments } = changes;
  const wasUntouched = openedTrip.isUntouched(booking);
  const kept = yield* sendAll(removeSeat, booking, removals);
  yield* put(askForSeats(assignments));
  const taken = yield* sendAll(assignSeat, booking, assignments);
  if (taken.length === 0) {
    const unwanted = without(kept, assignments);
    if (unwanted.length > 0) throw keptSeats(addons, unwanted);
    return;
  }

  const returning = findReturning(taken, changes);
  yield* sendAll(removeSeat, booking, without(returning, taken));
  const own = without(removals, kept).filter((seat) => returning.some(isAt(seat)));
  const gone = yield* sendAll(assignSeat, booking, own);
  const unseated = without(returning, [...kept, ...without(own, gone)]);

  // Nothing was booked: a trip that is opened anew has its seats again, and holds nothing that the next press would book.
  const hasLostSeat = unseated.some((place) => committedSeatPrice(addons, place) !== undefined);
  const isAsBefore = wasUntouched && without([...removals, ...assignments], returning).length === 0;
  if (hasLostSeat || isAsBefore) giveUpOpenTrip();
  throw takenSeats(addons, addonsFlow, returning, hasLostSeat ? [] : unseated);
}
