import { call, delay, put, race, take } from 'typed-redux-saga';
import * as api from '#/api/accounts';
import { addError } from '#/features/App/model/actions';
import { thisPage } from '#/platform/navigation';
import { errorRecord, isExplained, notice, reasonFrom } from '#/utils/errorItem';
import * as actions from '../model/actions';
import { OTP_SCREEN_STATUS } from '../model/constants';
import { logUserIn } from '../model/logUserIn';
import { noNumberForOtp, signedUp } from '../model/notices';
import { newMember, signUpOtpRequest } from '../model/rules/newMember';
import { userNameOf } from '../model/rules/signUpForm';
import { leadToSignIn } from '../model/signInFlow';
import type { SignupForm } from '../model/types';

const MESSAGE_TIME = 6_000;
/** After the message is gone. */
const TIME_TO_RESEND = 24_000;

const { setExistingEmail, setExistingMobile, setNewEmail, setNewMobile } = actions;

/** What the form learns from each answer of the backend. */
const answers = {
  'Member account exists with the given mobile number': [
    setExistingMobile(true),
    setExistingEmail(false),
    setNewEmail(false),
  ],
  'Member account exists with the given Emailaddress': [
    setExistingEmail(true),
    setExistingMobile(false),
    setNewMobile(false),
  ],
  Both: [setExistingMobile(true), setExistingEmail(true)],
  'Both new': [setNewMobile(false), setNewEmail(false)],
  'No member account exists with the given mobile number': [setNewMobile(false)],
  'No member account exists with the given Emailaddress': [setNewEmail(false)],
};

const isKnown = (message: string): message is keyof typeof answers => message in answers;

function* tellFailure(failure: unknown, title: string) {
  yield* put(addError(reasonFrom(failure, { title, id: 'profile_addNewUser' })));
}

export function* validateUser({ data }: ReturnType<typeof actions.validateUser>) {
  try {
    const answer = yield* call(api.checkNewMember, data);
    if (answer && isKnown(answer.Message)) for (const action of answers[answer.Message]) yield* put(action);
  } catch (failure) {
    yield* tellFailure(failure, 'Error creating the user');
  }
  yield* put(actions.resetNewUser());
}

function* timeResend() {
  yield* delay(MESSAGE_TIME);
  yield* put(actions.setOtpDetails({ otpSentMsg: '' }));
  yield* delay(TIME_TO_RESEND);
  yield* put(actions.setOtpDetails({ isResendActive: true }));
}

const sendingFailed = notice('sendOtpError', 'Unable to send OTP. Please try again.', { status: 'sendOtpError' });

export function* sendOtp({ data }: ReturnType<typeof actions.sendOtp>) {
  yield* put(actions.setOtpDetails({ isResendActive: false }));
  try {
    const answer = yield* call(api.sendOtp, signUpOtpRequest(data));
    if (answer?.status === 'SUCCESS') {
      yield* put(actions.setOtpDetails({ otpSentMsg: 'OTP sent successfully!', errorMsg: '' }));
      yield* race({ resend: call(timeResend), closing: take(OTP_SCREEN_STATUS) });
      return;
    }
    yield* put(addError(noNumberForOtp));
  } catch {
    yield* put(addError(sendingFailed));
  }
  yield* put(actions.setOtpDetails({ otpSentMsg: '', isResendActive: true }));
}

/** Number and address were free before: whoever has both now is the new member, whose answer was lost. */
function* isSignedUp({ countryDetails, mobileNumber, emailAddress }: SignupForm) {
  try {
    const request = { mobile: countryDetails.dial_code + mobileNumber, email: emailAddress };
    return (yield* call(api.checkNewMember, request))?.Message === 'Both';
  } catch {
    return false;
  }
}

/** The message goes after a while; the code can be typed again. */
function* refuseOtp() {
  yield* put(actions.setOtpDetails({ errorMsg: 'Incorrect Otp. Please try again', otpSentMsg: '' }));
  yield* delay(MESSAGE_TIME);
  yield* put(actions.setOtpDetails({ errorMsg: '' }));
}

function* tellNotSignedUp(failure: unknown) {
  const isMember = errorRecord(failure).statusText?.includes('Member');
  yield* tellFailure(failure, isMember ? 'User already exists' : 'Error');
}

export function* addNewUser({ data: { contactDetails, otp } }: ReturnType<typeof actions.addNewUser>) {
  const page = thisPage();
  const credentials = { username: userNameOf(contactDetails), password: contactDetails.password };
  try {
    const { data } = yield* call(api.addMember, {
      userInfo: { person: newMember(contactDetails), ...credentials },
      otpInfo: { ...signUpOtpRequest(contactDetails), otp },
    });
    yield* put(actions.resetNewUser());
    if (data.error) {
      yield* refuseOtp();
      return;
    }
  } catch (failure) {
    const isMemberNow = !isExplained(failure) && (yield* isSignedUp(contactDetails));
    yield* put(actions.resetNewUser());
    if (!isMemberNow) {
      yield* put(actions.toggleOtpScreen(false));
      yield* tellNotSignedUp(failure);
      return;
    }
  }
  yield* put(actions.toggleOtpScreen(false));
  yield* put(addError(signedUp));
  yield* put(logUserIn(credentials, { page, onFailure: () => leadToSignIn(page) }));
  yield* put(actions.clearNewUser());
}
