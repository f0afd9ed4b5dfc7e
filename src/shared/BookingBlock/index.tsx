/*
 * Renders the flight search form from the search that the store holds and passes that same object
 * to the station, date, traveller, currency and fare parts. The trip type is dispatched from here,
 * while flipping stations and choosing special fares go through the handlers of useSearchForm. A
 * single useOpenList state decides which of the five lists is open. The button hands the current
 * search to onSearch, so the caller decides what a search does.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Heading } from '#/components/Heading';
import { Link } from '#/components/Link';
import { RadioBase } from '#/components/RadioBase';
import { Text } from '#/components/Text';
import { setHighlightedDateType, setTravellingType } from '#/features/App/model/actions';
import { selectSearchParams } from '#/features/App/model/selectors';
import { arrowKeys } from '#/platform/arrowKeys';
import { SpecialFares } from '#/shared/SearchForm/SpecialFares';
import { useSearchForm } from '#/shared/SearchForm/useSearchForm';
import type { SearchParams, TripType } from '#/types/search';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ONE_WAY_TRIP, ONWARD_JOURNEY, TWO_WAY_TRIP } from '#/utils/tripTypes';
import { CurrencyDropdown } from './CurrencyDropdown';
import { DateFields } from './DateFields';
import { StationFields } from './StationFields';
import { specialFareTexts } from './specialFareTexts';
import { TravellersDropdown } from './TravellersDropdown';
import { useOpenList } from './useOpenList';

/**
 * Put together once, when the module loads. The path brings its own slash, so the base must not
 * end in one.
 */
const CHARTER_INFO_URL = `${settings.staticPagesUrl}/CharterLanding.aspx`;

/**
 * The ids are both what setTravellingType receives and what search.tripType is compared with, so a
 * radio button is active only while the store holds its id.
 */
const tripTypes: readonly { id: TripType; label: string; testID: string }[] = [
  { id: ONE_WAY_TRIP, label: 'one way', testID: 'one-way-radio-button' },
  { id: TWO_WAY_TRIP, label: 'round trip', testID: 'round-trip-radio-button' },
];

/**
 * Uses styles before its declaration further down; that works because the body runs on rendering,
 * when the module has been evaluated.
 */
const Welcome = () => (
  <View style={styles.welcome}>
    <Heading h2 label="Welcome aboard" description="Let's go places!" />
    <Link to={CHARTER_INFO_URL} external>
      <Text style={styles.charter}>Book your Charter</Text>
    </Link>
  </View>
);

type Props = {
  /** Changes the search of the results page, in a narrower column. */
  isSearchPage?: boolean;
  /**
   * Goes to useSearchForm only; pressing the search button does not call it.
   */
  trackClick?: (label: string, value?: string) => void;
  /**
   * Receives the search of the latest render, without a check in this component.
   */
  onSearch: (search: SearchParams) => void;
};

/** The search form of wide windows: it edits the search that the store holds, in lists that open below its fields. */
export default function BookingBlock({ isSearchPage = false, trackClick, onSearch }: Props) {
  const dispatch = useDispatch();
  const search = useSelector(selectSearchParams);
  const { flipStations, handleSpecialCat } = useSearchForm({ trackClick, keepsChildren: true, keepsCurrency: true });
  // Call the hook once for the whole block: a second call would have a state of its own, and two
  // lists could be open together. If origin is open and dates.open() runs, the name becomes
  // 'dates' and origin shows as closed; a late close() from origin then changes nothing, because
  // the name is no longer its own.
  const listOf = useOpenList();
  const dates = listOf('dates');

  // Lets the station fields lead on to the dates. The highlight is set to the onward journey
  // first, so the list does not open on whichever date was highlighted before.
  const openDates = () => {
    dispatch(setHighlightedDateType(ONWARD_JOURNEY));
    dates.open();
  };
  // A later style wins, so on the results page column replaces row while the gap of 16 stays; a
  // false entry is ignored.
  const fieldRow = [styles.fields, isSearchPage && styles.narrowFields];

  return (
    <View role="form" aria-label="Flight search" style={[styles.block, isSearchPage && styles.narrowBlock]}>
      {!isSearchPage && <Welcome />}
      <View role="radiogroup" aria-label="Trip type" {...arrowKeys(2)} style={styles.tripTypes}>
        {tripTypes.map((item) => (
          <RadioBase
            key={item.id}
            item={item}
            isActive={item.id === search.tripType}
            onItemClick={({ id }) => dispatch(setTravellingType(id))}
            extStyles={{ itemWrapper: styles.tripType }}
          />
        ))}
      </View>
      <StationFields
        search={search}
        origin={listOf('origin')}
        destination={listOf('destination')}
        openDates={openDates}
        flipStations={flipStations}
      />
      <View style={fieldRow}>
        <DateFields search={search} list={dates} />
        <View style={styles.travellers}>
          <TravellersDropdown search={search} list={listOf('travellers')} />
          <CurrencyDropdown search={search} list={listOf('currency')} />
        </View>
      </View>
      {isSearchPage && <Heading h3 label="Special Categories" />}
      <View style={styles.lastRow}>
        <View style={styles.fares}>
          <SpecialFares searchParams={search} handleSpecialCat={handleSpecialCat} infoText={specialFareTexts} />
        </View>
        <CButton
          buttonType="accent"
          actionText="Search Flight"
          onPress={() => onSearch(search)}
          testID="home-page-flight-cta"
          customStyles={styles.button}
          customTextStyles={styles.buttonText}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: 16,
    padding: 24,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: baseStyleGuide.white,
  },
  /** Its lists open below the fields. */
  narrowBlock: { minHeight: 595, borderRadius: 0 },
  welcome: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  charter: { color: baseStyleGuide.primaryColor, fontWeight: baseStyleGuide.semiBoldFontWeight },
  tripTypes: { flexDirection: 'row', gap: 20 },
  tripType: { marginBottom: 0 },
  fields: { flexDirection: 'row', gap: 16 },
  narrowFields: { flexDirection: 'column' },
  travellers: { flex: 1, flexDirection: 'row', gap: 16 },
  lastRow: { flexDirection: 'row', alignItems: 'flex-end', gap: 24 },
  fares: { flex: 1 },
  button: { minWidth: 220, height: 54 },
  buttonText: { fontSize: 19 },
});
