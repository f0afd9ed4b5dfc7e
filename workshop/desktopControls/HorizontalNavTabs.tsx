/*
 * Draws a row of tabs from a list that the caller builds for the active id. It holds no selection
 * of its own: a press reports the tab's id, and the look changes once the owner passes a new
 * `activeId`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * `id` is the React key and is compared with `activeId`, so it must be unique in the list. `label`
 * also goes into the test id: "hotels" gives "hotels-horizontal-nav-tabs", and the capital letter
 * seen on screen comes from the style alone.
 */
type Tab = { readonly id: string; readonly label: string; readonly icon?: ReactNode };

type Props = {
  /** The tabs may look different while one of them is active. */
  listItems?: (activeId: string) => readonly Tab[];
  /**
   * An id that matches no tab leaves them all unselected.
   */
  activeId: string;
  /**
   * Called for the active tab too, so the owner must cope with an id it already has.
   */
  onClickHandler: (id: string) => void;
};

export function HorizontalNavTabs({ listItems, activeId, onClickHandler }: Props) {
  // Without a list function nothing is drawn, while an empty list still leaves the row with its
  // bottom line.
  if (!listItems) return null;
  return (
    <View role="tablist" style={styles.row}>
      {listItems(activeId).map(({ id, label, icon }, index, tabs) => (
        <Touchable
          key={id}
          role="tab"
          aria-selected={id === activeId}
          onPress={() => onClickHandler(id)}
          testID={`${label}-horizontal-nav-tabs`}
          style={[
            styles.tab,
            index === 0 && styles.firstTab,
            index === tabs.length - 1 && styles.lastTab,
            id === activeId && styles.activeTab,
          ]}
        >
          {icon}
          <Text style={[styles.label, id === activeId && styles.activeLabel]}>{label}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const { baseDarkTextColor, baseLightTextColor, defaultBorderRadius, galleryApproxColor, primaryColor } = baseStyleGuide;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', borderBottomWidth: 1, borderBottomColor: galleryApproxColor },
  tab: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  firstTab: { borderTopLeftRadius: defaultBorderRadius },
  lastTab: { borderTopRightRadius: defaultBorderRadius },
  activeTab: { backgroundColor: primaryColor },
  label: { color: baseDarkTextColor, fontSize: baseStyleGuide.pseudoMediumFontSize, textTransform: 'capitalize' },
  activeLabel: { color: baseLightTextColor },
});
