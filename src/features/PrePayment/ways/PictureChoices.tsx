/*
 * Draws a group of radio buttons, each with a logo, a text and perhaps a note. It keeps no state:
 * the parent passes the chosen id in, gets the id of a selected button back through onChoose, and
 * has to pass it in again for the selection to show.
 */
import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/Image';
import { RadioButton } from '#/components/RadioButton';
import { Text } from '#/components/Text';
import { arrowKeys } from '#/platform/arrowKeys';
import { baseStyleGuide } from '#/utils/styleGuide';

interface PictureChoice {
  /**
   * Serves as React key and is compared with chosen, so it has to be unique among the choices.
   */
  readonly id: string;
  readonly text: string;
  /** The address of its logo. */
  readonly picture: string;
  /** A second line, in small print. */
  readonly note?: string;
}

type Props = {
  /** Names the choices to screen readers. */
  label: string;
  choices: readonly PictureChoice[];
  /**
   * Undefined, or an id that is not among the choices, leaves all buttons unselected.
   */
  chosen?: string;
  onChoose: (id: string) => void;
  /**
   * Prefix of each button's own id: "bank" and a choice "X" give "bank-X".
   */
  testID: string;
};

/** Banks, wallets and apps by their logos, in as many columns as there is room for. */
export const PictureChoices = ({ label, choices, chosen, onChoose, testID }: Props) => (
  <View role="radiogroup" aria-label={label} {...arrowKeys(1)} style={styles.choices}>
    {choices.map(({ id, text, picture, note }) => (
      <RadioButton
        key={id}
        isSelected={id === chosen}
        onSelect={() => onChoose(id)}
        style={{ container: styles.choice }}
        testID={`${testID}-${id}`}
      >
        <View style={styles.content}>
          <Image source={{ uri: picture }} style={styles.picture} />
          <View style={styles.texts}>
            <Text>{text}</Text>
            {note && <Text style={styles.note}>{note}</Text>}
          </View>
        </View>
      </RadioButton>
    ))}
  </View>
);

/**
 * Two columns need 260 + 16 + 260 = 536 of width; below that each choice takes a row and grows to
 * fill it.
 */
const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  choice: { flexGrow: 1, flexBasis: 260, maxWidth: '100%', minHeight: 44 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 28, height: 28, resizeMode: 'contain' },
  texts: { flexShrink: 1 },
  note: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.doveGrayApproxColor },
});
