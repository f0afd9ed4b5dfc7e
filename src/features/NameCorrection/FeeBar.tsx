/*
 * Shows what the name corrections cost, beside the button that continues. The sum is worked out
 * here from the fee and the count; the caller decides which corrections count and what continuing
 * does.
 */
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { showPrice } from '#/shared/FareBreakUp/amounts';
import { PriceBar } from '#/shared/PriceFooter/PriceBar';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  /** For each name, in rupees; unknown until the airline's terms are there. */
  fee?: number;
  /**
   * Names to be paid for; the page leaves out corrections of the title alone.
   */
  count: number;
  /** The booking is paid in another currency. */
  isForeign: boolean;
  onContinue: () => void;
};

export function FeeBar({ fee, count, isForeign, onContinue }: Props) {
  // With a fee of 500 and two names this is 1000. An unknown fee also gives 0 here, so the price
  // below tests the fee itself: undefined shows no price, while a known 0 shows a payable amount
  // of zero without the notes.
  const amount = (fee ?? 0) * count;
  return (
    <PriceBar
      price={
        fee !== undefined && (
          <View aria-live="polite">
            {amount > 0 && <Text style={styles.note}>{`Name Correction Fee x ${count}`}</Text>}
            <Text style={styles.title}>Payable Amount</Text>
            <Text style={styles.amount}>{showPrice('INR', amount)}</Text>
            {amount > 0 && isForeign && <Text style={styles.note}>(Equivalent to booking currency)</Text>}
          </View>
        )
      }
      button={<CButton actionText="Continue" onPress={onContinue} testID="review-details-prepayment" />}
    />
  );
}

const styles = StyleSheet.create({
  note: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.white },
  title: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.baseLightTextColorWithOpacity(0.7) },
  amount: {
    fontSize: baseStyleGuide.mediumFontSize,
    lineHeight: 21,
    fontWeight: baseStyleGuide.boldFontWeight,
    color: baseStyleGuide.white,
  },
});
