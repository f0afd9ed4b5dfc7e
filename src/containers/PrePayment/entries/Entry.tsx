import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  title: string;
  /** Below the line: what is missing, or wrong. */
  message?: { readonly text: string; readonly isError: boolean };
  /** At the end of the line. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A labelled line of a card's form, on phones and on the web. */
export const CardEntry = ({ title, message, icon, style, children }: Props) => (
  <View style={[styles.entry, style]}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.line}>
      <View style={styles.value}>{children}</View>
      {icon}
    </View>
    <View aria-live="polite" style={styles.message}>
      {message && <Text style={message.isError ? styles.error : styles.prompt}>{message.text}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  entry: { gap: 4 },
  title: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.doveGrayApproxColor },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.lightGrey,
  },
  value: { flex: 1 },
  /** Keeps its line while there is nothing to say, so that nothing below jumps. */
  message: { minHeight: 16 },
  prompt: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.success },
  error: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.error },
});
