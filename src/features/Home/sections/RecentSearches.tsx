/*
 * Lets a guest repeat an earlier search from a strip of cards. RecentSearches takes the stored
 * searches from Redux through repeatableSearches, turns each into a query string and sizes the
 * cards by the window and by how many there are. Pressing a card opens the search page with that
 * same query. With no searches the whole section is left out.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Strip } from '#/components/Strip';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { repeatableSearches } from '#/features/App/model/rules/recentSearches';
import { selectRecentSearches } from '#/features/App/model/selectors';
import { DoubleArrowIcon, FlightCircle, SingleArrowIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import type { SearchParams } from '#/types/search';
import { dateUtils } from '#/utils/dateUtils';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { makeSearchParams } from '#/utils/searchQuery';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { ONE_WAY_TRIP } from '#/utils/tripTypes';
import { homeMessages } from '../model/texts';
import { PlainTitle, Section } from './Section';

type Props = { search: SearchParams; query: string; width: number };

/**
 * Any trip type other than ONE_WAY_TRIP gets the double arrow, and the card shows the onward date
 * alone, written like 'Mon, 5 Jan 2026'. The line with the full names is cut to one line, so long
 * names do not make a card taller.
 */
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

/** Wide enough for a date beside the aircraft. */
const LEAST_WIDTH = 160;

/**
 * The window counts for 500 at most, so cards stop growing on wide screens. In a window of 400 a
 * single card is 240 wide and several are 0.45 × 400 - 10 = 170 each, so two fit with part of the
 * row to spare. In a window of 360 the formula gives 152 and the least width of 160 takes over.
 * The single card has no such limit.
 */
function cardWidth(windowWidth: number, isOnlyOne: boolean) {
  const width = Math.min(windowWidth, 500);
  return isOnlyOne ? 0.6 * width : Math.max(0.45 * width - 10, LEAST_WIDTH);
}

export function RecentSearches() {
  const searches = repeatableSearches(useSelector(selectRecentSearches));
  const { width } = useContext(ScreenDimsContext);
  const { title, label } = homeMessages.recentSearches;
  // The return has to stay below the hooks, which must run in the same order whether or not there
  // are searches.
  if (!searches.length) return null;

  return (
    <Section>
      <View>
        <PlainTitle title={title} />
        <Text style={styles.label}>{label}</Text>
      </View>
      <Strip>
        {searches.map((search) => {
          // The query is both the card's key and its destination, so two searches that give the
          // same query would clash as keys.
          const query = makeSearchParams(search);
          return (
            <SearchedTrip key={query} search={search} query={query} width={cardWidth(width, searches.length === 1)} />
          );
        })}
      </Strip>
    </Section>
  );
}

const { baseDarkTextColorWithOpacity, extraSmallerFontSize } = baseStyleGuide;

/**
 * The label's marginBottom must follow the spread, or the shared subtitle style could override the
 * zero.
 */
const styles = StyleSheet.create({
  label: { ...baseStyleSheet.sectionSubTitle, marginBottom: 0 },
  card: {
    padding: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: baseStyleGuide.lightGrey,
    backgroundColor: baseStyleGuide.white,
    boxShadow: `0 2px 4px ${baseDarkTextColorWithOpacity(0.08)}`,
  },
  route: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  code: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  arrow: { opacity: 0.4 },
  names: { marginTop: 2, marginBottom: 10, fontSize: extraSmallerFontSize, color: baseDarkTextColorWithOpacity(0.8) },
  dateLabel: { fontSize: extraSmallerFontSize, color: baseDarkTextColorWithOpacity(0.5) },
  date: { marginTop: 2, fontSize: baseStyleGuide.smallFontSize },
});
