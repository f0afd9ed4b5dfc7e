import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { clientConfig } from '#/clientConfig';
import { Checkbox } from '#/components/Checkbox';
import { Image } from '#/components/Image';
import { selectIsLoggedIn } from '#/features/App/model/selectors';
import { Entry } from '../entries/Entry';
import { type FieldMessage, insist } from '../model/rules/fieldMessage';
import { CardBrands } from './CardBrands';

type Field = 'number' | 'name' | 'expiry' | 'code';

type Props = {
  inputs: Readonly<Record<Field, ReactNode>>;
  messages: Readonly<Partial<Record<Field, FieldMessage>>>;
  /** After Pay was pressed, whatever is missing counts as wrong. */
  wasPressed: boolean;
  /** As the card icons name it, once the number tells. */
  brand?: string;
  nameTitle: string;
  /** Members can keep the card for the next time. */
  keep: { readonly label: string; readonly isKept: boolean; readonly onChange: (isKept: boolean) => void };
};

const { cardIcons } = clientConfig;

/** What a card is described with: typed into the app's own inputs on phones, into the gateway's in browsers. */
export function CardFields({ inputs, messages, wasPressed, brand = '', nameTitle, keep }: Props) {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const messageOf = (field: Field) => (wasPressed ? insist(messages[field]) : messages[field]);
  return (
    <View style={styles.entries}>
      <CardBrands />
      <Entry
        title="Card Number"
        message={messageOf('number')}
        icon={
          <Image source={{ uri: cardIcons[brand] ?? cardIcons.DEFAULT }} style={styles.brand} alt={brand || 'Card'} />
        }
      >
        {inputs.number}
      </Entry>
      <Entry title={nameTitle} message={messageOf('name')}>
        {inputs.name}
      </Entry>
      <View style={styles.row}>
        <Entry title="Expiry" message={messageOf('expiry')} style={styles.expiry}>
          {inputs.expiry}
        </Entry>
        <Entry title="CVV" message={wasPressed ? messageOf('code') : undefined} style={styles.code}>
          {inputs.code}
        </Entry>
      </View>
      {isLoggedIn && <Checkbox label={keep.label} isSelected={keep.isKept} onSelect={keep.onChange} />}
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
