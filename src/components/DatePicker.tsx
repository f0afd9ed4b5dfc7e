import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { changeDay, type Day, dateOf, dayOf, getRange } from './dayChoice';
import { ValuePicker } from './ValuePicker';

type Props = {
  dateOfBirth: Date | string;
  /** The first and the last day that can be chosen. */
  MIN: Date;
  MAX: Date;
  /** Receives midnight in UTC of the chosen day. */
  onDateSet: (date: Date) => void;
  disabled?: boolean;
  onBlur?(...callBackArguments: unknown[]): void;
  callBackArguments?: readonly unknown[];
  containerStyle?: StyleProp<ViewStyle>;
};

const toOption = (value: number) => ({ label: String(value), value });

export function DatePicker({ MIN, MAX, onDateSet, disabled, callBackArguments = [], ...props }: Props) {
  const current = dayOf(props.dateOfBirth);
  const limits = disabled ? { min: current, max: current } : { min: dayOf(MIN), max: dayOf(MAX) };
  const { dayRange, monthRange, yearRange } = getRange(current, limits);

  const choose = (change: Partial<Day>) => onDateSet(dateOf(changeDay(current, change, limits)));
  const shared = { disabled, onBlur: () => props.onBlur?.(...callBackArguments) };

  return (
    <View style={[styles.row, props.containerStyle]}>
      <ValuePicker
        {...shared}
        label="Day"
        selectedValue={current.day}
        options={dayRange.map(toOption)}
        onChange={(day) => choose({ day })}
        style={styles.day}
      />
      <ValuePicker
        {...shared}
        label="Month"
        selectedValue={current.month}
        options={monthRange.map(({ name, number }) => ({ label: name, value: number }))}
        onChange={(month) => choose({ month })}
        style={styles.month}
      />
      <ValuePicker
        {...shared}
        label="Year"
        selectedValue={current.year}
        options={yearRange.map(toOption)}
        onChange={(year) => choose({ year })}
        style={styles.year}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  day: { flexGrow: 1, flexShrink: 1, flexBasis: 100 },
  month: { flexGrow: 1, flexShrink: 1, flexBasis: 130, marginHorizontal: 2 },
  year: { flexGrow: 1, flexShrink: 1, flexBasis: 120 },
});
