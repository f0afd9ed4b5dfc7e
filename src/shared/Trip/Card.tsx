import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { expectedDeparture } from '#/features/Home/model/rules/upcomingUserBookings';
import { DoubleArrowIcon, FlightTripIcon, SingleArrowIcon, TripRecordIcon, TripTravellerIcon } from '#/icons';
import type { UserBookingSummary } from '#/types/userBooking';
import { journeysLeft } from '#/utils/booking/flightsLeft';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';

/** A line of the member's trips. */
export function Card({ trip, isUpcoming }: { trip: UserBookingSummary; isUpcoming: boolean }) {
  const { origin, destination, recordLocator, name, bookingType, bookingObj } = trip;
  const names = [origin ?? '', destination].map((code) => bookingObj?.stationsFullName[code]);
  const ends = names.every(Boolean) ? names : [origin, destination];
  const isReturn = bookingObj && names.every(Boolean) && journeysLeft(bookingObj).length === 2;
  const departure = expectedDeparture(trip);
  const faded = baseStyleGuide.baseDarkTextColorWithOpacity(0.3);
  return (
    <View style={styles.card}>
      <FlightTripIcon width={17} height={12} fill={isUpcoming ? baseStyleGuide.upcomingTrip : faded} />
      <View style={styles.trip}>
        <Text style={styles.small}>{dateUtils.format(departure, 'ddd, D MMM YYYY')}</Text>
        <View style={styles.line}>
          <Text style={styles.station}>{ends[0]}</Text>
          {isReturn ? <DoubleArrowIcon width={12} height={12} /> : <SingleArrowIcon width={12} height={7} />}
          <Text style={styles.station}>{ends[1]}</Text>
        </View>
        {bookingType === 'normal' && (
          <View style={styles.line}>
            <TripTravellerIcon width={10} height={10} fill={faded} />
            <Text style={styles.small}>{`${name.first} ${name.last}`}</Text>
          </View>
        )}
      </View>
      <View style={styles.end}>
        <Text style={styles.station}>{dateUtils.format(departure, 'HH:mm')}</Text>
        <Text style={styles.small}>Departure</Text>
        <View style={styles.line}>
          <TripRecordIcon width={12} height={10} fill={faded} />
          <Text style={styles.small}>{recordLocator}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, paddingVertical: 14 },
  trip: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  end: { alignItems: 'flex-end', gap: 6 },
  station: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  small: { color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6), fontSize: baseStyleGuide.smallFontSize },
});
