import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Checkbox } from '#/components/Checkbox';
import { addError } from '#/features/App/model/actions';
import { ComesIntoView } from '#/platform/ComesIntoView';
import { OtpVerificationUI } from '#/shared/OtpVerificationUI';
import type { Booking } from '#/types/booking';
import type { ClubWalletInfo } from '#/types/user';
import { EMPTY } from '#/utils/empty';
import { readAmount } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { EntryInput } from '../entries/EntryInput';
import { EntryLine } from '../entries/EntryLine';
import { resetOtp, sendOtp, setLoyaltyPointsUse, verifyOtp } from '../model/benefits/actions';
import { rateFromRupees } from '../model/benefits/rules/benefits';
import { getLoyaltyPointsToBeApplied, pointsRefusal, usageRefusal } from '../model/benefits/rules/loyaltyPoints';
import { selectPrePayment } from '../model/selectors';

/** The one-time password is kept here alone. */
function OtpEntry({ points }: { points: number }) {
  const dispatch = useDispatch();
  const { otpInfo } = useSelector(selectPrePayment).loyaltyPoints;
  const [otp, setOtp] = useState('');
  return (
    <OtpVerificationUI
      otpInfo={{ ...otpInfo, otp }}
      onOTPInputChange={setOtp}
      onSendOtpClick={(isResend) => dispatch(sendOtp({ points, isResend }))}
      onVerifyOfOtp={() => dispatch(verifyOtp({ points, otp }))}
      otpLength={6}
    />
  );
}

type Props = { booking: Booking; wallet?: ClubWalletInfo };

export function PointsForm({ booking, wallet = EMPTY }: Props) {
  const dispatch = useDispatch();
  const { loyaltyPoints, currencyConversionData } = useSelector(selectPrePayment);
  const { isUsed, otpInfo } = loyaltyPoints;
  const [entry, setEntry] = useState('');
  const points = Number(entry);
  const most = getLoyaltyPointsToBeApplied(booking, wallet, rateFromRupees(booking, currencyConversionData));
  const isMember = wallet !== EMPTY;
  const isCodeOut = otpInfo.isOtpSent || otpInfo.isSendingOtp;

  const toggle = () => {
    const refusal = usageRefusal(booking, wallet);
    if (refusal) {
      dispatch(addError(refusal));
      return;
    }
    dispatch(setLoyaltyPointsUse(!isUsed));
    if (isUsed) dispatch(resetOtp());
  };

  const change = (text: string) => {
    setEntry(text);
    if (isCodeOut) dispatch(resetOtp());
  };

  const redeem = () => {
    const refusal = pointsRefusal(points, most, wallet);
    dispatch(refusal ? addError(refusal) : sendOtp({ points }));
  };

  return (
    <>
      <View style={[styles.row, !isMember && styles.dimmed]}>
        <Checkbox
          label="Redeem Points"
          isSelected={isUsed}
          onSelect={toggle}
          disabled={!isMember}
          testID="use-loyalty-points"
        />
        <EntryLine style={styles.line}>
          <EntryInput
            value={entry}
            read={readAmount}
            onChangeText={change}
            onSubmitEditing={entry && !isCodeOut ? redeem : undefined}
            editable={isUsed}
            aria-label="Points"
            placeholder="Points"
            keyboardType="number-pad"
            testID="loyalty-points"
          />
        </EntryLine>
        <CButton
          actionText="Redeem"
          buttonType={isUsed && entry ? 'default' : 'disabled'}
          onPress={redeem}
          testID="redeem-loyalty-points"
        />
      </View>
      {otpInfo.isSendingOtp && !otpInfo.isOtpSent && <ActivityIndicator color={baseStyleGuide.secondaryColor} />}
      {isUsed && otpInfo.isOtpSent && (
        <ComesIntoView style={styles.otp}>
          <OtpEntry points={points} />
        </ComesIntoView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  dimmed: { opacity: 0.5 },
  otp: { maxWidth: 360, paddingBottom: 16 },
  line: { flex: 1, minWidth: 60 },
});
