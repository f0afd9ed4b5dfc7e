/*
 * Sums up the trip in one bar: the route on top, the dates and the number of travellers below. All
 * of it is derived on each render from the current booking, narrowed down by lastingJourneys.
 */
import { StyleSheet, View } from 'react-native';
import { Centred } from '#/components/Centred';
import { Text } from '#/components/Text';
import { DoubleArrowIconColor, SingleArrowIconColor } from '#/icons';
import { lastingJourneys } from '#/utils/booking/flightsLeft';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useAddons } from './AddonsContext';

/** Where the trip goes, when, and how many travel. */
export function TripStrip() {
  const { currentBooking } = useAddons();
  const journeys = lastingJourneys(currentBooking);
  // The first journey names both stations, so a return trip shows its outbound route, and the
  // double arrow stands for the way back. Without journeys both stations stay blank and no date is
  // listed.
  const designator = journeys[0]?.designator;
  // One date per journey. Two journeys and two passengers read, for example, "05 MAR, 12 MAR, 2
  // Pax".
  const dates = journeys.map((journey) => dateUtils.format(journey.designator.departure, 'DD MMM').toUpperCase());
  return (
    <View style={styles.strip}>
      <Centred style={styles.content}>
        <View style={styles.route}>
          <Text style={styles.station}>{designator?.origin}</Text>
          {journeys.length > 1 ? (
            <DoubleArrowIconColor width={15} height={10} />
          ) : (
            <SingleArrowIconColor width={11} height={8} />
          )}
          <Text style={styles.station}>{designator?.destination}</Text>
        </View>
        <Text style={baseStyleSheet.extraSmallHalfOpaqueBlackNormalFonts}>
          {[...dates, `${Object.keys(currentBooking.passengers).length} Pax`].join(', ')}
        </Text>
      </Centred>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 40, backgroundColor: baseStyleGuide.white },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  route: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  station: baseStyleSheet.regularBlackSemiBoldFonts,
});
