import { call, put, select } from 'typed-redux-saga';
import { addInfant, changeInfant, readCurrentBooking, removeInfant } from '#/api/bookings';
import { addError } from '#/containers/App/model/actions';
import { navigation } from '#/platform/navigation';
import type { Booking, Passenger } from '#/types/booking';
import { errorFrom } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { infantRequest, selectInfantForms } from '../model/rules/infantForms';
import { infantsNotSaved } from '../model/rules/messages';
import { selectBooking } from '../model/selectors';
import { backToTravellers } from '../model/steps';
import type { InfantForm } from '../model/types';
import { isStillOpen } from './isStillOpen';

/** What makes the booking's infant of a passenger the one of the list; undefined where neither has any. */
function requestFor(booking: Booking, infants: readonly InfantForm[], { passengerKey, infant }: Passenger) {
  const wanted = infants.findLast(({ assignedTo }) => assignedTo === passengerKey);
  if (!wanted) return infant ? () => removeInfant(passengerKey) : undefined;
  const save = infant ? changeInfant : addInfant;
  return () => save(passengerKey, infantRequest(booking, wanted));
}

/** One after the other, so that a refused infant keeps no other from being saved. */
export function* sendInfants(booking: Booking, infants: readonly InfantForm[]) {
  let areAllSaved = true;
  for (const passenger of Object.values(booking.passengers)) {
    const request = requestFor(booking, infants, passenger);
    try {
      if (request) yield* call(request);
    } catch {
      areAllSaved = false;
    }
  }
  return areAllSaved;
}

function* saveInfants(booking: Booking, infants: readonly InfantForm[]) {
  const page = navigation.location();
  if (!(yield* call(isStillOpen, booking))) return;
  const areAllSaved = yield* call(sendInfants, booking, infants);
  const { data } = yield* call(readCurrentBooking);
  yield* put(actions.setTravellersBooking(data));
  if (!areAllSaved) throw infantsNotSaved;
  yield* put(actions.updateInfantList());
  if (navigation.location() === page) backToTravellers();
}

/** Saves the infants that were changed, and goes back to the travellers. */
export function* commitInfantList() {
  const { currentBooking } = yield* select(selectBooking);
  try {
    if (currentBooking.journeys) yield* call(saveInfants, currentBooking, yield* select(selectInfantForms));
  } catch (failure) {
    yield* put(addError(errorFrom(failure, infantsNotSaved)));
  }
  yield* put(actions.resetLoadingInfo('commitInfants'));
}
