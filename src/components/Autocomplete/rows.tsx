import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { DoubleArrowIcon, InternationalSearchIcon, SingleArrowIcon } from '#/icons';
import type { SearchParams } from '#/types/search';
import type { StationRecord } from '#/types/station';
import { getTotalNumberOfTravellers } from '#/utils/booking/passengers';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ONE_WAY_TRIP } from '#/utils/tripTypes';

/** The list is told the heights: it need not draw what it scrolls past. */
export const HEADING_HEIGHT = 36;
export const ROW_HEIGHT = 64;

export const Heading = ({ title }: { title: string }) => (
  <Text role="heading" aria-level={2} style={styles.heading}>
    {title}
  </Text>
);

type StationProps = { station: StationRecord; choose: (station: StationRecord) => void };

export function Station({ station, choose }: StationProps) {
  const { stationCode, fullName, airport, locationDetails } = station;
  const isAbroad = Boolean(locationDetails?.countryCode) && locationDetails?.countryCode !== 'IN';
  const country = locationDetails?.country ? `, ${locationDetails.country}` : '';
  return (
    <Touchable
      onPress={() => choose(station)}
      unstable_pressDelay={100}
      testID={`station-${stationCode}`}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={1}>{`${stationCode} - ${fullName}${country}`}</Text>
        <Text style={styles.detail} numberOfLines={1}>
          {airport}
        </Text>
      </View>
      {isAbroad && <InternationalSearchIcon width={14} height={14} />}
    </Touchable>
  );
}

type RecentStationProps = { search: SearchParams; choose?: (search: SearchParams) => void };

export function RecentStation({ search, choose }: RecentStationProps) {
  const { origin, destination, onWardDate, returnDate, tripType } = search;
  const isOneWay = tripType === ONE_WAY_TRIP;
  const days = [onWardDate, isOneWay ? '' : returnDate].map((date) => dateUtils.format(date, 'DD MMM'));
  return (
    <Touchable onPress={() => choose?.(search)} unstable_pressDelay={100} style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.route}>
          <Text style={styles.title}>{origin.stationCode}</Text>
          {isOneWay ? <SingleArrowIcon width={11} height={8} /> : <DoubleArrowIcon width={10} height={10} />}
          <Text style={styles.title}>{destination.stationCode}</Text>
        </View>
        <Text style={styles.detail} numberOfLines={1}>
          {[...days, getTotalNumberOfTravellers(search), 'Economy'].filter(Boolean).join(' - ')}
        </Text>
      </View>
    </Touchable>
  );
}

const { boulderApproxColor, defaultPadding, galleryApproxColor, primaryBtnFontSize, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  heading: {
    height: HEADING_HEIGHT,
    paddingHorizontal: defaultPadding,
    color: '#555555',
    fontSize: smallFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
    lineHeight: HEADING_HEIGHT,
    backgroundColor: baseStyleGuide.concreteSolidColor,
  },
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: defaultPadding,
    borderBottomWidth: 1,
    borderBottomColor: galleryApproxColor,
  },
  texts: { flex: 1, gap: 4 },
  route: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: primaryBtnFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  detail: { color: boulderApproxColor, fontSize: smallFontSize },
});
