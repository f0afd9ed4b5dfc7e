import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { DatePicker } from '#/components/DatePicker';
import { Text } from '#/components/Text';
import { baseStyleSheet } from '#/utils/styleGuide';

type Props = ComponentProps<typeof DatePicker> & { label: string; errorMsg?: string };

export const DayField = ({ label, errorMsg, ...picker }: Props) => (
  <View role="group" aria-label={label}>
    <Text style={baseStyleSheet.labelStyles}>{label}</Text>
    <DatePicker {...picker} />
    {errorMsg && (
      <Text role="alert" style={baseStyleSheet.fieldMessage}>
        {errorMsg}
      </Text>
    )}
  </View>
);
