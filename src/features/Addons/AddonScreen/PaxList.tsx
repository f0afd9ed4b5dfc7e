/*
 * Lists the passengers as radio buttons in a box about three rows high, each with the name, an
 * infant if there is one, and what has been chosen. The list keeps no selection of its own: a tap
 * goes to `onSelected`, and the new `selectedIndex` comes back from the owner. Rows record their
 * tops as they are laid out, and an effect scrolls by these when the index changes.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CheckboxOnIcon } from '#/icons';
import { arrowKeys } from '#/platform/arrowKeys';
import { infantOf, nameOf } from '#/utils/booking/travellerNames';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { PaxStripEntry } from '../model/paxStrip';

/**
 * The least height of a row, not the exact one: an infant or a second label can make it higher.
 * That is why the scrolling uses measured tops instead of multiples of this.
 */
const ROW_HEIGHT = 40;

/**
 * Shared with the desktop list, so that the screen can hand the same values to either. The index
 * is the place in the whole `paxList`, disabled passengers included.
 */
export type PaxListProps = {
  paxList: readonly PaxStripEntry[];
  selectedIndex: number;
  onSelected: (index: number, pax: PaxStripEntry) => void;
};

/**
 * The ring is as large as the icon, 18 by 18, so the name stays where it is when the selection
 * changes.
 */
const Marker = ({ isSelected }: { isSelected: boolean }) =>
  isSelected ? <CheckboxOnIcon width={18} height={18} /> : <View style={styles.ring} />;

/**
 * An empty label counts as no choice, hence `||`: it gives faint dashes. The look depends on
 * `label` alone, so without it the second line is faint too.
 */
function Choice({ label, barLabelItem }: Pick<PaxStripEntry, 'label' | 'barLabelItem'>) {
  const look = [styles.label, !label && styles.noLabel];
  return (
    <View style={styles.choice}>
      <Text style={look}>{label || '- -'}</Text>
      {barLabelItem && <Text style={look}>{barLabelItem.barLabel}</Text>}
    </View>
  );
}

/** The passengers of a flight in a low box, which keeps the chosen one in sight. */
export function PaxList({ paxList, selectedIndex, onSelected }: PaxListProps) {
  const box = useRef<ScrollView>(null);
  const tops = useRef<number[]>([]);

  // Leaves one row's height above the chosen one, which puts it in the middle: with its top at 120
  // the box scrolls to 80 and shows 80 to 200. The first row gives -40, which a browser treats as
  // 0.
  useEffect(() => {
    box.current?.scrollTo({ y: (tops.current[selectedIndex] ?? 0) - ROW_HEIGHT });
  }, [selectedIndex]);

  return (
    <View style={styles.panel}>
      <ScrollView ref={box} nestedScrollEnabled style={styles.box}>
        <View role="radiogroup" aria-label="Passengers" {...arrowKeys()}>
          {paxList.map((pax, index) => {
            // Only the selected row can be reached with the Tab key; the others have -1.
            const isSelected = index === selectedIndex;
            const infant = infantOf(pax);
            return (
              <Touchable
                key={pax.key}
                role="radio"
                aria-checked={isSelected}
                tabIndex={isSelected ? 0 : -1}
                disabled={pax.disabled}
                onPress={() => onSelected(index, pax)}
                onLayout={({ nativeEvent }) => {
                  // Measured from the group, which begins where the scrolled content does, so the
                  // value serves as a scroll offset unchanged.
                  tops.current[index] = nativeEvent.layout.y;
                }}
                testID={`pax-${index}`}
                style={[styles.row, pax.disabled && styles.disabled]}
              >
                <Marker isSelected={isSelected} />
                <View style={styles.person}>
                  <Text style={styles.name}>{nameOf(pax)}</Text>
                  {infant !== '' && <Text style={styles.infant}>{infant}</Text>}
                </View>
                <Choice label={pax.label} barLabelItem={pax.barLabelItem} />
              </Touchable>
            );
          })}
        </View>
      </ScrollView>
    </View>
  );
}

const { baseDarkTextColorWithOpacity, checkboxLightBlack, semiBoldFontWeight, smallFontSize, white } = baseStyleGuide;

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: 16,
    marginTop: 12,
    marginBottom: 4,
    paddingHorizontal: 12,
    borderRadius: baseStyleGuide.mediumBorderRadius,
    backgroundColor: white,
    boxShadow: `0 1px 6px ${baseDarkTextColorWithOpacity(0.2)}`,
  },
  box: { maxHeight: 3 * ROW_HEIGHT, marginVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: ROW_HEIGHT, gap: 10, paddingVertical: 4 },
  disabled: { opacity: 0.3 },
  ring: { width: 18, height: 18, borderWidth: 1, borderColor: checkboxLightBlack, borderRadius: 9 },
  person: { flex: 1 },
  name: { fontSize: baseStyleGuide.regularFontSize },
  infant: { fontSize: baseStyleGuide.extraSmallFontSize, color: baseDarkTextColorWithOpacity(0.6) },
  choice: { maxWidth: '45%', alignItems: 'flex-end' },
  label: { fontSize: smallFontSize, fontWeight: semiBoldFontWeight, textAlign: 'right' },
  noLabel: { fontWeight: '400', opacity: 0.2 },
});
