/*
 * Takes a new card in the app's own inputs and pays with it through payOnPhone. What is typed
 * lives in one entries object, from which the messages, the brand and the card's issuer are
 * derived on each render; the issuer in turn decides about an instalment plan. A press checks the
 * entries first, then the plan, and only then returns a start function that waits for the order.
 */
import { type ComponentRef, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import type { TextInput } from '#/components/TextInput';
import { EntryInput } from '../entries/EntryInput';
import { payOnPhone } from '../gateway/payOnPhone';
import { brandOf, type CardEntries, cardMessages, enter, noEntries } from '../model/rules/cardEntries';
import { useWayOfPaying } from '../wayOfPaying';
import { CardFields } from './CardFields';
import { useCardBank } from './useCardBank';
import { useCardPlan } from './useCardPlan';

/** A card that is typed in. Its number and code go from here to the payment SDK, and nowhere else. */
export function NewCard() {
  const [entries, setEntries] = useState(noEntries);
  const [isKept, setIsKept] = useState(false);
  const card = useCardBank(entries.cardNumber);
  // A plan goes along with the payment; a refusal is what a press returns instead of starting one.
  const { plan, refusal } = useCardPlan(card);
  const messages = cardMessages(entries);
  const { brand, codeLength } = brandOf(entries.cardNumber);

  // Filled by the ref callbacks below under the name of each field, so that a press can move the
  // focus to the one that is wrong.
  const inputs = useRef<Partial<Record<keyof CardEntries, ComponentRef<typeof TextInput> | null>>>({});
  const [wasPressed, setWasPressed] = useState(false);

  // Goes through the fields in the order in which they are laid out, so the first wrong one wins.
  // The expiry is one message for two inputs: with a month typed the year gets the focus,
  // otherwise the month.
  const findWrongField = (): keyof CardEntries | undefined => {
    if (messages.number) return 'cardNumber';
    if (messages.name) return 'nameOnCard';
    if (messages.expiry) return entries.expiryMonth ? 'expiryYear' : 'expiryMonth';
    return messages.code && 'cvv';
  };

  useWayOfPaying('credit-debit-cards', () => {
    const { cardNumber, expiryMonth, expiryYear, cvv } = entries;
    const wrong = findWrongField();
    if (wrong) {
      setWasPressed(true);
      inputs.current[wrong]?.focus();
      return undefined;
    }
    // Comes after the entries, so a wrong field is dealt with before anything is said about the
    // plan.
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
    // Without a plan the third argument is undefined, and no instalment options are passed.
    return { ...card, start: (order) => payOnPhone(order, request, plan && { isEmi: true, emiTenure: plan.tenure }) };
  });

  // The hints are spread last, so they win over the defaults: the name replaces the number pad
  // with the default keyboard this way.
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

  return (
    <CardFields
      inputs={{
        number: input('cardNumber', 'Card Number', { autoComplete: 'cc-number' }),
        name: input('nameOnCard', 'Name on Card', { keyboardType: 'default', autoComplete: 'name' }),
        expiry: (
          <>
            {input('expiryMonth', 'Expiry month', { placeholder: 'MM', autoComplete: 'cc-exp-month' })}
            {input('expiryYear', 'Expiry year', { placeholder: 'YY', autoComplete: 'cc-exp-year' })}
          </>
        ),
        code: input('cvv', 'CVV', {
          placeholder: '1234'.slice(0, codeLength),
          secureTextEntry: true,
          autoComplete: 'cc-csc',
        }),
      }}
      messages={messages}
      wasPressed={wasPressed}
      brand={brand}
      nameTitle="Name on Card"
      keep={{ label: 'Save to locker', isKept, onChange: setIsKept }}
    />
  );
}
