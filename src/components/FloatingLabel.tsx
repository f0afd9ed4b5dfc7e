/*
 * Places an input's label either at rest or raised and in its other font size. It only picks the
 * two target values; `GlidingText` makes the move between them.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';
import { GlidingText } from './GlidingText';

type Props = {
  text?: string;
  /** Above the value; otherwise the label rests in its place. */
  isFloated: boolean;
  /** How far it floats up. */
  rise?: number;
  restingFontSize: number;
  floatedFontSize: number;
  style?: StyleProp<TextStyle>;
};

export function FloatingLabel({ text, isFloated, rise = 20, restingFontSize, floatedFontSize, style }: Props) {
  // With the default rise of 20, `top` goes from 0 to -20.
  return (
    <GlidingText
      top={isFloated ? -rise : 0}
      fontSize={isFloated ? floatedFontSize : restingFontSize}
      style={[styles.label, style]}
    >
      {text}
    </GlidingText>
  );
}

/**
 * Takes no room in the layout and lets presses through to what lies beneath.
 */
const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    left: 0,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5),
    pointerEvents: 'none',
  },
});
