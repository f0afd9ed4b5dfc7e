import { StyleSheet, View } from 'react-native';
import { JourneyDetails } from '#/AppComponents/Trip/JourneyDetails';
import { Travellers } from '#/AppComponents/Trip/Travellers';
import type { Booking } from '#/types/booking';
import { summarizeTravellers } from '#/utils/booking/bookingSummary';
import { isHWSFAvailable } from '#/utils/booking/classification';
import { type FareBreakUpChoices, getFareBreakUp } from '#/utils/fareBreakUp';
import { baseStyleGuide } from '#/utils/styleGuide';

/** The flights with their prices, and who travels. A fare that is held without names has nobody to show yet. */
export function TripSummary({ booking, choices }: { booking: Booking; choices: FareBreakUpChoices }) {
  const { passengers, recordLocator } = booking;
  return (
    <>
      <View style={styles.flights}>
        <JourneyDetails booking={booking} breakUp={getFareBreakUp(booking, choices)} showPriceSummary />
      </View>
      {(recordLocator || !isHWSFAvailable(passengers)) && (
        <Travellers segmentList={summarizeTravellers(booking)} travellers={passengers} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  flights: { paddingHorizontal: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
});
