import { type CSSProperties, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clientConfig } from '#/clientConfig';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { withinLimit } from '#/utils/clientApi';
import { isUnanswered } from '#/utils/errorItem';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOnOpening } from '#/utils/useOnOpening';
import { cardRefused, paymentNotStarted, wrongCardDetails } from '../model/rules/messages';
import type { HandedOver, OpenOrder } from '../model/types';
import { type BoundForm, bindForm, type CardField, type CardFieldEvent, type FieldTexts } from './bindForm.web';

export interface CardFormHandle {
  /** Brings the card to the gateway, which takes the traveller to their bank. Fails with what to tell them. */
  submit(order: OpenOrder): Promise<HandedOver>;
  /** Brings a field into view, to be typed in. */
  focus(field: CardField): void;
}

type Props = {
  id: string;
  /** The fields that the gateway draws. */
  fields: Partial<Record<CardField, FieldTexts>>;
  /** What the gateway is told beside the order and the card, by the names that it knows. */
  entries?: Readonly<Record<string, string>>;
  /** Whether the gateway is to keep the card, where that can be chosen. */
  isKept?: boolean;
  onFieldChange?: (event: CardFieldEvent) => void;
  ref: Ref<CardFormHandle>;
  /** Holds a `CardFieldFrame` for each field. */
  children: ReactNode;
};

const frameClass = (field: CardField) => (field === 'name_on_card' ? field : `${field}_div`);

const frameStyle: CSSProperties = { flex: 1, height: 28 };

/** Where the gateway draws a field. The page can't read what is typed there. */
export const CardFieldFrame = ({ field }: { field: CardField }) => (
  <div className={frameClass(field)} style={frameStyle} />
);

const fieldLook = {
  'box-sizing': 'border-box',
  width: '100%',
  height: '100%',
  padding: '0',
  border: '0',
  outline: '0',
  background: 'none',
  'font-size': `${baseStyleGuide.pseudoMediumFontSize}px`,
  'font-family': '-apple-system, "Segoe UI", Roboto, Helvetica, Arial, sans-serif',
  color: '#222',
};

/** The gateway draws its fields like those of the page, whatever it would do with each of them itself. */
const stylesOf = (fields: Props['fields']) =>
  Object.fromEntries(
    ['input', ...Object.keys(fields).map((field) => `.${field}`), ':focus'].map((part) => [part, fieldLook]),
  );

/** Brings the card to the gateway, which may not answer. */
async function tokenize(form: BoundForm) {
  const accept = () =>
    new Promise<void>((resolve, reject) =>
      form.tokenize({ success_handler: resolve, error_handler: () => reject(wrongCardDetails) }),
    );
  try {
    await withinLimit(accept);
  } catch (failure) {
    throw isUnanswered(failure) ? paymentNotStarted : failure;
  }
}

/**
 * A form of the gateway's in the page. It takes part as soon as it appears and must stay: hidden, moved or not, its
 * frames forget what was typed once they leave their place.
 */
export function CardForm({ id, fields, entries = {}, isKept, onFieldChange, ref, children }: Props) {
  const form = useRef<HTMLFormElement>(null);
  const bound = useRef<BoundForm>(undefined);
  const refuse = useRef<() => void>(undefined);
  const tell = useRef(onFieldChange);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    tell.current = onFieldChange;
  });

  const bind = async () => {
    setHasFailed(false);
    try {
      bound.current = await bindForm({
        payment_form: `#${id}`,
        success_handler: () => undefined,
        error_handler: () => refuse.current?.(),
        card_encoding_key: clientConfig.juspayEncodingKey,
        card_encoding_version: clientConfig.juspayEncodingVersion,
        iframe_elements: Object.fromEntries(
          Object.entries(fields).map(([field, attributes]) => [
            field,
            { container: `.${frameClass(field as CardField)}`, attributes },
          ]),
        ),
        iframe_element_callback: (event) => tell.current?.(event),
        styles: stylesOf(fields),
        ...(fields.card_number && { auto_tab_enabled: true, auto_tab_from_card_number: 'name_on_card' }),
      });
    } catch {
      setHasFailed(true);
    }
  };

  useOnOpening(() => void bind());

  useImperativeHandle(ref, () => ({
    focus: (field) => {
      const frame = form.current?.querySelector<HTMLIFrameElement>(`.${frameClass(field)} iframe`);
      // Not every browser scrolls to a frame that gets the focus, and some give it none while a key is handled.
      frame?.scrollIntoView({ block: 'center' });
      setTimeout(() => frame?.focus());
    },
    submit: async ({ orderId }) => {
      const order = form.current?.querySelector<HTMLInputElement>('.order_id');
      const { current } = bound;
      if (!current || !order) throw paymentNotStarted;
      order.value = orderId;
      await tokenize(current);
      return new Promise((_, reject) => {
        refuse.current = () => reject(cardRefused);
        current.submit_form();
      });
    },
  }));

  const hidden = { merchant_id: clientConfig.juspayMerchantId, ...entries, redirect: 'true' };
  return (
    <form id={id} ref={form} className="juspay_inline_form">
      {Object.entries(hidden).map(([name, value]) => (
        <input key={name} type="hidden" className={name} value={value} />
      ))}
      <input type="hidden" className="order_id" />
      {isKept !== undefined && (
        <input type="checkbox" className="juspay_locker_save" checked={isKept} readOnly hidden />
      )}
      {hasFailed && (
        <View style={styles.failure}>
          <Text>The card form could not be loaded. Please check your Internet connection.</Text>
          <CButton actionText="Load Again" onPress={bind} />
        </View>
      )}
      <div hidden={hasFailed}>{children}</div>
    </form>
  );
}

const styles = StyleSheet.create({ failure: { gap: 12, alignItems: 'flex-start', paddingVertical: 12 } });
