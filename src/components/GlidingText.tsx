import type { ReactNode } from 'react';
import { Animated, type StyleProp, type TextStyle } from 'react-native';
import { defaultTextStyle, LARGEST_SCALE } from './Text';
import { useGlide } from './useGlide';

type Props = { top: number; fontSize: number; style?: StyleProp<TextStyle>; children?: ReactNode };

/** A line of text that moves and grows smoothly to each new place and size. */
export const GlidingText = ({ top, fontSize, style, children }: Props) => (
  <Animated.Text
    numberOfLines={1}
    maxFontSizeMultiplier={LARGEST_SCALE}
    style={[defaultTextStyle, style, { top: useGlide(top, 200), fontSize: useGlide(fontSize, 200) }]}
  >
    {children}
  </Animated.Text>
);
