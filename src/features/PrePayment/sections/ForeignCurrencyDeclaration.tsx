import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/Checkbox';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';

const texts = {
  declaration:
    'If you use Indian issued cards for payment, you shall be charged as per the current rate of exchange in Indian Rupees (INR).Please note that Velora processes all refunds in Indian Ruppes (INR) only.',
  heading: '***IMPORTANT INFORMATION FOR INTERNATIONAL/NON-INDIAN CREDIT/DEBIT CARDS',
  notice:
    'A card issued outside India must be shown at the airport check-in counter when its holder is the passenger. When the cardholder does not travel, the passenger must hand over a copy of the front of the card, authorised by the cardholder, with the cardholder’s proof of identity. Without card or copy, or when the identities do not match, boarding will be refused. The airline’s other terms and conditions apply.',
} as const;

type Props = { isGiven: boolean; onChange: (isGiven: boolean) => void };

/** Travellers who pay in another currency than rupees have to know this first. */
export const ForeignCurrencyDeclaration = ({ isGiven, onChange }: Props) => (
  <View style={styles.declaration}>
    <Checkbox label={texts.declaration} isSelected={isGiven} onSelect={onChange} testID="foreignCurrency" />
    <Text style={styles.heading}>{texts.heading}</Text>
    <Text style={styles.notice}>{texts.notice}</Text>
  </View>
);

const { boldFontWeight, error, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  declaration: { gap: 12 },
  heading: { fontSize: smallFontSize, fontWeight: boldFontWeight, color: error },
  notice: { fontSize: smallFontSize, color: error },
});
