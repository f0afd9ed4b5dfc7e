/*
 * Draws one month as a grid of whole weeks under a row of weekday names. daysOnView supplies the
 * days, with those of the neighbouring months that fill the first and last week, and isDayOff
 * disables the ones outside the bounds. A press hands the day's Date to onSelect; the component
 * keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { arrowKeys } from '#/platform/arrowKeys';
import { takeFocus } from '#/platform/focus';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { type Bounds, daysOnView, isDayOff } from './calendar';

/**
 * Sunday comes first to match the grid, which daysOnView starts on a Sunday.
 */
const WEEK_DAYS = ['SUN', 'MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT'];

type Props = {
  /** Any day of the month to show. */
  month: Date;
  bounds: Bounds;
  currentDate?: Date;
  onSelect: (day: Date) => void;
};

export function Month({ month, bounds, currentDate, onSelect }: Props) {
  const days = daysOnView(month);
  // Compares milliseconds, as two Date objects are not equal by ===. currentDate therefore has to
  // be a local midnight like the days of the grid: one at 09:45 would match no cell.
  const isCurrent = (day: Date) => day.getTime() === currentDate?.getTime();
  // The month number is enough, since the grid reaches at most six days into either neighbouring
  // month.
  const isNeighbour = (day: Date) => day.getMonth() !== month.getMonth();
  // Lets Tab enter the grid at one place: the current day if it is on view, otherwise the first
  // day of this month that can be picked. With a lower bound of 10 February and no current date,
  // February's stop is the 10th.
  const tabStop = days.find(isCurrent) ?? days.find((day) => !isNeighbour(day) && !isDayOff(day, bounds));

  return (
    <View style={styles.month}>
      <View style={styles.week} aria-hidden>
        {WEEK_DAYS.map((name) => (
          <Text key={name} style={styles.weekDay}>
            {name}
          </Text>
        ))}
      </View>
      <View ref={takeFocus} {...arrowKeys(7)} style={styles.week}>
        {days.map((day) => {
          const isOff = isDayOff(day, bounds);
          return (
            <Touchable
              key={day.getTime()}
              aria-label={dateUtils.format(day, 'dddd, D MMMM YYYY')}
              aria-pressed={isCurrent(day)}
              tabIndex={day === tabStop ? 0 : -1}
              onPress={() => onSelect(day)}
              disabled={isOff}
              style={[styles.day, isCurrent(day) && styles.currentDay]}
            >
              <Text
                style={[
                  styles.date,
                  (isOff || isNeighbour(day)) && styles.greyDate,
                  isCurrent(day) && styles.currentDate,
                ]}
              >
                {day.getDate()}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const { boulderApproxColor, codGrayApproxColor, dustyGrayApproxColor, regularFontSize } = baseStyleGuide;

/**
 * Seven cells of 36 fill the width of 252 exactly, so the row wraps after each Saturday. A change
 * to one of these widths needs the same change in the others.
 */
const styles = StyleSheet.create({
  month: { width: 252, alignSelf: 'center' },
  week: { flexDirection: 'row', flexWrap: 'wrap' },
  weekDay: { width: 36, color: boulderApproxColor, fontSize: regularFontSize, textAlign: 'center' },
  day: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  currentDay: { backgroundColor: baseStyleGuide.secondaryColor },
  date: { color: codGrayApproxColor, fontSize: regularFontSize },
  greyDate: { color: dustyGrayApproxColor },
  currentDate: { color: baseStyleGuide.white },
});
