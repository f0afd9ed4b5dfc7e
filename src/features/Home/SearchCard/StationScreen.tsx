/*
 * Lets the user choose one end of the trip, or bring back a whole recent search, through one
 * autocomplete. Either choice becomes a list of actions that `take` dispatches before it tracks
 * the click and goes back. The stations come from the store and are fetched on opening only if
 * there are none yet.
 */
import { useContext } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Autocomplete } from '#/components/Autocomplete';
import * as actions from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { repeatableSearches } from '#/features/App/model/rules/recentSearches';
import {
  selectPopularStations,
  selectRecentSearches,
  selectSearchParams,
  selectStations,
} from '#/features/App/model/selectors';
import { navigation } from '#/platform/navigation';
import { chooseEnd, type TripEnd } from '#/shared/SearchForm/chooseEnd';
import type { SearchParams } from '#/types/search';
import { MetaInfoContext } from '#/utils/appContexts';
import { useOnOpening } from '#/utils/useOnOpening';
import { trackClickEventOnHomePage, trackInputEventOnHomePage } from '../model/clickAnalytics';

const OFFERED_SEARCHES = 2;

/** The actions that bring a search back. */
function restoreSearch(search: SearchParams, expires?: number) {
  const { origin, destination, onWardDate, returnDate } = search;
  // The last three actions repeat parts of `search`, this time with `expires`, which the first one
  // does not carry.
  return [
    actions.setSearchParams(search),
    actions.setTripSource({ origin, expires }),
    actions.setTripDestination({ destination, expires }),
    actions.setDates({ dates: { onWardDate, returnDate }, expires }),
  ];
}

/** Chooses where the trip begins or ends. */
export default function StationScreen({ type }: { type: TripEnd }) {
  const dispatch = useDispatch();
  const { localStorageExpireTime: expires } = useContext(MetaInfoContext);
  const search = useSelector(selectSearchParams);
  const stations = useSelector(selectStations);
  const haveStationsFailed = useSelector(({ app }: AppState) => app.haveStationsFailed);
  const popularStations = useSelector(selectPopularStations);
  const recentSearches = useSelector(selectRecentSearches);
  // Both ends are left out of the popular stations: on a trip from DEL to BOM neither is
  // suggested, whichever end is being chosen.
  const ends = [search.origin.stationCode, search.destination.stationCode];

  const loadStations = () => dispatch(actions.fetchStations());
  useOnOpening(() => {
    if (!stations.length) loadStations();
  });

  // The actions run in the order given, and going back comes last, so the page behind finds the
  // new search in the store.
  const take = (choice: readonly Parameters<typeof dispatch>[0][], label: string) => {
    for (const action of choice) dispatch(action);
    trackClickEventOnHomePage(label);
    navigation.goBack();
  };

  // `reload` is passed only after a failed fetch, so Autocomplete can tell a failure from a list
  // still loading. The recent searches are cut after repeatableSearches has run: five results
  // leave the first two, one stays one.
  return (
    <Autocomplete
      title={type === 'origin' ? 'Select Source' : 'Select Destination'}
      stations={stations}
      reload={haveStationsFailed ? loadStations : undefined}
      popularStations={popularStations.filter(({ stationCode }) => !ends.includes(stationCode))}
      recentSearches={repeatableSearches(recentSearches).slice(0, OFFERED_SEARCHES)}
      chooseStation={(station) => take(chooseEnd(type, station, search, { expires }), 'Popular Search')}
      chooseRecentSearch={(recent) => take(restoreSearch(recent, expires), 'Recent Search')}
      closeAutocomplete={navigation.goBack}
      trackInput={(text) => trackInputEventOnHomePage('Autocomplete', text)}
    />
  );
}
