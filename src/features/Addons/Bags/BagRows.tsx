import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { CheckInBaggageIcon } from '#/icons';
import { MetaInfoContext } from '#/utils/appContexts';
import { priceText } from '#/utils/currency';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { countCheckInBags } from '../model/rules/bags';
import { SSRAddButton } from '../SSRAddButton';
import type { BagChoicesProps } from './BagChoices';

/** How many bags are handed in, a row each. */
export function BagRows({ options, currencyCode, onTap }: Omit<BagChoicesProps, 'columns'>) {
  const { checkInBaggage } = useContext(MetaInfoContext);
  return (
    <>
      {options.map(({ offer, price, isSelected }) => (
        <View key={offer.ssrCode} role="group" aria-label={countCheckInBags([offer])} style={styles.row}>
          <CheckInBaggageIcon width={50} height={50} />
          <View style={styles.texts}>
            <Text style={baseStyleSheet.pseudoMediumBlackNormalFonts}>{countCheckInBags([offer])}</Text>
            <Text style={baseStyleSheet.smallBlackSemiBoldFonts}>{priceText(currencyCode, price)}</Text>
          </View>
          <SSRAddButton
            active={isSelected}
            disabled={price === undefined}
            onToggle={() => onTap(offer)}
            testID={`bag-${offer.ssrCode}`}
          />
        </View>
      ))}
      {checkInBaggage && (
        <Text style={baseStyleSheet.smallHalfOpaqueBlackNormalFonts}>{checkInBaggage.description}</Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.borderColor,
  },
  texts: { flex: 1, gap: 2 },
});
