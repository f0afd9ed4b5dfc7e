/*
 * Lays out the entries as a row of tabs and marks the one whose id is `selectedId`. Styles and the
 * click handler pass unchanged to every tab.
 */
import { StyleSheet, View } from 'react-native';
import { type NavEntry, NavItem, type NavItemStyles } from './NavItem';

type Props = NavItemStyles & {
  items: readonly NavEntry[];
  /**
   * Left out or matching no entry, it leaves all tabs unselected.
   */
  selectedId?: string;
  onNavItemClick: (id: string) => void;
};

export function NavTab({ items, selectedId, ...itemProps }: Props) {
  return (
    <View role="tablist" style={styles.row}>
      {items.map((item) => (
        <NavItem
          {...itemProps}
          key={item.id}
          item={item}
          isSelected={item.id === selectedId}
          testID={`travel-type-${item.id}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', width: '100%' } });
