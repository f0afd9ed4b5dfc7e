import { takeLatest } from 'typed-redux-saga';
import * as types from '../model/constants';
import * as club from './club';
import { updateUserPanCard } from './panCard';
import * as passwords from './passwords';
import * as signUp from './signUp';

/** Runs while a profile page is open: each action cancels the worker that still serves the one before. */
export function* profileSaga() {
  yield* takeLatest(types.VALIDATE_USER, signUp.validateUser);
  yield* takeLatest(types.SEND_OTP, signUp.sendOtp);
  yield* takeLatest(types.ADD_NEW_USER, signUp.addNewUser);

  yield* takeLatest(types.SEND_FORGOT_PASSWORD_OTP, passwords.sendForgotPasswordOtp);
  yield* takeLatest(types.VERIFY_FORGOT_PASSWORD_OTP, passwords.verifyForgotPasswordOtp);
  yield* takeLatest(types.CHANGE_PASSWORD_AFTER_RESET, passwords.changePasswordAfterReset);
  yield* takeLatest(types.UPDATE_PAN_CARD_REQUEST, updateUserPanCard);

  yield* takeLatest(types.GET_LOYALTY_POINT_TRANSACTIONS, club.getLoyaltyPointTransactions);
  yield* takeLatest(types.GET_CLAIMED_PNR_STATUS_DETAILS, club.getClaimedPnrStatusDetails);
  yield* takeLatest(types.GET_PASSENGER_DETAILS_BY_PNR, club.getPassengerDetailsByPnr);
  yield* takeLatest(types.POST_CLAIM_PNR_REQUEST, club.claimPnr);
}
