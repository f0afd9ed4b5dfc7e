/*
 * Shows a sheet with one tab for each fare and, below the tabs, the text of the selected one. The
 * selected id is the sheet's own state and has no effect on which fare is booked; the panel looks
 * its text up by that id on each render.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { BottomSheet } from '#/shared/BottomSheet';
import { SheetTitleBar } from '#/shared/SheetTitleBar';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * The part of a fare that is read here; SpecialFares passes objects with more fields.
 */
type Fare = { readonly id: string; readonly label: string; readonly tooltipData?: string };

type Props = { fares: readonly Fare[]; close: () => void };

/** Tells what each special fare asks for and gives. */
export default function SpecialFaresSheet({ fares, close }: Props) {
  // Starts with the first fare, or undefined for an empty list, which then gives an empty panel.
  // SpecialFares unmounts the sheet on closing, so it opens on the first tab again.
  const [shownId, setShownId] = useState(fares[0]?.id);
  return (
    <BottomSheet isOpen title="Special Fares" onClose={close}>
      <SheetTitleBar title="Special Fares" close={close} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.tabs}>
        <View role="tablist" style={styles.tabRow}>
          {fares.map(({ id, label }) => (
            <Touchable
              key={id}
              role="tab"
              aria-selected={id === shownId}
              onPress={() => setShownId(id)}
              style={[styles.tab, id === shownId && styles.selectedTab]}
            >
              <Text style={styles.label}>{label}</Text>
            </Touchable>
          ))}
        </View>
      </ScrollView>
      <Text role="tabpanel" style={styles.info}>
        {fares.find(({ id }) => id === shownId)?.tooltipData}
      </Text>
    </BottomSheet>
  );
}

const { defaultPadding, lightGrey, primaryBtnFontSize } = baseStyleGuide;

/**
 * Padding and border of a tab add up to the same height, 12 + 1 and 10 + 3, so selecting one
 * doesn't shift its label or the row. Change them together.
 */
const styles = StyleSheet.create({
  tabs: { flexGrow: 0 },
  tabRow: { flexGrow: 1, flexDirection: 'row' },
  tab: { padding: 12, borderBottomWidth: 1, borderBottomColor: lightGrey },
  selectedTab: { paddingBottom: 10, borderBottomWidth: 3, borderBottomColor: baseStyleGuide.primaryColor },
  label: { fontSize: primaryBtnFontSize },
  info: { minHeight: 150, padding: defaultPadding, fontSize: primaryBtnFontSize, lineHeight: 21 },
});
