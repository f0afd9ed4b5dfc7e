import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { DoubleArrowIcon, SingleArrowIcon } from '#/icons';
import { takeLostFocus } from '#/platform/focus';
import type { Journey } from '#/types/booking';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';

/** Where the trip goes, and when it begins. */
export function TripHeading({ journeys }: { journeys: readonly [Journey, ...Journey[]] }) {
  const { origin, destination, departure } = journeys[0].designator;
  const { white } = baseStyleGuide;
  return (
    <View ref={takeLostFocus} role="heading" aria-level={1} style={styles.heading}>
      <View style={styles.route}>
        <Text style={styles.station}>{origin}</Text>
        {journeys.length > 1 ? (
          <DoubleArrowIcon width={12} height={12} fill={white} />
        ) : (
          <SingleArrowIcon width={12} height={7} fill={white} />
        )}
        <Text style={styles.station}>{destination}</Text>
      </View>
      <Text style={styles.day}>{dateUtils.format(departure, 'ddd, D MMM YYYY')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center' },
  route: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  station: { color: baseStyleGuide.white, fontWeight: baseStyleGuide.boldFontWeight },
  day: { color: baseStyleGuide.white, fontSize: baseStyleGuide.smallFontSize },
});
