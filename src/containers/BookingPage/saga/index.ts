/*
 * Binds the booking page's actions to the sagas that serve them. takeLatest cancels the run before
 * it when the same action comes again, so a late answer to an older request is not stored over a
 * newer one. Each watcher is forked, so all of them listen side by side.
 */
import { takeLatest, takeLeading } from 'typed-redux-saga';
import * as types from '../model/constants';
import { emailItinerary, fetchCancelBookingFee, fetchModifyBookingFee } from './confirmation';
import { continueBooking } from './continueBooking';
import { fetchCurrentBooking } from './currentBooking';
import { commitInfantList } from './infants';
import { fetchRetainedContact } from './retainedContact';
import { updatePassengerDetails } from './traveller';

/** What saves something runs once at a time: a second tap sends nothing twice. */
export function* BookingSaga() {
  yield* takeLatest(types.FETCH_CURRENT_BOOKING, fetchCurrentBooking);
  yield* takeLatest(types.FETCH_RETAINED_CONTACT, fetchRetainedContact);
  yield* takeLatest(types.FETCH_CANCEL_BOOKING_FEE, fetchCancelBookingFee);
  yield* takeLatest(types.FETCH_MODIFY_BOOKING_FEE, fetchModifyBookingFee);
  yield* takeLatest(types.SET_EMAIL_ITINERARY, emailItinerary);
  // takeLeading drops further actions of its own type while a run lasts. Saves of different types
  // do not wait for one another.
  yield* takeLeading(types.UPDATE_PASSENGER_DETAILS, updatePassengerDetails);
  yield* takeLeading(types.COMMIT_INFANT_LIST, commitInfantList);
  yield* takeLeading(types.UPDATE_CONTACT_DETAILS, continueBooking);
}
