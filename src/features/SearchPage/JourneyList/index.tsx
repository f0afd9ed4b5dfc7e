/*
 * Lists the journeys of the trip that shows, with at most one of them open, and starts at the
 * journey of the fare chosen before. The choice and the sort order are captured on the first
 * render, while the journeys and the current order are followed in the store. useOpenRow holds the
 * open key and the references to the views, and useDrawnRows says from which row on the real rows
 * are drawn; those before it are blanks for the time being. A new order replaces the whole list,
 * and without journeys NoFlights takes its place.
 */
import { memo, type ReactNode, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { acrossWindow, Centred } from '#/components/Centred';
import { ExpandableList } from '#/components/ExpandableList';
import type { AppState } from '#/features/App/model/appState';
import { UpArrow } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { trackClickEventOnSearchPage } from '../analytics';
import { useFlightResults } from '../FlightResultsContext';
import { selectFlights, selectSort } from '../model/selectors';
import type { ResultJourney } from '../model/types';
import { BusinessClassBadge, JourneySummary, StartingPrice } from './JourneyHeader';
import { ListContent } from './ListContent';
import { NoFlights } from './NoFlights';
import { useDrawnRows } from './useDrawnRows';
import { useOpenRow } from './useOpenRow';

type RowProps = {
  journey: ResultJourney;
  isOpen: boolean;
  /**
   * Takes the key, so one function can serve all rows. It and keepRow should stay the same
   * functions between renders, or the memo below compares in vain.
   */
  toggle: (journeyKey: string) => void;
  /**
   * Gets the view when the row appears and null when it goes, so that no view is kept for a row
   * that is no longer there.
   */
  keepRow: (journeyKey: string, row: View | null) => void;
};

/** Memoised by hand: the list draws its rows outside of components, and all of them whenever one opens. */
const JourneyRow = memo(({ journey, isOpen, toggle, keepRow }: RowProps) => {
  const { journeyKey } = journey;
  const onExpanded = () => {
    toggle(journeyKey);
    trackClickEventOnSearchPage('Expand Fare');
  };
  // ExpandableList can hold several items, but here each row has a list with a single one: hence
  // the index 0 and the array with one flag.
  return (
    <Centred ref={(row) => keepRow(journeyKey, row)} testID="journey">
      <ExpandableList
        index={0}
        expanded={[isOpen]}
        onExpanded={onExpanded}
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
    </Centred>
  );
});

const keyOf = ({ journeyKey }: ResultJourney) => journeyKey;

/** The journeys of one trip; at first that of the chosen fare is open. */
export function ListResults({ header }: { header?: ReactNode }) {
  const { tripIndex } = useFlightResults();
  const { trips } = useSelector(selectFlights);
  const sort = useSelector(selectSort);
  // Results that are missing, or that lack this trip, count as an empty list and lead to
  // NoFlights.
  const journeys = trips?.[tripIndex]?.journeysAvailable ?? [];
  // Read once per render without subscribing: a newly chosen fare need not redraw the list, as
  // each FareRow follows the choice by itself.
  const { onwardFlightKeys, returnFlightKeys } = useStore<AppState>().getState().search;
  // useState without a setter keeps the first value for the life of the component. A tap on
  // another fare therefore does not move the starting point, and a different trip needs a fresh
  // mount.
  const [{ journeyKey: chosenKey }] = useState(tripIndex === 0 ? onwardFlightKeys : returnFlightKeys);
  const [firstSort] = useState(sort[tripIndex]);
  // The index is -1 when no fare is chosen or its journey is not in the list.
  const [chosenIndex] = useState(() => journeys.findIndex(({ journeyKey }) => journeyKey === chosenKey));
  const { list, frame, start, openKey, toggle, keepRow, topOfRow, ...view } = useOpenRow<ResultJourney>(chosenKey);
  // Rows are kept by their keys, but useDrawnRows asks by index, so the index is translated
  // through the current journeys.
  const firstDrawn = useDrawnRows(chosenIndex, { ...view, topOf: (index) => topOfRow(journeys[index]?.journeyKey) });
  // In another order the list begins at its top.
  const isFirstOrder = sort[tripIndex] === firstSort;

  // The key is made from the sort order, so a new order mounts a new FlatList. In the first order
  // the first batch must reach the chosen journey: at index 9 it is max(6, 10) = 10 rows, and at
  // -1 it is max(6, 0) = 6. Blank rows are used in the first order only, because the chosen index
  // means nothing in another.
  return (
    <View ref={frame} style={styles.frame}>
      <FlatList
        key={JSON.stringify(sort[tripIndex])}
        ref={list}
        data={journeys}
        keyExtractor={keyOf}
        renderItem={({ item, index }) =>
          isFirstOrder && index < firstDrawn ? (
            <View style={styles.blankRow} />
          ) : (
            <JourneyRow journey={item} isOpen={item.journeyKey === openKey} toggle={toggle} keepRow={keepRow} />
          )
        }
        initialNumToRender={isFirstOrder ? Math.max(6, chosenIndex + 1) : 6}
        style={styles.list}
        ListHeaderComponent={<View ref={start}>{header}</View>}
        ListEmptyComponent={NoFlights}
        contentContainerStyle={[acrossWindow, styles.content]}
      />
    </View>
  );
}

/**
 * An empty list can grow to the height of the frame through flexGrow; NoFlights needs that to
 * stand in the middle.
 */
const styles = StyleSheet.create({
  frame: { flex: 1 },
  /** `useDrawnRows` keeps the list in its place while rows are added; browsers must not do so as well. */
  list: { overflowAnchor: 'none' },
  content: { flexGrow: 1 },
  /** The height of most closed rows. */
  blankRow: { height: 72 },
  row: { marginBottom: 0, borderBottomWidth: 1, borderBottomColor: baseStyleGuide.altoApproxColor },
  header: { padding: baseStyleGuide.defaultPadding },
  separator: { marginTop: 12 },
});
