/*
 * Shows the status of a leg as a small coloured label, and nothing at all while the status is
 * unknown, as it is for a leg without an estimated departure.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import type { LegStatusWord } from '#/utils/booking/legStatus';
import { baseStyleGuide } from '#/utils/styleGuide';

const GREEN = 'rgba(28, 175, 94, 1)';
/**
 * The same green at a tenth of its strength, to lie behind text in the full one.
 */
const PALE_GREEN = 'rgba(28, 175, 94, 0.1)';
const RED = '#C11E1E';

/**
 * Being a Record over the status words, this must get an entry for a new word before the code
 * compiles, so the lookup below finds colours for whatever the type allows.
 */
const colors: Readonly<Record<LegStatusWord, { readonly box: string; readonly text: string }>> = {
  'On Time': { box: GREEN, text: baseStyleGuide.white },
  Rescheduled: { box: RED, text: baseStyleGuide.white },
  Cancelled: { box: RED, text: baseStyleGuide.white },
  Departed: { box: PALE_GREEN, text: GREEN },
  Arrived: { box: PALE_GREEN, text: GREEN },
};

export function StatusBadge({ status }: { status?: LegStatusWord }) {
  if (!status) return null;
  const { box, text } = colors[status];
  return (
    <View style={[styles.box, { backgroundColor: box }]}>
      <Text style={[styles.text, { color: text }]}>{status}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: baseStyleGuide.defaultBorderRadius },
  text: { fontSize: baseStyleGuide.smallFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
});
