import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { SplitBookingSuccess } from '#/icons';
import { takeLostFocus } from '#/platform/focus';
import { navigation } from '#/platform/navigation';
import { bookingPageQuery } from '#/utils/bookingPageQuery';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { SplitResult as Result } from '../model/types';
import { useOpenBooking } from '../useOpenBooking';
import { PaxItem } from './PaxItem';
import { PNR_UNKNOWN } from './splitRules';

/** Leads to either booking. */
export function SplitResult({ result: { newTrip, passengers } }: { result: Result }) {
  const { addressOf } = useOpenBooking();
  return (
    <View style={styles.result}>
      <SplitBookingSuccess width={50} height={50} />
      <Text ref={takeLostFocus} role="heading" aria-level={2} style={styles.title}>
        Split PNR successful!
      </Text>
      <Text style={styles.text}>
        {newTrip
          ? `Your new PNR is ${newTrip.pnr} with below mentioned passenger(s)`
          : `The passenger(s) below have a new PNR. ${PNR_UNKNOWN}`}
      </Text>
      <View style={styles.passengers}>
        {Object.entries(passengers).map(([key, passenger]) => (
          <PaxItem key={key} passenger={passenger} />
        ))}
      </View>
      <View style={styles.buttons}>
        <CButton
          buttonType="outline"
          actionText="View Original PNR’s Booking"
          onPress={() => navigation.backTo(addressOf())}
        />
        {newTrip && (
          <CButton
            actionText="View New PNR’s Booking"
            onPress={() => navigation.replace(`/trips/details?${bookingPageQuery(newTrip)}`)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  result: { alignItems: 'center', gap: 16, padding: 24, backgroundColor: baseStyleGuide.white },
  title: { fontSize: baseStyleGuide.largeFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  text: { textAlign: 'center', lineHeight: 20 },
  passengers: { alignSelf: 'stretch', gap: 12 },
  buttons: { alignSelf: 'stretch', gap: 12, marginTop: 8 },
});
