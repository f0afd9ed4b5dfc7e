import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { showExactly } from '#/shared/FareBreakUp/amounts';
import { FeatureConfigContext } from '#/utils/appContexts';
import { selectPrePayment } from '../model/selectors';

type Props = {
  /** The booking has another currency. */
  isInRupees: boolean;
  /** What a card is charged then, once it is known. */
  rupees?: number;
};

/** What to name to the airline when a payment fails. It keeps its room while the order is made: nothing below it moves. */
export function OrderNote({ isInRupees, rupees }: Props) {
  const { orderId, loading } = useSelector(selectPrePayment);
  const { disableJuspay } = useContext(FeatureConfigContext);
  const isAwaited = orderId === null && (loading.currentBooking || loading.creatingOrder);
  // The settings may stop all payments once the order is there.
  if (disableJuspay || (orderId === null && !isAwaited)) return null;
  return (
    <View style={isAwaited && styles.awaited} aria-hidden={isAwaited}>
      <Section title="Important Notification" info={`Reference Id: ${orderId ?? ''}`}>
        <Text>Please contact support in case of payment failure.</Text>
        {(rupees !== undefined || (isAwaited && isInRupees)) && (
          <Text>{`Payment will be done in the equivalent INR amount (${showExactly('INR', rupees ?? 0)}).`}</Text>
        )}
      </Section>
    </View>
  );
}

const styles = StyleSheet.create({ awaited: { opacity: 0 } });
