/*
 * Draws one flight of a journey: route and booking reference, notices, carrier and date, and a
 * foldable part with the full details. Whether the details show is decided by the parent, which
 * passes `isOpen` and `toggle`, so the flights of one journey open and close together. The helpers
 * above the component prepare what it shows: a reason for closed check-in, the leg information,
 * and the formatted texts that are laid over the segment for `FlightDetails`.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotSeparator } from '#/components/DotSeparator';
import { FoldArrow } from '#/components/FoldArrow';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { DepartureFlightIcon, ReturnFlightIcon } from '#/icons';
import { FlightDetails } from '#/shared/Trip/FlightDetails';
import type { Booking, Segment } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import { MetaInfoContext } from '#/utils/appContexts';
import { getCarrierStringForSegment, getFlightDuration } from '#/utils/booking/flight';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { isFlownAsBooked, type JourneyRows } from '../model/rules/journeyRows';
import { webCheckinTexts } from '../model/texts';

const { flightCancel, hideDetails, viewDetails } = webCheckinTexts.tripDetails;
const DAY_FORMAT = 'ddd, DD MMM YYYY';

/** Of the reasons why a flight is closed, travellers are told those that name its hours abroad. */
function reasonOf({ checkinableReason = '' }: Segment, { flags }: Booking, metaInfo: MetaInfo) {
  // Both texts come from the configuration and are searched for inside the reason, so a change of
  // wording on either side stops the reason from being shown.
  const { minCheckInTimeInternational, maxCheckInTimeInternational } = metaInfo;
  // The check for an empty `text` matters: every string includes the empty string, so without it
  // an unset limit would let any reason through.
  const isTold = [minCheckInTimeInternational, maxCheckInTimeInternational].some(
    (text) => text && checkinableReason.includes(text),
  );
  // The empty string means there is nothing to tell, and `Flight` compares against it before
  // drawing the notice. On a booking that is not international the reason is withheld even when it
  // matches.
  return flags.isInternational.booking && isTold ? checkinableReason.trim() : '';
}

/** Of a flight with a stop, the last leg names the terminal at its end. */
const legInfoOf = ({ legs }: Segment) => {
  // With legs A–B and B–C the result is the information of B–C, but with the departure terminal of
  // A–B. With a single leg both are the same and nothing changes. Without legs the result is
  // undefined.
  const last = legs.at(-1)?.legInfo;
  return last && { ...last, departureTerminal: legs[0]?.legInfo.departureTerminal };
};

/**
 * The result is spread over the segment, so where both have a property of the same name, the one
 * from here wins. It is worked out just while the details are open.
 */
function textsOf(segment: Segment, offsets: Booking['stationCodeTimeZoneOffsets']) {
  // The designator gives station codes, which are also the keys for the offsets. The duration
  // takes arrival before departure and the destination's offset before the origin's, so the two
  // pairs must keep the same order. A station without a known offset counts as 0.
  const { origin, destination, departure, arrival } = segment.designator;
  return {
    carrierString: getCarrierStringForSegment(segment),
    departureTime: dateUtils.format(departure, 'HH:mm'),
    arrivalTime: dateUtils.format(arrival, 'HH:mm'),
    departureDateString: dateUtils.format(departure, DAY_FORMAT),
    arrivalDateString: dateUtils.format(arrival, DAY_FORMAT),
    flightDuration: getFlightDuration(arrival, departure, offsets[destination] ?? 0, offsets[origin] ?? 0),
  };
}

/**
 * `row` describes the whole journey, so what is read from it, such as `isFromIndia` and
 * `isBarred`, shows alike on each of its flights. `segment` is what differs between them.
 */
type Props = {
  segment: Segment;
  booking: Booking;
  row: JourneyRows;
  isReturn: boolean;
  /** The journey's details show. */
  isOpen: boolean;
  /**
   * Opens or closes the whole journey, not just this flight.
   */
  toggle: () => void;
};

/**
 * When `row.isFromIndia` is false, the route is dimmed and a notice sends the traveller to the
 * airport counters. A flight that is not flown as booked gets the cancellation text under its
 * route. The error for a barred journey sits inside the details, so it stays hidden while they are
 * folded.
 */
export function Flight({ segment, booking, row, isReturn, isOpen, toggle }: Props) {
  const metaInfo = useContext(MetaInfoContext);
  const { recordLocator, stationsFullName, stationCodeTimeZoneOffsets } = booking;
  const { origin, destination, departure } = segment.designator;
  // The icon follows the place of the journey in the booking, as told by the parent, and not the
  // flight's own direction.
  const Aircraft = isReturn ? ReturnFlightIcon : DepartureFlightIcon;
  // Usually an empty string; see `reasonOf` for the cases in which it has text.
  const reason = reasonOf(segment, booking, metaInfo);
  return (
    <View style={styles.flight}>
      <View style={styles.line}>
        <Aircraft width={20} height={14} fill={baseStyleGuide.secondaryColor} />
        <Text role="heading" aria-level={2} style={[styles.route, !row.isFromIndia && styles.closed]}>
          {`${origin} - ${destination}`}
        </Text>
        <View style={styles.booking}>
          <Text selectable style={styles.locator}>
            {recordLocator}
          </Text>
          <Text style={styles.small}>PNR</Text>
        </View>
      </View>
      {reason !== '' && <Text style={styles.notice}>{reason}</Text>}
      {!row.isFromIndia && (
        <Text style={styles.notice}>Please proceed to the airport check-in counters for check-in of this flight.</Text>
      )}
      <View style={styles.line}>
        <View style={styles.overview}>
          <View style={styles.facts}>
            <Text style={styles.small}>{`Flight ${getCarrierStringForSegment(segment)}`}</Text>
            <DotSeparator />
            <Text style={styles.small}>{dateUtils.format(departure, DAY_FORMAT)}</Text>
          </View>
          <Text style={styles.small}>{`${stationsFullName[origin]} - ${stationsFullName[destination]}`}</Text>
          {!isFlownAsBooked(segment) && <Text style={styles.cancelled}>{flightCancel}</Text>}
        </View>
        <Touchable aria-expanded={isOpen} onPress={toggle} style={styles.toggle}>
          <Text style={styles.toggleText}>{isOpen ? hideDetails : viewDetails}</Text>
          <FoldArrow isOpen={isOpen} />
        </Touchable>
      </View>
      {isOpen && (
        <View style={styles.details}>
          <FlightDetails
            flight={{ ...segment, ...textsOf(segment, stationCodeTimeZoneOffsets) }}
            legInfo={legInfoOf(segment)}
            stationsFullName={stationsFullName}
            stationCodeTimeZoneOffsets={stationCodeTimeZoneOffsets}
          />
          {row.isBarred && <Text style={styles.barred}>{metaInfo.internationalCheckInErrorMsg}</Text>}
        </View>
      )}
    </View>
  );
}

const { baseDarkTextColorWithOpacity, error, semiBoldFontWeight, sharonRoseApproxColor, smallFontSize } =
  baseStyleGuide;

const styles = StyleSheet.create({
  flight: { gap: 8, paddingBottom: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  route: { flex: 1, fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  closed: { opacity: 0.5 },
  booking: { alignItems: 'flex-end' },
  locator: { color: baseStyleGuide.success, fontWeight: semiBoldFontWeight },
  small: { color: baseDarkTextColorWithOpacity(0.6), fontSize: smallFontSize, lineHeight: 18 },
  notice: { fontSize: smallFontSize, lineHeight: 18 },
  overview: { flex: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  cancelled: { color: error, fontSize: smallFontSize, fontWeight: semiBoldFontWeight },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 8 },
  toggleText: { color: sharonRoseApproxColor, fontSize: smallFontSize, fontWeight: semiBoldFontWeight },
  details: { paddingTop: 8, borderTopWidth: 1, borderTopColor: baseStyleGuide.borderColor },
  barred: { marginTop: 8, color: error, fontSize: smallFontSize, textAlign: 'center' },
});
