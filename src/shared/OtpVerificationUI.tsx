/*
 * Shows a code input with a resend link and a verify button, and passes every action to its host.
 * It keeps no state: the typed code, both messages and whether resending is allowed come in
 * through `otpInfo`, so the host must feed each change back for the input to follow.
 */
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  otpInfo: {
    /** The code typed so far. */
    readonly otp: string;
    readonly otpSentMsg: string;
    readonly errorMsg: string;
    /**
     * When false, the resend link is disabled and drawn at half opacity.
     */
    readonly isResendActive: boolean;
  };
  onOTPInputChange: (otp: string) => void;
  /**
   * The argument is fixed as true because this component can only ask for a repeat; the first
   * sending is up to the host.
   */
  onSendOtpClick: (isResend: true) => void;
  onVerifyOfOtp: () => void;
  /** Only a code of this length can be verified. */
  otpLength?: number;
};

/** Takes a one-time password. Its host sends, verifies and says what became of both. */
export function OtpVerificationUI({ otpInfo, onOTPInputChange, onSendOtpClick, onVerifyOfOtp, otpLength }: Props) {
  const { otp, otpSentMsg, errorMsg, isResendActive } = otpInfo;
  // With a length of 6, `12345` is not whole, so the keyboard's submit key does nothing and the
  // button gets its disabled type. Without `otpLength`, any text counts as whole, even an empty
  // one.
  const isWhole = otpLength === undefined || otp.length === otpLength;
  return (
    <View>
      <CInput
        isTextInput
        title="Enter OTP"
        content={otp}
        onInputChange={onOTPInputChange}
        onSubmitEditing={isWhole ? onVerifyOfOtp : undefined}
        errorMsg={errorMsg}
        infoMsg={otpSentMsg}
        isCode
        keyboardType="phone-pad"
        autoComplete="one-time-code"
        autoFocus
        textInputStyle={styles.code}
        helper={{
          label: <Text style={[styles.resend, !isResendActive && styles.inactive]}>RESEND OTP</Text>,
          onClick: () => onSendOtpClick(true),
          disabled: !isResendActive,
          testID: 'prepayment-paytm-wallet-resent-otp',
        }}
        testID="prepayment-paytm-wallet-otp"
      />
      <CButton
        actionText="Verify"
        buttonType={isWhole ? 'default' : 'disabled'}
        onPress={onVerifyOfOtp}
        customStyles={styles.button}
        testID="prepayment-paytm-wallet-verify-otp"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  code: { letterSpacing: 8 },
  resend: { fontSize: 10, fontWeight: baseStyleGuide.semiBoldFontWeight, color: baseStyleGuide.sharonRoseApproxColor },
  inactive: { opacity: 0.5 },
  button: { marginTop: 24 },
});
