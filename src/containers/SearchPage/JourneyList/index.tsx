/*
 * Lists the journeys of the current trip as rows that open to show their fares. ListResults owns
 * the key of the open journey and passes each row a flag and a toggle, so opening one row closes
 * the other. Journeys come from the store through a selector, and the trip's index from the
 * context of the results. When there are no journeys, NoFlights takes the place of the rows.
 */
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { ExpandableList } from '#/components/ExpandableList';
import type { AppState } from '#/containers/App/model/appState';
import { UpArrow } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { trackClickEventOnSearchPage } from '../analytics';
import { useFlightResults } from '../FlightResultsContext';
import { makeSelectFlights } from '../model/selectors';
import type { ResultJourney } from '../model/types';
import { BusinessClassBadge, JourneySummary, StartingPrice } from './JourneyHeader';
import { ListContent } from './ListContent';
import { NoFlights } from './NoFlights';

/**
 * One selector for the module, so that what it remembers outlives a single render.
 */
const selectFlights = makeSelectFlights();

type RowProps = { journey: ResultJourney; isOpen: boolean; onToggle: (journeyKey: string) => void };

/**
 * ExpandableList takes an index and an array of flags. Each row is a list of one here, hence index
 * 0 and a single flag.
 */
const JourneyRow = ({ journey, isOpen, onToggle }: RowProps) => (
  <ExpandableList
    index={0}
    expanded={[isOpen]}
    onExpanded={() => onToggle(journey.journeyKey)}
    renderHeaderContent={() => <JourneySummary journey={journey} />}
    renderSubHeaderView={() => <StartingPrice journey={journey} />}
    renderExpandedSubHeaderView={() => <UpArrow width={12} height={8} />}
    renderSecondaryHeader={() => <BusinessClassBadge journey={journey} />}
    hideSecondaryHeaderOnExpansion
    renderContentView={() => <ListContent journey={journey} />}
    containerStyle={styles.row}
    headerViewStyle={styles.header}
    separatorViewStyle={styles.separator}
  />
);

const keyOf = ({ journeyKey }: ResultJourney) => journeyKey;

/** The journeys of one trip. At most one is open, at first that of the chosen fare. */
export function ListResults() {
  const { tripIndex } = useFlightResults();
  const { trips } = useSelector(selectFlights);
  // Read without subscribing, because the value matters only for the initial state below.
  const { search } = useStore<AppState>().getState();
  // Trip 0 is the onward flight, and any other index takes the return keys. React uses this value
  // on the first render alone, so a fare chosen later doesn't move the open row. Without a chosen
  // journey all rows start closed.
  const [openKey, setOpenKey] = useState(
    (tripIndex === 0 ? search.onwardFlightKeys : search.returnFlightKeys).journeyKey,
  );
  const toggle = (journeyKey: string) => {
    // With A open, pressing B opens B and closes A; pressing B again leaves nothing open.
    setOpenKey(journeyKey === openKey ? undefined : journeyKey);
    trackClickEventOnSearchPage('Expand Fare');
  };

  // Missing trips give undefined data, which FlatList treats like an empty list. The inline
  // renderItem is new on each render and so makes the rows follow openKey; a stable function would
  // need openKey passed as extraData.
  return (
    <FlatList
      data={trips?.[tripIndex]?.journeysAvailable}
      keyExtractor={keyOf}
      renderItem={({ item }) => <JourneyRow journey={item} isOpen={item.journeyKey === openKey} onToggle={toggle} />}
      ListEmptyComponent={NoFlights}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * The content grows to the height of the list, which gives the message for an empty list room to
 * centre itself.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  row: { marginBottom: 0, borderBottomWidth: 1, borderBottomColor: baseStyleGuide.altoApproxColor },
  header: { padding: baseStyleGuide.defaultPadding },
  separator: { marginTop: 12 },
});
