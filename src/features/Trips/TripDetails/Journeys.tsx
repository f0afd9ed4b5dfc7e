import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Header } from '#/shared/Trip/Header';
import { Info } from '#/shared/Trip/Info';
import { TripInfo } from '#/shared/Trip/TripInfo';
import type { Booking } from '#/types/booking';
import { lastingJourneys } from '#/utils/booking/flightsLeft';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { journeyTitle } from '../journeyTitle';

/** The flights of the trip as they stand now; of a trip without flights, that it was cancelled. */
export function Journeys({ booking }: { booking: Booking }) {
  const { journeys } = booking;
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
          <Header booking={booking} journey={lastingJourneys(booking)[0]} />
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
        {journeyTitle(booking, journey)}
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
