import { call, put, select } from 'typed-redux-saga';
import { addPrimaryContact, changePrimaryContact } from '#/api/bookings';
import { addError } from '#/containers/App/model/actions';
import { selectApp } from '#/containers/App/model/selectors';
import { navigation } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import { isFareLockBooking, isPNRGenerated } from '#/utils/booking/classification';
import { errorFrom } from '#/utils/errorItem';
import { journeyLabel } from '#/utils/journeyLabel';
import * as actions from '../model/actions';
import { primaryContactValidations } from '../model/rules/checkContact';
import { findTravellerObstacle } from '../model/rules/checkTravellers';
import { selectContactForm } from '../model/rules/contactForm';
import { contactRequest } from '../model/rules/contactRequest';
import { somethingWentWrong } from '../model/rules/messages';
import { selectBooking } from '../model/selectors';

/** A change of flights keeps the contact that the trip was booked with. */
function* saveContact(booking: Booking) {
  const label = yield* call(journeyLabel.load);
  if (booking.contacts.P && label === 'MMB - Booking Flow') return;
  const { currentUserInfo } = yield* select(selectApp);
  const contact = contactRequest(booking, yield* select(selectContactForm), currentUserInfo);
  const save = booking.contacts.P ? changePrimaryContact : addPrimaryContact;
  const { data } = yield* call(save, contact);
  yield* put(actions.setCurrentBooking(data));
}

function* continueWithContact(booking: Booking) {
  const obstacle = findTravellerObstacle(booking);
  if (obstacle) {
    yield* put(addError(obstacle));
    return;
  }
  const messages = primaryContactValidations(yield* select(selectContactForm));
  if (!isPNRGenerated(booking) && Object.keys(messages).length > 0) {
    yield* put(actions.setPrimaryContactError(messages));
    return;
  }
  yield* call(saveContact, booking);
  navigation.push(isFareLockBooking(booking) ? '/booking/prepayment' : '/booking/addons');
}

/** Saves the contact, once everybody has a name, and goes on to the next step. */
export function* updatePrimaryContactDetails() {
  const { currentBooking } = yield* select(selectBooking);
  try {
    if (currentBooking.journeys) yield* call(continueWithContact, currentBooking);
  } catch (failure) {
    yield* put(addError(errorFrom(failure, somethingWentWrong)));
  }
  yield* put(actions.resetLoadingInfo('saveContactDetails'));
}
