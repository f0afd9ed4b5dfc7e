/*
 * Puts a label above a date picker and an error message below it; the remaining props go to the
 * picker untouched.
 */
import { type ComponentProps, useId } from 'react';
import { View } from 'react-native';
import { DatePicker } from '#/components/DatePicker';
import { Text } from '#/components/Text';
import { baseStyleSheet } from '#/utils/styleGuide';

type Props = ComponentProps<typeof DatePicker> & { label: string; errorMsg?: string };

export function DayField({ label, errorMsg, ...picker }: Props) {
  // Ties the message to the group for screen readers, with an id that differs between the fields
  // of one form.
  const messageId = useId();
  return (
    <View role="group" aria-label={label} aria-describedby={errorMsg && messageId}>
      <Text style={baseStyleSheet.labelStyles}>{label}</Text>
      <DatePicker {...picker} />
      {errorMsg && (
        <Text id={messageId} role="alert" style={baseStyleSheet.fieldMessage}>
          {errorMsg}
        </Text>
      )}
    </View>
  );
}
