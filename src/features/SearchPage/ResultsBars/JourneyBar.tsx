/*
 * Heads the list of a round trip with the direction that is being chosen and its two stations.
 * Everything follows from tripIndex in the shared results context: 0 is the onward flight, and any
 * other value is treated as the return. The modify button stands here because the header leaves it
 * out for round trips.
 */
import { StyleSheet, View } from 'react-native';
import { Centred } from '#/components/Centred';
import { Text } from '#/components/Text';
import { SingleArrowIcon } from '#/icons';
import { takeLostFocus } from '#/platform/focus';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useFlightResults } from '../FlightResultsContext';
import { searchPageMessages } from '../model/texts';
import { ModifyButton } from './ModifyButton';

const { onwardJourneyText, returnJourneyText, selectFlight } = searchPageMessages;

/** Tells which of a round trip's flights is being chosen. */
export function JourneyBar() {
  const { search, tripIndex } = useFlightResults();
  const ends = [search.origin.stationCode, search.destination.stationCode];
  // For a search from DEL to BOM, index 0 gives DEL and BOM, and index 1 gives BOM and DEL.
  // reverse turns the array itself round, which is harmless as long as ends is built anew on each
  // drawing.
  const [from, to] = tripIndex === 0 ? ends : ends.reverse();
  // The key makes the title a new element when the direction changes, so its ref is called again
  // and takeLostFocus gets the new heading.
  return (
    <View style={styles.bar}>
      <Centred style={styles.content}>
        <View style={styles.journey}>
          <Text key={tripIndex} ref={takeLostFocus} role="heading" aria-level={2} style={styles.title}>
            {tripIndex === 0 ? onwardJourneyText : returnJourneyText}
          </Text>
          <View style={styles.route}>
            <Text style={styles.text}>
              {selectFlight} {from}
            </Text>
            <SingleArrowIcon width={10} height={6} />
            <Text style={styles.text}>{to}</Text>
          </View>
        </View>
        <ModifyButton color={baseStyleGuide.primaryColor} />
      </Centred>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: baseStyleGuide.bridalHeathApproxColor },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: baseStyleGuide.defaultPadding,
  },
  journey: { flexShrink: 1 },
  title: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  route: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  text: { color: baseStyleGuide.doveGrayApproxColor, fontSize: baseStyleGuide.smallFontSize },
});
