/*
 * Draws a button with a label that shows whether it is chosen and hands its `index` to `onSelect`
 * when pressed. It keeps no state: the mark changes once the caller passes another `isSelected`.
 * The mark is a ring with a dot, or `selectedIcon` in their place.
 */
import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Touchable } from './Touchable';

type Props = {
  isSelected: boolean;
  onSelect?(index: unknown): void;
  /**
   * Goes back to `onSelect` untouched, so one handler can serve several buttons.
   */
  index?: unknown;
  size?: number;
  thickness?: number;
  color?: ColorValue;
  activeColor?: ColorValue;
  /** Takes the place of ring and dot when chosen: a ticked box makes a tick box of the button. */
  selectedIcon?: ReactNode;
  disabled?: boolean;
  style?: { readonly container?: StyleProp<ViewStyle>; readonly item?: StyleProp<ViewStyle> };
  testID?: string;
  children?: ReactNode;
};

type RingProps = { size: number; thickness: number; color: ColorValue; isFilled: boolean };

/**
 * The sizes follow from `size`: at 18 the ring has a radius of 9, and the dot is 9 wide with a
 * radius of 4.5.
 */
function Ring({ size, thickness, color, isFilled }: RingProps) {
  const dot = { width: size / 2, height: size / 2, borderRadius: size / 4, backgroundColor: color };
  return (
    <View
      style={[
        styles.ring,
        { width: size, height: size, borderRadius: size / 2, borderWidth: thickness, borderColor: color },
      ]}
    >
      {isFilled && <View style={dot} />}
    </View>
  );
}

export function RadioButton({
  isSelected,
  onSelect,
  index,
  size = 18,
  thickness = 1,
  color = baseStyleGuide.checkboxLightBlack,
  activeColor = baseStyleGuide.secondaryColor,
  selectedIcon,
  disabled,
  style,
  ...props
}: Props) {
  // The role depends on whether an icon is given, not on whether it shows, so it stays the same as
  // the box is ticked and cleared. Until it is chosen, a tick box shows the empty ring too.
  return (
    <Touchable
      role={selectedIcon ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      hitSlop={10}
      onPress={() => onSelect?.(index)}
      disabled={disabled}
      testID={props.testID}
      style={[styles.row, disabled && styles.disabled, style?.container]}
    >
      {(isSelected && selectedIcon) || (
        <Ring size={size} thickness={thickness} color={isSelected ? activeColor : color} isFilled={isSelected} />
      )}
      <View style={[styles.label, style?.item]}>{props.children}</View>
    </Touchable>
  );
}

/**
 * A long label shrinks and wraps instead of pushing past the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  disabled: { opacity: 0.4 },
  ring: { alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, marginLeft: 10, justifyContent: 'center' },
});
