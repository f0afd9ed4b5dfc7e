/*
 * Lets the user type, reach by arrow keys or press the origin and the destination of a trip. Each
 * field filters its regions by the typed text, StationList shows what is left, and
 * useReachedStation tells which station the keys have reached. A choice goes to the store and then
 * leads on: the origin's moves the focus to the destination field, which opens on focus, and the
 * destination's opens the dates. A name entered before the stations have come is remembered and
 * taken once they are there.
 */
import { type ComponentProps, type ComponentRef, type RefObject, useContext, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, type TextInputProps, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NoStations } from '#/components/Autocomplete/NoStations';
import { Dropdown } from '#/components/Dropdown';
import { DropdownContent } from '#/components/DropdownContent';
import { DropdownLabel } from '#/components/DropdownLabel';
import type { TextInput } from '#/components/TextInput';
import { Touchable } from '#/components/Touchable';
import { fetchStations } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { selectMarkets, selectStationsForWeb } from '#/features/App/model/selectors';
import { HomeFlipArrowIcon } from '#/icons';
import { chooseEnd, type TripEnd } from '#/shared/SearchForm/chooseEnd';
import type { SearchParams } from '#/types/search';
import type { StationGroup, StationRecord } from '#/types/station';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOnChange } from '#/utils/useOnChange';
import { filterRegions, findMeant } from './filterRegions';
import { LIST_ID, optionId, StationList } from './StationList';
import type { BlockList } from './useOpenList';
import { useReachedStation } from './useReachedStation';

const ends = {
  origin: { title: 'From', invitation: 'Select Origin' },
  destination: { title: 'To', invitation: 'Select Destination' },
} as const;

/**
 * The short name of the listed station wins over the full name that the search holds, as in "Delhi
 * (DEL)". With neither, the code stands alone; without a code, the invitation shows.
 */
function labelOf({ stationCode, fullName }: StationRecord, invitation: string, regions: readonly StationGroup[]) {
  if (!stationCode) return invitation;
  const listed = regions.flatMap(({ content }) => content).find((station) => station.stationCode === stationCode);
  const name = listed?.shortName ?? fullName;
  return name ? `${name} (${stationCode})` : stationCode;
}

/**
 * Loading markets count as not there, because the destination may offer those instead of the full
 * list.
 */
const selectAreThere = ({ app }: AppState) => app.stations.length > 0 && !app.loading.markets;

/** The stations to choose from, once they have come. */
function Stations(props: ComponentProps<typeof StationList>) {
  const dispatch = useDispatch();
  // Looked at before the loader: after a failure the stations can still be empty, and the loader
  // alone would then go on turning.
  const haveFailed = useSelector(({ app }: AppState) => app.haveStationsFailed);
  const areThere = useSelector(selectAreThere);
  if (haveFailed) return <NoStations reload={() => dispatch(fetchStations())} />;
  if (areThere) return <StationList {...props} />;
  return <ActivityIndicator color={baseStyleGuide.secondaryColor} style={styles.loader} testID="app-loader" />;
}

/** A press on the list leaves the focus in the field. */
const keepFocus = (event: { preventDefault: () => void }) => event.preventDefault();

type Input = ComponentRef<typeof TextInput>;

type Props = {
  end: TripEnd;
  station: StationRecord;
  regions: readonly StationGroup[];
  list: BlockList;
  take: (station: StationRecord) => void;
  /** Once it is taken. */
  goOn: () => void;
  /**
   * Handed in from outside, so that the choice in one field can focus the other.
   */
  input: RefObject<Input | null>;
};

function StationField({ end, station, regions, list, take, goOn, input }: Props) {
  const [text, setText] = useState('');
  /** Before the stations were there. */
  const [isEntered, setIsEntered] = useState(false);
  /** A name was typed that no choice has followed yet. */
  const isPending = useRef(false);
  const { title, invitation } = ends[end];
  // The name is looked up among all stations, not in the regions of this field, so it doesn't
  // depend on what the markets offer.
  const label = labelOf(station, invitation, useSelector(selectStationsForWeb));
  const areThere = useSelector(selectAreThere);
  const found = areThere ? filterRegions(regions, text) : [];
  const { follow, startAnew, ...shown } = useReachedStation(found);
  // The listbox is rendered only if something was found, so the aria attributes must not point to
  // its id or options before that.
  const isListed = list.isOpen && found.length > 0;

  const open = () => {
    // Focus, click and typing all call this, often one after the other. Without the guard, a click
    // into an open field would wipe the text.
    if (list.isOpen) return;
    setText('');
    isPending.current = false;
    startAnew();
    list.open();
  };
  const type = (typed: string) => {
    // Must come before the lines below: when it opens the list, it empties the text and clears
    // isPending, and what is set afterwards wins.
    open();
    startAnew();
    setIsEntered(false);
    // A closed field shows its label, so the first key gives "Delhi (DEL)m", of which only "m" is
    // the search. list.isOpen is still the value of this render, even though open has just been
    // called.
    setText(list.isOpen ? typed : typed.replace(label, ''));
    isPending.current = true;
  };
  const followKey: TextInputProps['onKeyPress'] = (event) => {
    const { key } = event.nativeEvent;
    // Left and right belong to the caret while there is text or the list is closed. In an empty
    // open field they lead through the list, as up and down do.
    const movesCaret = text !== '' || !list.isOpen ? ['ArrowLeft', 'ArrowRight'] : [];
    if (!key.startsWith('Arrow') || movesCaret.includes(key)) return;
    event.preventDefault();
    if (list.isOpen) follow(key);
    else open();
  };
  // isPending is cleared first, so that a close that follows has nothing left to take. Being a
  // ref, it changes at once, also for handlers of the current render.
  const choose = (chosen: StationRecord) => {
    isPending.current = false;
    take(chosen);
    goOn();
  };
  // The station reached by the keys goes before the typed name. An empty text means no station,
  // even if the list should hold just one.
  const meant = shown.station ?? (text ? findMeant(found, text) : undefined);
  const submit = () => {
    // Until the stations are there nothing can be found, so Enter is only noted and useOnChange
    // finishes the job.
    if (!areThere) setIsEntered(true);
    else if (list.isOpen && meant) choose(meant);
  };
  /** Leaving the field takes what was typed; Escape gives it up. */
  const close = (isOutside?: boolean) => {
    // A station merely reached by the keys, with nothing typed, isn't taken on leaving. This calls
    // take and not choose, as goOn would pull the user away from where they have just gone. The
    // text stays, so that a name typed too early can still be matched later.
    if (isOutside && isPending.current) {
      if (meant) take(meant);
      setIsEntered(!areThere);
    }
    list.close();
  };

  useOnChange([areThere], () => {
    // If the list is still open, the user is waiting in the field and is led on; if it was left,
    // the station is taken without moving the focus.
    if (areThere && isEntered && meant) (list.isOpen ? choose : take)(meant);
    setIsEntered(false);
  });

  const isLast = end === 'destination';
  return (
    <Dropdown
      visible={list.isOpen}
      onOutsideClickHandler={close}
      hasOwnKeys
      extStyles={{ wrapperStyles: styles.field }}
      testID={`to-testID-${end}`}
    >
      <DropdownLabel
        isTextInput
        title={title}
        label={list.isOpen ? text : label}
        onKeypressBackspace={list.isOpen ? undefined : open}
        inputProps={{
          ref: input,
          role: 'combobox',
          'aria-autocomplete': 'list',
          'aria-expanded': isListed,
          'aria-controls': isListed ? LIST_ID : undefined,
          'aria-activedescendant': isListed && shown.station ? optionId(shown.station) : undefined,
          onFocus: open,
          onClick: open,
          onKeyPress: followKey,
          onInputChange: type,
          onSubmitEditing: submit,
          placeholder: station.stationCode ? label : 'City or airport',
          blurOnSubmit: false,
        }}
        extStyles={{
          container: isLast ? styles.lastBox : styles.firstBox,
          inputText: [styles.input, !list.isOpen && !station.stationCode && styles.invitation],
        }}
      />
      <DropdownContent visible={list.isOpen} isAtRight={isLast} extStyles={{ container: styles.panel }}>
        <View onMouseDown={keepFocus}>
          <Stations regions={found} {...shown} choose={choose} />
        </View>
      </DropdownContent>
    </Dropdown>
  );
}

type FieldsProps = {
  search: SearchParams;
  origin: BlockList;
  destination: BlockList;
  /** Once both ends are chosen, the day is next. */
  openDates: () => void;
  flipStations: () => void;
};

/** Where the trip begins and ends. Each choice leads on to the next one. */
export function StationFields({ search, origin, destination, openDates, flipStations }: FieldsProps) {
  const dispatch = useDispatch();
  const { localStorageExpireTime: expires } = useContext(MetaInfoContext);
  const regions = useSelector(selectStationsForWeb);
  // The destination offers these only if at least one group has a station; otherwise it falls back
  // to all regions.
  const markets = useSelector(selectMarkets);
  const originInput = useRef<Input>(null);
  const destinationInput = useRef<Input>(null);

  const take = (end: TripEnd, station: StationRecord) => {
    // One choice can lead to several actions, dispatched in the order in which chooseEnd gives
    // them.
    for (const action of chooseEnd(end, station, search, { expires, keepsCurrency: true })) dispatch(action);
  };

  return (
    <View style={styles.row}>
      <StationField
        end="origin"
        station={search.origin}
        regions={regions}
        list={origin}
        take={(station) => take('origin', station)}
        goOn={() => destinationInput.current?.focus()}
        input={originInput}
      />
      <StationField
        end="destination"
        station={search.destination}
        regions={markets.some(({ content }) => content.length > 0) ? markets : regions}
        list={destination}
        take={(station) => take('destination', station)}
        goOn={openDates}
        input={destinationInput}
      />
      <Touchable
        aria-label="Swap origin and destination"
        onPress={flipStations}
        testID="to-testID-flip-arrow"
        style={styles.flip}
      >
        <HomeFlipArrowIcon width={28} height={28} viewBox="0 0 24 24" />
      </Touchable>
    </View>
  );
}

/**
 * Half of it, 14, is both the negative margin that centres the button on the seam of the two boxes
 * and the radius that makes it round. The icon states its own 28, which has to change along with
 * it.
 */
const FLIP_ARROW_SIZE = 28;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  field: { flex: 1 },
  firstBox: { borderTopRightRadius: 0, borderBottomRightRadius: 0, borderRightWidth: 0 },
  lastBox: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0, paddingLeft: 12 },
  input: { fontSize: baseStyleGuide.pseudoMediumFontSize },
  invitation: { color: baseStyleGuide.boulderApproxColor },
  panel: { width: 600, minHeight: 250 },
  loader: { height: 250 },
  flip: {
    position: 'absolute',
    zIndex: 2,
    top: 13,
    left: '50%',
    marginLeft: -FLIP_ARROW_SIZE / 2,
    borderRadius: FLIP_ARROW_SIZE / 2,
    boxShadow: `0 1px 4px ${baseStyleGuide.baseDarkTextColorWithOpacity(0.3)}`,
  },
});
