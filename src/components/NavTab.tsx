import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type NavEntry, NavItem, type NavItemStyles } from './NavItem';

type Props = NavItemStyles & {
  items: readonly NavEntry[];
  selectedId?: string;
  onNavItemClick: (id: string) => void;
  separatorStyle?: StyleProp<ViewStyle>;
};

export function NavTab({ items, selectedId, navItemStyle, separatorStyle, ...itemProps }: Props) {
  return (
    <View role="tablist" style={styles.row}>
      {items.map((item, index) => (
        <NavItem
          {...itemProps}
          key={item.id}
          item={item}
          isSelected={item.id === selectedId}
          navItemStyle={[navItemStyle, index < items.length - 1 && separatorStyle]}
          testID={`travel-type-${item.id}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', width: '100%' } });
