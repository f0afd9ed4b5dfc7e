import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { Entry } from '../entries/Entry';
import { EntryInput } from '../entries/EntryInput';

const NUMBER_LENGTH = 14;
const PIN_LENGTH = 6;

export const noGiftCard = { cardNumber: '', cardPIN: '' };

type Props = {
  /** It stays on this page: the PIN is kept nowhere. */
  entry: typeof noGiftCard;
  onChange: (entry: typeof noGiftCard) => void;
  /** Once it was asked for. */
  balance?: { readonly text: string; readonly isEmpty: boolean };
  onPress: () => void;
};

/** Asks what a gift card is worth, and then redeems it. */
export function GiftCardForm({ entry, onChange, balance, onPress }: Props) {
  const { cardNumber, cardPIN } = entry;
  const isWhole = cardNumber.length === NUMBER_LENGTH && cardPIN.length === PIN_LENGTH;
  const isReady = isWhole && !balance?.isEmpty;
  return (
    <View style={styles.form}>
      <View style={styles.entries}>
        <Entry title="Gift Card Number" style={styles.number}>
          <EntryInput
            value={cardNumber}
            onChangeText={(text) => onChange({ ...entry, cardNumber: text })}
            isCode
            placeholder="e.g. 4723-134589-3633"
            aria-label="Gift Card Number"
            keyboardType="number-pad"
            testID="gift-card-number"
          />
        </Entry>
        <Entry title="Gift Card PIN" style={styles.pin}>
          <EntryInput
            value={cardPIN}
            onChangeText={(text) => onChange({ ...entry, cardPIN: text })}
            isCode
            placeholder="6 digit PIN"
            aria-label="Gift Card PIN"
            onSubmitEditing={isWhole && !balance ? onPress : undefined} // what the card is worth is to be read first
            secureTextEntry
            keyboardType="number-pad"
            testID="gift-card-pin"
          />
        </Entry>
      </View>
      <View style={styles.end}>
        <Text aria-live="polite" style={styles.balance}>
          {balance && `Gift Card Balance: ${balance.text}`}
        </Text>
        <CButton
          actionText={balance ? 'Redeem Card' : 'Check Balance'}
          buttonType={isReady ? 'default' : 'disabled'}
          onPress={onPress}
          testID="gift-card-press"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 8 },
  entries: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8 },
  number: { flexGrow: 2, flexBasis: 200 },
  pin: { flexGrow: 1, flexBasis: 110 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  balance: { flex: 1 },
});
