import { put, select, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { deleteErrorItem } from '#/features/App/model/actions';
import { selectErrorList } from '#/features/App/model/selectors';
import * as types from '../model/constants';
import * as club from './club';
import { updateUserPanCard } from './panCard';
import * as passwords from './passwords';
import * as signUp from './signUp';

const attempts = [
  types.VALIDATE_USER,
  types.ADD_NEW_USER,
  types.SEND_FORGOT_PASSWORD_OTP,
  types.VERIFY_FORGOT_PASSWORD_OTP,
  types.CHANGE_PASSWORD_AFTER_RESET,
  types.UPDATE_PAN_CARD_REQUEST,
  types.GET_PASSENGER_DETAILS_BY_PNR,
  types.POST_CLAIM_PNR_REQUEST,
];

/** What was said of one attempt doesn't hold for the next. */
function* forgetNotices() {
  for (const item of yield* select(selectErrorList)) yield* put(deleteErrorItem(item));
}

/**
 * Runs while a profile page is open. What changes the member or sends a code is done once, however often its button is
 * pressed.
 */
export function* profileSaga() {
  yield* takeEvery(attempts, forgetNotices);

  yield* takeLatest(types.VALIDATE_USER, signUp.validateUser);
  yield* takeLatest(types.SEND_OTP, signUp.sendOtp);
  yield* takeLatest(types.ADD_NEW_USER, signUp.addNewUser);

  yield* takeLeading(types.SEND_FORGOT_PASSWORD_OTP, passwords.sendForgotPasswordOtp);
  yield* takeLatest(types.VERIFY_FORGOT_PASSWORD_OTP, passwords.verifyForgotPasswordOtp);
  yield* takeLeading(types.CHANGE_PASSWORD_AFTER_RESET, passwords.changePasswordAfterReset);
  yield* takeLeading(types.UPDATE_PAN_CARD_REQUEST, updateUserPanCard);

  yield* takeLatest(types.GET_LOYALTY_POINT_TRANSACTIONS, club.getLoyaltyPointTransactions);
  yield* takeLatest(types.GET_CLAIMED_PNR_STATUS_DETAILS, club.getClaimedPnrStatusDetails);
  yield* takeLatest(types.GET_PASSENGER_DETAILS_BY_PNR, club.getPassengerDetailsByPnr);
  yield* takeLeading(types.POST_CLAIM_PNR_REQUEST, club.claimPnr);
}
