import { StyleSheet } from 'react-native';
import { showExactly, showTotal } from '#/shared/FareBreakUp/amounts';
import { Row } from '#/shared/FareBreakUp/PriceRow';
import { Outcome, Total } from '#/shared/FareBreakUp/Total';
import { fareBreakUpTexts } from '#/shared/FareBreakUp/texts';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { Refund } from '../model/rules/refund';

/** What was paid for the flight, what is kept of it, and what comes back. */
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
      <Outcome note={isTLCRAvailable && creditshell}>
        <Total title={label} text={showExactly(currencyCode, initialAmount - kept)} />
      </Outcome>
    </>
  );
}

const styles = StyleSheet.create({ charge: { color: baseStyleGuide.error } });
