/*
 * Draws the panel of a dropdown right below its trigger, with an optional pointer on its top edge.
 * It floats over the page, and the caller's styles come last, so they can replace its size and
 * place.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DropdownTriangleIcon, DropdownTriangleIconV2 } from '#/icons';
import { comeIntoView } from '#/platform/intoView';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  visible?: boolean;
  children?: ReactNode;
  noTopArrow?: boolean;
  /** Ends where the trigger ends, so that a wide panel stays within the window. */
  isAtRight?: boolean;
  /** Outlines the pointer, as the date dropdowns show it. */
  isHomeCalendar?: boolean;
  /**
   * Has the same effect as `isTravellersDropdown`: the children go into a `ScrollView`. Content
   * that scrolls by itself, such as the `FlatList` of `CountryCodeDropdown`, does without both.
   */
  isCurrrencyDropdown?: boolean;
  isTravellersDropdown?: boolean;
  extStyles?: {
    readonly container?: StyleProp<ViewStyle>;
    readonly iconWrapper?: StyleProp<ViewStyle>;
  };
};

/** The panel under a dropdown's trigger. */
export function DropdownContent({
  visible,
  children,
  noTopArrow,
  isAtRight,
  isHomeCalendar,
  extStyles,
  ...props
}: Props) {
  // Closing removes the children and their state, and each opening mounts a new `View`, which
  // `comeIntoView` then receives.
  if (!visible) return null;
  const isScrolling = props.isCurrrencyDropdown || props.isTravellersDropdown;
  return (
    <View ref={comeIntoView} style={[styles.panel, isAtRight && styles.rightPanel, extStyles?.container]}>
      {!noTopArrow && (
        <View style={[styles.pointer, isAtRight && styles.rightPointer, extStyles?.iconWrapper]}>
          {isHomeCalendar ? (
            <DropdownTriangleIconV2 width={22} height={10} viewBox="0 0 22 13" />
          ) : (
            <DropdownTriangleIcon width={15} height={10} fill={baseStyleGuide.white} />
          )}
        </View>
      )}
      {isScrolling ? <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView> : children}
    </View>
  );
}

/**
 * The pointer is 10 high and starts 9 above the panel, so they overlap by 1 and no gap shows.
 * `rightPointer` has to reset `left`, or the 16 from `pointer` would still hold.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: '100%',
    zIndex: 4,
    width: '80%',
    minHeight: 100,
    marginTop: 5,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
    boxShadow: `0 0 25px ${baseStyleGuide.baseDarkTextColorWithOpacity(0.1)}`,
  },
  rightPanel: { right: 0 },
  pointer: { position: 'absolute', top: -9, left: 16, zIndex: 1 },
  rightPointer: { left: 'auto', right: 16 },
});
