/*
 * Brings the booking's infants in line with the list the user edited. commitInfantList takes the
 * booking and the forms from the store, saveInfants opens the booking, and sendInfants sends one
 * request for each passenger whose infant has to be added, changed or removed. The booking is then
 * read again and stored, so that the page shows what was really saved.
 */
import { call, put, select } from 'typed-redux-saga';
import { addInfant, changeInfant, removeInfant } from '#/api/bookings';
import { type OpenBooking, readChanged } from '#/api/openBooking';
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
import { openUnbooked } from './openUnbooked';

/** What makes the booking's infant of a passenger the one of the list; undefined where neither has any. */
function requestFor(booking: OpenBooking, infants: readonly InfantForm[], { passengerKey, infant }: Passenger) {
  // findLast lets the later form win: if two forms are assigned to the same passenger, the second
  // one is sent.
  const wanted = infants.findLast(({ assignedTo }) => assignedTo === passengerKey);
  if (!wanted) return infant ? () => removeInfant(booking, passengerKey) : undefined;
  const save = infant ? changeInfant : addInfant;
  return () => save(booking, passengerKey, infantRequest(booking, wanted));
}

/** One after the other, so that a refused infant keeps no other from being saved. */
export function* sendInfants(booking: OpenBooking, infants: readonly InfantForm[]) {
  let areAllSaved = true;
  for (const passenger of Object.values(booking.passengers)) {
    const request = requestFor(booking, infants, passenger);
    try {
      if (request) yield* call(request);
    } catch {
      // The reason for the refusal is dropped here; the caller learns only that something was not
      // saved.
      areAllSaved = false;
    }
  }
  return areAllSaved;
}

function* saveInfants(shown: Booking, infants: readonly InfantForm[]) {
  // Remembered before the first request, so that a user who has moved elsewhere in the meantime is
  // not pulled back.
  const page = navigation.location();
  const booking = yield* call(openUnbooked, shown);
  const areAllSaved = yield* call(sendInfants, booking, infants);
  // Must come before the throw below: after a partial failure the store still has to receive the
  // infants that went through.
  yield* put(actions.setTravellersBooking(yield* call(readChanged, booking)));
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
  // Reached after success, after a failure and for a booking without journeys alike, so the
  // loading state ends in each case.
  yield* put(actions.resetLoadingInfo('commitInfants'));
}
