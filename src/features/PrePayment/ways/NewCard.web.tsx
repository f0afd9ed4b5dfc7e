/*
 * Collects a new card in frames of the gateway, so this code sees events about the fields and not
 * a typed number. The latest event of each field is kept, and messages, card summary and
 * instalment plan are derived from these events. A press either focuses the first wrong field,
 * returns a refusal, or returns the form's submit as start. The plan travels as extra entries of
 * the form, which therefore has to be mounted before a press can pay.
 */
import { useRef, useState } from 'react';
import type { CardField, CardFieldEvent, FieldTexts } from '../gateway/bindForm.web';
import { CardFieldFrame, CardForm, type CardFormHandle } from '../gateway/CardForm.web';
import { paymentNotStarted } from '../model/rules/messages';
import { useWayOfPaying } from '../wayOfPaying';
import { CardFields } from './CardFields';
import { type CardEvents, codeMessage, expiryMessage, nameMessage, numberMessage } from './cardMessage.web';
import { useCardPlan } from './useCardPlan';
import { summaryOf } from './useSavedCards';

const fields: Readonly<Record<CardField, FieldTexts>> = {
  card_number: { title: 'Card Number', placeholder: 'Enter Card Number Here' },
  name_on_card: { title: 'Card Holder Name', placeholder: 'Cardholder Name' },
  card_exp_month: { title: 'Expiry month', placeholder: 'MM' },
  card_exp_year: { title: 'Expiry year', placeholder: 'YY' },
  security_code: { title: 'CVV', placeholder: '123' },
};

/** A card that is typed in, into fields that belong to the gateway. */
export function NewCard() {
  const form = useRef<CardFormHandle>(null);
  const [events, setEvents] = useState<CardEvents>({});
  const [isExpiryValid, setIsExpiryValid] = useState(false);
  const [isKept, setIsKept] = useState(false);
  const { card_number: number } = events;
  // Until the number is valid the summary is made from an empty object, so no half-typed card
  // reaches the check of the plan.
  const card = summaryOf(number?.valid ? number : {});
  const { plan, refusal } = useCardPlan(card);
  const [wasPressed, setWasPressed] = useState(false);
  const messages = {
    number: numberMessage(events),
    name: nameMessage(events),
    expiry: expiryMessage(events, isExpiryValid),
    code: codeMessage(events),
  };

  const findWrongField = (): CardField | undefined => {
    if (messages.number) return 'card_number';
    if (messages.name) return 'name_on_card';
    // One message covers both expiry fields: a valid month sends the focus on to the year, any
    // other state sends it to the month.
    if (messages.expiry) return events.card_exp_month?.valid ? 'card_exp_year' : 'card_exp_month';
    return messages.code && 'security_code';
  };

  useWayOfPaying('credit-debit-cards', () => {
    const { current } = form;
    // The handle is null while the form is not mounted, and then there is nothing to submit or
    // focus.
    if (!current) return paymentNotStarted;
    const wrong = findWrongField();
    // With the fields in order, a refusal of the plan still takes precedence over starting.
    if (!wrong) return refusal ?? { ...card, start: current.submit };
    setWasPressed(true);
    current.focus(wrong);
  });

  const onFieldChange = (event: CardFieldEvent) => {
    // Builds on the previous state, so that two events in quick succession do not overwrite each
    // other.
    setEvents((others) => ({ ...others, [event.target_element]: event }));
    // Both expiry fields share this prefix. Events of other fields must leave the verdict on the
    // date as it is.
    if (event.target_element.startsWith('card_exp')) setIsExpiryValid(event.expiry_valid);
  };

  const frame = (field: CardField) => <CardFieldFrame field={field} />;
  // The entries for instalments are strings throughout: without a plan is_emi is "false" and the
  // other three are empty.
  return (
    <CardForm
      id="payment_form"
      fields={fields}
      entries={{
        is_emi: String(plan !== undefined),
        emi_bank: plan?.bankCode ?? '',
        emi_tenure: String(plan?.tenure ?? ''),
        emi_type: plan ? 'STANDARD_EMI' : '',
      }}
      isKept={isKept}
      onFieldChange={onFieldChange}
      ref={form}
    >
      <CardFields
        inputs={{
          number: frame('card_number'),
          name: frame('name_on_card'),
          expiry: (
            <>
              {frame('card_exp_month')}
              {frame('card_exp_year')}
            </>
          ),
          code: frame('security_code'),
        }}
        messages={messages}
        wasPressed={wasPressed}
        brand={number?.card_brand}
        nameTitle={fields.name_on_card.title}
        keep={{ label: 'Save card information', isKept, onChange: setIsKept }}
      />
    </CardForm>
  );
}
