import { type ReactNode, useContext, useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Centred } from '#/components/Centred';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { LeftChevron, RightChevron } from '#/icons';
import { takeLostFocus } from '#/platform/focus';
import { followKeys } from '#/platform/intoView';
import type { LowFareMarket } from '#/types/availability';
import { gradient } from '#/utils/gradient';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOnOpening } from '#/utils/useOnOpening';
import { useFlightResults } from '../FlightResultsContext';
import { lowFareViewSegregation } from '../model/rules/lowFares';
import { selectLowfareIndex, selectLowfares, selectReturnLowfareIndex, selectReturnLowfares } from '../model/selectors';
import { useAmount } from '../useAmount';
import { useDayChoice } from './useDayChoice';

/** Of the onward and of the return trip. */
const selectDays = [selectLowfares, selectReturnLowfares] as const;
const selectIndex = [selectLowfareIndex, selectReturnLowfareIndex] as const;

/** On phones, where the days at the sides are cut off to show that there are more. */
const CELL_WIDTH = 100;
const DESKTOP_CELLS = 7;

type DayProps = { day: LowFareMarket; width: number; onPress: () => void };

function Day({ day, width, onPress }: DayProps) {
  const { search, tripIndex } = useFlightResults();
  const { isDesktop } = useContext(ScreenDimsContext);
  const amount = useAmount();
  const { fareAmount } = lowFareViewSegregation({ lowfareMarket: day, searchParams: search, tripIndex });
  const { isCurrentDate, isOneDayBehindDate } = day;
  const look = isDesktop ? desktopLook : phoneLook;
  const hasLine = !isCurrentDate && !isOneDayBehindDate;

  // After a search for another day. As an effect, so that the title of another journey comes first.
  const button = useRef<View>(null);
  useOnOpening(() => {
    if (isCurrentDate) takeLostFocus(button.current);
  });
  return (
    <Touchable
      ref={button}
      aria-pressed={isCurrentDate}
      onFocus={() => followKeys(button.current)}
      onPress={onPress}
      style={[styles.day, { width }, hasLine && look.line, isCurrentDate && [styles.current, look.current]]}
    >
      <Text style={[look.text, !isCurrentDate && look.otherText]}>{day.departureDateToShow}</Text>
      <Text style={[look.text, styles.amount]}>{fareAmount ? amount(fareAmount) : 'NA'}</Text>
    </Touchable>
  );
}

type NeighbourProps = { isShown: boolean; isNext?: boolean; onPress?: () => void; children: ReactNode };

/** Leads to the day before or after the searched one, where there is one. Its room is kept until the days are known. */
const Neighbour = ({ isShown, isNext, onPress, children }: NeighbourProps) => (
  <View style={styles.side}>
    {isShown && (
      <Touchable
        disabled={!onPress}
        onPress={onPress}
        style={[styles.neighbour, isNext && styles.next, !onPress && styles.disabled]}
      >
        {children}
      </Touchable>
    )}
  </View>
);

/** Keeps the day at `index` in the middle of the list. */
function useCentring(index: number, count: number) {
  const { isDesktop } = useContext(ScreenDimsContext);
  const ref = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const cellWidth = isDesktop ? width / DESKTOP_CELLS : CELL_WIDTH;
  useLayoutEffect(() => {
    if (count > 0) ref.current?.scrollTo({ x: Math.max(0, (index + 0.5) * cellWidth - width / 2), animated: false });
  }, [index, count, width, cellWidth]);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return { cellWidth, list: { ref, onLayout } };
}

/** The days around the searched one with their lowest fares. */
export function LowfareCalendar() {
  const { tripIndex } = useFlightResults();
  const { isDesktop } = useContext(ScreenDimsContext);
  const days = useSelector(selectDays[tripIndex]);
  const { cellWidth, list } = useCentring(useSelector(selectIndex[tripIndex]), days.length);
  const chooseDay = useDayChoice();
  const choose = (day?: LowFareMarket) => day && (() => chooseDay(day));
  const hasDays = days.length > 0;

  return (
    <View style={[styles.band, isDesktop ? styles.desktopBand : styles.phoneBand]}>
      <Centred style={styles.content}>
        {isDesktop && (
          <Neighbour isShown={hasDays} onPress={choose(days.find(({ isOneDayBehindDate }) => isOneDayBehindDate))}>
            <LeftChevron width={5} height={10} />
            <Text style={desktopLook.text}>Previous Day</Text>
          </Neighbour>
        )}
        <ScrollView
          {...list}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.days}
          role="group"
          aria-label="Other days"
        >
          {days.map((day) => (
            <Day key={day.departureDate} day={day} width={cellWidth} onPress={() => chooseDay(day)} />
          ))}
        </ScrollView>
        {isDesktop && (
          <Neighbour isShown={hasDays} isNext onPress={choose(days.find(({ isOneDayAheadDate }) => isOneDayAheadDate))}>
            <Text style={desktopLook.text}>Next Day</Text>
            <RightChevron width={6} height={10} />
          </Neighbour>
        )}
      </Centred>
    </View>
  );
}

const { altoApproxColor, defaultPadding, primaryColor, primaryColorFirstShade, secondaryColor, smallFontSize, white } =
  baseStyleGuide;

const styles = StyleSheet.create({
  band: { height: 56 },
  content: { flex: 1, flexDirection: 'row' },
  phoneBand: gradient(primaryColor, primaryColorFirstShade),
  desktopBand: { borderBottomWidth: 1, borderBottomColor: altoApproxColor },
  days: { flexGrow: 1 },
  day: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  current: { borderBottomColor: secondaryColor },
  amount: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  side: { width: 116 },
  neighbour: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: defaultPadding },
  next: { justifyContent: 'flex-end' },
  disabled: { opacity: 0.4 },
});

const phoneLook = StyleSheet.create({
  text: { color: white, fontSize: smallFontSize },
  otherText: { opacity: 0.7 },
  line: {},
  current: {},
});

const desktopLook = StyleSheet.create({
  text: { fontSize: smallFontSize },
  otherText: {},
  line: { borderRightWidth: 1, borderRightColor: altoApproxColor },
  current: { backgroundColor: 'rgba(247, 148, 29, 0.1)' },
});
