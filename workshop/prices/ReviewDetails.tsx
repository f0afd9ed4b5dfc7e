/*
 * Lists the flights of a booking in one bordered block, each with its carrier, day of departure
 * and times. The segments of all journeys are flattened into one run first, so connections and the
 * way back follow in the order of the booking.
 */
import { StyleSheet, View } from 'react-native';
import { DotSeparator } from '#/components/DotSeparator';
import { Text } from '#/components/Text';
import type { Booking } from '#/types/booking';
import { getCarrierStringForSegment } from '#/utils/booking/flight';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

/**
 * Takes 24-hour time: 2024-03-10T06:00:00 becomes 06:00.
 */
const clock = (time: string) => dateUtils.format(time, 'HH:mm');

/** A line for each flight, with its scheduled times. */
export const ReviewDetails = ({ booking: { journeys } }: { booking: Booking }) => (
  <View style={styles.block}>
    {journeys
      .flatMap(({ segments }) => segments)
      .map((segment, index) => {
        // Only the departure gets a date, so a flight that lands after midnight reads like 23:30 -
        // 01:10.
        const { departure, arrival } = segment.designator;
        // The index counts across journeys, so only the very first line goes without a top border,
        // where the block has its own.
        return (
          <View key={segment.segmentKey} style={[styles.line, index > 0 && baseStyleSheet.topBorder]}>
            <Text style={styles.text}>{getCarrierStringForSegment(segment)}</Text>
            <DotSeparator />
            <Text style={styles.text}>{dateUtils.format(departure, 'ddd, DD MMM YYYY')}</Text>
            <DotSeparator />
            <Text style={styles.text}>{`${clock(departure)} - ${clock(arrival)}`}</Text>
          </View>
        );
      })}
  </View>
);

const styles = StyleSheet.create({
  block: { ...baseStyleSheet.fullBorder, paddingHorizontal: 12 },
  line: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  text: { fontSize: baseStyleGuide.smallFontSize, opacity: 0.5 },
});
