import { call, put } from 'typed-redux-saga';
import * as api from '#/api/accounts';
import { addError, unsetResetPassword } from '#/features/App/model/actions';
import { type ShownPage, thisPage } from '#/platform/navigation';
import { encodePassword } from '#/utils/encodePassword';
import { isExplained, notice } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { logUserIn } from '../model/logUserIn';
import { noNumberForOtp } from '../model/notices';
import { leadToSignIn } from '../model/signInFlow';

const FORGOT = 'FORGOT' as const;

function* tell(id: string, description: string, duration = 6000) {
  yield* put(addError(notice(id, description, { status: id, duration })));
}

export function* sendForgotPasswordOtp({ data }: ReturnType<typeof actions.sendForgotPasswordOtp>) {
  let isSent = false;
  try {
    const answer = yield* call(api.sendOtp, { ...data, smsType: FORGOT, templateId: 16 });
    isSent = answer?.status === 'SUCCESS';
    if (!isSent) yield* put(addError(noNumberForOtp));
  } catch {
    yield* tell('sendOtpError', 'Unable to send OTP. Please try again.');
  }
  yield* put(actions.setForgotPasswordOtpSent(isSent));
}

/** A right code brings the member a temporary password. */
export function* verifyForgotPasswordOtp({ data }: ReturnType<typeof actions.verifyForgotPasswordOtp>) {
  let isVerified = false;
  try {
    const answer = yield* call(api.verifyOtp, { ...data, smsType: FORGOT });
    if (!answer?.data) throw new Error('The backend did not say whether the code is right');
    isVerified = api.isRightCode(answer);
    if (isVerified) yield* call(api.resetPassword, data.userId);
    else yield* tell('verifyOtpWrongInput', 'The entered OTP is wrong or it has expired.');
  } catch {
    isVerified = false;
    const advice = 'Please try again and make sure there is an account linked with the given number.';
    yield* tell('verifyOtpApiFailure', `Something went wrong.\n${advice}`);
  }
  yield* put(actions.setForgotPasswordOtpVerified(isVerified));
}

function* refuseNewPassword() {
  const advice =
    'Your new password must be different from old password & please ensure that entered temporary password is correct';
  yield* tell('reset_password_change_error', `Something went wrong\n ${advice}`, 10_000);
}

/** The new password may hold already, and then the temporary one does no more. */
function* tellUnanswered(page: ShownPage) {
  const advice = 'Please log in with it, or with the temporary one if that is refused.';
  yield* tell('reset_password_unanswered', `Your new password may have been saved. ${advice}`, 10_000);
  yield* put(unsetResetPassword());
  leadToSignIn(page);
}

/** The temporary password is spent then: a member who can't be signed in at once is led to the sign-in. */
export function* changePasswordAfterReset({ data }: ReturnType<typeof actions.changePasswordAfterReset>) {
  const page = thisPage();
  const { username, oldPassword, newPassword } = data;
  yield* put(actions.setChangingPassword(true));
  try {
    const answer = yield* call(api.changePassword, {
      username,
      oldPassword: encodePassword(oldPassword),
      newPassword: encodePassword(newPassword),
      loginType: 0,
    });
    if (answer.data.accountPasswordChange) {
      yield* put(unsetResetPassword());
      yield* put(logUserIn({ username, password: newPassword }, { page, onFailure: () => leadToSignIn(page) }));
    } else yield* refuseNewPassword();
  } catch (failure) {
    if (isExplained(failure)) yield* refuseNewPassword();
    else yield* tellUnanswered(page);
  }
  yield* put(actions.setChangingPassword(false));
}
