/*
 * Lays out the rows of a cabin and, separately, the letters above its columns. For each row it
 * works out looks and prices in the order of the seats and hands them down as joined texts. One
 * seat in the whole grid is chosen as tab stop, and only the row that holds it is told.
 */
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { arrowKeys } from '#/platform/arrowKeys';
import type { SeatUnit } from '#/types/seatMap';
import { baseStyleGuide } from '#/utils/styleGuide';
import { type Cabin, isOpen, lookOf } from '../model/rules/seats/cabin';
import { cabinStyles, isBeforeAisle, SEAT_WIDTH } from './cabinLayout';
import { joinTexts, SeatRow } from './SeatRow';

/** As many as a window shows; the others follow once these are drawn. */
const FIRST_ROWS = 14;

type Props = {
  cabin: Cabin;
  rows: readonly (readonly SeatUnit[])[];
  /** The passenger's seat. */
  ownSeat?: string;
  priceOf: (seat: SeatUnit) => string;
  onPress: (designator: string) => void;
};

/** All seats of a flight. The tab key leads to one of them, the arrow keys to the others. */
export function SeatGrid({ cabin, rows, ownSeat, priceOf, onPress }: Props) {
  const { columns = [] } = cabin.map;
  // The second argument is the value for the first render. With 30 rows, 14 are drawn at first and
  // all 30 in a deferred render after it; with 10 rows, all are there at once.
  const shownRows = useDeferredValue(rows.length, Math.min(rows.length, FIRST_ROWS));
  // Without a seat of the passenger's own, the first open one counted from the front becomes the
  // tab stop. If there is none either, no row receives a tab stop.
  const tabStop = ownSeat ?? rows.flat().find((seat) => isOpen(lookOf(cabin, seat)))?.designator;

  return (
    <View role="group" aria-label="Seats" {...arrowKeys(columns.length)}>
      {rows.slice(0, shownRows).map((seats, index) => (
        <SeatRow
          // biome-ignore lint/suspicious/noArrayIndexKey: rows never move
          key={index}
          seats={seats}
          looks={joinTexts(seats.map((seat) => lookOf(cabin, seat)))}
          prices={joinTexts(seats.map(priceOf))}
          tabStop={seats.some(({ designator }) => designator === tabStop) ? tabStop : undefined}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

/**
 * Hidden from screen readers because each seat reads out its full designator. The letters use the
 * same flex and maximum width as a seat, which keeps them above their columns.
 */
export const ColumnLetters = ({ columns }: { columns: readonly string[] }) => (
  <View style={cabinStyles.row} aria-hidden>
    {columns.map((letter, column) => (
      <Text key={letter} style={[styles.letter, isBeforeAisle(columns.length, column) && cabinStyles.aisle]}>
        {letter}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  letter: {
    flex: 1,
    maxWidth: SEAT_WIDTH,
    textAlign: 'center',
    fontSize: baseStyleGuide.extraSmallFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
    opacity: 0.75,
  },
});
