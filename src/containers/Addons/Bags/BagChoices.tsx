/*
 * Shows the bags on offer as radio buttons in a grid, or a line of text if there are none. The
 * caller's `options` say what is selected, paid and priced; a tap hands the whole offer to `onTap`
 * and changes nothing here.
 */
import { StyleSheet, View } from 'react-native';
import { RadioButton } from '#/components/RadioButton';
import { Text } from '#/components/Text';
import { CheckboxOnIcon } from '#/icons';
import type { SsrOffer } from '#/types/addons';
import { currencySymbol } from '#/utils/currency';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { BagOption } from '../model/rules/bags';

export type BagChoicesProps = {
  options: readonly BagOption[];
  /** Side by side. */
  columns: 2 | 3;
  currencyCode: string;
  onTap: (offer: SsrOffer) => void;
};

/**
 * Matches only at the end of the name: "Extra Baggage 15 KG" is cut to "15 KG", while "15 KG
 * Extra" doesn't match and is shown whole.
 */
const UNIT = /\d+ KG$/;

/** "15 KG" says enough of a slab. */
const shortNameOf = ({ name }: SsrOffer) => name.match(UNIT)?.[0] ?? name;

/**
 * Each cell takes an equal share of the row, 50% with two columns and about 33.3% with three. A
 * bag that is paid or has no price can't be tapped, and the missing price reads `--`. A price of 0
 * still counts as one, because `??` and the check for `undefined` both let it through.
 */
export const BagChoices = ({ options, columns, currencyCode, onTap }: BagChoicesProps) => (
  <View style={styles.choices}>
    {options.length === 0 && <Text style={styles.nothing}>Service is not Available for this fare</Text>}
    {options.map(({ offer, price, isSelected, isPaid }) => (
      <View key={offer.ssrCode} style={[styles.cell, { width: `${100 / columns}%` }]}>
        <RadioButton
          isSelected={isSelected}
          selectedIcon={<CheckboxOnIcon width={16} height={16} />}
          onSelect={() => onTap(offer)}
          disabled={isPaid || price === undefined}
          size={16}
          thickness={1}
          color={baseStyleGuide.checkboxLightBlack}
          style={{ container: [styles.choice, isSelected && styles.selected] }}
          testID={`bag-${offer.ssrCode}`}
        >
          <Text style={styles.name}>{shortNameOf(offer)}</Text>
          <Text style={styles.price}>{`(${currencySymbol(currencyCode)} ${price ?? '--'})`}</Text>
        </RadioButton>
      </View>
    ))}
  </View>
);

/**
 * The padding of 4 around each cell makes gaps of 8 between them, and the margin of -4 brings the
 * outer edges back in line with the surroundings.
 */
const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  nothing: { flex: 1, padding: 16, textAlign: 'center', color: baseStyleGuide.doveGrayApproxColor },
  cell: { padding: 4 },
  choice: {
    flexGrow: 1,
    padding: 10,
    borderWidth: 1,
    borderColor: baseStyleGuide.borderGrey,
    borderRadius: baseStyleGuide.mediumBorderRadius,
    backgroundColor: baseStyleGuide.white,
  },
  selected: { borderColor: baseStyleGuide.orangeTextColor },
  name: { fontSize: baseStyleGuide.primaryBtnFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  price: { fontSize: baseStyleGuide.smallFontSize },
});
