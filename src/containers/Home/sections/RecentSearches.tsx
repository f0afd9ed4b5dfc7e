import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { ONE_WAY_TRIP } from '#/containers/App/model/constants';
import { makeRecentSearch } from '#/containers/App/model/selectors';
import { makeSearchParams } from '#/containers/SearchPage/model/searchQuery';
import { DoubleArrowIcon, FlightCircle, SingleArrowIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import type { SearchParams } from '#/types/search';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { homeMessages } from '../model/texts';

const selectRecentSearches = makeRecentSearch();

type Props = { search: SearchParams; query: string; width: number };

function SearchedTrip({ search: { origin, destination, tripType, onWardDate }, query, width }: Props) {
  const isOneWay = tripType === ONE_WAY_TRIP;
  return (
    <Touchable onPress={() => navigation.push(`/search?${query}`)} style={[styles.card, { width }]}>
      <View style={styles.route}>
        <Text style={styles.code}>{origin.stationCode}</Text>
        <View style={styles.arrow}>
          {isOneWay ? <SingleArrowIcon width={11} height={8} /> : <DoubleArrowIcon width={10} height={10} />}
        </View>
        <Text style={styles.code}>{destination.stationCode}</Text>
      </View>
      <Text style={styles.names} numberOfLines={1}>{`${origin.fullName} to ${destination.fullName}`}</Text>
      <View style={baseStyleSheet.fersbWrapper}>
        <View>
          <Text style={styles.dateLabel}>Travel Date</Text>
          <Text style={styles.date}>{dateUtils.format(onWardDate, 'ddd, D MMM YYYY')}</Text>
        </View>
        <FlightCircle width={30} height={30} />
      </View>
    </Touchable>
  );
}

export function RecentSearches() {
  const searches = useSelector(selectRecentSearches);
  const { title, label } = homeMessages.recentSearches;
  const width = searches.length === 1 ? onlyCardWidth : cardWidth;
  if (!searches.length) return null;

  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.label}>{label}</Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {searches.map((search) => {
          const query = makeSearchParams(search);
          return <SearchedTrip key={query} search={search} query={query} width={width} />;
        })}
      </ScrollView>
    </View>
  );
}

const windowWidth = Math.min(Dimensions.get('window').width, 500);
const onlyCardWidth = 0.6 * windowWidth;
const cardWidth = 0.45 * windowWidth - 10;

const styles = StyleSheet.create({
  section: { marginBottom: 8, paddingVertical: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  title: { ...baseStyleSheet.sectionTitle, paddingHorizontal: baseStyleGuide.defaultPadding },
  label: { ...baseStyleSheet.sectionSubTitle, paddingHorizontal: baseStyleGuide.defaultPadding },
  cards: { gap: 10, paddingHorizontal: baseStyleGuide.defaultPadding, paddingVertical: 4 },
  card: {
    padding: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: baseStyleGuide.lightGrey,
    backgroundColor: baseStyleGuide.white,
    boxShadow: `0 2px 4px ${baseStyleGuide.baseDarkTextColorWithOpacity(0.08)}`,
  },
  route: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  code: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  arrow: { opacity: 0.4 },
  names: {
    marginTop: 2,
    marginBottom: 10,
    fontSize: baseStyleGuide.extraSmallerFontSize,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.8),
  },
  dateLabel: {
    fontSize: baseStyleGuide.extraSmallerFontSize,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5),
  },
  date: { marginTop: 2, fontSize: baseStyleGuide.smallFontSize },
});
