/*
 * Leads the customer from a mobile number through an OTP to a verified wallet. The step shown
 * follows from the paytm state passed in: buttons dispatch actions, and the changed state brings
 * up the next step.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { ChangeNoBackArrow } from '#/icons';
import { OtpVerificationUI } from '#/shared/OtpVerificationUI';
import { baseStyleGuide } from '#/utils/styleGuide';
import { type OldGatewaysState, resetPaytmWallet, sendPaytmWalletOtp, verifyPaytmWalletOtp } from './state';

/**
 * Four characters with the space; the length check on the input counts on it.
 */
const PREFIX = '+91 ';

/** Proves that the mobile number of a wallet is the customer's own. What is typed is kept here alone. */
export function PaytmWallet({ paytm }: { paytm: OldGatewaysState['paytm'] }) {
  const dispatch = useDispatch();
  const [mobileNumber, setMobileNumber] = useState(PREFIX);
  const [otp, setOtp] = useState('');
  const { common, initiated, wallet } = paytm;

  const sendOtp = (isResend: boolean) => dispatch(sendPaytmWalletOtp({ mobileNumber, isResend }));
  // The reset in the store can't reach what was typed, so number and OTP are cleared here too.
  const changeNumber = () => {
    setMobileNumber(PREFIX);
    setOtp('');
    dispatch(resetPaytmWallet());
  };

  // The order of these checks matters. A verified wallet comes before everything else, and the
  // spinner before the token check, because a missing token says nothing until the transaction has
  // been initiated.
  if (wallet.isOtpVerified) return <Text>OTP is Verified !! Press Pay To proceed</Text>;
  if (!initiated || wallet.isSendingOtp || wallet.isVerifyingOtp)
    return <ActivityIndicator color={baseStyleGuide.secondaryColor} />;
  if (!common.txnToken) return <Text>Payment Method Down</Text>;
  // In otpInfo the OTP typed here joins the wallet state, and the empty errorMsg stands after the
  // spread so that it replaces one from there.
  if (wallet.isOtpSent)
    return (
      <>
        <Text>{`An OTP has been sent to your registered mobile number ${mobileNumber}`}</Text>
        <OtpVerificationUI
          otpInfo={{ ...wallet, otp, errorMsg: '' }}
          onOTPInputChange={setOtp}
          onSendOtpClick={sendOtp}
          onVerifyOfOtp={() => dispatch(verifyPaytmWalletOtp(otp))}
          otpLength={6}
        />
        <Touchable onPress={changeNumber} testID="prepayment-paytm-wallet-change-number" style={styles.change}>
          <ChangeNoBackArrow width={12} height={10} />
          <Text>Change Number</Text>
        </Touchable>
      </>
    );
  // Text shorter than the prefix is replaced by it, so deleting stops there: "+91" becomes "+91 "
  // again.
  return (
    <>
      <Text>Enter your Paytm registered mobile number to continue ahead with the payment</Text>
      <CInput
        isTextInput
        title="Mobile Number"
        content={mobileNumber}
        onInputChange={(text) => setMobileNumber(text.length < PREFIX.length ? PREFIX : text)}
        keyboardType="phone-pad"
        testID="prepayment-paytm-wallet-mobile-number"
      />
      <CButton actionText="Send OTP" onPress={() => sendOtp(false)} testID="prepayment-paytm-wallet-send-otp" />
    </>
  );
}

const styles = StyleSheet.create({
  change: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 16 },
});
