import { useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { useSelector } from 'react-redux';
import { clientConfig } from '#/clientConfig';
import { Image } from '#/components/Image';
import { TextInput } from '#/components/TextInput';
import { makeSelectLoggedIn } from '#/containers/App/model/selectors';
import { Checkbox } from '#/core/WebComponents/Checkbox';
import { baseStyleGuide } from '#/utils/styleGuide';
import { payOnPhone } from '../gateway/payOnPhone';
import { brandOf, type CardEntries, cardMessages, enter, noEntries } from '../model/rules/cardEntries';
import { codeMissing, wrongCardDetails } from '../model/rules/messages';
import { useWayOfPaying } from '../wayOfPaying';
import { CardBrands } from './CardBrands';
import { CardEntry } from './CardEntry';
import { useCardBank } from './useCardBank';
import { useCardPlan } from './useCardPlan';

const selectIsLoggedIn = makeSelectLoggedIn();

/** A card that is typed in. Its number and code go from here to the payment SDK, and nowhere else. */
export function NewCard() {
  const [entries, setEntries] = useState(noEntries);
  const [isKept, setIsKept] = useState(false);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const card = useCardBank(entries.cardNumber);
  const { plan, refusal } = useCardPlan(card);
  const messages = cardMessages(entries);
  const { brand, codeLength } = brandOf(entries.cardNumber);

  useWayOfPaying('credit-debit-cards', () => {
    const { cardNumber, expiryMonth, expiryYear, cvv } = entries;
    if (messages.cardNumber || messages.nameOnCard || messages.expiry) return wrongCardDetails;
    if (!cvv) return codeMissing;
    if (refusal) return refusal;
    const request = {
      action: 'cardTxn',
      show_response_page: false,
      cardNumber,
      cardExpMonth: expiryMonth,
      cardExpYear: expiryYear,
      cardSecurityCode: cvv,
      saveToLocker: isKept,
    };
    return { ...card, start: (order) => payOnPhone(order, request, plan && { isEmi: true, emiTenure: plan.tenure }) };
  });

  const input = (field: keyof CardEntries, label: string, hints: TextInputProps) => (
    <TextInput
      value={entries[field]}
      onChangeText={(text) => setEntries((typed) => enter(typed, field, text))}
      aria-label={label}
      keyboardType="number-pad"
      style={styles.input}
      testID={`new-card-${field}`}
      {...hints}
    />
  );

  const { cardIcons } = clientConfig;
  const icon = brand === 'unknown' ? cardIcons.DEFAULT : (cardIcons[brand.toUpperCase()] ?? cardIcons.DEFAULT);
  return (
    <View style={styles.entries}>
      <CardBrands />
      <CardEntry
        title="Card Number"
        message={messages.cardNumber}
        icon={<Image source={{ uri: icon }} style={styles.brand} alt={brand} />}
      >
        {input('cardNumber', 'Card Number', { autoComplete: 'cc-number' })}
      </CardEntry>
      <CardEntry title="Name on Card" message={messages.nameOnCard}>
        {input('nameOnCard', 'Name on Card', { keyboardType: 'default', autoComplete: 'name' })}
      </CardEntry>
      <View style={styles.row}>
        <CardEntry title="Expiry" message={messages.expiry} style={styles.expiry}>
          <View style={styles.row}>
            {input('expiryMonth', 'Expiry month', { placeholder: 'MM', autoComplete: 'cc-exp-month' })}
            {input('expiryYear', 'Expiry year', { placeholder: 'YY', autoComplete: 'cc-exp-year' })}
          </View>
        </CardEntry>
        <CardEntry title="CVV" style={styles.code}>
          {input('cvv', 'CVV', {
            placeholder: '1234'.slice(0, codeLength),
            secureTextEntry: true,
            autoComplete: 'cc-csc',
          })}
        </CardEntry>
      </View>
      {isLoggedIn && <Checkbox isSelected={isKept} onSelect={setIsKept} label="Save to locker" />}
    </View>
  );
}

const styles = StyleSheet.create({
  entries: { gap: 16 },
  row: { flexDirection: 'row', gap: 16 },
  expiry: { flex: 2 },
  code: { flex: 1 },
  input: { flex: 1, padding: 0, fontSize: baseStyleGuide.pseudoMediumFontSize },
  brand: { width: 36, height: 24, resizeMode: 'contain' },
});
