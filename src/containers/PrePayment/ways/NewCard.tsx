import { useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { useSelector } from 'react-redux';
import { clientConfig } from '#/clientConfig';
import { Image } from '#/components/Image';
import { selectIsLoggedIn } from '#/containers/App/model/selectors';
import { Checkbox } from '#/core/WebComponents/Checkbox';
import { Entry } from '../entries/Entry';
import { EntryInput } from '../entries/EntryInput';
import { payOnPhone } from '../gateway/payOnPhone';
import { brandOf, type CardEntries, cardMessages, enter, noEntries } from '../model/rules/cardEntries';
import { codeMissing, wrongCardDetails } from '../model/rules/messages';
import { useWayOfPaying } from '../wayOfPaying';
import { CardBrands } from './CardBrands';
import { useCardBank } from './useCardBank';
import { useCardPlan } from './useCardPlan';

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
    <EntryInput
      value={entries[field]}
      onChangeText={(text) => setEntries((typed) => enter(typed, field, text))}
      aria-label={label}
      keyboardType="number-pad"
      testID={`new-card-${field}`}
      {...hints}
    />
  );

  const { cardIcons } = clientConfig;
  const icon = brand === 'unknown' ? cardIcons.DEFAULT : (cardIcons[brand.toUpperCase()] ?? cardIcons.DEFAULT);
  return (
    <View style={styles.entries}>
      <CardBrands />
      <Entry
        title="Card Number"
        message={messages.cardNumber}
        icon={<Image source={{ uri: icon }} style={styles.brand} alt={brand} />}
      >
        {input('cardNumber', 'Card Number', { autoComplete: 'cc-number' })}
      </Entry>
      <Entry title="Name on Card" message={messages.nameOnCard}>
        {input('nameOnCard', 'Name on Card', { keyboardType: 'default', autoComplete: 'name' })}
      </Entry>
      <View style={styles.row}>
        <Entry title="Expiry" message={messages.expiry} style={styles.expiry}>
          {input('expiryMonth', 'Expiry month', { placeholder: 'MM', autoComplete: 'cc-exp-month' })}
          {input('expiryYear', 'Expiry year', { placeholder: 'YY', autoComplete: 'cc-exp-year' })}
        </Entry>
        <Entry title="CVV" style={styles.code}>
          {input('cvv', 'CVV', {
            placeholder: '1234'.slice(0, codeLength),
            secureTextEntry: true,
            autoComplete: 'cc-csc',
          })}
        </Entry>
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
  brand: { width: 36, height: 24, resizeMode: 'contain' },
});
