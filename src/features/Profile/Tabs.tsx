/*
 * Draws a centred row of tabs on a gradient band and reports the id of the one pressed. It keeps
 * no state: the page using it holds the selected id and passes it back in.
 */
import { StyleSheet, View } from 'react-native';
import { Centred } from '#/components/Centred';
import type { NavEntry } from '#/components/NavItem';
import { NavTab } from '#/components/NavTab';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * `selected` is matched by id, so it should equal the `id` of one of the entries.
 */
type Props = { tabs: readonly NavEntry[]; selected: string; onSelect: (id: string) => void };

/** Under the header, in its colours. */
export const Tabs = ({ tabs, selected, onSelect }: Props) => (
  <View style={styles.band}>
    <Centred>
      <NavTab
        items={tabs}
        selectedId={selected}
        onNavItemClick={onSelect}
        navItemStyle={styles.tab}
        navItemStyleSelected={styles.selectedTab}
        navItemTextStyle={styles.text}
        navItemTextStyleSelected={styles.selectedText}
      />
    </Centred>
  </View>
);

const { primaryColor, primaryColorFirstShade, secondaryColor, secondaryFontColorWithOpacity } = baseStyleGuide;

/**
 * Unselected tabs carry the same 3-wide border in a transparent colour. Selecting one changes only
 * the colour, so the text doesn't jump.
 */
const styles = StyleSheet.create({
  band: gradient(primaryColor, primaryColorFirstShade),
  tab: {
    paddingVertical: 12,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
    backgroundColor: 'transparent',
  },
  selectedTab: { borderBottomColor: secondaryColor },
  text: { fontSize: 14, color: secondaryFontColorWithOpacity(0.5) },
  selectedText: { color: baseStyleGuide.secondaryFontColor },
});
