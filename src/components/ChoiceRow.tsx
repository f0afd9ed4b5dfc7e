/*
 * Draws a group of radio buttons from a list of choices and reports the id of the one pressed. It
 * keeps no state: the mark moves only when the caller passes a new `chosen`.
 */
import { StyleSheet, View } from 'react-native';
import { arrowKeys } from '#/platform/arrowKeys';
import { RadioButton } from './RadioButton';
import { Text } from './Text';

export interface Choice<Id extends string> {
  readonly id: Id;
  readonly text: string;
  readonly disabled?: boolean;
}

type Props<Id extends string> = {
  /** Names the row to screen readers. */
  label: string;
  choices: readonly Choice<Id>[];
  /**
   * A plain string, so it may match no id; then no button is selected.
   */
  chosen: string;
  onChoose: (id: Id) => void;
  /**
   * Blocks the whole row; a choice can also be disabled by itself.
   */
  disabled?: boolean;
  /** One below the other, for long texts. */
  isStacked?: boolean;
  /**
   * Gives each button an id of its own: 'seat' and the choice 'aisle' make 'seat-aisle'.
   */
  testID?: string;
};

/** A few choices side by side, of which one holds. */
export const ChoiceRow = <Id extends string>({ label, choices, chosen, onChoose, testID, ...props }: Props<Id>) => (
  <View
    role="radiogroup"
    aria-label={label}
    {...arrowKeys(props.isStacked ? 1 : choices.length)}
    style={props.isStacked ? styles.column : styles.row}
  >
    {choices.map(({ id, text, disabled }) => (
      <RadioButton
        key={id}
        isSelected={id === chosen}
        onSelect={() => onChoose(id)}
        disabled={disabled || props.disabled}
        testID={testID && `${testID}-${id}`}
      >
        <Text style={styles.text}>{text}</Text>
      </RadioButton>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 30, rowGap: 12 },
  column: { alignItems: 'flex-start', gap: 12 },
  text: { fontSize: 14 },
});
