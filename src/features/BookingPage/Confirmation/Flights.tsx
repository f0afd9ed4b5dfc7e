/*
 * Draws a card for each flight segment of the booking, followed by the baggage link and the row
 * that leads to the fare rules. Flights flattens journeys into segments; Flight settles the times
 * to show and passes them to two FlightEnd columns with the duration between them. The same
 * settled times feed both the columns and the duration, so the figures on a card agree.
 */
import { StyleSheet, View } from 'react-native';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { Watch } from '#/icons';
import type { Booking, Segment } from '#/types/booking';
import { baggageTermsUrl } from '#/utils/baggageTermsUrl';
import { operationsInfoOfSegment } from '#/utils/booking/estimatedTimes';
import { getCarrierStringForSegment, getFlightDuration } from '#/utils/booking/flight';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { bookingPageTexts } from '../model/texts';
import { LinkRow } from './LinkRow';
import { trackClickEventOnConfirmationPage } from './tracking';

/**
 * These are the shown texts; fareRules is also the label of the click event.
 */
const { baggageAllowance, baggageLink, fareRules } = bookingPageTexts.bookingConfirmation;

/**
 * One time string yields both the clock time and the day. The name is optional, so a station
 * without a full name can still show its code.
 */
type EndProps = { name?: string; code: string; time: string; isArrival?: boolean };

function FlightEnd({ name, code, time, isArrival }: EndProps) {
  // For a departure this is undefined, which React Native skips in a style array, so the text
  // keeps its usual alignment.
  const side = isArrival && styles.endText;
  return (
    <View style={styles.end}>
      <Text style={[styles.small, side]}>{name}</Text>
      <Text style={[styles.code, side]}>{code}</Text>
      <Text style={[styles.time, side]}>{dateUtils.format(time, 'h:mm A')}</Text>
      <Text style={[styles.small, side]}>{dateUtils.format(time, 'ddd, D MMM')}</Text>
    </View>
  );
}

/**
 * A journey of two segments gives two cards, both repeating the PNR, since that belongs to the
 * booking and not to the segment.
 */
function Flight({ segment, booking }: { segment: Segment; booking: Booking }) {
  const { stationsFullName, stationCodeTimeZoneOffsets: offsets, recordLocator } = booking;
  const { designator, legs } = segment;
  const { origin, destination } = designator;
  const estimate = operationsInfoOfSegment({ segment });
  // An estimate wins over the schedule, and an empty string falls back to the schedule as well.
  // Departure and arrival are settled apart: with a departure moved from 10:00 to 10:40 and no
  // estimate for the arrival, the card shows 10:40 beside the scheduled arrival, and the duration
  // is worked out from that pair.
  const departure = estimate.estimatedDepartureDateAndTimeString || designator.departure;
  const arrival = estimate.estimatedArrivalDateAndTimeString || designator.arrival;
  // Stops are the legs less one, so three legs read as 2 Stops and a single leg as Direct. The
  // duration call takes the arrival before the departure, then the offsets in that same order; the
  // types would not catch a swap. An offset missing for a station counts as 0.
  return (
    <View style={styles.flight}>
      <View style={styles.line}>
        <Text>Flight: {getCarrierStringForSegment(segment)}</Text>
        <Text selectable style={styles.locator}>
          PNR: {recordLocator}
        </Text>
      </View>
      <View style={styles.ends}>
        <FlightEnd name={stationsFullName[origin]} code={origin} time={departure} />
        <View style={styles.middle}>
          <Watch width={16} height={16} />
          <Text style={styles.small}>{legs.length === 1 ? 'Direct' : `${legs.length - 1} Stops`}</Text>
          <Text style={styles.small}>
            {getFlightDuration(arrival, departure, offsets[destination] ?? 0, offsets[origin] ?? 0)}
          </Text>
        </View>
        <FlightEnd isArrival name={stationsFullName[destination]} code={destination} time={arrival} />
      </View>
    </View>
  );
}

/** When and where the travellers fly, and what the fare allows. */
export const Flights = ({ booking }: { booking: Booking }) => (
  <View style={styles.block}>
    {booking.journeys.flatMap(({ segments }) =>
      segments.map((segment) => <Flight key={segment.segmentKey} segment={segment} booking={booking} />),
    )}
    <View style={styles.line}>
      <Text style={styles.baggage}>{baggageAllowance}</Text>
      <LinkText to={baggageTermsUrl} external style={styles.link}>
        {baggageLink}
      </LinkText>
    </View>
    <LinkRow
      title={fareRules}
      to="/booking/confirmation/farerules"
      onPress={() => trackClickEventOnConfirmationPage(fareRules)}
    />
  </View>
);

const { baseDarkTextColorWithOpacity, borderColor, defaultPadding, semiBoldFontWeight } = baseStyleGuide;

/**
 * Both ends take flex 1 and so share the width left by the middle column equally, which keeps the
 * duration centred however long the station names are.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: defaultPadding, paddingTop: defaultPadding, backgroundColor: baseStyleGuide.white },
  flight: { gap: 12, marginBottom: 12, paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: borderColor },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  locator: { color: baseStyleGuide.success, fontWeight: semiBoldFontWeight },
  ends: { flexDirection: 'row', gap: 8 },
  end: { flex: 1 },
  endText: { textAlign: 'right' },
  middle: { alignItems: 'center', justifyContent: 'center', gap: 2 },
  small: { fontSize: baseStyleGuide.smallFontSize, color: baseDarkTextColorWithOpacity(0.6) },
  code: { fontSize: baseStyleGuide.largeFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  time: { fontWeight: semiBoldFontWeight },
  baggage: { fontWeight: semiBoldFontWeight },
  link: { color: baseStyleGuide.sharonRoseApproxColor, textDecorationLine: 'underline' },
});
