/*
 * Shows a modal over the sign-up form for entering the one-time code. The typed code is local
 * state, while the rest of the code's details and the loading flag come from the store. Sending
 * and verifying belong to the caller, which gets the code as an argument; closing is a dispatch
 * that turns the code screen off.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CustomModal } from '#/components/CustomModal';
import { Touchable } from '#/components/Touchable';
import { CrossCloseIcon } from '#/icons';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { OtpVerificationUI } from '#/shared/OtpVerificationUI';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { toggleOtpScreen } from '../model/actions';
import { selectProfile } from '../model/selectors';

type Props = { sendOtp: () => void; verifyOtp: (otp: string) => void };

/** Asks a new member for the code that was sent to their number. */
export function OtpSignUp({ sendOtp, verifyOtp }: Props) {
  const dispatch = useDispatch();
  const { otpInfo, loading } = useSelector(selectProfile);
  const [otp, setOtp] = useState('');
  // The modal's visible prop is fixed, so it goes away when whoever renders this component stops
  // doing so after the dispatch.
  const close = () => dispatch(toggleOtpScreen(false));
  // The local code is spread last, so it overrides an otp held in otpInfo. The busy cover sits
  // inside the modal because one on the page beneath would not cover this layer.
  return (
    <CustomModal visible title="One-time password" onClose={close}>
      <View style={[baseStyleSheet.modalEnvelop, styles.layer]}>
        <Touchable aria-label="Close" onPress={close} hitSlop={10} style={styles.close}>
          <CrossCloseIcon width={16} height={16} fill={baseStyleGuide.white} />
        </Touchable>
        <View style={styles.card}>
          <OtpVerificationUI
            otpInfo={{ ...otpInfo, otp }}
            onOTPInputChange={setOtp}
            onSendOtpClick={sendOtp}
            onVerifyOfOtp={() => verifyOtp(otp)}
            otpLength={6}
          />
        </View>
        <BusyCover isBusy={loading.signUp} />
      </View>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', top: 24, right: 24 },
  card: { width: 335, padding: 24, borderRadius: 8, backgroundColor: baseStyleGuide.white },
});
