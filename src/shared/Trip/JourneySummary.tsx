import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { DoubleArrowIcon } from '#/icons';
import type { Booking } from '#/types/booking';
import { lastingJourneys } from '#/utils/booking/flightsLeft';
import { getTotalNumberOfTravellersV2 } from '#/utils/booking/passengers';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';

/** Where a trip goes, when, and with how many. */
export function JourneySummary({ booking }: { booking: Booking }) {
  const { passengers, stationsFullName } = booking;
  const journeys = lastingJourneys(booking);
  const [first, ...others] = journeys;
  if (!first) return null;
  const { origin, destination } = first.designator;
  const isRoundTrip = others.length > 0;
  const days = isRoundTrip
    ? journeys.slice(0, 2).map(({ designator }) => dateUtils.format(designator.departure, 'ddd, DD MMM YY'))
    : [dateUtils.format(first.designator.departure, 'ddd, D MMM YYYY')];
  return (
    <View>
      <View style={styles.route}>
        <Text style={styles.station}>{stationsFullName[origin]}</Text>
        {isRoundTrip ? <DoubleArrowIcon width={16} height={12} /> : <Text style={styles.station}>-</Text>}
        <Text style={styles.station}>{stationsFullName[destination]}</Text>
      </View>
      <Text style={styles.details}>{`${days.join(' - ')} • ${getTotalNumberOfTravellersV2(passengers)}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  route: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  station: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  details: { marginTop: 4, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
});
