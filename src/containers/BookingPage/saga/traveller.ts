/*
 * Saves one traveller's details and picks the page to show next. saveTraveller compares the name
 * with those of the other travellers, saves the passenger and then the document, and reads the
 * booking afresh. pageAfter works on that fresh booking, so the next page depends on what has been
 * stored and not on the copy the form was opened with.
 */
import { call, put, select } from 'typed-redux-saga';
import { readCurrentBooking, savePassenger, savePassengerDocument } from '#/api/bookings';
import { addError } from '#/containers/App/model/actions';
import { navigation } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import { errorFrom } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { passengerNotCorrect, samePassengers } from '../model/rules/messages';
import { passengerDocument, passengerUpdate } from '../model/rules/travellerRequest';
import { checkIfAnyPassengerIsSame, getNextUnfilledPassengerKey } from '../model/rules/travellers';
import { selectBooking } from '../model/selectors';

type Data = ReturnType<typeof actions.updatePassengerDetails>['data'];

/** The next traveller without a name; then the infants, who need all adults to be named. */
function pageAfter({ passengers, breakdown }: Booking, passengerKey: string) {
  const nextKey = getNextUnfilledPassengerKey(passengers, passengerKey);
  if (nextKey) return `/booking/editTraveller?passengerKey=${nextKey}`;
  return breakdown.passengerTotals.infant ? '/booking/addTraveller' : '/booking';
}

function* saveTraveller(booking: Booking, { passengerKey, passengerInfo }: Data) {
  const passenger = booking.passengers[passengerKey];
  if (!passenger) return;
  const update = passengerUpdate(passenger, passengerInfo);
  // Compared by identity, which works because passenger comes out of the same object. Without this
  // filter the traveller's own former name would count as a duplicate.
  const others = Object.values(booking.passengers).filter((other) => other !== passenger);
  // A traveller without a name becomes an empty array and drops out: with three travellers, one of
  // the others still unnamed, two names are compared.
  if (checkIfAnyPassengerIsSame([update.data.name, ...others.flatMap(({ name }) => name ?? [])])) {
    yield* put(addError(samePassengers));
    return;
  }
  // A message in the answer does not stop the saving. It is shown further down, once the fresh
  // booking is in the store.
  const { message } = yield* call(savePassenger, update);
  const document = passengerDocument(booking, passenger, passengerInfo);
  if (document) yield* call(savePassengerDocument, document);
  const { data } = yield* call(readCurrentBooking);
  yield* put(actions.setCurrentBooking(data));
  if (message) yield* put(addError(passengerNotCorrect(message)));
  // Replaces the history entry, so that going back does not lead to the form just saved.
  navigation.replace(pageAfter(data, passengerKey));
}

/** Saves a traveller's details and moves on to the next one who lacks them. */
export function* updatePassengerDetails({ data }: ReturnType<typeof actions.updatePassengerDetails>) {
  const { currentBooking } = yield* select(selectBooking);
  try {
    if (currentBooking.journeys) yield* call(saveTraveller, currentBooking, data);
  } catch (failure) {
    yield* put(addError(errorFrom(failure, passengerNotCorrect())));
  }
  yield* put(actions.resetLoadingInfo('updatePassengerDetails'));
}
