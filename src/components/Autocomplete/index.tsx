import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { acrossWindow, Centred } from '#/components/Centred';
import { Header } from '#/components/Header';
import { itemLayout } from '#/components/itemLayout';
import { arrowKeys } from '#/platform/arrowKeys';
import { takeFocus, takeLostFocus } from '#/platform/focus';
import { usePageTitle } from '#/platform/pageTitle';
import { SafeAreaView } from '#/platform/SafeAreaView';
import type { SearchParams } from '#/types/search';
import type { StationRecord } from '#/types/station';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';
import { findNamed, indexStations, matchStations } from './matchStations';
import { NoStations } from './NoStations';
import { HEADING_HEIGHT, Heading, RecentStation, ROW_HEIGHT, Station } from './rows';
import { SearchBox } from './SearchBox';

const TRACKING_DELAY = 500;

type Row =
  | { readonly key: string; readonly title: string }
  | { readonly key: string; readonly station: StationRecord }
  | { readonly key: string; readonly search: SearchParams };

const section = (title: string, rows: readonly Row[]): readonly Row[] =>
  rows.length ? [{ key: title, title }, ...rows] : [];

/** Named by their places, so that rows change what they show when the list does; making new ones takes longer. */
const stationRows = (list: string, stations: readonly StationRecord[]): readonly Row[] =>
  stations.map((station, place) => ({ key: `${list} ${place}`, station }));

const heightOf = (row: Row) => ('title' in row ? HEADING_HEIGHT : ROW_HEIGHT);

type Props = {
  /** Told to screen readers and the browser; the page itself shows its search box there. */
  title: string;
  stations: readonly StationRecord[];
  /** Given when the stations could not be had. */
  reload?: () => void;
  popularStations: readonly StationRecord[];
  recentSearches?: readonly SearchParams[];
  chooseStation: (station: StationRecord) => void;
  chooseRecentSearch?: (search: SearchParams) => void;
  /** Leaves without a choice. */
  closeAutocomplete: () => void;
  /** Told what was typed, once the typing pauses. */
  trackInput?: (text: string) => void;
};

/** A screen to find a station on: by what is typed, or among the recent, the popular and all of them. */
export function Autocomplete({
  title,
  stations,
  popularStations,
  recentSearches = [],
  closeAutocomplete,
  ...props
}: Props) {
  const [inputText, setInputText] = useState('');
  const list = useRef<FlatList<Row>>(null);
  const listFrame = useRef<View>(null);
  const tracking = useRef<ReturnType<typeof setTimeout>>(undefined);

  usePageTitle(title);
  const index = indexStations(stations);
  const matches = matchStations(index, inputText);
  const rows = inputText
    ? stationRows('all', matches)
    : [
        ...section(
          'Recent Searches',
          recentSearches.map((search, position) => ({ key: `recent ${position}`, search })),
        ),
        ...section('Popular Searches', stationRows('popular', popularStations)),
        ...section('All Cities', stationRows('all', matches)),
      ];

  const onInputChange = (text: string) => {
    setInputText(text);
    list.current?.scrollToOffset({ offset: 0, animated: false });
    if (text.length <= inputText.length || !props.trackInput) return;
    clearTimeout(tracking.current);
    tracking.current = setTimeout(props.trackInput, TRACKING_DELAY, text);
  };
  const chooseTyped = () => {
    const [only, ...others] = matches;
    const typed = others.length === 0 ? only : findNamed(matches, inputText);
    if (typed) props.chooseStation(typed);
  };

  return (
    <SafeAreaView edges={['bottom']} role="main" style={styles.screen}>
      {safeArea.renderSafeAreaView()}
      <Header
        backButton={{ cb: closeAutocomplete }}
        headerComponent={
          <View ref={takeLostFocus} role="heading" aria-level={1} aria-label={title} style={styles.heading}>
            <SearchBox
              text={inputText}
              onInputChange={onInputChange}
              onSubmit={chooseTyped}
              onArrowDown={() => takeFocus(listFrame.current)}
            />
          </View>
        }
        isActionItem
        actionItem={{ text: 'Cancel', cb: closeAutocomplete }}
      />
      <View ref={listFrame} {...arrowKeys()} style={styles.list}>
        <FlatList
          ref={list}
          data={rows}
          renderItem={({ item }) => (
            <Centred>
              {'title' in item && <Heading title={item.title} />}
              {'search' in item && <RecentStation search={item.search} choose={props.chooseRecentSearch} />}
              {'station' in item && <Station station={item.station} choose={props.chooseStation} />}
            </Centred>
          )}
          ListFooterComponent={props.reload && <NoStations reload={props.reload} />}
          contentContainerStyle={acrossWindow}
          getItemLayout={itemLayout(rows.map(heightOf))}
          initialNumToRender={14}
          windowSize={2}
          keyboardShouldPersistTaps="handled"
        />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: baseStyleGuide.white },
  heading: { flex: 1, marginLeft: baseStyleGuide.defaultPadding, marginRight: 76 },
  list: { flex: 1 },
});
