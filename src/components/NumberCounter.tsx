/*
 * Lets the user pick one number from a row, built as a radio group with a single tab stop. Two
 * ranges work together: `lLimit` to `uLimit` decides which numbers are drawn, and the enabled
 * limits decide which of them can be chosen. The choice itself lives with the parent, which gets
 * it through `onChange` and returns it as `current`.
 */
import { StyleSheet, View } from 'react-native';
import { arrowKeys } from '#/platform/arrowKeys';
import { baseStyleGuide } from '#/utils/styleGuide';
import { notAllowedCursor } from './notAllowedCursor';
import { Text } from './Text';
import { Touchable } from './Touchable';

type Props = {
  label: { readonly title: string; readonly hint?: string };
  lLimit: number;
  uLimit: number;
  current?: number;
  onChange: (number: number) => void;
  enabledLowerLimit?: number;
  enabledUpperLimit?: number;
  type?: string;
  /** A number outside the enabled ones was pressed: the chance to say why it cannot be chosen. */
  disabledSelectCallback?: (type: string | undefined, number: number) => void;
  testID?: string;
};

export function NumberCounter(props: Props) {
  const { label, lLimit, uLimit, current = 0, enabledLowerLimit = 0, enabledUpperLimit = 10, testID } = props;
  // Both ends count: limits 1 and 4 give a length of 4 and the numbers 1, 2, 3, 4. An upper limit
  // below the lower one gives an empty row.
  const numbers = Array.from({ length: Math.max(uLimit - lLimit + 1, 0) }, (_, index) => lLimit + index);
  // Just one number can be reached with Tab. If `current` isn't drawn, the first number takes
  // over; otherwise no number would be a tab stop.
  const tabStop = numbers.includes(current) ? current : lLimit;
  // The current number counts as enabled even outside the limits. With `current` 7 and an upper
  // limit of 5, the 6 is greyed out and the 7 is not.
  const isEnabled = (number: number) =>
    number === current || (number >= enabledLowerLimit && number <= enabledUpperLimit);

  // Disabled numbers stay pressable so that the press can reach `disabledSelectCallback`;
  // `onChange` isn't called for them. Pressing the current number does nothing.
  const press = (number: number) => {
    if (number === current) return;
    if (!isEnabled(number)) props.disabledSelectCallback?.(props.type, number);
    else props.onChange(number);
  };

  return (
    <View>
      <View style={styles.heading}>
        <Text style={styles.title}>{label.title}</Text>
        {label.hint ? <Text style={styles.hint}>({label.hint})</Text> : null}
      </View>
      <View role="radiogroup" aria-label={label.title} {...arrowKeys(numbers.length)} style={styles.numbers}>
        {numbers.map((number) => (
          <Touchable
            key={number}
            role="radio"
            aria-checked={number === current}
            tabIndex={number === tabStop ? 0 : -1}
            onPress={() => press(number)}
            testID={`${testID}-${number}`}
            dataSet={{ val: number }}
            style={[styles.cell, number === current && styles.selectedCell, !isEnabled(number) && notAllowedCursor]}
          >
            <Text
              style={[
                styles.number,
                !isEnabled(number) && styles.disabledNumber,
                number === current && styles.selectedNumber,
              ]}
            >
              {number}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const { baseDarkTextColorWithOpacity, primaryBtnBg, white } = baseStyleGuide;

/**
 * Each cell has a border, transparent until selected, so selecting a number changes colours
 * without shifting the row.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'baseline' },
  title: { fontSize: baseStyleGuide.pseudoMediumFontSize, color: baseStyleGuide.baseDarkTextColor },
  hint: { marginLeft: 4, fontSize: baseStyleGuide.smallFontSize, color: baseDarkTextColorWithOpacity(0.54) },
  numbers: { flexDirection: 'row', marginTop: 11 },
  cell: {
    flex: 1,
    maxWidth: 50,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: baseStyleGuide.defaultBorderRadius,
  },
  selectedCell: { borderColor: primaryBtnBg, backgroundColor: primaryBtnBg },
  number: {
    fontSize: baseStyleGuide.mediumFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
    color: baseDarkTextColorWithOpacity(0.87),
    textAlign: 'center',
  },
  disabledNumber: { color: baseDarkTextColorWithOpacity(0.38) },
  selectedNumber: { color: white },
});
