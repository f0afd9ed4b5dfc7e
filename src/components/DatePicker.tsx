/*
 * Edits a day through three pickers that share one string. The string is split for display, and
 * each choice joins the new part with the other two and passes the result to `enter`. Nothing is
 * stored here, so the caller has to return the string as `day`. The parts are not checked against
 * each other: "1990-02-31" is passed on as well.
 */
import { StyleSheet, View } from 'react-native';
import type { DayWindow } from '#/utils/calendarDay';
import { ValuePicker } from './ValuePicker';

/**
 * The order counts, because `toOption` makes the value from the position.
 */
const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

type Props = {
  /** "1990-05-12"; what was not chosen yet is left out, as in "1990--". */
  day: string;
  /**
   * Affects the list of years only; days and months are offered in full.
   */
  days: DayWindow;
  enter: (day: string) => void;
  disabled?: boolean;
};

/**
 * Includes both ends: 1 and 3 give "1", "2", "3". A last number below the first gives an empty
 * list.
 */
const numbers = (first: number, last: number) =>
  Array.from({ length: Math.max(last - first + 1, 0) }, (_, index) => String(first + index));

/**
 * The value is the position from 1, padded to two digits as the date string needs: index 8 gives
 * "09", both for the day "9" and for September.
 */
const toOption = (label: string, index: number) => ({ label, value: String(index + 1).padStart(2, '0') });

const dayOptions = numbers(1, 31).map(toOption);
const monthOptions = MONTHS.map(toOption);

const yearOf = (day: string) => Number(day.slice(0, 4));

/**
 * Years beyond the window stand in the list too: whoever types a year that is missing would get one that begins alike.
 */
function yearOptions({ min, max }: DayWindow, year: string) {
  // An empty year becomes 0, and `|| Infinity` keeps that from winning. With a window from 1990
  // the list starts at 1980, or at 1950 if that year is already entered.
  const first = Math.min(yearOf(min) - 10, Number(year) || Infinity);
  // No such guard is needed here, since the 0 of an empty year never is the largest.
  const last = Math.max(yearOf(max), new Date().getFullYear(), Number(year));
  return numbers(first, last).map((label) => ({ label, value: label }));
}

/** Takes every day, also one outside the window: the form tells what is wrong with it. */
export function DatePicker({ day, days, enter, disabled }: Props) {
  // "1990--" splits into "1990" and two empty parts, which select the placeholder options. The
  // defaults cover an empty string, which gives a single part.
  const [year = '', month = '', date = ''] = day.split('-');
  return (
    <View style={styles.row}>
      <ValuePicker
        label="Day"
        selectedValue={date}
        options={[{ label: 'Day', value: '' }, ...dayOptions]}
        onChange={(chosen) => enter([year, month, chosen].join('-'))}
        disabled={disabled}
        style={styles.day}
      />
      <ValuePicker
        label="Month"
        selectedValue={month}
        options={[{ label: 'Month', value: '' }, ...monthOptions]}
        onChange={(chosen) => enter([year, chosen, date].join('-'))}
        disabled={disabled}
        style={styles.month}
      />
      <ValuePicker
        label="Year"
        selectedValue={year}
        options={[{ label: 'Year', value: '' }, ...yearOptions(days, year)]}
        onChange={(chosen) => enter([chosen, month, date].join('-'))}
        disabled={disabled}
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
