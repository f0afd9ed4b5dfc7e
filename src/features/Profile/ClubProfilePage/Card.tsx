/*
 * Gives the sections of the club page their white box and a heading line with room for something
 * at its right end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * Exported because a child that should reach the card's edges has to take back exactly this
 * padding.
 */
export const CARD_PADDING = 16;

export const Card = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

/**
 * Without children the title simply stands alone at the left.
 */
export const CardTitle = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.line}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { padding: CARD_PADDING, borderRadius: 8, backgroundColor: baseStyleGuide.white },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 16, fontWeight: baseStyleGuide.semiBoldFontWeight },
});
