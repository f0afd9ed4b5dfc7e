import { call, put, select } from 'typed-redux-saga';
import type { OpenBooking } from '#/api/openBooking';
import { addError } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { deviceStorage } from '#/platform/deviceStorage';
import { type ShownPage, thisPage } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import { isHeldWithoutNames, skipsAddons } from '#/utils/booking/fareHold';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { errorFrom } from '#/utils/errorItem';
import { CAMPAIGN_PROMPTS } from '#/utils/storageKeys';
import * as actions from '../model/actions';
import { checkBooking } from '../model/rules/checkBooking';
import { somethingWentWrong } from '../model/rules/messages';
import { selectBooking } from '../model/selectors';
import { saveAssistance } from './assistance';
import { holdWithoutNames, saveContact } from './contact';
import { saveGst } from './gst';
import { openUnbooked } from './openUnbooked';
import { refreshBooking } from './refreshBooking';

function* saveBooking(booking: OpenBooking) {
  const flow = flowOfBookingSteps(booking);
  yield* call(() =>
    deviceStorage.setItem(CAMPAIGN_PROMPTS, flow === 'bookingFlow' ? '0' : '-1').catch(() => undefined),
  );
  if (isHeldWithoutNames(booking)) {
    yield* call(holdWithoutNames, booking);
    return;
  }
  yield* call(saveAssistance, booking);
  yield* call(saveGst, booking);
  // A change of flights keeps the contact that the trip was booked with.
  if (!booking.contacts.P || flow !== 'modificationFlow') yield* call(saveContact, booking);
}

function* goOn(booking: Booking, page: ShownPage) {
  yield* call(saveBooking, yield* call(openUnbooked, booking));
  page.push(skipsAddons(booking) ? '/booking/prepayment' : '/booking/addons');
}

/** Saves what the travellers' page holds, once nothing is missing, and goes on to the next step. */
export function* continueBooking({ data: { isNoteRead } }: ReturnType<typeof actions.updateContactDetails>) {
  const page = thisPage();
  const { currentBooking } = yield* select(selectBooking);
  const obstacles = checkBooking(yield* select((state: AppState) => state), isNoteRead);
  for (const obstacle of obstacles) yield* put(obstacle);
  if (currentBooking.journeys && obstacles.length === 0) {
    try {
      yield* call(goOn, currentBooking, page);
    } catch (failure) {
      yield* put(addError(errorFrom(failure, somethingWentWrong)));
      yield* call(refreshBooking, currentBooking);
    }
  }
  yield* put(actions.resetLoadingInfo('saveContactDetails'));
}
