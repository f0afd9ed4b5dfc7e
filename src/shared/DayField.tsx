import { View } from 'react-native';
import { DatePicker } from '#/components/DatePicker';
import { Text } from '#/components/Text';
import { calendarDay, type DayWindow, isWithin } from '#/utils/calendarDay';
import { baseStyleSheet } from '#/utils/styleGuide';

type Props = {
  label: string;
  /** Empty until one is chosen. */
  day: string;
  days: DayWindow;
  enter: (day: string) => void;
  disabled?: boolean;
  errorMsg?: string;
};

export const DayField = ({ label, day, days, enter, disabled, errorMsg }: Props) => (
  <View role="group" aria-label={label}>
    <Text style={baseStyleSheet.labelStyles}>{label}</Text>
    <DatePicker
      // One outside the window would show as the nearest that can be chosen.
      dateOfBirth={disabled || isWithin(days, day) ? day : ''}
      MIN={new Date(days.min)}
      MAX={new Date(days.max)}
      onDateSet={(date) => enter(calendarDay.chosen(date))}
      disabled={disabled}
    />
    {errorMsg && (
      <Text role="alert" style={baseStyleSheet.fieldMessage}>
        {errorMsg}
      </Text>
    )}
  </View>
);
