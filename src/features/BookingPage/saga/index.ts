import { takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { emailsTickets } from '#/sagas/emailTicket';
import * as types from '../model/constants';
import { fetchCancelBookingFee, fetchModifyBookingFee } from './confirmation';
import { continueBooking } from './continueBooking';
import { fetchCurrentBooking } from './currentBooking';
import { keepEntries } from './entries';
import { commitInfantList } from './infants';
import { fetchRetainedContact } from './retainedContact';
import { updatePassengerDetails } from './traveller';

const newEntries = [
  types.UPDATE_PASSENGER_CONTACT_DETAILS_LOCAL,
  types.ADD_GST_LOCAL,
  types.TOGGLE_GST_VISIBILITY,
  types.ENTER_TRAVELLER,
  types.UPDATE_INFANT_LIST,
  types.SET_SPECIAL_ASSISTANCE,
  types.SET_CURRENT_BOOKING,
];

/** What saves something runs once at a time: a second tap sends nothing twice. */
export function* BookingSaga() {
  yield* takeLatest(types.FETCH_CURRENT_BOOKING, fetchCurrentBooking);
  yield* takeEvery(newEntries, keepEntries);
  yield* takeLatest(types.FETCH_RETAINED_CONTACT, fetchRetainedContact);
  yield* takeLatest(types.FETCH_CANCEL_BOOKING_FEE, fetchCancelBookingFee);
  yield* takeLatest(types.FETCH_MODIFY_BOOKING_FEE, fetchModifyBookingFee);
  yield* emailsTickets();
  yield* takeLeading(types.UPDATE_PASSENGER_DETAILS, updatePassengerDetails);
  yield* takeLeading(types.COMMIT_INFANT_LIST, commitInfantList);
  yield* takeLeading(types.UPDATE_CONTACT_DETAILS, continueBooking);
}
