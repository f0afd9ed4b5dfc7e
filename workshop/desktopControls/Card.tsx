/*
 * Wraps its children in a white, rounded, full-width box with a soft shadow; `extStyles` come
 * last, so a caller can replace these defaults, the width included.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = { children?: ReactNode; extStyles?: StyleProp<ViewStyle> };

export function Card({ children, extStyles }: Props) {
  return <View style={[styles.card, extStyles]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
    boxShadow: `0 0 20px ${baseStyleGuide.baseDarkTextColorWithOpacity(0.1)}`,
  },
});
