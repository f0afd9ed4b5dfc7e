import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { acrossWindow } from '#/components/Centred';
import { Header } from '#/components/Header';
import { itemLayout } from '#/components/itemLayout';
import { arrowKeys } from '#/platform/arrowKeys';
import { takeFocus } from '#/platform/focus';
import { SafeAreaView } from '#/platform/SafeAreaView';
import type { HighlightedDateType, TripDates } from '#/types/search';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';
import { RETURN_JOURNEY } from '#/utils/tripTypes';
import { useLatest } from '#/utils/useLatest';
import { useBeforeDrawing } from '#/utils/useOnChange';
import { DateTabs } from './DateTabs';
import { chooseDay, type DateChoice } from './dateChoice';
import { heightOf, Month } from './Month';
import { constructMonths, type MonthGrid } from './months';

/** They may fit on a screen. Such a list can't open at a month: it would never draw the ones before. */
const FEW_MONTHS = 4;

type Props = TripDates & {
  isRoundTrip: boolean;
  /** The date that the first day goes to. */
  selectedTab: HighlightedDateType;
  /** Both days can be chosen. */
  minDate: Date;
  maxDate: Date;
  title: string;
  /** Called once the choice is complete; the calendar stays until it is taken away. */
  setDates: (dates: TripDates) => void;
  closeCalender: () => void;
  /** Makes it a one-way trip; without this a return date can only change. */
  onRemoveReturnDate?: () => void;
  trackEvent?: (category: string, label: string) => void;
};

/** A screen of months on which the traveller picks the day to leave and, for a round trip, the day to return. */
export function Calendar({ isRoundTrip, minDate, maxDate, title, trackEvent, ...props }: Props) {
  const [choice, setChoice] = useState<DateChoice>({
    onWardDate: props.onWardDate,
    returnDate: isRoundTrip ? props.returnDate : '',
    tab: props.selectedTab,
  });
  const isReturn = isRoundTrip && choice.tab === RETURN_JOURNEY;
  const months = constructMonths((isReturn && choice.onWardDate) || minDate, maxDate);
  const [openedAt] = useState(() =>
    Math.max(
      months.findLastIndex(({ month }) => choice.onWardDate && month <= choice.onWardDate),
      0,
    ),
  );

  const selectDay = (day: Date) => {
    const { choice: next, isComplete } = chooseDay(choice, day, isRoundTrip);
    setChoice(next);
    if (!isComplete) return;
    props.setDates({ onWardDate: next.onWardDate, returnDate: next.returnDate });
    trackEvent?.('Calendar', 'Done');
  };

  // The list itself gets there only after its first frame.
  const list = useRef<FlatList<MonthGrid>>(null);

  useBeforeDrawing([], () => {
    list.current?.scrollToIndex({ index: openedAt, animated: false });
  });

  const selectLatest = useLatest(selectDay);

  const { onRemoveReturnDate } = props;
  const removeReturnDate = () => {
    setChoice({ onWardDate: choice.onWardDate, returnDate: '' });
    onRemoveReturnDate?.();
  };
  const goBack = () => {
    trackEvent?.('Calendar', 'Back');
    props.closeCalender();
  };

  return (
    <SafeAreaView edges={['bottom']} role="main" style={styles.screen}>
      {safeArea.renderSafeAreaView()}
      <Header headerText={title} isBackButton backButton={{ cb: goBack }} />
      {isRoundTrip && (
        <DateTabs
          choice={choice}
          toggleTabs={(tab) => setChoice({ ...choice, tab })}
          onRemoveReturnDate={onRemoveReturnDate && removeReturnDate}
        />
      )}
      <View ref={takeFocus} {...arrowKeys(7)} style={styles.months}>
        <FlatList
          ref={list}
          data={months}
          renderItem={({ item }) => <Month grid={item} dates={choice} selectDay={selectLatest} />}
          extraData={choice}
          contentContainerStyle={acrossWindow}
          getItemLayout={itemLayout(months.map(heightOf))}
          initialScrollIndex={months.length > FEW_MONTHS ? openedAt : 0}
          initialNumToRender={3}
          maxToRenderPerBatch={1}
          windowSize={3}
        />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: baseStyleGuide.white },
  months: { flex: 1 },
});
