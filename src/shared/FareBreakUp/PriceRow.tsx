/*
 * Sets a title on the left against a text on the right. `Row` takes its text ready-made, while
 * `PriceRow` first turns a number into one.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import { showPrice } from './amounts';

type RowProps = { title: string; text: string; textStyle?: StyleProp<TextStyle> };

export function Row({ title, text, textStyle }: RowProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </View>
  );
}

/**
 * `value` keeps its sign: below 0 it gets the colour of a deduction and the minus that `showPrice`
 * puts in front.
 */
type PriceRowProps = { title: string; value: number; currencyCode: string };

/** What is paid for with its price, or what lowers the price. */
export const PriceRow = ({ title, value, currencyCode }: PriceRowProps) => (
  <Row title={title} text={showPrice(currencyCode, value)} textStyle={value < 0 && styles.deduction} />
);

const font = { fontSize: baseStyleGuide.regularFontSize, lineHeight: 20 };

/**
 * A long title shrinks and wraps, while the price keeps its width and stays on the right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 3 },
  title: { ...font, flexShrink: 1 },
  text: { ...font, flexShrink: 0, textAlign: 'right' },
  deduction: { color: baseStyleGuide.success },
});
