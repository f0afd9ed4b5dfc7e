import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { changeDay, type Day, dateOf, dayOf, getRange } from './dayChoice';
import { ValuePicker } from './ValuePicker';
import type { PickerOption } from './valuePickerProps';

type Props = {
  /** Missing until a day is chosen. */
  dateOfBirth: Date | string | null;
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

const OPEN = -1;
const openDay: Day = { day: OPEN, month: OPEN, year: OPEN };

const toOption = (value: number) => ({ label: String(value), value });

export function DatePicker({ MIN, MAX, onDateSet, disabled, callBackArguments = [], ...props }: Props) {
  const [entered, setEntered] = useState(openDay);
  const chosen = props.dateOfBirth ? dayOf(props.dateOfBirth) : undefined;
  const current = chosen ?? entered;
  const limits = disabled && chosen ? { min: chosen, max: chosen } : { min: dayOf(MIN), max: dayOf(MAX) };
  const { dayRange, monthRange, yearRange } = getRange(chosen ?? openDay, limits);

  const choose = (change: Partial<Day>) => {
    const day = { ...current, ...change };
    if (Object.values(day).includes(OPEN)) setEntered(day);
    else onDateSet(dateOf(changeDay(current, change, limits)));
  };
  const shared = { disabled, onBlur: () => props.onBlur?.(...callBackArguments) };
  const optionsFor = (label: string, options: readonly PickerOption<number>[]) =>
    chosen ? options : [{ label, value: OPEN }, ...options];

  return (
    <View style={[styles.row, props.containerStyle]}>
      <ValuePicker
        {...shared}
        label="Day"
        selectedValue={current.day}
        options={optionsFor('Day', dayRange.map(toOption))}
        onChange={(day) => choose({ day })}
        style={styles.day}
      />
      <ValuePicker
        {...shared}
        label="Month"
        selectedValue={current.month}
        options={optionsFor(
          'Month',
          monthRange.map(({ name, number }) => ({ label: name, value: number })),
        )}
        onChange={(month) => choose({ month })}
        style={styles.month}
      />
      <ValuePicker
        {...shared}
        label="Year"
        selectedValue={current.year}
        options={optionsFor('Year', yearRange.map(toOption))}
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
