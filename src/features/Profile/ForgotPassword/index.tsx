/*
 * Leads a member through a password reset in three steps: enter the mobile number, enter the code
 * sent to it, and read that a temporary password is on its way. One hook holds the entries in
 * local state and mixes in the request status from the store; its whole result is passed to the
 * steps as props. The steps do not move on by themselves: they dispatch actions, and the status
 * that comes back decides which step is drawn. The status is reset when the page goes, so each
 * visit has to begin with a number.
 */
import { type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { ChangeNoBackArrow, GreenCheck } from '#/icons';
import { ClubClosed } from '#/shared/ClubClosed';
import { CountryChoice } from '#/shared/CountryChoice';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { MobileNumber } from '#/shared/MobileNumber';
import { Page } from '#/shared/Page';
import type { CountryInfo } from '#/types/country';
import { FeatureConfigContext } from '#/utils/appContexts';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { readNumber } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { isMobileNumberOf } from '#/utils/validations';
import * as actions from '../model/actions';
import { selectForgotPasswordStatus } from '../model/selectors';
import { toSignIn } from '../model/signInFlow';
import { FormSection } from '../ProfileForm';

/** The member's number, the code sent there, and what became of both. */
function usePasswordReset() {
  const dispatch = useDispatch();
  const status = useSelector(selectForgotPasswordStatus);
  const [country, setCountry] = useState(defaultCountryInfo);
  const [number, setNumber] = useState('');
  const [otp, setOtp] = useState('');
  const [isNumberWrong, setIsNumberWrong] = useState(false);
  // The account is named by dial code and number together, without the plus sign: '+91' and
  // '9876543210' give '919876543210'. Sending and verifying both use this value, so the code is
  // checked against the number it went to.
  const userId = country.dial_code.replace('+', '') + number;
  const startAnew = () => dispatch(actions.resetForgotPasswordOtpResultStatus());

  // The status lives in the store and would outlive the page, so a later visit could open on the
  // step where the last one ended. The empty dependency list makes this cleanup run on leaving,
  // not between renders.
  useEffect(
    () => () => {
      dispatch(actions.resetForgotPasswordOtpResultStatus());
    },
    [],
  );

  return {
    ...status,
    country,
    number,
    otp,
    isNumberWrong,
    setCountry: (chosen: CountryInfo) => {
      setCountry(chosen);
      // What has been typed is read again under the chosen country's rules. The new country is
      // passed in directly because the country state still holds the old one until the next
      // render.
      setNumber(readNumber(number, chosen));
    },
    setOtp,
    enterNumber: (typed: string) => {
      setNumber(typed);
      setIsNumberWrong(false);
    },
    // Serves the first sending and RESEND OTP alike. The typed code is emptied each time, as it
    // belongs to an earlier message. A number that does not fit its country sets the error and
    // nothing is dispatched.
    send: () => {
      const isRight = isMobileNumberOf(country, number);
      setIsNumberWrong(!isRight);
      setOtp('');
      if (isRight) dispatch(actions.sendForgotPasswordOtp({ userId }));
    },
    verify: () => {
      // The keyboard's submit key calls this directly, whatever the button looks like, so the
      // checks for an empty code and for a verification already running have to be here.
      if (otp && !status.isVerifyingOtp) dispatch(actions.verifyForgotPasswordOtp({ userId, otp }));
    },
    changeNumber: startAnew,
  };
}

/**
 * Derived from the hook, so a field added to its result reaches the steps without a second
 * declaration.
 */
type Reset = ReturnType<typeof usePasswordReset>;

const Step = ({ title, text, children }: { title: string; text: string; children: ReactNode }) => (
  <View style={styles.step}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

const NumberStep = ({ country, number, isNumberWrong, enterNumber, send }: Reset) => (
  <Step title="Contact Info" text="Please submit your mobile number with country code to reset your password">
    <MobileNumber
      title="Contact Number"
      country={country}
      number={number}
      onNumberChange={enterNumber}
      onSubmitEditing={send}
      errorMsg={isNumberWrong ? 'Please enter a valid mobile number' : undefined}
      testID="forgot-password-number"
    />
    <CButton actionText="Send OTP" onPress={send} testID="forgot-password-send" customStyles={styles.button} />
  </Step>
);

/**
 * Changing the number resets the status but leaves the local entries alone, so the old number is
 * still filled in for correction on the number step. The note about a sent code follows isOtpSent,
 * while the step itself is kept by isOtpSuccessfullySentOnce.
 */
const CodeStep = ({ otp, isOtpSent, setOtp, send, verify, changeNumber }: Reset) => (
  <Step title="Contact Info" text="Verify your mobile number to reset your password">
    <CInput
      isTextInput
      title="Enter OTP"
      content={otp}
      onInputChange={setOtp}
      isCode
      onSubmitEditing={verify}
      keyboardType="phone-pad"
      autoComplete="one-time-code"
      infoMsg={isOtpSent ? 'OTP sent successfully!' : undefined}
      helper={{ label: <Text style={styles.link}>RESEND OTP</Text>, onClick: send, testID: 'forgot-password-resend' }}
      textInputStyle={styles.code}
      testID="forgot-password-otp"
    />
    <CButton
      actionText="Verify"
      buttonType={otp ? 'default' : 'disabled'}
      onPress={verify}
      testID="forgot-password-verify"
      customStyles={styles.button}
    />
    <Touchable onPress={changeNumber} hitSlop={10} style={styles.change}>
      <ChangeNoBackArrow width={16} height={12} fill={baseStyleGuide.secondaryColor} />
      <Text style={styles.link}>Change Number</Text>
    </Touchable>
  </Step>
);

const SentStep = () => (
  <Step
    title="Password Sent"
    text="A temporary password will be sent to the provided email address and mobile number. Use the password to login."
  >
    <View style={styles.tick}>
      <GreenCheck width={40} height={40} />
    </View>
    <CButton actionText="Login" onPress={toSignIn} testID="forgot-password-login" customStyles={styles.button} />
  </Step>
);

/**
 * Verification is tested first because a code has been sent by then too; in the other order a
 * verified member could be held on the code step.
 */
function CurrentStep(reset: Reset) {
  if (reset.isOtpVerified) return <SentStep />;
  return reset.isOtpSuccessfullySentOnce ? <CodeStep {...reset} /> : <NumberStep {...reset} />;
}

export default function ForgotPassword() {
  const { disableTarlaClubAPI } = useContext(FeatureConfigContext);
  // Called before the closed notice is considered, since a hook may not depend on a condition. The
  // country it holds also feeds CountryChoice, which wraps the page so that a choice made there
  // reaches setCountry.
  const reset = usePasswordReset();
  return (
    <CountryChoice current={reset.country} onChoose={reset.setCountry}>
      <Page title={reset.isOtpVerified ? 'Reset Password' : 'Forgot Password'} goBack={toSignIn} style={styles.page}>
        <PageContent>
          <FormSection>{disableTarlaClubAPI ? <ClubClosed /> : <CurrentStep {...reset} />}</FormSection>
        </PageContent>
        <BusyCover isBusy={reset.isSendingOtp || reset.isVerifyingOtp} />
      </Page>
    </CountryChoice>
  );
}

const { baseDarkTextColorWithOpacity, mediumFontSize, semiBoldFontWeight } = baseStyleGuide;

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  step: { gap: 8 },
  title: { fontSize: mediumFontSize, fontWeight: semiBoldFontWeight },
  text: { fontSize: 14, lineHeight: 20, color: baseDarkTextColorWithOpacity(0.6) },
  code: { letterSpacing: 4 },
  button: { marginTop: 16 },
  change: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, marginTop: 12 },
  link: { fontSize: 12, fontWeight: semiBoldFontWeight, color: baseStyleGuide.sharonRoseApproxColor },
  tick: { alignItems: 'flex-end' },
});
