import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { useSelector } from 'react-redux';
import { clientConfig } from '#/clientConfig';
import { Image } from '#/components/Image';
import type { TextInput } from '#/components/TextInput';
import { selectIsLoggedIn } from '#/containers/App/model/selectors';
import { Checkbox } from '#/core/WebComponents/Checkbox';
import { Entry } from '../entries/Entry';
import { EntryInput } from '../entries/EntryInput';
import { payOnPhone } from '../gateway/payOnPhone';
import { brandOf, type CardEntries, cardMessages, enter, noEntries } from '../model/rules/cardEntries';
import { type FieldMessage, insist } from '../model/rules/fieldMessage';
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

  const inputs = useRef<Partial<Record<keyof CardEntries, ComponentRef<typeof TextInput> | null>>>({});
  const [wasPressed, setWasPressed] = useState(false);
  const show = (message?: FieldMessage) => (wasPressed ? insist(message) : message);

  const findWrongField = (): keyof CardEntries | undefined => {
    if (messages.cardNumber) return 'cardNumber';
    if (messages.nameOnCard) return 'nameOnCard';
    if (messages.expiry) return entries.expiryMonth ? 'expiryYear' : 'expiryMonth';
    return messages.cvv && 'cvv';
  };

  useWayOfPaying('credit-debit-cards', () => {
    const { cardNumber, expiryMonth, expiryYear, cvv } = entries;
    const wrong = findWrongField();
    if (wrong) {
      setWasPressed(true);
      inputs.current[wrong]?.focus();
      return undefined;
    }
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
      ref={(view) => {
        inputs.current[field] = view;
      }}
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
        message={show(messages.cardNumber)}
        icon={<Image source={{ uri: icon }} style={styles.brand} alt={brand} />}
      >
        {input('cardNumber', 'Card Number', { autoComplete: 'cc-number' })}
      </Entry>
      <Entry title="Name on Card" message={show(messages.nameOnCard)}>
        {input('nameOnCard', 'Name on Card', { keyboardType: 'default', autoComplete: 'name' })}
      </Entry>
      <View style={styles.row}>
        <Entry title="Expiry" message={show(messages.expiry)} style={styles.expiry}>
          {input('expiryMonth', 'Expiry month', { placeholder: 'MM', autoComplete: 'cc-exp-month' })}
          {input('expiryYear', 'Expiry year', { placeholder: 'YY', autoComplete: 'cc-exp-year' })}
        </Entry>
        <Entry title="CVV" message={wasPressed ? insist(messages.cvv) : undefined} style={styles.code}>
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
