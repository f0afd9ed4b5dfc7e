import { type CSSProperties, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { clientConfig } from '#/clientConfig';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import type { OrderStatus } from '#/types/payment';
import { cardRefused, paymentNotStarted, wrongCardDetails } from '../model/rules/messages';
import type { OpenOrder } from '../model/types';
import { type BoundForm, bindForm, type CardField, type CardFieldEvent } from './bindForm.web';

export interface CardFormHandle {
  /** Brings the card to the gateway, which takes the traveller to their bank. Fails with what to tell them. */
  submit(order: OpenOrder): Promise<OrderStatus>;
}

type Props = {
  id: string;
  /** The fields that the gateway draws, with their placeholders. */
  fields: Partial<Record<CardField, string>>;
  /** What the gateway is told beside the order and the card, by the names that it knows. */
  entries?: Readonly<Record<string, string>>;
  onFieldChange?: (event: CardFieldEvent) => void;
  ref: Ref<CardFormHandle>;
  /** Holds a `CardFieldFrame` for each field. */
  children: ReactNode;
};

const frameClass = (field: CardField) => `${field}_div`;

const frameStyle: CSSProperties = { height: 28 };

/** Where the gateway draws a field. The page can't read what is typed there. */
export const CardFieldFrame = ({ field }: { field: CardField }) => (
  <div className={frameClass(field)} style={frameStyle} />
);

/**
 * A form of the gateway's in the page. It takes part as soon as it appears and must stay: hidden, moved or not, its
 * frames forget what was typed once they leave their place.
 */
export function CardForm({ id, fields, entries = {}, onFieldChange, ref, children }: Props) {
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
          Object.entries(fields).map(([field, placeholder]) => [
            field,
            { container: `.${frameClass(field as CardField)}`, attributes: { placeholder } },
          ]),
        ),
        iframe_element_callback: (event) => tell.current?.(event),
      });
    } catch {
      setHasFailed(true);
    }
  };

  useEffect(() => void bind(), []);

  useImperativeHandle(ref, () => ({
    submit: ({ orderId }) =>
      new Promise((_, reject) => {
        const order = form.current?.querySelector<HTMLInputElement>('.order_id');
        if (!bound.current || !order) {
          reject(paymentNotStarted);
          return;
        }
        order.value = orderId;
        refuse.current = () => reject(cardRefused);
        bound.current.tokenize({
          success_handler: () => bound.current?.submit_form(),
          error_handler: () => reject(wrongCardDetails),
        });
      }),
  }));

  const hidden = { merchant_id: clientConfig.juspayMerchantId, ...entries, redirect: 'true' };
  return (
    <form id={id} ref={form} className="juspay_inline_form">
      {Object.entries(hidden).map(([name, value]) => (
        <input key={name} type="hidden" className={name} value={value} />
      ))}
      <input type="hidden" className="order_id" />
      {hasFailed && (
        <View style={{ gap: 12, alignItems: 'flex-start', paddingVertical: 12 }}>
          <Text>The card form could not be loaded. Please check your Internet connection.</Text>
          <CButton actionText="Load Again" onPress={bind} />
        </View>
      )}
      <div hidden={hasFailed}>{children}</div>
    </form>
  );
}
