/*
 * Draws the closing parts of a price list: a bold line with a title and an amount, and a bordered
 * block that holds such lines with an optional note below them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

/**
 * `text` is printed as it comes, so the caller formats the amount.
 */
export function Total({ title, text, isDue }: { title: string; text: string; isDue?: boolean }) {
  // Both texts share this style, so a due amount colours its title too. Without `isDue` the entry
  // is falsy and adds nothing.
  const look = [styles.total, isDue && styles.due];
  return (
    <View style={styles.line}>
      <Text style={look}>{title}</Text>
      <Text style={look}>{text}</Text>
    </View>
  );
}

/** What all rows above lead to, with a word on it. */
export const Outcome = ({ note, children }: { note?: string | false; children?: ReactNode }) => (
  <View style={[baseStyleSheet.topBorder, styles.outcome]}>
    {children}
    {note && <Text style={styles.note}>{note}</Text>}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline', gap: 16, paddingVertical: 6 },
  total: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  due: { color: baseStyleGuide.primaryColor },
  outcome: { gap: 8, marginTop: 8, paddingTop: 8 },
  note: { color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6), lineHeight: 20 },
});
