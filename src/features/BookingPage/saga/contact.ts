import { call, delay, put, select } from 'typed-redux-saga';
import { addPrimaryContact, changePrimaryContact, saveHeldTravellers } from '#/api/bookings';
import type { OpenBooking } from '#/api/openBooking';
import { knownMember } from '#/sagas/knownMember';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { selectContactForm } from '../model/rules/contactForm';
import { contactRequest, heldTravellersRequest } from '../model/rules/contactRequest';
import { findRetainedContactKey } from './retainedContact';

/** How long the backend takes to hold the fare. */
const SETTLING_TIME = 2000;

export function* saveContact(booking: OpenBooking) {
  const member = yield* call(knownMember);
  const contact = contactRequest(booking, yield* select(selectContactForm), member);
  const { data } = yield* call(booking.contacts.P ? changePrimaryContact : addPrimaryContact, booking, contact);
  yield* put(actions.setTravellersBooking(data));
}

/** For the next booking on this device. */
function* retainContact() {
  const key = yield* call(findRetainedContactKey);
  if (!key) return;
  const { mobile, ...contact } = yield* select(selectContactForm);
  yield* call(storageUtils.setRetainDetails, key, {
    ...contact,
    retainDetails: true,
    customerNumber: mobile.mobileNumberWithoutCC,
    countryDetails: mobile.countryDetails,
  });
}

/** A fare that is held without names takes the contact alone. */
export function* holdWithoutNames(booking: OpenBooking) {
  const member = yield* call(knownMember);
  const request = heldTravellersRequest(booking, yield* select(selectContactForm), member);
  yield* call(retainContact);
  const answer = yield* call(saveHeldTravellers, booking, request);
  if (answer?.error) throw answer.error;
  yield* delay(SETTLING_TIME);
}
