/*
 * Draws one add-on card and the button at its end. Card reads the add-ons and the flow from
 * context, asks the model whether its id is chosen and open, and works out from the answers
 * whether a press leads to a screen or unfolds the rows below. CardButton turns these states into
 * a label, a colour and an arrow, and passes the press back up. Neither keeps track of the
 * unfolding: the caller owns it, gets isChosen with the press and hands isUnfolded back in.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { RightChveron } from '#/icons';
import { ComesIntoView } from '#/platform/ComesIntoView';
import { priceText } from '#/utils/currency';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { type CardId, isCardChosen, isCardOpen, lowestPrice } from '../model/cards';
import type { AddonCard } from './cards';

type Props = {
  id: CardId;
  card: AddonCard;
  isUnfolded: boolean;
  /**
   * Gets the chosen state that this render worked out, so that the caller can tell a first choice
   * from a change without asking the model again.
   */
  onPress: (isChosen: boolean) => void;
  /** Who has it. */
  renderRows: (isClosed: boolean) => ReactNode;
  /**
   * Stands between the description and the price, and fades with them when the card is closed.
   */
  children?: ReactNode;
  /** A choice of its own, above the rows. */
  option?: ReactNode;
};

type ButtonProps = {
  testID: string;
  title: string;
  /** In place of "Add" and "Modify". */
  label?: string;
  isChosen: boolean;
  isClosed: boolean;
  isUnfolded: boolean;
  /** To a screen, instead of unfolding the card. */
  leadsOn: boolean;
  onPress: () => void;
};

/**
 * The arrow points right when the button leads to a screen and is turned down or up when it
 * unfolds. In the first case aria-expanded is left out, as nothing on the card expands. The chosen
 * colour is tested before the closed one, so a card that is both keeps the chosen colour while its
 * button is disabled.
 */
export const CardButton = ({
  testID,
  title,
  label: ownLabel,
  isChosen,
  isClosed,
  isUnfolded,
  leadsOn,
  onPress,
}: ButtonProps) => {
  // Closed outranks a label of the caller's own, which outranks the two defaults. With the label
  // "Done" a closed button still says "Not Available", and an undefined label falls through to
  // "Modify" or "Add".
  const label = isClosed ? 'Not Available' : (ownLabel ?? (isChosen ? 'Modify' : 'Add'));
  return (
    <Touchable
      onPress={onPress}
      disabled={isClosed}
      aria-expanded={leadsOn ? undefined : isUnfolded}
      aria-label={`${label}: ${title}`}
      testID={testID}
      style={[styles.button, isChosen ? styles.chosen : isClosed && styles.closed]}
    >
      <Text style={styles.buttonText}>{label}</Text>
      {!isClosed && (
        <View style={!leadsOn && (isUnfolded ? styles.up : styles.down)}>
          <RightChveron width={7} height={12} fill={baseStyleGuide.white} />
        </View>
      )}
    </Touchable>
  );
};

/** One add-on: what it is, from which price on, and who has it once the card is unfolded. */
export function Card({ id, card, isUnfolded, onPress, renderRows, children, option }: Props) {
  const addons = useAddons();
  const addonsFlow = useAddonsFlow();
  const isChosen = isCardChosen(addons, addonsFlow, id);
  const isClosed = !isCardOpen(addons, addonsFlow, id);
  // The screen is for the first choice. An unchosen card with a screen leads there; once chosen,
  // the same card unfolds its rows, from where the choice can be changed. A card without a screen
  // unfolds in both cases.
  const leadsOn = card.screen !== undefined && !isChosen;
  const lowest = card.priceUnit && lowestPrice(addons, id);
  // JSX takes a lower-case tag for a built-in element, so the component needs a capitalised name.
  const { icon: Icon } = card;
  // What a press unfolds may lie behind the price bar; a page that opens stays at its top.
  const [isOpenFromStart] = useState(isUnfolded);
  // The state has no setter, so the wrapper stays the same from the first render on. Were it to
  // follow isUnfolded, React would see another component type and mount the rows anew.
  const Rows = isOpenFromStart ? View : ComesIntoView;
  // No price, or a price of zero, becomes an empty text. That hides the price line and lets the
  // descriptions drop their part about the price.
  const price = lowest ? priceText(addons.currentBooking.currencyCode, lowest) : '';

  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={[styles.icon, isClosed && styles.faded]}>
          {typeof Icon === 'string' ? (
            <Image source={{ uri: Icon }} style={styles.picture} alt="" />
          ) : (
            <Icon width={32} height={32} viewBox="0 0 18 18" />
          )}
        </View>
        <View style={[styles.words, isClosed && styles.faded]}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {card.title}
          </Text>
          <Text style={styles.description}>
            {typeof card.description === 'string' ? card.description : card.description(price)}
          </Text>
          {children}
          {price ? (
            <Text style={styles.price}>
              {price}
              <Text style={styles.unit}>{card.priceUnit}</Text>
            </Text>
          ) : null}
        </View>
        <CardButton
          testID={`addon-${id}`}
          title={card.title}
          isChosen={isChosen}
          isClosed={isClosed}
          isUnfolded={isUnfolded}
          leadsOn={leadsOn}
          onPress={() => onPress(isChosen)}
        />
      </View>
      {option}
      {isUnfolded && !leadsOn && <Rows>{renderRows(isClosed)}</Rows>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: baseStyleGuide.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: baseStyleGuide.defaultPadding },
  faded: { opacity: 0.5 },
  icon: { alignSelf: 'flex-start' },
  picture: { width: 32, height: 32 },
  words: { flex: 1, gap: 2 },
  title: baseStyleSheet.regularBlackSemiBoldFonts,
  description: baseStyleSheet.smallHalfOpaqueBlackNormalFonts,
  price: baseStyleSheet.smallBlackSemiBoldFonts,
  unit: { fontWeight: baseStyleGuide.normalFontWeight },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minWidth: 84,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.primaryColor,
  },
  chosen: { backgroundColor: baseStyleGuide.success },
  closed: { backgroundColor: baseStyleGuide.boulderApproxColor },
  buttonText: baseStyleSheet.smallWhiteNormalFonts,
  down: { transform: [{ rotate: '90deg' }] },
  up: { transform: [{ rotate: '-90deg' }] },
});
