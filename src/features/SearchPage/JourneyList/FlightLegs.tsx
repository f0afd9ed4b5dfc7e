/*
 * Draws the flights of a journey in the order they are flown, with a box for the wait between each
 * leg and the next. A journey without stops is drawn from its first segment alone. For others the
 * segments are flattened into one run of legs, and each leg looks back at the one before it to
 * decide whether a stop comes first and how it is named. Station names and time zone offsets come
 * from the flight results in the store.
 */
import { Fragment, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/Text';
import { Watch } from '#/icons';
import { FlightDetails } from '#/shared/Trip/FlightDetails';
import type { AvailableLeg } from '#/types/availability';
import { MetaInfoContext } from '#/utils/appContexts';
import { expectedTimes } from '#/utils/booking/estimatedTimes';
import { getFlightDuration } from '#/utils/booking/flight';
import { baseStyleGuide } from '#/utils/styleGuide';
import { selectFlights } from '../model/selectors';
import { searchPageMessages } from '../model/texts';
import type { ResultJourney } from '../model/types';

const { hopsText, segmentsText, layoverText, technicalHaltText, haltText } = searchPageMessages;

/**
 * The two legs must follow each other directly: the station is read from the start of the later
 * one only.
 */
type StopProps = { before: AvailableLeg; after: AvailableLeg; label: string };

/** The time on the ground between two legs. */
function Stop({ before, after, label }: StopProps) {
  // The empty defaults let the lookups below work when the results bring no names or offsets.
  const { stationsFullName = {}, stationCodeTimeZoneOffsets = {} } = useSelector(selectFlights);
  const { technicalHaltStations = [] } = useContext(MetaInfoContext);
  const station = after.designator.origin;
  // A station on the technical list changes both texts of the box, and the label from the parent
  // is then not used.
  const isTechnical = technicalHaltStations.includes(station);
  const offset = stationCodeTimeZoneOffsets[station] ?? 0;
  // The end of the wait comes first and its start second: landing at 10:00 and leaving at 11:30 is
  // a wait of an hour and a half. Both moments belong to the same station, so its offset is passed
  // twice.
  const time = getFlightDuration(expectedTimes(after).departure, expectedTimes(before).arrival, offset, offset);
  return (
    <View style={styles.stop}>
      <Watch width={16} height={16} />
      <View>
        <Text style={styles.station}>
          {isTechnical ? technicalHaltText : label} {stationsFullName[station]}
        </Text>
        <Text style={styles.text}>
          {isTechnical ? haltText : layoverText}: {time}
        </Text>
      </View>
    </View>
  );
}

/** Every leg of a journey with the stops between them; a direct one in a single piece. */
export function FlightLegs({ journey: { segments, stops } }: { journey: ResultJourney }) {
  const { stationsFullName = {}, stationCodeTimeZoneOffsets } = useSelector(selectFlights);
  const stations = { stationsFullName, stationCodeTimeZoneOffsets };
  const [first] = segments;
  // Without any segment this is passed over as well; the list of legs is then empty and nothing is
  // drawn.
  if (stops === 0 && first) return <FlightDetails flight={first} legInfo={first.legs[0]?.legInfo} {...stations} />;

  // Each leg keeps the segment it came from. Segments A with legs 1 and 2 and B with leg 3 become
  // 1A, 2A, 3B: the stop between 1 and 2 gets hopsText, the one between 2 and 3 segmentsText. The
  // test compares the segment objects themselves, so they must not be copied here.
  const legs = segments.flatMap((segment) => segment.legs.map((leg) => ({ leg, segment })));
  return legs.map(({ leg, segment }, index) => {
    // Undefined for the first leg, which therefore has no stop before it.
    const previous = legs[index - 1];
    return (
      <Fragment key={leg.legKey}>
        {previous && (
          <Stop before={previous.leg} after={leg} label={previous.segment === segment ? hopsText : segmentsText} />
        )}
        <FlightDetails flight={leg} legInfo={leg.legInfo} {...stations} />
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({
  stop: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: baseStyleGuide.panchoApproxColor,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.bridalHeathApproxColor,
  },
  station: { fontSize: baseStyleGuide.regularFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  text: { color: baseStyleGuide.doveGrayApproxColor, fontSize: baseStyleGuide.smallFontSize },
});
