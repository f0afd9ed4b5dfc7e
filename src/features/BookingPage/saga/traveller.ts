import { call, put, select } from 'typed-redux-saga';
import { savePassenger, savePassengerDocument } from '#/api/bookings';
import { type OpenBooking, readChanged } from '#/api/openBooking';
import { addError, deleteErrorItem } from '#/features/App/model/actions';
import { type ShownPage, thisPage } from '#/platform/navigation';
import type { Booking, Passenger } from '#/types/booking';
import { errorFrom } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { passengerNotCorrect, passengerRemark, samePassengers } from '../model/rules/messages';
import { passengerDocument, passengerUpdate } from '../model/rules/travellerRequest';
import { checkIfAnyPassengerIsSame, getNextUnfilledPassengerKey } from '../model/rules/travellers';
import { selectBooking } from '../model/selectors';
import { travellerPage } from '../model/steps';
import type { TravellerForm } from '../model/types';
import { openUnbooked } from './openUnbooked';
import { refreshBooking } from './refreshBooking';

type Data = ReturnType<typeof actions.updatePassengerDetails>['data'];

/**
 * To the next traveller without a name; then to the infants, who need all adults to be named. Each form takes the place
 * of the one that is done, so that a step back never leads through all of them.
 */
function goOn({ passengers, breakdown }: Booking, passengerKey: string, page: ShownPage) {
  const nextKey = getNextUnfilledPassengerKey(passengers, passengerKey);
  if (nextKey) page.replace(travellerPage(nextKey));
  else if (breakdown.passengerTotals.infant) page.replace('/booking/addTraveller');
  else page.backTo('/booking');
}

export function* sendTraveller(booking: OpenBooking, passenger: Passenger, form: TravellerForm) {
  const { message } = yield* call(savePassenger, booking, passengerUpdate(booking, passenger, form));
  const document = passengerDocument(booking, passenger, form);
  if (document) yield* call(savePassengerDocument, booking, document);
  return message;
}

function* saveTraveller(booking: Booking, { passengerKey, passengerInfo }: Data, page: ShownPage) {
  const passenger = booking.passengers[passengerKey];
  if (!passenger) return;
  const { name: newName } = passengerUpdate(booking, passenger, passengerInfo).data;
  const others = Object.values(booking.passengers).filter((other) => other !== passenger);
  if (checkIfAnyPassengerIsSame([newName, ...others.flatMap(({ name }) => name ?? [])])) {
    yield* put(addError(samePassengers));
    return;
  }
  const open = yield* call(openUnbooked, booking);
  const message = yield* call(sendTraveller, open, passenger, passengerInfo);
  const changed = yield* call(readChanged, open);
  yield* put(actions.setTravellersBooking(changed));
  yield* put(actions.enterTraveller({ passengerKey }));
  if (message) yield* put(addError(passengerRemark(message)));
  goOn(changed, passengerKey, page);
}

/** Saves a traveller's details and moves on to the next one who lacks them. */
export function* updatePassengerDetails({ data }: ReturnType<typeof actions.updatePassengerDetails>) {
  const page = thisPage();
  const { currentBooking } = yield* select(selectBooking);
  for (const earlier of [samePassengers, passengerNotCorrect]) yield* put(deleteErrorItem(earlier));
  try {
    if (currentBooking.journeys) yield* call(saveTraveller, currentBooking, data, page);
  } catch (failure) {
    yield* put(addError(errorFrom(failure, passengerNotCorrect)));
    // The name may have been saved before the rest was refused.
    if (currentBooking.journeys) yield* call(refreshBooking, currentBooking);
  }
  yield* put(actions.resetLoadingInfo('updatePassengerDetails'));
}
