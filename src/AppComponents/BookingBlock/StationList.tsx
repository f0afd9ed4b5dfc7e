import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { HoverableView } from '#/core/WebComponents/HoverableView';
import type { StationGroup, StationRecord } from '#/types/station';
import { baseStyleGuide } from '#/utils/styleGuide';

type RegionProps = { region: StationGroup; isActive: boolean; onPress: () => void };

const Region = ({ region: { label }, isActive, onPress }: RegionProps) => (
  <Touchable
    role="tab"
    aria-selected={isActive}
    onPress={onPress}
    style={[styles.region, isActive && styles.activeRegion]}
  >
    <Text style={[styles.regionText, isActive && styles.activeRegionText]}>{label}</Text>
  </Touchable>
);

const HOME_COUNTRY = 'India';

function placeOf({ shortName, fullName, locationDetails }: StationRecord) {
  const country = locationDetails?.country;
  const name = shortName ?? fullName;
  return country && country !== HOME_COUNTRY ? `${name}, ${country}` : name;
}

const Station = ({ station, onPress }: { station: StationRecord; onPress: () => void }) => (
  <HoverableView onHover={styles.hoveredStation} style={styles.station}>
    <Touchable onPress={onPress} testID={`station-${station.stationCode}`} style={styles.stationButton}>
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

type Props = { regions: readonly StationGroup[]; choose: (station: StationRecord) => void };

/** The stations of one region, and the regions to choose from. */
export function StationList({ regions, choose }: Props) {
  const [activeId, setActiveId] = useState<number>();
  const active = regions.find(({ id }) => id === activeId) ?? regions[0];

  if (!active) {
    return (
      <View role="status" style={styles.nothing}>
        <Text style={styles.city}>No destinations found</Text>
        <Text style={styles.airport}>Please try again</Text>
      </View>
    );
  }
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
                onPress={() => setActiveId(region.id)}
              />
            ))}
          </View>
        </View>
        <View style={styles.cities}>
          <Text style={styles.heading}>Cities</Text>
          <ScrollView key={active.id} style={styles.stations} keyboardShouldPersistTaps="handled">
            {active.content.map((station) => (
              <Station key={station.stationCode} station={station} onPress={() => choose(station)} />
            ))}
          </ScrollView>
        </View>
      </View>
    </View>
  );
}

const { boldFontWeight, boulderApproxColor, defaultPadding, primaryBtnFontSize, secondaryColor, smallFontSize } =
  baseStyleGuide;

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
  hoveredStation: { backgroundColor: `${secondaryColor}1f` },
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
