/*
 * Shows the two ends of a trip side by side with a swap button between them. Both stations come
 * from the caller, which also does the editing and the swapping; nothing is stored here. A station
 * is filtered through chosen before it reaches its TripEnd, which shows either the station's code
 * and name or an invitation to pick one.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { homeMessages } from '#/features/Home/model/texts';
import { HomeFlipArrowIcon } from '#/icons';
import type { StationRecord } from '#/types/station';
import { baseStyleGuide } from '#/utils/styleGuide';

type EndProps = {
  /**
   * Goes into the element's id and test IDs, such as "search-source-btn". The editor is opened
   * with 'origin' instead, so the two sets of names must not be mixed.
   */
  end: 'source' | 'destination';
  label: string;
  /** Invites to choose, where there is no station. */
  invitation: string;
  /**
   * Undefined means not chosen. A record with an empty code must not come in here, since ?? would
   * keep the empty string and show a blank in place of the label.
   */
  station?: StationRecord;
  onPress: () => void;
};

function TripEnd({ end, label, invitation, station, onPress }: EndProps) {
  // Either the style that moves the destination to the right edge or false, so it also serves as
  // the test for right-aligned text.
  const side = end === 'destination' && styles.endSide;
  return (
    <Touchable onPress={onPress} id={`search-${end}`} testID={`search-${end}-btn`} style={[styles.end, side]}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.code, !station && styles.noCode]} testID={`search-${end}-code`}>
        {station?.stationCode ?? label}
      </Text>
      <Text style={[styles.city, side && styles.endText]} numberOfLines={2} testID={`search-${end}-city-txt`}>
        {station?.fullName ?? invitation}
      </Text>
    </Touchable>
  );
}

type Props = {
  origin: StationRecord;
  destination: StationRecord;
  openEditor: (end: 'origin' | 'destination') => void;
  flipStations: () => void;
};

export function StationRow({ origin, destination, openEditor, flipStations }: Props) {
  // Also true where both codes are empty.
  const isSamePlace = origin.stationCode === destination.stationCode;
  // Equal ends count as no choice at all: DEL and DEL show both invitations. With DEL and an empty
  // code, the first end shows DEL and the second its invitation.
  const chosen = (station: StationRecord) => (station.stationCode && !isSamePlace ? station : undefined);
  return (
    <View style={styles.row}>
      <TripEnd
        end="source"
        label={homeMessages.from}
        invitation="Select Source"
        station={chosen(origin)}
        onPress={() => openEditor('origin')}
      />
      <Touchable
        aria-label="Swap origin and destination"
        onPress={flipStations}
        testID="search-arrow-icon"
        style={styles.flip}
      >
        <HomeFlipArrowIcon width={32} height={32} />
      </Touchable>
      <TripEnd
        end="destination"
        label={homeMessages.to}
        invitation="Select Destination"
        station={chosen(destination)}
        onPress={() => openEditor('destination')}
      />
    </View>
  );
}

const { baseLightTextColorWithOpacity, smallFontSize, white } = baseStyleGuide;

/**
 * Each end is pinned to the top of the row, so a city name that takes two lines on one side
 * doesn't put the codes out of line. The swap button stays centred.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  end: { flex: 1, alignSelf: 'flex-start', gap: 2, paddingVertical: 4 },
  endSide: { alignItems: 'flex-end' },
  endText: { textAlign: 'right' },
  label: { color: baseLightTextColorWithOpacity(0.8), fontSize: smallFontSize },
  code: {
    color: white,
    fontSize: baseStyleGuide.extraLargerFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
    lineHeight: 38,
  },
  noCode: { opacity: 0.6 },
  city: { color: white, fontSize: baseStyleGuide.regularFontSize },
  flip: { padding: 8 },
});
