import { call, delay, put, select } from 'typed-redux-saga';
import { addGstDetails, deleteGstDetails } from '#/api/bookings';
import type { OpenBooking } from '#/api/openBooking';
import * as actions from '../model/actions';
import { selectContactForm } from '../model/rules/contactForm';
import { gstRequest, isGstAsked, selectGstForm, selectIsGstOn } from '../model/rules/gstForm';

/** How long the backend takes to know the new details. */
const SETTLING_TIME = 2000;

/** Gives the booking the company's details, or takes away those that are not wanted any more. */
export function* saveGst(booking: OpenBooking) {
  if (!isGstAsked(booking)) return;
  const isOn = yield* select(selectIsGstOn);
  const details = yield* select(selectGstForm);
  const { mobile } = yield* select(selectContactForm);
  if (booking.contacts.G) {
    // Should the new ones be refused, the form has all of them still.
    yield* put(actions.addGSTLocally(details));
    yield* put(actions.toggleGSTInfoVisibility(isOn));
    yield* call(deleteGstDetails, booking);
  }
  if (!isOn) return;
  yield* call(addGstDetails, booking, gstRequest(booking, details, mobile));
  yield* delay(SETTLING_TIME);
}
