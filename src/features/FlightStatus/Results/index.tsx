/*
 * Shows the flights that the address asks for. Results reads the search from the address and sends
 * an incomplete one back to the form; FlightList requests the flights through the store and draws
 * them as cards below the day tabs. Choosing a day or modifying the search writes a new address,
 * and the visit to it triggers the next request.
 */
import { useContext } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Navigate, useLocation } from 'react-router';
import { acrossWindow } from '#/components/Centred';
import { SpokenChange } from '#/components/SpokenChange';
import type { AppState } from '#/features/App/model/appState';
import { navigation } from '#/platform/navigation';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useBeforeDrawing, useOnChange } from '#/utils/useOnChange';
import { DatesContext } from '../DatesContext';
import * as actions from '../model/actions';
import type { DayLabel } from '../model/rules/days';
import { stationOf } from '../model/rules/stations';
import { isWhole, readSearch, type StatusSearch, searchOf } from '../model/rules/statusSearch';
import { selectFlightStatus } from '../model/selectors';
import { useShowFlights } from '../useShowFlights';
import { Card } from './Card';
import { DayTabs } from './DayTabs';
import { JourneyDetails } from './JourneyDetails';
import { ModifySearch } from './ModifySearch';
import { NoFlights } from './NoFlights';

/** The form holds the address's search, to change it or to go back to. */
function useSearchInForm(search: StatusSearch) {
  // Read through getState so that the check below sees the form as it is when the stations change,
  // not as it was last drawn.
  const { getState } = useStore<AppState>();
  const dispatch = useDispatch();
  const { stations } = useSelector(selectFlightStatus);

  useOnChange([stations], () => {
    const { modifyPopup, ...form } = selectFlightStatus(getState());
    // Without stations the codes in the address cannot become records, so this waits for them. An
    // open modify window or a form that is already whole is left alone, or the traveller's own
    // entries would be overwritten.
    if (stations.length === 0 || modifyPopup || isWhole(searchOf(form))) return;
    const { source, destination, dateLabel, flightNumber } = search;
    const trip = { source: stationOf(source, stations), destination: stationOf(destination, stations) };
    dispatch(actions.setForm({ trip, dateLabel, flightNumber }));
  });
}

function FlightList({ search }: { search: StatusSearch }) {
  const dispatch = useDispatch();
  const showFlights = useShowFlights();
  const dates = useContext(DatesContext);
  const { key } = useLocation();
  const { airports, loading, hasFailed } = useSelector(selectFlightStatus);
  useSearchInForm(search);

  const fetchStatus = () => {
    // The label means nothing outside the page, so the date it stands for now is sent in its
    // place.
    const { dateLabel, ...flights } = search;
    dispatch(actions.fetchFlightStatus({ ...flights, date: dates[dateLabel] }));
  };

  // Each visit of the address asks, also one that only repeats it, and so does each new day. Before the first drawing,
  // for the store still holds the flights of the last search.
  useBeforeDrawing([key, dates], fetchStatus);

  const updateDate = (dateLabel: DayLabel) => {
    // The form keeps a day of its own and is not refilled while it is whole, so it has to be told
    // as well as the address.
    dispatch(actions.setJourneyDate(dateLabel));
    showFlights({ ...search, dateLabel }, navigation.replace);
  };

  // The notice for an empty list waits until loading ends, and it offers another try just after a
  // failure. The spoken text is blank in both cases, so that "Flights found: 0" is not announced
  // before there is an answer.
  return (
    <>
      <DayTabs current={search.dateLabel} choose={updateDate} />
      <View style={styles.area}>
        <FlatList
          data={airports.allFlightsData}
          keyExtractor={({ journeyKey }, index) => journeyKey || `${index}`}
          renderItem={({ item }) => <Card item={item} timeZones={airports.timeZones} />}
          ListHeaderComponent={<JourneyDetails search={search} />}
          contentInsetAdjustmentBehavior="automatic"
          ListEmptyComponent={loading ? undefined : <NoFlights tryAgain={hasFailed ? fetchStatus : undefined} />}
          contentContainerStyle={[acrossWindow, styles.content]}
        />
      </View>
      <SpokenChange text={loading || hasFailed ? '' : `Flights found: ${airports.allFlightsData.length}`} />
      <ModifySearch />
      <BusyCover isBusy={loading} />
    </>
  );
}

/** Shows what its address names. */
export function Results() {
  const search = readSearch(useLocation().search);
  // Replacing the address keeps a step back from landing on the incomplete one and being sent here
  // again.
  return isWhole(search) ? <FlightList search={search} /> : <Navigate to="/flight-status" replace />;
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { flexGrow: 1, paddingBottom: baseStyleGuide.defaultPadding },
});
