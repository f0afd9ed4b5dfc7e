import { call, put, select } from 'typed-redux-saga';
import { type OpenBooking, openShown, readChanged } from '#/api/openBooking';
import { addError } from '#/features/App/model/actions';
import { selectMetaInfo } from '#/features/App/model/selectors';
import type { Booking } from '#/types/booking';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { takesNames } from '../model/rules/bookingStage';
import { entriesFor, entriesToKeep } from '../model/rules/keptEntries';
import { knownInfants, knownTravellers } from '../model/rules/knownTravellers';
import { infantsNotSaved } from '../model/rules/messages';
import { isPassengerFilled } from '../model/rules/travellers';
import { selectBooking, selectCurrentBooking } from '../model/selectors';
import type { KeptEntries } from '../model/types';
import { sendInfants } from './infants';
import { sendTraveller } from './traveller';

/** By held fare. All new bookings share theirs: another flight means another booking, for the same travellers. */
type EntriesByBooking = Readonly<Record<string, KeptEntries | undefined>>;

const placeOf = ({ recordLocator }: Booking) => recordLocator ?? 'new';

export function* keepEntries() {
  const page = yield* select(selectBooking);
  const { specialAssistanceOptions } = yield* select(selectMetaInfo);
  const { currentBooking } = page;
  if (!currentBooking.journeys || !takesNames(currentBooking)) return;
  const place = placeOf(currentBooking);
  storageUtils.editTypedEntries<EntriesByBooking>((earlier) => ({
    ...earlier,
    [place]: entriesToKeep(page, currentBooking, specialAssistanceOptions, earlier[place]),
  }));
}

/** A booking that was opened anew has no names: it gets those that it had before, or the last one had. */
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
  if (isOpen || !takesNames(booking)) return booking;
  const { [placeOf(booking)]: kept } = yield* call(storageUtils.retrieveTypedEntries<EntriesByBooking>);
  return kept ? yield* call(nameTravellers, booking, kept) : booking;
}
