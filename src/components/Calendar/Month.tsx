/*
 * Draws one month of the calendar as a title, a row of weekday names and rows of seven cells. For
 * each day `markOf` compares the cell with the chosen dates, and the mark picks the band behind
 * the day and whether it gets a circle. `heightOf` tells the list how tall a month is without
 * drawing it, so its constants and the styles have to change together.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import type { TripDates } from '#/types/search';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { MonthGrid } from './months';

/**
 * Starts on Monday like the weeks in `MonthGrid`; the names are also the keys of the cells in a
 * week.
 */
const WEEK_DAYS = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];
/**
 * The title's 56 plus the weekday row's 28.
 */
const HEADING_HEIGHT = 84;
/**
 * A day's 40 plus its bottom margin of 8. A month of five weeks is then 84 + 5 * 48 = 324 high.
 */
const WEEK_HEIGHT = 48;

export const heightOf = ({ weeks }: MonthGrid) => HEADING_HEIGHT + weeks.length * WEEK_HEIGHT;

interface MarkedDates extends TripDates {
  /** While there is no return date, the range leads to this day. */
  readonly hoveredDate?: Date;
}

/** Onward day, range and return day read as one band. */
type Mark = 'alone' | 'onward' | 'range' | 'return';

/**
 * With onward day 10 and return day 14, 10 is 'onward', 11 to 13 are 'range' and 14 is 'return'.
 * The onward check comes first, so a return on the same day gives 'alone', a band rounded on both
 * sides.
 */
function markOf(day: Date, { onWardDate, returnDate, hoveredDate }: MarkedDates): Mark | undefined {
  const lastDay = returnDate || hoveredDate;
  if (dateUtils.isEqual(day, onWardDate)) return lastDay && !dateUtils.isEqual(day, lastDay) ? 'onward' : 'alone';
  if (dateUtils.isEqual(day, returnDate)) return 'return';
  // A last day that is only hovered falls in here too, so it gets the band but no circle until it
  // is chosen.
  return onWardDate && lastDay && day > onWardDate && day <= lastDay ? 'range' : undefined;
}

type DayProps = {
  /** Its midnight. A number lets a day stay as it is drawn while others change. */
  time: number;
  isDisabled: boolean;
  mark?: Mark;
  isTabStop: boolean;
  selectDay: (day: Date) => void;
  hoverDay?: (day: Date) => void;
};

function CalendarDay({ time, isDisabled, mark, isTabStop, selectDay, hoverDay }: DayProps) {
  const day = new Date(time);
  const isSelected = mark !== undefined && mark !== 'range';
  const date = (
    <Text style={[styles.date, isDisabled && styles.disabledDate, isSelected && styles.selectedDate]}>
      {day.getDate()}
    </Text>
  );
  return (
    <Touchable
      aria-label={dateUtils.format(day, 'dddd, D MMMM YYYY')}
      aria-pressed={isSelected}
      tabIndex={isTabStop ? 0 : -1}
      disabled={isDisabled}
      onPress={() => selectDay(day)}
      onHoverIn={() => hoverDay?.(day)}
      style={[styles.day, mark && bands[mark]]}
    >
      {isSelected ? <View style={styles.circle}>{date}</View> : date}
    </Touchable>
  );
}

type Props = Pick<DayProps, 'selectDay' | 'hoverDay'> & { grid: MonthGrid; dates: MarkedDates };

export function Month({ grid: { month, weeks }, dates, ...actions }: Props) {
  const days = weeks.flat().filter((cell) => cell && !cell.isDisabled);
  // The one day of the month that the Tab key reaches: the first marked day, or else the first
  // that can be chosen. For a trip from 28 March to 3 April it is 1 April in April's grid. If
  // every day is disabled it is undefined and the month has no tab stop.
  const tabStop = days.find((cell) => cell && markOf(cell.value, dates)) ?? days[0];
  return (
    <View style={styles.month}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {dateUtils.format(month, 'MMMM YYYY')}
      </Text>
      <View style={styles.week} aria-hidden>
        {WEEK_DAYS.map((name) => (
          <Text key={name} style={styles.weekDay}>
            {name}
          </Text>
        ))}
      </View>
      {weeks.map((week, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a month's weeks never change places
        <View key={index} style={styles.week}>
          {week.map((cell, weekDay) =>
            cell ? (
              <CalendarDay
                key={WEEK_DAYS[weekDay]}
                time={cell.value.getTime()}
                isDisabled={cell.isDisabled}
                mark={markOf(cell.value, dates)}
                isTabStop={cell === tabStop}
                {...actions}
              />
            ) : (
              <View key={WEEK_DAYS[weekDay]} style={styles.day} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

const { baseDarkTextColor, boulderApproxColor, pseudoMediumFontSize, secondaryColor, smallFontSize, white } =
  baseStyleGuide;

const styles = StyleSheet.create({
  month: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: baseStyleGuide.defaultPadding },
  title: {
    height: 56,
    paddingTop: 20,
    color: baseDarkTextColor,
    fontSize: pseudoMediumFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
  },
  week: { flexDirection: 'row' },
  weekDay: { flex: 1, height: 28, color: boulderApproxColor, fontSize: smallFontSize, textAlign: 'center' },
  day: { flex: 1, height: 40, marginBottom: 8, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 3,
    borderColor: '#EC8A13',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: secondaryColor,
  },
  date: { color: baseDarkTextColor, fontSize: pseudoMediumFontSize },
  disabledDate: { opacity: 0.25 },
  selectedDate: { color: white, fontWeight: baseStyleGuide.boldFontWeight },
});

/**
 * Appends an alpha of hex 26, which is 38 of 255 or about 15 percent; this needs `secondaryColor`
 * to be a six-digit hex colour.
 */
const backgroundColor = `${secondaryColor}26`;

/**
 * Days in a row touch, so their bands join into one. The radius of 20 is half the day's height of
 * 40, which makes the ends round.
 */
const bands: Record<Mark, ViewStyle> = StyleSheet.create({
  alone: { borderRadius: 20, backgroundColor },
  onward: { borderTopLeftRadius: 20, borderBottomLeftRadius: 20, backgroundColor },
  range: { backgroundColor },
  return: { borderTopRightRadius: 20, borderBottomRightRadius: 20, backgroundColor },
});
