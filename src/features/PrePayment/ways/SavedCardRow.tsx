/*
 * Shows one saved card as a radio button with its issuer, masked number, expiry and brand, and
 * beneath it the place for its security code. The parent decides which card is chosen and supplies
 * the input for the code, so the same row serves an ordinary text input and a frame of the
 * gateway.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { clientConfig } from '#/clientConfig';
import { Image } from '#/components/Image';
import { RadioButton } from '#/components/RadioButton';
import { Text } from '#/components/Text';
import type { SavedCard } from '#/types/payment';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Entry } from '../entries/Entry';

const { cardIcons } = clientConfig;

type Props = {
  card: SavedCard;
  isChosen: boolean;
  onChoose: () => void;
  /** Takes the card's security code; it shows while the card is chosen, and keeps what was typed. */
  children: ReactNode;
};

/** A card that the member keeps at the gateway. */
export function SavedCardRow({ card, isChosen, onChoose, children }: Props) {
  // The brand may be absent; the default gives the icon lookup and the alt text a string to work
  // with.
  const { card_issuer, card_type, card_brand = '', card_number, card_exp_month, card_exp_year, name_on_card } = card;
  // Only the last group of the number is shown. A number ending in "-1234" with month "08" and
  // year "2030" reads "****-1234   08/30", and a year that already has two digits stays as it is.
  return (
    <View style={styles.card}>
      <RadioButton
        isSelected={isChosen}
        onSelect={onChoose}
        style={{ item: styles.content }}
        testID={`saved-card-${card.card_token}`}
      >
        <View style={styles.texts}>
          <Text>{`${card_issuer} ${card_type} Card`}</Text>
          <Text style={styles.details}>
            {`****-${card_number.split('-').at(-1)}   ${card_exp_month}/${card_exp_year.slice(-2)}   ${name_on_card}`}
          </Text>
        </View>
        <Image source={{ uri: cardIcons[card_brand] ?? cardIcons.DEFAULT }} style={styles.brand} alt={card_brand} />
      </RadioButton>
      <View style={isChosen ? styles.code : styles.hidden}>
        <Entry title="CVV">{children}</Entry>
      </View>
    </View>
  );
}

/**
 * The hidden style takes the code's input off the screen without unmounting it; rendering it
 * conditionally would lose what the input itself holds.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  texts: { flexShrink: 1, gap: 4 },
  details: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.doveGrayApproxColor },
  brand: { width: 36, height: 24, resizeMode: 'contain' },
  code: { width: 96, marginLeft: 28 },
  hidden: { display: 'none' },
});
