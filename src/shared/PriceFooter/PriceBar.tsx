import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Centred } from '#/components/Centred';
import { SpokenChange } from '#/components/SpokenChange';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { InfoIconCirle } from '#/icons';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { showTotal } from '#/shared/FareBreakUp/amounts';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type PriceProps = {
  title: string;
  amount: number;
  currencyCode: string;
  /** Opens what the price is made of. */
  onPress: () => void;
};

const AMOUNT_SIZE = baseStyleGuide.mediumFontSize;
/** Of the font's size; few characters are wider. */
const CHARACTER_WIDTH = 0.57;
const ICON_SIZE = 14;
const ICON_GAP = 6;

export function Price({ title, amount, currencyCode, onPress }: PriceProps) {
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY);
  const text = showTotal(currencyCode, amount);
  // Browsers don't adjust the size to the room by themselves.
  const fontSize = Math.min(AMOUNT_SIZE, (width - ICON_GAP - ICON_SIZE) / (text.length * CHARACTER_WIDTH));
  return (
    <>
      <Touchable
        onPress={onPress}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        testID="price-footer-amount"
      >
        <Text style={styles.title}>{title}</Text>
        <View style={styles.amountLine}>
          <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.6} style={[styles.amount, { fontSize }]}>
            {text}
          </Text>
          <InfoIconCirle width={ICON_SIZE} height={ICON_SIZE} fill={baseStyleGuide.white} />
        </View>
      </Touchable>
      <SpokenChange text={`${title} ${text}`} />
    </>
  );
}

type PriceBarProps = { price: ReactNode; badge?: ReactNode; button: ReactNode };

/** The bar at the bottom of every step of a booking: what it costs, what it earns, and the way on. */
export const PriceBar = ({ price, badge, button }: PriceBarProps) => (
  <SafeAreaView edges={['bottom']} style={baseStyleSheet.fareBreakUpFooter.container}>
    <Centred style={styles.content}>
      <View style={styles.price}>{price}</View>
      {badge}
      {button}
    </Centred>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  /** On an enlarged page the badge and the button go below the price. */
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: 8,
    paddingVertical: 8,
    paddingHorizontal: baseStyleGuide.defaultPadding,
  },
  price: { flexGrow: 1, flexShrink: 1, flexBasis: 80 },
  title: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.baseLightTextColorWithOpacity(0.7) },
  amountLine: { flexDirection: 'row', alignItems: 'center', gap: ICON_GAP },
  amount: {
    flexShrink: 1,
    lineHeight: 21,
    fontWeight: baseStyleGuide.boldFontWeight,
    color: baseStyleGuide.white,
  },
});
