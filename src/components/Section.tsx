/*
 * Lays out a heading with an optional note below it and an optional element at the far end of the
 * same row, then the children underneath.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

/**
 * An empty `info` draws nothing, and without `side` the headings stand alone at the start of the
 * row.
 */
type Props = { title: string; info?: string; side?: ReactNode; children?: ReactNode };

/** A white block of a form under its heading. */
export const Section = ({ title, info, side, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <View style={styles.headings}>
        <Text role="heading" aria-level={2} style={baseStyleSheet.sectionTitle}>
          {title}
        </Text>
        {Boolean(info) && <Text style={styles.info}>{info}</Text>}
      </View>
      {side}
    </View>
    {children}
  </View>
);

/**
 * `headings` may shrink, so a long title wraps and leaves `side` its room.
 */
const styles = StyleSheet.create({
  section: { padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, marginBottom: 12 },
  headings: { flexShrink: 1 },
  info: {
    marginTop: 4,
    fontSize: baseStyleGuide.smallFontSize,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5),
  },
});
