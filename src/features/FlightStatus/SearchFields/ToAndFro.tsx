/*
 * Draws both ends of the route with a swap button between them. An end does not choose a station
 * itself: a press pushes an address whose hash names the end, the picker shown there puts the
 * station into the store, and the new trip comes back down as a prop. The swap is left to the
 * caller in the same way.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { DoubleArrowIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import type { StationRecord } from '#/types/station';
import { baseStyleGuide } from '#/utils/styleGuide';
import { flightStatusTexts } from '../model/texts';
import type { TripEnd, TripEnds } from '../model/types';

/** The picker takes the place of the page, and a step back leads from it to the page's own address. */
function openPicker(end: TripEnd) {
  // Read at the moment of the press, because the form appears both on the search page and in the
  // window over the results, and the picker has to lead back to whichever it was.
  const { pathname, search } = navigation.location();
  // The path ends in exactly one slash, whether or not it had one, and the query is kept:
  // "/flight-status/results" with "?source=DEL" becomes
  // "/flight-status/results/?source=DEL#sourceautocomplete".
  navigation.push(`${pathname.replace(/\/?$/, '/')}${search}#${end}autocomplete`);
}

type EndProps = { end: TripEnd; station: StationRecord; invitation: string };

/**
 * An empty stationCode means that nothing is chosen yet, and the invitation takes the place of
 * code and name.
 */
const End = ({ end, station: { stationCode, fullName }, invitation }: EndProps) => (
  <Touchable
    onPress={() => openPicker(end)}
    id={`flightstatus-${end}`}
    testID={`flightstatus-${end}-btn`}
    style={[styles.end, end === 'destination' && styles.endSide]}
  >
    {stationCode ? (
      <>
        <Text testID={`flightstatus-${end}-code`} style={styles.code}>
          {stationCode}
        </Text>
        <Text testID={`flightstatus-${end}-city-txt`} numberOfLines={1} style={styles.city}>
          {fullName}
        </Text>
      </>
    ) : (
      <Text style={styles.invitation}>{invitation}</Text>
    )}
  </Touchable>
);

type Props = { trip: TripEnds; flipStations: () => void };

export const ToAndFro = ({ trip, flipStations }: Props) => (
  <View style={styles.row}>
    <End end="source" station={trip.source} invitation={flightStatusTexts.search.sourceInvitation} />
    <View style={styles.middle}>
      <Touchable
        aria-label="Swap origin and destination"
        onPress={flipStations}
        hitSlop={6}
        testID="flightstatus-arrow-icon"
        style={styles.flip}
      >
        <DoubleArrowIcon width={18} height={18} fill={baseStyleGuide.primaryColor} />
      </Touchable>
    </View>
    <End end="destination" station={trip.destination} invitation={flightStatusTexts.search.destinationInvitation} />
  </View>
);

const { pseudoMediumFontSize, white } = baseStyleGuide;

/**
 * The ends take four parts of the width each and the middle two, so 40, 20 and 40 per cent: the
 * button stays centred however long the names are. It measures 36 points, and its hitSlop of 6 on
 * each side makes 48 to touch.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  end: { flex: 4, minHeight: 60, justifyContent: 'center' },
  endSide: { alignItems: 'flex-end' },
  code: {
    color: white,
    fontSize: baseStyleGuide.extraLargerFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
    lineHeight: 38,
  },
  city: { color: white, fontSize: baseStyleGuide.regularFontSize },
  invitation: { color: white, fontSize: pseudoMediumFontSize },
  middle: { flex: 2, alignItems: 'center' },
  flip: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: white,
  },
});
