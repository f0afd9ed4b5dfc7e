/*
 * Draws a small faint dot to set neighbouring texts apart, hidden from screen readers because it
 * says nothing; the caller's styles come last and so win over the defaults.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Text } from './Text';

type Props = { extStyles?: { readonly wrapper?: StyleProp<ViewStyle>; readonly label?: StyleProp<TextStyle> } };

export function DotSeparator({ extStyles }: Props) {
  return (
    <View aria-hidden style={[styles.wrapper, extStyles?.wrapper]}>
      <Text style={[styles.dot, extStyles?.label]}>●</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { alignSelf: 'center', marginHorizontal: 4 },
  dot: { fontSize: 9, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.3) },
});
