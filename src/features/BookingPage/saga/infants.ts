import { call, put, select } from 'typed-redux-saga';
import { addInfant, changeInfant, removeInfant } from '#/api/bookings';
import { type OpenBooking, readChanged } from '#/api/openBooking';
import { addError, deleteErrorItem } from '#/features/App/model/actions';
import { type ShownPage, thisPage } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import { errorFrom } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { infantRequest, infantsOf, selectInfantForms } from '../model/rules/infantForms';
import { infantsNotSaved } from '../model/rules/messages';
import { selectBooking } from '../model/selectors';
import type { InfantForm } from '../model/types';
import { openUnbooked } from './openUnbooked';

function* attempt(request: () => Promise<unknown>) {
  try {
    yield* call(request);
    return true;
  } catch {
    return false;
  }
}

/** An infant as the booking has it, if it has, and as it is to be. */
interface Move {
  readonly held?: InfantForm;
  readonly wanted: InfantForm;
}

const isMoving = ({ held, wanted }: Move) => held?.assignedTo !== wanted.assignedTo;

/**
 * Takes infants off the adults whom they leave, and brings them to the others. An infant that is refused there goes back.
 */
function* moveInfants(booking: OpenBooking, moves: readonly Move[]) {
  const give = (infant: InfantForm, passengerKey = infant.assignedTo) =>
    call(attempt, () => addInfant(booking, passengerKey, infantRequest(booking, infant)));
  const leaving: Move[] = [];
  for (const move of moves) {
    const adult = move.held?.assignedTo;
    if (!adult || (yield* call(attempt, () => removeInfant(booking, adult)))) leaving.push(move);
  }
  const failed: Move[] = [];
  for (const move of leaving) if (!(yield* give(move.wanted))) failed.push(move);
  if (failed.length === 0) return leaving.length === moves.length;

  // Only an answer was lost where they have arrived all the same.
  const { passengers } = yield* call(readChanged, booking);
  const refused = failed.filter(({ wanted }) => !passengers[wanted.assignedTo]?.infant);

  const taken = leaving.filter((move) => !refused.includes(move)).map(({ wanted }) => wanted.assignedTo);
  const free = leaving.flatMap(({ held }) => (held && !taken.includes(held.assignedTo) ? held.assignedTo : []));
  for (const { held, wanted } of refused) yield* give(held?.first ? held : wanted, free.shift());
  return taken.length === moves.length;
}

/** One after the other, so that a refused infant keeps no other from being saved. */
export function* sendInfants(booking: OpenBooking, infants: readonly InfantForm[]) {
  const own = infantsOf(booking);
  const all = infants.map((wanted, index): Move => ({ held: own[index], wanted }));
  let areAllSaved = yield* call(moveInfants, booking, all.filter(isMoving));
  for (const { wanted } of all.filter((move) => !isMoving(move))) {
    const request = infantRequest(booking, wanted);
    areAllSaved = (yield* call(attempt, () => changeInfant(booking, wanted.assignedTo, request))) && areAllSaved;
  }
  return areAllSaved;
}

function* saveInfants(shown: Booking, infants: readonly InfantForm[], page: ShownPage) {
  const booking = yield* call(openUnbooked, shown);
  const areAllSaved = yield* call(sendInfants, booking, infants);
  yield* put(actions.setTravellersBooking(yield* call(readChanged, booking)));
  if (!areAllSaved) throw infantsNotSaved;
  yield* put(actions.updateInfantList());
  page.backTo('/booking');
}

/** Saves the infants that were changed, and goes back to the travellers. */
export function* commitInfantList() {
  const page = thisPage();
  const { currentBooking } = yield* select(selectBooking);
  yield* put(deleteErrorItem(infantsNotSaved));
  try {
    if (currentBooking.journeys) yield* call(saveInfants, currentBooking, yield* select(selectInfantForms), page);
  } catch (failure) {
    yield* put(addError(errorFrom(failure, infantsNotSaved)));
  }
  yield* put(actions.resetLoadingInfo('commitInfants'));
}
