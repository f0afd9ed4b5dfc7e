/*
 * Turns the current address into the results page. The query decides whether there is a search at
 * all, and the path decides which of the two lists is shown. The page's state and actions are
 * gathered by one hook and handed down through a context, so the screen below takes no props.
 */
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import { CButton } from '#/components/CButton';
import { WidePage } from '#/components/Centred';
import { Text } from '#/components/Text';
import { navigation } from '#/platform/navigation';
import { FeatureState } from '#/shared/FeatureState';
import { Page } from '#/shared/Page';
import { baseStyleGuide } from '#/utils/styleGuide';
import { FlightResultsContext } from './FlightResultsContext';
import { RETURN_URL_STRING_IDENTIFIER } from './model/constants';
import { searchReducer } from './model/reducer';
import { readSearch, type SearchFromUrl } from './model/searchFromUrl';
import type { TripIndex } from './model/types';
import { ResultsScreen } from './ResultsScreen';
import { searchSaga } from './saga';
import { useResultsPage } from './useResultsPage';
import { useResultsVisit } from './useResultsVisit';

const goHome = () => navigation.backTo('/');

/** For addresses that name no route. */
const NoRoute = () => (
  <Page title="Flights" goBack={goHome}>
    <View style={styles.notice}>
      <Text style={styles.text}>Please choose where you want to fly from and to.</Text>
      <CButton actionText="Search Flights" onPress={goHome} />
    </View>
  </Page>
);

/**
 * The page is built first because the visit works on it. Both hooks sit here and not in the route,
 * so they do not run for an address without stations.
 */
function Results({ search, tripIndex }: { search: SearchFromUrl; tripIndex: TripIndex }) {
  const page = useResultsPage(search, tripIndex);
  useResultsVisit(page);
  return (
    <FlightResultsContext value={page}>
      <WidePage value>
        <ResultsScreen />
      </WidePage>
    </FlightResultsContext>
  );
}

function ResultsRoute() {
  const { pathname, search: query } = useLocation();
  const search = readSearch(query);
  if (!search) return <NoRoute />;
  // The return date is empty for a one-way trip, so such a trip gets the onward list even on the
  // return list's path.
  const isReturnList = search.returnDate !== '' && pathname.includes(RETURN_URL_STRING_IDENTIFIER);
  // Both lists render the same component in the same place, so React keeps its state when a
  // traveller moves between them.
  return <Results search={search} tripIndex={isReturnList ? 1 : 0} />;
}

/**
 * The route sits inside the feature's state because what it renders works with the search part of
 * the store.
 */
export default function SearchPage() {
  return (
    <FeatureState name="search" reducer={searchReducer} saga={searchSaga}>
      <ResultsRoute />
    </FeatureState>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  text: { fontSize: baseStyleGuide.mediumFontSize, textAlign: 'center' },
});
