/*
 * Lays out one booking as a card: the route with an arrow and the caller's buttons on top, the
 * record locator and the expected departure below. The buttons come in as children, so the card
 * itself knows nothing of what they do. `TripCardButton` is a `CButton` in the smaller size that
 * fits this row.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { DotSeparator } from '#/components/DotSeparator';
import { Text } from '#/components/Text';
import { expectedDeparture } from '#/features/Home/model/rules/upcomingUserBookings';
import { DoubleArrowIcon, SingleArrowIcon } from '#/icons';
import type { UserBookingSummary } from '#/types/userBooking';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

/**
 * The styles come after the spread, so `customStyles` or `customTextStyles` given by a caller are
 * overridden.
 */
export const TripCardButton = (props: ComponentProps<typeof CButton>) => (
  <CButton {...props} customStyles={styles.button} customTextStyles={styles.buttonText} />
);

/** One of a member's trips, with buttons for what can be done with it. */
export function TripCard({ trip, children }: { trip: UserBookingSummary; children: ReactNode }) {
  // A `journeyType` of 1 gets the single arrow, and every other value gets the double one. The
  // departure shown is worked out by `expectedDeparture` from the whole trip, which is why `trip`
  // is still needed after this.
  const { recordLocator, origin, destination, journeyType } = trip;
  return (
    <View style={styles.card}>
      <View style={baseStyleSheet.crsbWrapper}>
        <View style={styles.route}>
          <Text style={styles.code}>{origin}</Text>
          {journeyType === 1 ? <SingleArrowIcon width={12} height={7} /> : <DoubleArrowIcon width={12} height={12} />}
          <Text style={styles.code}>{destination}</Text>
        </View>
        <View style={styles.buttons}>{children}</View>
      </View>
      <View style={baseStyleSheet.crWrapper}>
        <Text style={styles.details}>{recordLocator}</Text>
        <DotSeparator />
        <Text style={styles.details}>{dateUtils.format(expectedDeparture(trip), 'ddd,D MMM YY, HH:mm')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { paddingVertical: 7, paddingHorizontal: 12 },
  buttonText: { fontSize: 14 },
  card: { gap: 6, marginTop: 10, paddingTop: 10, borderTopWidth: 1, borderTopColor: '#f4f4f4' },
  route: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  code: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  buttons: { flexDirection: 'row', gap: 8 },
  details: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
});
