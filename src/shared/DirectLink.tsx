/*
 * Draws an icon and a label as one link that dials a number or starts a mail.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';

type Props = {
  /** A number to dial, or an address to write to. */
  to: `tel:${string}` | `mailto:${string}`;
  icon: ReactNode;
  label: string;
  isLarge?: boolean;
  onPress?: () => void;
};

/**
 * `_self` keeps the browser from opening a new tab for an address that another app handles.
 */
export const DirectLink = ({ to, icon, label, isLarge, onPress }: Props) => (
  <Link to={to} external target="_self" onClickHandler={onPress} style={styles.link}>
    <View style={styles.icon}>{icon}</View>
    <Text style={isLarge ? styles.largeLabel : styles.label}>{label}</Text>
  </Link>
);

/**
 * Icons narrower than 12 still take up 12, so that their labels line up.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, paddingVertical: 8 },
  icon: { minWidth: 12 },
  label: { fontSize: 14 },
  largeLabel: { fontSize: 17 },
});
