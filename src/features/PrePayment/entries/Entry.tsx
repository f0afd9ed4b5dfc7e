import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { FieldMessage } from '../model/rules/fieldMessage';
import { EntryLine } from './EntryLine';

type Props = {
  title: string;
  message?: FieldMessage;
  /** At the end of the line. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** What the traveller types to pay, or to pay less: a line with its label above and a message below. */
export const Entry = ({ title, message, icon, style, children }: Props) => (
  <View style={[styles.entry, style]}>
    <Text style={styles.title}>{title}</Text>
    <EntryLine style={message?.isError && styles.wrong}>
      <View style={styles.value}>{children}</View>
      {icon}
    </EntryLine>
    <View aria-live="polite" style={styles.message}>
      {message && (
        <Text role={message.isError ? 'alert' : undefined} style={message.isError ? styles.error : styles.prompt}>
          {message.text}
        </Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  entry: { gap: 4 },
  title: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.doveGrayApproxColor },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  wrong: { borderBottomColor: baseStyleGuide.error },
  /** Keeps its line while there is nothing to say, so that nothing below jumps. */
  message: { minHeight: 16 },
  prompt: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.success },
  error: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.error },
});
