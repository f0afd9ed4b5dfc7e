import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  /** What the input names in its `aria-describedby`. */
  id: string;
  message?: string;
  style?: StyleProp<TextStyle>;
};

/** What is wrong with a field, under it; read out as it appears. */
export function FieldMessage({ id, message, style }: Props) {
  return (
    <View id={id} aria-live="polite">
      {message ? <Text style={[styles.message, style]}>{message}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  message: {
    marginTop: 5,
    color: baseStyleGuide.guardsmanRedApproxColor,
    fontSize: baseStyleGuide.smallFontSize,
  },
});
