/*
 * Ties the profile's actions to the sagas that carry them out. With takeLatest a new action
 * cancels the run before it, so the last request decides what is shown; with takeLeading further
 * actions are dropped until the current run has ended.
 */
import { takeLatest, takeLeading } from 'typed-redux-saga';
import * as types from '../model/constants';
import * as club from './club';
import { updateUserPanCard } from './panCard';
import * as passwords from './passwords';
import * as signUp from './signUp';

/** Runs while a profile page is open. What changes the member is done once, however often its button is pressed. */
export function* profileSaga() {
  // These calls fork their watchers and return at once, so the saga gets through the whole list
  // and then listens to all of them side by side.
  yield* takeLatest(types.VALIDATE_USER, signUp.validateUser);
  yield* takeLatest(types.SEND_OTP, signUp.sendOtp);
  yield* takeLatest(types.ADD_NEW_USER, signUp.addNewUser);

  yield* takeLatest(types.SEND_FORGOT_PASSWORD_OTP, passwords.sendForgotPasswordOtp);
  yield* takeLatest(types.VERIFY_FORGOT_PASSWORD_OTP, passwords.verifyForgotPasswordOtp);
  yield* takeLeading(types.CHANGE_PASSWORD_AFTER_RESET, passwords.changePasswordAfterReset);
  yield* takeLeading(types.UPDATE_PAN_CARD_REQUEST, updateUserPanCard);

  yield* takeLatest(types.GET_LOYALTY_POINT_TRANSACTIONS, club.getLoyaltyPointTransactions);
  yield* takeLatest(types.GET_CLAIMED_PNR_STATUS_DETAILS, club.getClaimedPnrStatusDetails);
  yield* takeLatest(types.GET_PASSENGER_DETAILS_BY_PNR, club.getPassengerDetailsByPnr);
  // Cancelling a saga wouldn't take back a claim that was already sent, so a second press is
  // ignored instead.
  yield* takeLeading(types.POST_CLAIM_PNR_REQUEST, club.claimPnr);
}
