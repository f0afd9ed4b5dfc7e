/*
 * Lays out a row of up to three parts, each drawn by a function that the caller passes in. Without
 * an avatar the centre takes over its width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { avatarView?: () => ReactNode; centerView: () => ReactNode; rightView: () => ReactNode };

export function ListItem({ avatarView, centerView, rightView }: Props) {
  return (
    <View style={styles.row}>
      {avatarView && <View style={styles.edge}>{avatarView()}</View>}
      <View style={avatarView ? styles.centre : styles.wideCentre}>{centerView()}</View>
      <View style={[styles.edge, styles.right]}>{rightView()}</View>
    </View>
  );
}

/**
 * The widths add up to the full row either way: 15 + 70 + 15 with an avatar, 85 + 15 without.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  edge: { width: '15%' },
  centre: { width: '70%' },
  wideCentre: { width: '85%' },
  right: { alignItems: 'center', justifyContent: 'center' },
});
