import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import type { Refund } from '#/containers/Trips/model/rules/refund';
import type { Booking } from '#/types/booking';
import { isFareLockBookingOnly, isHOSFAvailable, isHWSFAvailable } from '#/utils/booking/classification';
import type { FareBreakUpChoices } from '#/utils/fareBreakUp';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { showExactly, showTotal } from './amounts';
import { PayableAmount } from './PayableAmount';
import { PaymentRows } from './PaymentRows';
import { Row } from './PriceRow';
import { fareBreakUpTexts } from './texts';
import { useFareBreakUp } from './useFareBreakUp';

// What closes the price list, by the reason for which it was opened.

function Total({ title, text, isDue }: { title: string; text: string; isDue?: boolean }) {
  const look = [styles.total, isDue && styles.due];
  return (
    <View style={styles.line}>
      <Text style={look}>{title}</Text>
      <Text style={look}>{text}</Text>
    </View>
  );
}

type TripProps = {
  booking: Booking;
  /** Leads to the step where the traveller can pay; missing where nothing is left to pay for. */
  onPay?: () => void;
};

export function TripFigures({ booking, onPay }: TripProps) {
  const { currencyCode, breakdown, isFareBreakupHidden } = booking;
  const { totalAmount } = useFareBreakUp(booking);
  return (
    <>
      {!isFareBreakupHidden && (
        <>
          <Total title={fareBreakUpTexts.totalFareLabel} text={showTotal(currencyCode, totalAmount)} />
          <PaymentRows booking={booking} />
        </>
      )}
      {breakdown.balanceDue > 0 && (
        <View style={[baseStyleSheet.topBorder, styles.dueGroup]}>
          <Total isDue title={fareBreakUpTexts.amountDueTitle} text={showTotal(currencyCode, breakdown.balanceDue)} />
          <Text style={styles.info}>{fareBreakUpTexts.amountDueInfo}</Text>
          {onPay && <CButton actionText={fareBreakUpTexts.payBtnText} onPress={onPay} />}
        </View>
      )}
    </>
  );
}

export function ConfirmationFigures({ booking }: { booking: Booking }) {
  const { currencyCode, breakdown, passengers } = booking;
  const { totalAmount } = useFareBreakUp(booking);
  const isHeld = (isHWSFAvailable(passengers) || isHOSFAvailable(passengers)) && isFareLockBookingOnly(booking);
  const { totalFareLabel, amountPaidLabel, amountDueTitle } = fareBreakUpTexts;
  return (
    <>
      <Total title={totalFareLabel} text={showTotal(currencyCode, totalAmount)} />
      {isHeld ? (
        <>
          <Row title={amountPaidLabel} text={showTotal(currencyCode, breakdown.totalAmount - breakdown.balanceDue)} />
          <Total isDue title={amountDueTitle} text={showTotal(currencyCode, breakdown.balanceDue)} />
        </>
      ) : (
        <PaymentRows booking={booking} />
      )}
    </>
  );
}

export function CancellationFigures({ refund, currencyCode }: { refund: Refund; currencyCode: string }) {
  const { initialAmount, cancelAmount, isTLCRAvailable, nonRefundAmount } = refund;
  const { label, feesText, tarlaCredit, creditshell } = fareBreakUpTexts.cancellationFlow;
  const kept = isTLCRAvailable ? nonRefundAmount : cancelAmount + Math.max(nonRefundAmount, 0);
  return (
    <>
      <Row
        title={`${fareBreakUpTexts.initialAmountPaidLabel} (Excl Convenience Fees)`}
        text={showTotal(currencyCode, initialAmount)}
      />
      {cancelAmount >= 0 && (
        <Row title={feesText} text={`- ${showExactly(currencyCode, cancelAmount)}`} textStyle={styles.charge} />
      )}
      {(isTLCRAvailable || nonRefundAmount > 0) && (
        <Row title={tarlaCredit} text={`- ${showExactly(currencyCode, nonRefundAmount)}`} textStyle={styles.charge} />
      )}
      <View style={[baseStyleSheet.topBorder, styles.dueGroup]}>
        <Total title={label} text={showExactly(currencyCode, initialAmount - kept)} />
        {isTLCRAvailable && <Text style={styles.info}>{creditshell}</Text>}
      </View>
    </>
  );
}

type ChangeProps = { booking: Booking; choices?: FareBreakUpChoices; convertedInrAmount?: number };

export function ModificationFigures({ booking, choices, convertedInrAmount }: ChangeProps) {
  const { currencyCode, breakdown } = booking;
  const { modificationCharges, amountToPay } = useFareBreakUp(booking, choices);
  const initialAmount = breakdown.totalAmount - breakdown.balanceDue;
  return (
    <>
      <Row title={fareBreakUpTexts.totalFareLabel} text={showTotal(currencyCode, modificationCharges)} />
      <Row title={fareBreakUpTexts.initialAmountPaidLabel} text={`- ${showTotal(currencyCode, initialAmount)}`} />
      <PayableAmount
        booking={booking}
        amountToPay={amountToPay}
        isHoldFee={false}
        convertedInrAmount={convertedInrAmount}
      />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline', gap: 16, paddingVertical: 6 },
  total: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  due: { color: baseStyleGuide.primaryColor },
  dueGroup: { gap: 8, marginTop: 8, paddingTop: 8 },
  info: { color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6), lineHeight: 20 },
  charge: { color: baseStyleGuide.error },
});
