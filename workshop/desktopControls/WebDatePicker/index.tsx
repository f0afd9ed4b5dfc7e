/*
 * Shows a calendar in three steps, years, months and days, and hands the picked day to onSelect.
 * The state is the step being drawn and the month in view. Choosing a year leads to the months and
 * choosing a month to the days, while the month and year in the header lead back to those choices.
 * Dates from the props are cut to local midnight before they are compared or passed on.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { LeftChevron, RightChevron } from '#/icons';
import { type DateInput, dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { dayOf, isMonthOff, yearsFromLast } from './calendar';
import { Month } from './Month';
import { MonthSelector } from './MonthSelector';

/**
 * Indexed by getMonth(). The header shows the names as written, while the choice of a month cuts
 * them to three letters, so 'March' becomes 'Mar'.
 */
const MONTHS = ['Jan', 'Feb', 'March', 'April', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/**
 * The Date constructor carries over the edge of a year: January 2015 with a count of -1 gives 1
 * December 2014. Day 1 is used because a 31st would spill past a shorter month.
 */
const monthAfter = (month: Date, count: number) => new Date(month.getFullYear(), month.getMonth() + count, 1);

type Step = 'days' | 'months' | 'years';

type MonthHeaderProps = { month: Date; onMonthChange: (month: Date) => void; onStepChange: (step: Step) => void };

/**
 * Holds no state: the arrows pass a new month up, and the name and the year ask for another step.
 */
function MonthHeader({ month, onMonthChange, onStepChange }: MonthHeaderProps) {
  const chevron = { width: 6, height: 8, fill: baseStyleGuide.boulderApproxColor };
  return (
    <View style={[styles.header, styles.monthHeader]}>
      <Touchable
        aria-label="Previous month"
        onPress={() => onMonthChange(monthAfter(month, -1))}
        hitSlop={10}
        style={styles.chevron}
      >
        <LeftChevron {...chevron} />
      </Touchable>
      <View style={styles.shownMonth} aria-live="polite">
        <Touchable onPress={() => onStepChange('months')}>
          <Text style={styles.monthName}>{MONTHS[month.getMonth()]}</Text>
        </Touchable>
        <Touchable onPress={() => onStepChange('years')}>
          <Text style={styles.title}>{month.getFullYear()}</Text>
        </Touchable>
      </View>
      <Touchable
        aria-label="Next month"
        onPress={() => onMonthChange(monthAfter(month, 1))}
        hitSlop={10}
        style={styles.chevron}
      >
        <RightChevron {...chevron} />
      </Touchable>
    </View>
  );
}

type Props = {
  currentDate?: DateInput;
  /** Both bounds can be picked. */
  minDate: DateInput;
  maxDate: DateInput;
  /** Receives the day's local midnight. */
  onSelect: (day: Date) => void;
};

/** Picks one day, and takes the focus as it appears. Without a current date it opens on the choice of a year. */
export function WebDatePicker({ currentDate, minDate, maxDate, onSelect }: Props) {
  // An absent or invalid date gives undefined, which makes the picker open on the years and marks
  // no choice. dayOf drops the time of day, without which Month could not find the current day by
  // its exact time.
  const current = currentDate && dateUtils.isValid(currentDate) ? dayOf(currentDate) : undefined;
  // The grid's days are midnights, so the bounds must be too. A minimum at 09:00 would otherwise
  // shut out its own day.
  const bounds = { minDate: dayOf(minDate), maxDate: dayOf(maxDate) };
  // useState reads these initial values on the first render only, so a later currentDate moves the
  // mark but not the month in view.
  const [month, setMonth] = useState(current ?? bounds.maxDate);
  const [step, setStep] = useState<Step>(current ? 'days' : 'years');
  const shownYear = month.getFullYear();

  // Runs from the maximum's year down to the minimum's, both included: bounds in 2010 and 2020
  // give eleven choices, 2020 first.
  const years = yearsFromLast(bounds).map((year) => ({
    value: year,
    label: String(year),
    isChosen: current !== undefined && year === shownYear,
  }));
  // Rebuilt from the year in view on each render. With a minimum of 1 February 2010, January is
  // off in 2010 but open in 2011.
  const months = MONTHS.map((name, index) => ({
    value: index,
    label: name.slice(0, 3),
    isOff: isMonthOff(shownYear, index, bounds),
    isChosen: index === current?.getMonth(),
  }));
  // Keeps the month number but moves to day 1, since 29 February carried into a common year would
  // become 1 March.
  const chooseYear = (year: number) => {
    setMonth(new Date(year, month.getMonth(), 1));
    setStep('months');
  };
  // Takes the year in view, which chooseYear or the header's arrows may have changed: from
  // December 2014, 'Jun' opens June 2014.
  const chooseMonth = (index: number) => {
    setMonth(new Date(shownYear, index, 1));
    setStep('days');
  };

  return (
    <View style={styles.calendar}>
      {step === 'days' ? (
        <MonthHeader month={month} onMonthChange={setMonth} onStepChange={setStep} />
      ) : (
        <View style={styles.header}>
          <Text style={styles.title}>{step === 'years' ? 'Select Year' : 'Select Month'}</Text>
        </View>
      )}
      <ScrollView style={styles.body}>
        {step === 'days' && <Month month={month} bounds={bounds} currentDate={current} onSelect={onSelect} />}
        {step === 'months' && <MonthSelector choices={months} onChoose={chooseMonth} />}
        {step === 'years' && <MonthSelector choices={years} onChoose={chooseYear} />}
      </ScrollView>
    </View>
  );
}

const { boldFontWeight, largeFontSize, regularFontSize, secondaryColor, white } = baseStyleGuide;

/**
 * The calendar's 262 leaves 5 on each side of Month, which is 252 wide and centres itself. Content
 * taller than the body's 234 scrolls.
 */
const styles = StyleSheet.create({
  calendar: {
    width: 262,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: white,
    boxShadow: `0 0 2px ${baseStyleGuide.silverApproxColor}`,
    overflow: 'hidden',
  },
  header: { marginBottom: 8, paddingVertical: 12, paddingHorizontal: 10, backgroundColor: secondaryColor },
  monthHeader: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  shownMonth: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  monthName: { color: white, fontSize: regularFontSize },
  title: { color: white, fontSize: largeFontSize, fontWeight: boldFontWeight },
  chevron: {
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: white,
  },
  body: { maxHeight: 234 },
});
