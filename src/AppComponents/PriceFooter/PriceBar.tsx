import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { showTotal } from '#/AppComponents/FareBreakUp/amounts';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { InfoIconCirle } from '#/icons';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type PriceProps = {
  title: string;
  amount: number;
  currencyCode: string;
  /** Opens what the price is made of. */
  onPress: () => void;
};

export function Price({ title, amount, currencyCode, onPress }: PriceProps) {
  return (
    <Touchable onPress={onPress} testID="price-footer-amount">
      <Text style={styles.title}>{title}</Text>
      <View style={styles.amountLine}>
        <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.6} style={styles.amount}>
          {showTotal(currencyCode, amount)}
        </Text>
        <InfoIconCirle width={14} height={14} fill={baseStyleGuide.white} />
      </View>
    </Touchable>
  );
}

type PriceBarProps = { price: ReactNode; badge: ReactNode; button: ReactNode };

/** The bar at the bottom of every step of a booking: what it costs, what it earns, and the way on. */
export const PriceBar = ({ price, badge, button }: PriceBarProps) => (
  <View style={[baseStyleSheet.fareBreakUpFooter.container, styles.bar]}>
    <View style={styles.price}>{price}</View>
    {badge}
    {button}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: baseStyleGuide.defaultPadding,
  },
  price: { flex: 1 },
  title: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.baseLightTextColorWithOpacity(0.7) },
  amountLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  amount: {
    flexShrink: 1,
    fontSize: baseStyleGuide.mediumFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
    color: baseStyleGuide.white,
  },
});
