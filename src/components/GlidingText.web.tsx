import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from './Text';

type Props = { top: number; fontSize: number; style?: StyleProp<TextStyle>; children?: ReactNode };

/** A line of text that moves and grows smoothly to each new place and size. */
export const GlidingText = ({ top, fontSize, style, children }: Props) => (
  <Text numberOfLines={1} style={[style, styles.gliding, { top, fontSize }]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ gliding: { transitionProperty: 'top, font-size', transitionDuration: '200ms' } });
