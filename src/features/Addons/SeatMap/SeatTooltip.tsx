/*
 * Draws a small dark label over the cabin for one seat, found by its designator in the rows. The
 * row index sets its height and the column its alignment, while the text comes from the seat's
 * legend and from priceOf.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import type { SeatUnit } from '#/types/seatMap';
import { baseStyleGuide } from '#/utils/styleGuide';
import { getSeatMapLegend } from '../model/rules/seats/seatLegend';
import { ROW_HEIGHT } from './cabinLayout';

type Props = { rows: readonly (readonly SeatUnit[])[]; designator: string; priceOf: (seat: SeatUnit) => string };

/** Tells about the seat just taken, above it and within the cabin. */
export function SeatTooltip({ rows, designator, priceOf }: Props) {
  // An unknown designator gives -1 here, then an empty row and no seat, so nothing is drawn.
  const row = rows.findIndex((seats) => seats.some((seat) => seat.designator === designator));
  const seats = rows[row] ?? [];
  const column = seats.findIndex((seat) => seat.designator === designator);
  const seat = seats[column];
  if (!seat) return null;

  const { seatLegend, isEmergency, isReclineSeat, seatType } = getSeatMapLegend(seat);
  // Runs from 0 at the first seat to 1 at the last. A lone seat gives 0 / 0, which is NaN, fails
  // both comparisons in sideOf and is centred.
  const share = column / (seats.length - 1);
  // Row 2 starts at 2 * 43 = 86. Taps pass through the label to the seats that it covers.
  return (
    <View style={[styles.place, { top: row * ROW_HEIGHT }]} pointerEvents="none">
      <View style={[styles.tooltip, { alignSelf: sideOf(share) }]}>
        <Text style={styles.number}>{designator}</Text>
        <View>
          {[seatLegend, isEmergency, isReclineSeat, seatType, priceOf(seat)].filter(Boolean).map((line) => (
            <Text key={line} style={styles.line}>
              {line}
            </Text>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * Of six seats, columns 0 and 1 (0 and 0.2) align to the start, 2 and 3 (0.4 and 0.6) to the
 * centre, 4 and 5 (0.8 and 1) to the end.
 */
function sideOf(share: number) {
  if (share < 0.3) return 'flex-start';
  return share > 0.7 ? 'flex-end' : 'center';
}

const { smallFontSize, white } = baseStyleGuide;

const styles = StyleSheet.create({
  /** Has no height, so that the tooltip grows upwards from the seat. */
  place: { position: 'absolute', insetInline: 0, height: 0, justifyContent: 'flex-end' },
  tooltip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: -10,
    padding: 8,
    borderRadius: 4,
    backgroundColor: '#333',
  },
  number: { color: white, fontSize: baseStyleGuide.regularFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  line: { color: white, fontSize: smallFontSize },
});
