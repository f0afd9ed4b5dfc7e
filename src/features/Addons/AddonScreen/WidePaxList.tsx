/*
 * Lists the passengers as numbered cards, with what each has chosen and its price, under a
 * heading. Like the narrow list it holds no state: the owner passes the selected index and
 * receives the taps. It differs in leaving out disabled passengers, where the other shows them
 * dimmed, and in having no scroll box, so there is nothing to measure.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { arrowKeys } from '#/platform/arrowKeys';
import { nameOf } from '#/utils/booking/travellerNames';
import { priceText } from '#/utils/currency';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { PaxListProps } from './PaxList';

/**
 * The wording that differs from one kind of add-on to another; the layout is the same for all.
 */
export interface WideTexts {
  readonly title: string;
  readonly subTitle: string;
  /** Stands where nothing is chosen yet, as in "Select Seat". */
  readonly add: string;
}

type Props = PaxListProps & { texts: WideTexts; currencyCode?: string };

/** The passengers of a flight with their choices and prices, for the desktop layout. */
export function WidePaxList({ paxList, selectedIndex, onSelected, texts, currencyCode }: Props) {
  // Only an amount of exactly 0 hides the subtitle. A negative amount counts as a choice here, and
  // so does a missing passenger, since `undefined !== 0` holds.
  const hasChoice = paxList[selectedIndex]?.amount !== 0;

  // Without a choice the subtitle is a single space and not left out: the line keeps its height,
  // and the cards below don't jump when the selection moves.
  return (
    <View style={styles.panel}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {texts.title}
      </Text>
      <Text style={styles.subTitle}>{hasChoice ? texts.subTitle : ' '}</Text>
      <View role="radiogroup" aria-label="Passengers" {...arrowKeys()}>
        {paxList.map((pax, index) => {
          const isSelected = index === selectedIndex;
          // Skipped here and not filtered out beforehand, so that `index` still fits `paxList`.
          // With the second of three disabled, the cards are numbered 1 and 3, and a tap on the
          // latter reports index 2.
          if (pax.disabled) return null;
          // A negative amount is shown as a price of 0. The amount for the adjacent seat appears
          // only if it is neither missing nor 0; the `!!` matters, as a bare 0 would be handed to
          // React as something to draw.
          return (
            <Touchable
              key={pax.key}
              role="radio"
              aria-checked={isSelected}
              tabIndex={isSelected ? 0 : -1}
              onPress={() => onSelected(index, pax)}
              testID={`pax-${index}`}
              style={[styles.row, isSelected && styles.selectedRow]}
            >
              <View style={[styles.bubble, isSelected && styles.selectedBubble]}>
                <Text style={[styles.number, isSelected && styles.selectedNumber]}>{index + 1}</Text>
              </View>
              <View style={styles.person}>
                <Text style={styles.name}>{nameOf(pax)}</Text>
                <Text style={styles.label}>{pax.label || texts.add}</Text>
                {pax.barLabelItem && <Text style={styles.label}>{pax.barLabelItem.barLabel}</Text>}
              </View>
              <View style={styles.prices}>
                <Text style={styles.price}>{priceText(currencyCode, Math.max(pax.amount, 0))}</Text>
                {!!pax.adjacentSeatAmount && (
                  <Text style={styles.price}>{priceText(currencyCode, pax.adjacentSeatAmount)}</Text>
                )}
              </View>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const { baseDarkTextColorWithOpacity, boldFontWeight, orangeTextColor, pseudoMediumFontSize, regularFontSize } =
  baseStyleGuide;

/**
 * Each card has its border from the start, and selecting it changes only colours, so nothing
 * moves. A radius of 10 on a bubble 19 wide makes it a circle.
 */
const styles = StyleSheet.create({
  panel: { padding: 20 },
  title: { fontSize: baseStyleGuide.largeFontSize, fontWeight: boldFontWeight },
  subTitle: { marginTop: 4, marginBottom: 16, fontSize: regularFontSize, color: baseDarkTextColorWithOpacity(0.54) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 10,
    padding: 15,
    borderWidth: 1,
    borderColor: baseStyleGuide.borderGrey,
    borderRadius: baseStyleGuide.mediumBorderRadius,
  },
  selectedRow: { borderColor: orangeTextColor },
  bubble: {
    width: 19,
    height: 19,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(221, 221, 221, 0.5)',
  },
  selectedBubble: { backgroundColor: orangeTextColor },
  number: { fontSize: baseStyleGuide.extraSmallFontSize },
  selectedNumber: { color: baseStyleGuide.white },
  person: { flex: 1 },
  name: { fontSize: pseudoMediumFontSize },
  label: {
    fontSize: regularFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
    color: baseStyleGuide.boulderApproxColor,
  },
  prices: { alignItems: 'flex-end' },
  price: { fontSize: pseudoMediumFontSize, fontWeight: boldFontWeight },
});
