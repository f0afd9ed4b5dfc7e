/*
 * Draws one add-on with its icon, words, lowest price and a button, and puts `children` below them
 * while `isOpen` is true. The card keeps no state: a press calls `onPress`, and the parent decides
 * what opens. The ticks of all passengers are flattened into one list, and from it come the
 * button's word and colour, the fading and the price.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { RightChveron } from '#/icons';
import { currencySymbol } from '#/utils/currency';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useAddons } from '../AddonsContext';
import type { PassengerTicks } from '../model/ticks';
import type { AddonCard } from './cards';

type Props = {
  card: AddonCard;
  rows: readonly PassengerTicks[];
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
};

/** One add-on: what it is, from which price on, and who has it once the card is open. */
export function Card({ card, rows, isOpen, onPress, children }: Props) {
  const { currencyCode } = useAddons().currentBooking;
  const ticks = rows.flatMap((row) => row.ticks);
  const isSelected = ticks.some((tick) => tick.isSelected);
  const isAvailable = ticks.some((tick) => !tick.isDisabled);
  // An add-on that somebody has can still be opened, even when every tick is disabled. The card is
  // closed only if nothing is selected and nothing can be; without any ticks it is closed too,
  // since `some` gives false for an empty list.
  const isClosed = !isAvailable && !isSelected;
  // `filter(Boolean)` drops prices of 0 and missing ones, so that they can't pass for the lowest:
  // 0, 650 and 595 give 595. If none is left, `Math.min()` gives `Infinity`, and the
  // `Number.isFinite` check below leaves the price out.
  const price = Math.min(...ticks.map((tick) => tick.price).filter(Boolean));
  const label = isSelected ? 'Modify' : 'Add';

  return (
    <View style={styles.card} testID={`addon-${card.id}`}>
      <View style={[styles.head, isClosed && styles.faded]}>
        <Image source={{ uri: card.icon }} style={styles.icon} alt="" />
        <View style={styles.words}>
          <Text role="heading" aria-level={2} style={baseStyleSheet.regularBlackSemiBoldFonts}>
            {card.title}
          </Text>
          <Text style={styles.description}>{card.description}</Text>
          {Number.isFinite(price) && (
            <Text style={styles.price}>
              {currencySymbol(currencyCode)} {price} <Text style={styles.unit}>{card.priceUnit}</Text>
            </Text>
          )}
        </View>
        <Touchable
          onPress={onPress}
          disabled={isClosed}
          aria-expanded={isOpen}
          aria-label={`${label} ${card.title}`}
          style={[styles.button, isSelected && styles.modify, isClosed && styles.closed]}
        >
          <Text style={styles.buttonText}>{isClosed ? 'Not Available' : label}</Text>
          {!isClosed && (
            <View style={styles.down}>
              <RightChveron width={7} height={12} fill={baseStyleGuide.white} />
            </View>
          )}
        </Touchable>
      </View>
      {isOpen && children}
    </View>
  );
}

/**
 * `modify` and `closed` replace the background of `button` because they stand after it in the
 * style array. The two never meet, as a closed card has nothing selected.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: baseStyleGuide.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: baseStyleGuide.defaultPadding },
  faded: { opacity: 0.5 },
  icon: { width: 32, height: 32 },
  words: { flex: 1, gap: 2 },
  description: baseStyleSheet.smallHalfOpaqueBlackNormalFonts,
  price: baseStyleSheet.smallBlackSemiBoldFonts,
  unit: { fontWeight: baseStyleGuide.normalFontWeight },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minWidth: 84,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.primaryColor,
  },
  modify: { backgroundColor: baseStyleGuide.success },
  closed: { backgroundColor: baseStyleGuide.dustyGrayApproxColor },
  buttonText: baseStyleSheet.smallWhiteNormalFonts,
  down: { transform: [{ rotate: '90deg' }] },
});
