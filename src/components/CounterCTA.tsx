/*
 * Shows a number between a minus and a plus button. It stores no count: a press hands the wanted
 * number to `onClickHandler`, and the display changes once the caller passes that number back as
 * `count`.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { AddIcon, SubtractIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  count: number;
  minCount: number;
  maxCount: number;
  /**
   * Receives the new total and not the difference: plus at 2 sends 3.
   */
  onClickHandler: (count: number) => void;
  disabled?: boolean;
  /** What is counted, for screen readers. */
  accessibilityLabel?: string;
  /**
   * Start of both buttons' ids: "adults" gives "adults-minus-one-cta" and "adults-plus-one-cta".
   */
  testID?: string;
};

type StepProps = { isMore?: boolean; isOff: boolean; onPress: () => void; label: string; testID: string };

function Step({ isMore, isOff, onPress, label, testID }: StepProps) {
  // The icon takes its colour as a prop, so it is greyed here, while the style list greys the
  // circle.
  const color = isOff ? baseStyleGuide.silverChaliceApproxColor : baseStyleGuide.baseLightTextColor;
  return (
    <Touchable
      aria-label={label}
      onPress={onPress}
      disabled={isOff}
      testID={testID}
      style={[styles.step, isOff && styles.offStep]}
    >
      {isMore ? <AddIcon width={11} height={11} fill={color} /> : <SubtractIcon width={11} height={1} fill={color} />}
    </Touchable>
  );
}

export function CounterCTA({ count, minCount, maxCount, onClickHandler, disabled = false, ...props }: Props) {
  const { accessibilityLabel = '', testID } = props;
  // Equal limits leave nothing to choose. With both at 1 and a count of 0, the plus button would
  // otherwise still work. The number itself turns grey for `disabled` alone.
  const isLocked = disabled || minCount === maxCount;
  return (
    <View style={styles.row}>
      <Step
        isOff={isLocked || count <= minCount}
        onPress={() => onClickHandler(count - 1)}
        label={`One less ${accessibilityLabel}`.trim()}
        testID={`${testID}-minus-one-cta`}
      />
      <Text style={[styles.count, disabled && styles.disabledCount]} aria-live="polite">
        {count}
      </Text>
      <Step
        isMore
        isOff={isLocked || count >= maxCount}
        onPress={() => onClickHandler(count + 1)}
        label={`One more ${accessibilityLabel}`.trim()}
        testID={`${testID}-plus-one-cta`}
      />
    </View>
  );
}

/**
 * The fixed width of `count` keeps the buttons in place when 9 becomes 10.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  step: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: baseStyleGuide.secondaryColor,
  },
  offStep: { backgroundColor: baseStyleGuide.galleryApproxColor },
  count: { width: 52, fontSize: baseStyleGuide.largeFontSize, textAlign: 'center' },
  disabledCount: { color: baseStyleGuide.boulderApproxColor },
});
