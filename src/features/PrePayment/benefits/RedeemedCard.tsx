import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { TickWithCircleIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  /** Unknown when the card was redeemed on another device. */
  cardNumber?: string;
  balance?: string;
  paid: string;
  onRemove: (cardNumber: string) => void;
};

/** A gift card that pays for the booking. It can only be taken off, not changed. */
export const RedeemedCard = ({ cardNumber, balance, paid, onRemove }: Props) => (
  <View style={styles.card} testID="redeemed-gift-card">
    <TickWithCircleIcon width={20} height={20} fill={baseStyleGuide.success} />
    <View style={styles.texts}>
      <Text style={styles.number}>{cardNumber ?? 'Gift card'}</Text>
      <Text style={styles.details}>{balance ? `${paid} redeemed of ${balance}` : `${paid} redeemed`}</Text>
    </View>
    {cardNumber && (
      <Touchable aria-label={`Remove gift card ${cardNumber}`} onPress={() => onRemove(cardNumber)} hitSlop={12}>
        <Text style={styles.remove}>Remove</Text>
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  number: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  details: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.doveGrayApproxColor },
  remove: { fontWeight: baseStyleGuide.semiBoldFontWeight, color: baseStyleGuide.sharonRoseApproxColor },
});
