import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioButton } from '#/components/RadioButton';
import { Text } from '#/components/Text';
import { CheckboxOnIcon } from '#/icons';
import type { SsrOffer } from '#/types/addons';
import { priceText } from '#/utils/currency';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { BagOption } from '../model/rules/bags';

export type BagChoicesProps = {
  options: readonly BagOption[];
  /** Side by side on a phone. */
  columns: 2 | 3;
  currencyCode: string;
  onTap: (offer: SsrOffer) => void;
};

const UNIT = /\d+ KG$/;

/** "15 KG" says enough of a slab. */
const shortNameOf = ({ name }: SsrOffer) => name.match(UNIT)?.[0] ?? name;

export function BagChoices({ options, columns, currencyCode, onTap }: BagChoicesProps) {
  const { isDesktop } = useContext(ScreenDimsContext);
  const width = `${100 / (isDesktop ? 2 : columns)}%` as const;
  return (
    <View style={styles.choices}>
      {options.length === 0 && <Text style={styles.nothing}>Service is not Available for this fare</Text>}
      {options.map(({ offer, price, isSelected, isPaid }) => (
        <View key={offer.ssrCode} style={[styles.cell, { width }]}>
          <RadioButton
            isSelected={isSelected}
            selectedIcon={<CheckboxOnIcon width={16} height={16} />}
            onSelect={() => onTap(offer)}
            disabled={isPaid || price === undefined}
            size={16}
            style={{ container: [styles.choice, isSelected && styles.selected], item: styles.words }}
            testID={`bag-${offer.ssrCode}`}
          >
            <Text style={styles.name}>{shortNameOf(offer)}</Text>
            <Text style={styles.price}>{`(${priceText(currencyCode, price)})`}</Text>
          </RadioButton>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  nothing: { flex: 1, padding: 16, textAlign: 'center', color: baseStyleGuide.doveGrayApproxColor },
  cell: { padding: 4 },
  choice: {
    flexGrow: 1,
    paddingVertical: 10,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: baseStyleGuide.borderGrey,
    borderRadius: baseStyleGuide.mediumBorderRadius,
    backgroundColor: baseStyleGuide.white,
  },
  selected: { borderColor: baseStyleGuide.orangeTextColor },
  words: { marginLeft: 6 },
  name: { fontSize: baseStyleGuide.primaryBtnFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  price: { fontSize: baseStyleGuide.smallFontSize },
});
