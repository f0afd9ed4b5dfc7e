import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '#/components/Text';
import { takeLostFocus } from '#/platform/focus';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = { text: string; style?: StyleProp<TextStyle> };

/** Heads each page of the game. Whoever uses the keyboard goes on from here. */
export const GameTitle = ({ text, style }: Props) => (
  <Text ref={takeLostFocus} role="heading" aria-level={1} style={[styles.title, style]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    color: baseStyleGuide.primaryColor,
    fontSize: 22,
    fontWeight: baseStyleGuide.boldFontWeight,
    textAlign: 'center',
  },
});
