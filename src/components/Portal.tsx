import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Covers the whole window, above every other view, and lets presses beside its children through. */
export const Portal = ({ children }: { children: ReactNode }) => <View style={styles.layer}>{children}</View>;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000, elevation: 1000, pointerEvents: 'box-none' },
});
