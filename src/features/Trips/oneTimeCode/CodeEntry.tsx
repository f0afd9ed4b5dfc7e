import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { Text } from '#/components/Text';
import { MINUTE, SECOND } from '#/utils/durations';
import { baseStyleGuide } from '#/utils/styleGuide';
import { maskNumber } from './mobileNumbers';
import type { OneTimeCode } from './useOneTimeCode';

function countDown(timeLeft: number) {
  if (timeLeft < 0) return 'OTP EXPIRED';
  const seconds = Math.floor((timeLeft % MINUTE) / SECOND);
  return `OTP will expires in next ${Math.floor(timeLeft / MINUTE)} Minutes ${seconds} Seconds`;
}

type Props = {
  code: OneTimeCode;
  /** The number that it went to. */
  sentTo: string;
  onResend: () => void;
  onVerify: (otp: string) => void;
};

/** Takes the code that was sent, as long as it holds. */
export function CodeEntry({ code, sentTo, onResend, onVerify }: Props) {
  const [otp, setOtp] = useState('');
  const [complaint, setComplaint] = useState('');
  const isExpired = code.timeLeft < 0;

  const type = (typed: string) => {
    setOtp(typed);
    setComplaint('');
  };
  const resend = () => {
    setOtp('');
    onResend();
  };
  const verify = () => {
    if (isExpired) return;
    if (!/^\d{6}$/.test(otp)) setComplaint('Enter 6 digit OTP');
    else onVerify(otp);
  };

  return (
    <View style={styles.entry}>
      <CInput
        isTextInput
        title="*Enter one time password (OTP)"
        content={otp}
        onInputChange={type}
        onSubmitEditing={verify}
        errorMsg={complaint}
        isCode
        keyboardType="number-pad"
        autoComplete="one-time-code"
        autoFocus
        customStyles={styles.field}
        testID="one-time-code"
      />
      <Text style={styles.red}>{`OTP ${code.isSentAgain ? 'resend' : 'send'} to : ${maskNumber(sentTo)}`}</Text>
      <Text role="timer">{countDown(code.timeLeft)}</Text>
      <View style={styles.buttons}>
        <CButton
          actionText="RE-SEND OTP"
          buttonType={code.canResend ? 'outline' : 'disabled'}
          onPress={resend}
          customStyles={styles.button}
        />
        {!isExpired && <CButton actionText="Verify OTP" onPress={verify} customStyles={styles.button} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { gap: 12 },
  field: { marginTop: 16 },
  red: { color: baseStyleGuide.primaryColor },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 8 },
  button: { flexGrow: 1 },
});
