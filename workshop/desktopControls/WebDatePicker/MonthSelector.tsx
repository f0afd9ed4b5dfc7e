/*
 * Lays choices out in rows of three and reports the value of the pressed one. It keeps no state:
 * its parent supplies the labels and the chosen and disabled marks, and the tab stop is derived
 * from them on each render. The 3 given to arrowKeys has to agree with the width of a third in the
 * styles.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { arrowKeys } from '#/platform/arrowKeys';
import { takeFocus } from '#/platform/focus';
import { baseStyleGuide } from '#/utils/styleGuide';

export type Choice = {
  /**
   * Must be unique within the list, as it is also the React key.
   */
  readonly value: number;
  readonly label: string;
  readonly isOff?: boolean;
  readonly isChosen: boolean;
};

type Props = { choices: readonly Choice[]; onChoose: (value: number) => void };

/** The years or the months to jump to. */
export function MonthSelector({ choices, onChoose }: Props) {
  // The chosen choice is preferred unless it is off. If January is chosen but off and February is
  // open, the stop is February.
  const tabStop = choices.find(({ isChosen, isOff }) => isChosen && !isOff) ?? choices.find(({ isOff }) => !isOff);
  return (
    <View ref={takeFocus} {...arrowKeys(3)} style={styles.choices}>
      {choices.map((choice) => (
        <Touchable
          key={choice.value}
          aria-pressed={choice.isChosen}
          tabIndex={choice === tabStop ? 0 : -1}
          onPress={() => onChoose(choice.value)}
          disabled={choice.isOff}
          style={styles.choice}
        >
          <Text style={[styles.label, choice.isChosen && styles.chosenLabel, choice.isOff && styles.offLabel]}>
            {choice.label}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', padding: 4 },
  choice: { width: `${100 / 3}%`, padding: 8 },
  label: { textAlign: 'center' },
  chosenLabel: { color: baseStyleGuide.primaryColor },
  offLabel: { color: baseStyleGuide.boulderApproxColor },
});
