/*
 * Lets the payer type a new card into fields that belong to the payment gateway and offers it as
 * the way of paying called 'credit-debit-cards'. The latest event of each field is kept in state,
 * and the messages, the brand picture and the card's summary are worked out from those events on
 * each render. The summary goes to useCardPlan, whose plan is sent along as form entries and whose
 * refusal can stop the payment. The handler given to useWayOfPaying brings this together: it
 * answers with a refusal or with the card and a way to start, or else it points to the first wrong
 * field.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { clientConfig } from '#/clientConfig';
import { Image } from '#/components/Image';
import { selectIsLoggedIn } from '#/containers/App/model/selectors';
import { Checkbox } from '#/core/WebComponents/Checkbox';
import { Entry } from '../entries/Entry';
import type { CardField, CardFieldEvent, FieldTexts } from '../gateway/bindForm.web';
import { CardFieldFrame, CardForm, type CardFormHandle } from '../gateway/CardForm.web';
import { type FieldMessage, insist } from '../model/rules/fieldMessage';
import { paymentNotStarted } from '../model/rules/messages';
import { useWayOfPaying } from '../wayOfPaying';
import { CardBrands } from './CardBrands';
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
  // Holds the last event of each field under the field's name. A field that has sent nothing yet
  // has no entry, so readers must allow for undefined.
  const [events, setEvents] = useState<CardEvents>({});
  // Kept apart from the events because the month and the year both report on the whole date;
  // whichever of them spoke last decides.
  const [isExpiryValid, setIsExpiryValid] = useState(false);
  const [isKept, setIsKept] = useState(false);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const { card_number: number } = events;
  // Until the number is valid the summary is made from an empty object, so a half-typed number
  // doesn't bring details of a card into the choice of a plan.
  const card = summaryOf(number?.valid ? number : {});
  const { plan, refusal } = useCardPlan(card);
  const [wasPressed, setWasPressed] = useState(false);
  // Messages pass unchanged until a press finds a wrong field; from then on they go through
  // insist, and nothing sets the flag back while the form is mounted. The CVV is stricter: its
  // message stays hidden until such a press.
  const show = (message?: FieldMessage) => (wasPressed ? insist(message) : message);
  const messages = {
    number: numberMessage(events),
    name: nameMessage(events),
    expiry: expiryMessage(events, isExpiryValid),
    code: codeMessage(events),
  };

  // Checks in the order in which the fields stand on the page, so the focus lands on the topmost
  // wrong one. An expiry message concerns two fields: with a valid month, say 12, and no year yet,
  // the answer is the year; without a valid month it is the month. Undefined means that no field
  // has a message.
  const findWrongField = (): CardField | undefined => {
    if (messages.number) return 'card_number';
    if (messages.name) return 'name_on_card';
    if (messages.expiry) return events.card_exp_month?.valid ? 'card_exp_year' : 'card_exp_month';
    return messages.code && 'security_code';
  };

  // The order of the checks matters. Without a mounted form there is nothing to submit, and wrong
  // fields come before the plan's refusal, so that refusal is told once the fields are right.
  // After moving the focus the handler returns nothing, and the messages beside the fields do the
  // telling.
  useWayOfPaying('credit-debit-cards', () => {
    const { current } = form;
    if (!current) return paymentNotStarted;
    const wrong = findWrongField();
    if (!wrong) return refusal ?? { ...card, start: current.submit };
    setWasPressed(true);
    current.focus(wrong);
  });

  const onFieldChange = (event: CardFieldEvent) => {
    // Builds on the previous state rather than on the rendered one, so two events that arrive
    // before the next render don't overwrite each other.
    setEvents((others) => ({ ...others, [event.target_element]: event }));
    // The prefix matches card_exp_month and card_exp_year; events of the other fields leave the
    // verdict on the date alone.
    if (event.target_element.startsWith('card_exp')) setIsExpiryValid(event.expiry_valid);
  };

  const frame = (field: CardField) => <CardFieldFrame field={field} />;
  // The default picture stands in while no brand is reported and for a brand without a picture of
  // its own.
  const brand = clientConfig.cardIcons[number?.card_brand ?? ''] ?? clientConfig.cardIcons.DEFAULT;
  return (
    <CardForm
      id="payment_form"
      fields={fields}
      entries={{
        juspay_locker_save: String(isKept),
        is_emi: String(plan !== undefined),
        ...(plan && { emi_bank: plan.bankCode, emi_tenure: String(plan.tenure), emi_type: 'STANDARD_EMI' }),
      }}
      onFieldChange={onFieldChange}
      ref={form}
    >
      <View style={styles.entries}>
        <CardBrands />
        <Entry
          title="Card Number"
          message={show(messages.number)}
          icon={<Image source={{ uri: brand }} style={styles.brand} alt={number?.card_brand ?? 'Card'} />}
        >
          {frame('card_number')}
        </Entry>
        <Entry title="Card Holder Name" message={show(messages.name)}>
          {frame('name_on_card')}
        </Entry>
        <View style={styles.row}>
          <Entry title="Expiry" message={show(messages.expiry)} style={styles.expiry}>
            {frame('card_exp_month')}
            {frame('card_exp_year')}
          </Entry>
          <Entry title="CVV" message={wasPressed ? insist(messages.code) : undefined} style={styles.code}>
            {frame('security_code')}
          </Entry>
        </View>
        {isLoggedIn && <Checkbox isSelected={isKept} onSelect={setIsKept} label="Save card information" />}
      </View>
    </CardForm>
  );
}

const styles = StyleSheet.create({
  entries: { gap: 16 },
  row: { flexDirection: 'row', gap: 16 },
  expiry: { flex: 2 },
  code: { flex: 1 },
  brand: { width: 36, height: 24, resizeMode: 'contain' },
});
