import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Header } from '#/shared/Trip/Header';
import { Info } from '#/shared/Trip/Info';
import { TripInfo } from '#/shared/Trip/TripInfo';
import type { Booking, Journey } from '#/types/booking';
import { ScreenDimsContext } from '#/utils/appContexts';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';

const titleOf = ({ designator: { origin, destination, departure } }: Journey, names: Booking['stationsFullName']) =>
  `${names[origin]} to ${names[destination]} on ${dateUtils.format(departure, 'Do MMM YYYY')}`;

/** The flights of the trip as they stand now; of a trip without flights, that it was cancelled. */
export function Journeys({ booking }: { booking: Booking }) {
  const { journeys, stationsFullName } = booking;
  const { isDesktop } = useContext(ScreenDimsContext);
  if (journeys.length === 0) {
    return (
      <View style={styles.journey}>
        <Text style={styles.title}>This booking has been cancelled.</Text>
        <Header booking={booking} />
      </View>
    );
  }
  if (isDesktop) {
    return (
      <>
        <View style={styles.journey}>
          <Header booking={booking} journey={journeys[0]} />
        </View>
        {journeys.map((journey) => (
          <TripInfo key={journey.journeyKey} booking={booking} journey={journey} />
        ))}
      </>
    );
  }
  return journeys.map((journey) => (
    <View key={journey.journeyKey} style={styles.journey}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {titleOf(journey, stationsFullName)}
      </Text>
      <Header booking={booking} journey={journey} />
      <Info booking={booking} journey={journey} />
    </View>
  ));
}

const styles = StyleSheet.create({
  journey: { gap: 16, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  title: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
});
