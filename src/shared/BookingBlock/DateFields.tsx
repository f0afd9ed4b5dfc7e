/*
 * Shows the departure and return dates as two fields over one shared calendar panel. Which of the
 * two a press on a day fills depends on the highlighted date type in the search, so pressing a
 * field first stores that type and then opens the panel. Days go to the store as they are chosen
 * and come back through the search; only the months in sight and the hovered day are local state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { chooseDay } from '#/components/Calendar/dateChoice';
import { Month } from '#/components/Calendar/Month';
import { constructMonths } from '#/components/Calendar/months';
import { Dropdown } from '#/components/Dropdown';
import { DropdownContent } from '#/components/DropdownContent';
import { DropdownLabel } from '#/components/DropdownLabel';
import { Touchable } from '#/components/Touchable';
import { setDates, setHighlightedDateType, setTravellingType } from '#/features/App/model/actions';
import { searchDateLimits } from '#/features/SearchPage/model/rules/searchDateLimits';
import { HomeDatePickerIcon, LeftChevron, RightChevron } from '#/icons';
import { arrowKeys } from '#/platform/arrowKeys';
import { takeFocus } from '#/platform/focus';
import type { HighlightedDateType, SearchParams, TripDate } from '#/types/search';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ONWARD_JOURNEY, RETURN_JOURNEY, TWO_WAY_TRIP } from '#/utils/tripTypes';
import type { BlockList } from './useOpenList';

/**
 * Also the step of a turn, so that a turn brings two new months unless the end of the list cuts it
 * short.
 */
const MONTHS_IN_SIGHT = 2;

type CalendarProps = { search: SearchParams; close: () => void };

/** Two months side by side, on which each day is stored as soon as it is chosen. */
function TwoMonths({ search, close }: CalendarProps) {
  const dispatch = useDispatch();
  const { onWardDate, returnDate, highlightedDateType: tab, tripType } = search;
  const isRoundTrip = tripType === TWO_WAY_TRIP;
  // A one-way trip doesn't count as choosing the return, even if the return tab is still
  // highlighted.
  const isChoosingReturn = isRoundTrip && tab === RETURN_JOURNEY;
  const { minDate, maxDate } = searchDateLimits(search);
  // For a return, the months begin at the departure: with minDate on 3 May and a departure on 20
  // July, they are built from 20 July on.
  const firstDay = isChoosingReturn && onWardDate > minDate ? onWardDate : minDate;
  const months = constructMonths(firstDay || minDate, maxDate);

  const chosen = (tab === RETURN_JOURNEY && returnDate) || onWardDate;
  // Worked out on the first render only; after that just the turns set it. It is the last month
  // that doesn't begin after the chosen date, or -1 without a date.
  const [start, setStart] = useState(() => months.findLastIndex(({ month }) => chosen && month <= chosen));
  // The range is applied on each render, since months can get shorter while start stays as it was
  // set. Of 12 months, a start of 11 becomes 10, which keeps two in sight; -1 becomes 0.
  const first = Math.min(Math.max(start, 0), months.length - MONTHS_IN_SIGHT);
  const [hoveredDate, hoverDay] = useState<Date>();

  const selectDay = (day: Date) => {
    const { choice, isComplete } = chooseDay({ onWardDate, returnDate, tab }, day, isRoundTrip);
    const dates = { onWardDate: choice.onWardDate, returnDate: choice.returnDate };
    // One action carries the dates and the next tab, so the store doesn't hold new dates with the
    // old tab in between.
    dispatch(setDates({ dates, highlightedDateType: choice.tab }));
    if (isComplete) close();
  };

  // A step below zero makes the back button, any other the one that leads on. It counts from
  // first, not from start: without a date start is -1, and a step of 2 from there would land on 1
  // instead of 2.
  const turn = (label: string, step: number, Chevron: typeof LeftChevron) => {
    // With 5 months, first goes from 0 to 2 and then to 3, as 4 is cut down. There 3 + 2 reaches 5
    // and the later button is disabled.
    const isEnd = step < 0 ? first === 0 : first + MONTHS_IN_SIGHT >= months.length;
    return (
      <Touchable
        aria-label={label}
        disabled={isEnd}
        onPress={() => setStart(first + step)}
        style={[styles.turn, step < 0 ? styles.back : styles.on, isEnd && styles.end]}
      >
        <Chevron width={7} height={12} fill={baseStyleGuide.secondaryColor} />
      </Touchable>
    );
  };

  return (
    <View>
      <View ref={takeFocus} {...arrowKeys(7)} style={styles.months}>
        {months.slice(Math.max(first, 0), first + MONTHS_IN_SIGHT).map((grid) => (
          <View key={grid.key} style={styles.month}>
            <Month
              grid={grid}
              dates={{ onWardDate, returnDate, hoveredDate: isChoosingReturn ? hoveredDate : undefined }}
              selectDay={selectDay}
              hoverDay={hoverDay}
            />
          </View>
        ))}
      </View>
      {turn('Earlier months', -MONTHS_IN_SIGHT, LeftChevron)}
      {turn('Later months', MONTHS_IN_SIGHT, RightChevron)}
    </View>
  );
}

const calendarIcon = <HomeDatePickerIcon width={16} height={16} />;
const showDate = (date: TripDate) => (date ? dateUtils.format(date, 'ddd, D MMM YYYY') : 'Select Date');

export function DateFields({ search, list }: { search: SearchParams; list: BlockList }) {
  const dispatch = useDispatch();
  const { highlightedDateType, tripType } = search;
  const isRoundTrip = tripType === TWO_WAY_TRIP;
  const isReturn = isRoundTrip && highlightedDateType === RETURN_JOURNEY;

  // Pressing the field whose calendar is open closes it; pressing the other one leaves the panel
  // open and only changes which date is being chosen.
  const pressField = (type: HighlightedDateType) => {
    if (list.isOpen && type === highlightedDateType) {
      list.close();
      return;
    }
    // The return field works on a one-way trip too, and turns it into a round trip. Otherwise
    // isReturn and the calendar's isChoosingReturn would both stay false.
    if (type === RETURN_JOURNEY && !isRoundTrip) dispatch(setTravellingType(TWO_WAY_TRIP));
    dispatch(setHighlightedDateType(type));
    list.open();
  };

  return (
    <Dropdown visible={list.isOpen} onOutsideClickHandler={list.close} extStyles={{ wrapperStyles: styles.fields }}>
      <DropdownLabel
        title="Departure Date"
        label={showDate(search.onWardDate)}
        icon={calendarIcon}
        onClickHandler={() => pressField(ONWARD_JOURNEY)}
        testID="departure-date-dropdown-label-test-id"
        extStyles={{ container: styles.field }}
      />
      <DropdownLabel
        title="Return Date"
        label={showDate(isRoundTrip ? search.returnDate : '')}
        icon={calendarIcon}
        onClickHandler={() => pressField(RETURN_JOURNEY)}
        testID="return-date-dropdown-label-test-id"
        extStyles={{ container: [styles.field, !isRoundTrip && styles.oneWay] }}
      />
      <DropdownContent
        visible={list.isOpen}
        isHomeCalendar
        extStyles={{ container: styles.panel, iconWrapper: isReturn && styles.returnPointer }}
      >
        <TwoMonths search={search} close={list.close} />
      </DropdownContent>
    </Dropdown>
  );
}

/**
 * These widths hang together: two months of 330 take 660 of the panel's 675, and the back button
 * at 290 lies over the right end of the first month. Change them as a set.
 */
const styles = StyleSheet.create({
  fields: { flex: 1, flexDirection: 'row', gap: 16 },
  field: { flex: 1 },
  oneWay: { opacity: 0.5, backgroundColor: baseStyleGuide.galleryApproxColor },
  panel: { width: 675, paddingBottom: 12 },
  returnPointer: { left: '50%' },
  months: { flexDirection: 'row', justifyContent: 'center' },
  month: { width: 330 },
  turn: { position: 'absolute', top: 6, padding: 14 },
  back: { left: 290 },
  on: { right: 6 },
  end: { opacity: 0.3 },
});
