/*
 * Draws a box with an optional label that reports presses but keeps no state. A press calls
 * `onSelect` with the opposite of `isSelected`, and the tick changes only when the caller passes
 * the new value back. `Box` picks the icon; it and the label form one touch area, while `labelEl`
 * stands outside it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CheckboxOffIcon, CheckboxOffIconWeb, CheckboxOnIcon, CheckboxOnIconWeb } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Text } from './Text';
import { Touchable } from './Touchable';

type Props = {
  isSelected?: boolean;
  onSelect?(isSelected: boolean): void;
  label?: string;
  /** Stands after the label: links and notes. */
  labelEl?: ReactNode;
  /**
   * Dims the whole row but blocks only the box and its label; links in `labelEl` handle their own
   * presses.
   */
  disabled?: boolean;
  /** As the forms about travellers have it. */
  isRound?: boolean;
  /** Names a box without a label to screen readers. */
  accessibilityLabel?: string;
  testID?: string;
  extStyles?: {
    readonly itemWrapper?: StyleProp<ViewStyle>;
    /**
     * Applies to the square box only; the round one is drawn without a wrapper.
     */
    readonly iconWrapper?: StyleProp<ViewStyle>;
  };
};

function Box({ isSelected, isRound, extStyles }: Props) {
  if (isRound) {
    const Circle = isSelected ? CheckboxOnIcon : CheckboxOffIcon;
    return <Circle width={18} height={18} />;
  }
  const Icon = isSelected ? CheckboxOnIconWeb : CheckboxOffIconWeb;
  const color = isSelected ? baseStyleGuide.secondaryColor : baseStyleGuide.altoApproxColor;
  return (
    <View style={extStyles?.iconWrapper}>
      <Icon width={20} height={20} color={color} />
    </View>
  );
}

export function Checkbox(props: Props) {
  // A given `accessibilityLabel` replaces the visible label for screen readers; otherwise the
  // label serves for both.
  const { isSelected = false, disabled, label, accessibilityLabel = label, extStyles } = props;
  return (
    <View style={[styles.row, disabled && styles.disabled, extStyles?.itemWrapper]}>
      <Touchable
        role="checkbox"
        aria-checked={isSelected}
        aria-label={accessibilityLabel}
        onPress={() => props.onSelect?.(!isSelected)}
        disabled={disabled}
        hitSlop={8}
        testID={props.testID}
        style={styles.choice}
      >
        <Box {...props} />
        {label ? <Text style={styles.label}>{label}</Text> : null}
      </Touchable>
      {props.labelEl}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  disabled: { opacity: 0.5 },
  choice: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flexShrink: 1 },
});
