import { call, put, select } from 'typed-redux-saga';
import { type OpenBooking, openShown, readChanged } from '#/api/openBooking';
import { addError } from '#/containers/App/model/actions';
import { selectMetaInfo } from '#/containers/App/model/selectors';
import { isPNRGenerated } from '#/utils/booking/classification';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { entriesFor, entriesToKeep } from '../model/rules/keptEntries';
import { knownInfants, knownTravellers } from '../model/rules/knownTravellers';
import { infantsNotSaved } from '../model/rules/messages';
import { isPassengerFilled } from '../model/rules/travellers';
import { selectBooking, selectCurrentBooking } from '../model/selectors';
import type { KeptEntries } from '../model/types';
import { sendInfants } from './infants';
import { sendTraveller } from './traveller';

/** A trip that is booked has them all. */
export function* keepEntries() {
  const page = yield* select(selectBooking);
  const { specialAssistanceOptions } = yield* select(selectMetaInfo);
  const { currentBooking } = page;
  if (!currentBooking.journeys || isPNRGenerated(currentBooking)) return;
  storageUtils.editTypedEntries<KeptEntries>((earlier) =>
    entriesToKeep(page, currentBooking, specialAssistanceOptions, earlier),
  );
}

/** Another flight means another booking, without names: it gets those that the last one had. */
function* nameTravellers(booking: OpenBooking, kept: KeptEntries) {
  const entries = entriesFor(booking, kept);
  yield* put(actions.restoreEntries(entries));
  const travellers = knownTravellers(booking, entries, kept);
  if (travellers.length === 0) return booking;
  try {
    for (const { passenger, form } of travellers) {
      yield* call(sendTraveller, booking, passenger, form);
      yield* put(actions.enterTraveller({ passengerKey: passenger.passengerKey }));
    }
    const named = yield* call(readChanged, booking);
    const infants = knownInfants(named, entries, kept);
    if (infants.length === 0 || !Object.values(named.passengers).every(isPassengerFilled)) return named;
    if (yield* call(sendInfants, named, infants)) yield* put(actions.updateInfantList());
    else yield* put(addError(infantsNotSaved));
  } catch {
    // The forms have whoever could not be saved.
  }
  return yield* call(openShown, booking);
}

/** Takes up what was entered before the page was left or loaded anew. Returns the booking as it stands then. */
export function* takeUpEntries(booking: OpenBooking) {
  const isOpen = (yield* select(selectCurrentBooking)).journeys !== undefined;
  if (isOpen || isPNRGenerated(booking)) return booking;
  const kept = yield* call(storageUtils.retrieveTypedEntries<KeptEntries>);
  return kept.travellers ? yield* call(nameTravellers, booking, kept) : booking;
}
