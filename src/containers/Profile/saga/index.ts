import { takeLatest } from 'typed-redux-saga';
import * as types from '../model/constants';
import * as passwords from './passwords';

/** Runs while a profile page is open: each action cancels the worker that still serves the one before. */
export function* profileSaga() {
  yield* takeLatest(types.SEND_FORGOT_PASSWORD_OTP, passwords.sendForgotPasswordOtp);
  yield* takeLatest(types.VERIFY_FORGOT_PASSWORD_OTP, passwords.verifyForgotPasswordOtp);
  yield* takeLatest(types.CHANGE_PASSWORD_AFTER_RESET, passwords.changePasswordAfterReset);
}
