/*
 * Draws one tab of a tab list and reports its id when pressed. Whether it is selected is the
 * parent's decision, so a press changes nothing here until `isSelected` comes back different.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Text } from './Text';
import { Touchable } from './Touchable';

export type NavEntry = { readonly id: string; readonly text: string };

/**
 * Later styles win: the built-in look, then the plain style, then the selected one. A selected
 * style therefore needs to name only what differs.
 */
export type NavItemStyles = {
  navItemStyle?: StyleProp<ViewStyle>;
  navItemStyleSelected?: StyleProp<ViewStyle>;
  navItemTextStyle?: StyleProp<TextStyle>;
  navItemTextStyleSelected?: StyleProp<TextStyle>;
};

type Props = NavItemStyles & {
  item: NavEntry;
  isSelected: boolean;
  /**
   * Called for the selected tab as well, so the receiver must cope with an id it already has.
   */
  onNavItemClick: (id: string) => void;
  testID?: string;
};

export function NavItem({
  item,
  isSelected,
  onNavItemClick,
  testID,
  navItemStyle,
  navItemStyleSelected,
  navItemTextStyle,
  navItemTextStyleSelected,
}: Props) {
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      onPress={() => onNavItemClick(item.id)}
      testID={testID}
      style={[styles.cell, navItemStyle, isSelected && navItemStyleSelected]}
    >
      <Text style={[styles.text, navItemTextStyle, isSelected && navItemTextStyleSelected]}>{item.text}</Text>
    </Touchable>
  );
}

/**
 * `flex: 1` gives the tabs in a row equal widths.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    backgroundColor: baseStyleGuide.primaryBtnBg,
  },
  text: { color: baseStyleGuide.white, fontSize: baseStyleGuide.pseudoMediumFontSize, textAlign: 'center' },
});
