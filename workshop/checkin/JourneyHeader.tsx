/*
 * Draws one row above a journey: a flight icon, the market of the journey with a check-in hint
 * below it, and the record locator of the booking at the end. It keeps no state; the route text
 * comes from marketOf, with ' - ' as its separator.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { DepartureFlightIcon } from '#/icons';
import type { Booking, Journey } from '#/types/booking';
import { marketOf } from '#/utils/booking/segments';
import { baseStyleGuide } from '#/utils/styleGuide';

/** Heads a journey of which each flight has a button of its own. */
export const JourneyHeader = ({ booking, journey }: { booking: Booking; journey: Journey }) => (
  <View style={styles.header}>
    <DepartureFlightIcon width={20} height={14} fill={baseStyleGuide.secondaryColor} />
    <View style={styles.texts}>
      <Text role="heading" aria-level={2} style={styles.route}>
        {marketOf(journey, ' - ')}
      </Text>
      <Text style={styles.small}>You’ve to check-in for each journey</Text>
    </View>
    <View>
      <Text style={styles.locator}>{booking.recordLocator}</Text>
      <Text style={styles.small}>PNR</Text>
    </View>
  </View>
);

/**
 * Of the three columns the middle one alone has flex: 1, so it takes the width left by the icon
 * and the locator and keeps the locator at the end of the row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: baseStyleGuide.defaultPadding },
  texts: { flex: 1 },
  route: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  locator: { color: baseStyleGuide.success, fontWeight: baseStyleGuide.semiBoldFontWeight },
  small: { color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6), fontSize: baseStyleGuide.smallFontSize },
});
