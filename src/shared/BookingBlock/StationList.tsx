/*
 * Shows the stations found for a field: the regions as tabs on one side, the cities of the active
 * region as a listbox on the other. It holds no state; the active region and the reached station
 * come in as props, and presses go back through showRegion and choose. Neither tabs nor options
 * are in the tab order, because the focus stays in the text field, which names the reached option
 * by its id.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { HoverableView } from '#/components/HoverableView';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { comeIntoView } from '#/platform/intoView';
import { LISTBOX } from '#/platform/listboxRole';
import type { StationGroup, StationRecord } from '#/types/station';
import { baseStyleGuide } from '#/utils/styleGuide';

type RegionProps = { region: StationGroup; isActive: boolean; onPress: () => void };

const Region = ({ region: { label }, isActive, onPress }: RegionProps) => (
  <Touchable
    role="tab"
    aria-selected={isActive}
    tabIndex={-1}
    onPress={onPress}
    style={[styles.region, isActive && styles.activeRegion]}
  >
    <Text style={[styles.regionText, isActive && styles.activeRegionText]}>{label}</Text>
  </Touchable>
);

/**
 * Compared with the country as the station data spells it, so any other spelling there would count
 * as abroad.
 */
const HOME_COUNTRY = 'India';

/**
 * Adds the country only abroad: Dubai becomes "Dubai, United Arab Emirates", while Kochi stays
 * "Kochi". A station without a country shows its name alone.
 */
function placeOf({ shortName, fullName, locationDetails }: StationRecord) {
  const country = locationDetails?.country;
  const name = shortName ?? fullName;
  return country && country !== HOME_COUNTRY ? `${name}, ${country}` : name;
}

/**
 * The field's aria-controls points to this id. Origin and destination share it, so it is unique
 * only while one list is rendered at a time.
 */
export const LIST_ID = 'stations';

/**
 * Used for the option's own id and for the field's aria-activedescendant, which have to match, as
 * in "stations-COK".
 */
export const optionId = ({ stationCode }: StationRecord) => `${LIST_ID}-${stationCode}`;

type StationProps = { station: StationRecord; isReached: boolean; choose: (station: StationRecord) => void };

/**
 * A reached station is marked, announced as selected and scrolled to. For the last, React calls
 * comeIntoView with the element when the ref is attached, which happens as soon as isReached turns
 * true.
 */
const Station = ({ station, isReached, choose }: StationProps) => (
  <HoverableView onHover={styles.markedStation} style={[styles.station, isReached && styles.markedStation]}>
    <Touchable
      ref={isReached ? comeIntoView : undefined}
      role="option"
      aria-selected={isReached}
      tabIndex={-1}
      id={optionId(station)}
      onPress={() => choose(station)}
      testID={`station-${station.stationCode}`}
      style={styles.stationButton}
    >
      <View style={styles.place}>
        <Text style={styles.city} numberOfLines={1}>
          {placeOf(station)}
        </Text>
        <Text style={styles.airport} numberOfLines={1}>
          {station.airport}
        </Text>
      </View>
      <Text style={styles.code}>{station.stationCode}</Text>
    </Touchable>
  </HoverableView>
);

type Props = {
  /**
   * The active region and the reached station are matched by identity, so both must come from
   * these very objects. filterRegions builds new regions on each call, and one kept from an
   * earlier call would leave no tab marked.
   */
  regions: readonly StationGroup[];
  /** The region whose stations show. */
  region?: StationGroup;
  /**
   * Takes the id because it survives filtering, while the region objects are built anew.
   */
  showRegion: (id: number) => void;
  /** The station that the arrow keys have reached. */
  station?: StationRecord;
  choose: (station: StationRecord) => void;
};

/** The stations of one region, and the regions to choose from. The focus stays in the field, whose keys lead through. */
export function StationList({ regions, region: active, showRegion, station: reached, choose }: Props) {
  // No active region stands for an empty result, and the message is a status so that screen
  // readers announce it while the focus stays in the field.
  if (!active) {
    return (
      <View role="status" style={styles.nothing}>
        <Text style={styles.city}>No destinations found</Text>
        <Text style={styles.airport}>Please try again</Text>
      </View>
    );
  }
  // The ScrollView has the region's id as its key, so a change of region mounts a new one that
  // starts at the top instead of keeping the old scroll position.
  return (
    <View style={styles.list}>
      <Text style={styles.title}>Select a region and city below</Text>
      <View style={styles.columns}>
        <View style={styles.regions}>
          <Text style={styles.heading}>Regions</Text>
          <View role="tablist" aria-label="Regions" aria-orientation="vertical">
            {regions.map((region) => (
              <Region
                key={region.id}
                region={region}
                isActive={region === active}
                onPress={() => showRegion(region.id)}
              />
            ))}
          </View>
        </View>
        <View style={styles.cities}>
          <Text style={styles.heading}>Cities</Text>
          <ScrollView
            key={active.id}
            role={LISTBOX}
            aria-label="Cities"
            id={LIST_ID}
            tabIndex={-1}
            style={styles.stations}
            keyboardShouldPersistTaps="handled"
          >
            {active.content.map((station) => (
              <Station key={station.stationCode} station={station} isReached={station === reached} choose={choose} />
            ))}
          </ScrollView>
        </View>
      </View>
    </View>
  );
}

const { boldFontWeight, boulderApproxColor, defaultPadding, primaryBtnFontSize, secondaryColor, smallFontSize } =
  baseStyleGuide;

/**
 * markedStation appends 1f to the colour as its alpha, 31 of 255 or about 12 percent, which works
 * only while secondaryColor is a hex colour of six digits. The regions' left border has the same
 * width in both states, so marking one doesn't shift its text.
 */
const styles = StyleSheet.create({
  list: { gap: 12, padding: defaultPadding },
  nothing: { gap: 4, alignItems: 'center', paddingVertical: 90 },
  title: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: boldFontWeight },
  columns: { flexDirection: 'row', gap: defaultPadding },
  regions: { width: 130 },
  cities: { flex: 1 },
  heading: { marginBottom: 8, color: boulderApproxColor, fontSize: smallFontSize },
  region: { paddingVertical: 10, paddingLeft: 12, borderLeftWidth: 3, borderLeftColor: baseStyleGuide.borderColor },
  activeRegion: { borderLeftColor: secondaryColor },
  regionText: { fontSize: primaryBtnFontSize, textTransform: 'capitalize' },
  activeRegionText: { fontWeight: boldFontWeight },
  stations: { height: 260 },
  station: { borderRadius: baseStyleGuide.defaultBorderRadius },
  stationButton: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingHorizontal: 12 },
  markedStation: { backgroundColor: `${secondaryColor}1f` },
  place: { flex: 1 },
  city: { fontSize: primaryBtnFontSize, fontWeight: boldFontWeight, lineHeight: 20 },
  airport: { color: boulderApproxColor, fontSize: smallFontSize, lineHeight: 18 },
  code: {
    width: 60,
    paddingVertical: 4,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.galleryApproxColor,
    fontSize: smallFontSize,
    textAlign: 'center',
  },
});
