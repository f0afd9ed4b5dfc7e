/*
 * Draws a box with an optional icon and title that acts as a checkbox for touch and screen
 * readers. It holds no state: a press reports the opposite of checked, and the box changes only
 * once the parent passes the new value.
 */
import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  checked?: boolean;
  onValueChange?(checked: boolean, ...extraParams: unknown[]): void;
  /**
   * Follow the new value in the callback: with ['meal'], pressing an unchecked box calls
   * onValueChange(true, 'meal').
   */
  extraParams?: readonly unknown[];
  icon?: ReactNode;
  size?: number;
  circular?: boolean;
  backgroundColor?: ColorValue;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Names a box without a title to screen readers. */
  accessibilityLabel?: string;
  testID?: string;
};

export function RoundCheckbox({
  checked = false,
  onValueChange,
  extraParams = [],
  icon,
  size = 24,
  circular = false,
  backgroundColor = baseStyleGuide.checkboxDefaultActiveColor,
  title,
  titleStyle,
  accessibilityLabel,
  testID,
}: Props) {
  // Half the size as radius makes a circle, 12 for the default 24. The icon is drawn in both
  // states, so a caller who wants it only when checked has to leave it out otherwise.
  const box = {
    width: size,
    height: size,
    borderRadius: circular ? size / 2 : 1,
    backgroundColor: checked ? backgroundColor : 'transparent',
  };
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      aria-label={accessibilityLabel}
      hitSlop={8}
      onPress={() => onValueChange?.(!checked, ...extraParams)}
      testID={testID}
      style={styles.row}
    >
      <View style={[styles.box, box]}>{icon}</View>
      {title ? <Text style={[styles.title, titleStyle]}>{title}</Text> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { marginLeft: 8 },
  box: { alignItems: 'center', justifyContent: 'center' },
});
