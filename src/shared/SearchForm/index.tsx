import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Centred } from '#/components/Centred';
import { selectSearchParams } from '#/features/App/model/selectors';
import { homeMessages } from '#/features/Home/model/texts';
import type { SearchParams } from '#/types/search';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide } from '#/utils/styleGuide';
import { SpecialFares } from './SpecialFares';
import { StationRow } from './StationRow';
import { TravelType } from './TravelType';
import { TripFields } from './TripFields';
import { type SearchFormOptions, useSearchForm } from './useSearchForm';

type Props = SearchFormOptions & {
  passengersTitle?: string;
  onSearch: (search: SearchParams) => void;
};

/** Edits the search that the store holds. The rest of it shows once both stations are chosen. */
export function SearchForm({ passengersTitle = 'Passengers', onSearch, ...options }: Props) {
  const search = useSelector(selectSearchParams);
  const { handleSpecialCat, ...actions } = useSearchForm(options);
  const { origin, destination, tripType } = search;

  return (
    <View role="form" aria-label="Flight search" style={styles.form}>
      <Centred style={styles.fields}>
        <TravelType tripType={tripType} onChangeTravellerType={actions.onChangeTravellerType} />
        <StationRow
          origin={origin}
          destination={destination}
          openEditor={actions.openEditor}
          flipStations={actions.flipStations}
        />
        {origin.stationCode && destination.stationCode ? (
          <>
            <TripFields {...actions} search={search} passengersTitle={passengersTitle} />
            <SpecialFares searchParams={search} handleSpecialCat={handleSpecialCat} />
            <CButton
              actionText={homeMessages.search.searchFlights}
              onPress={() => onSearch(search)}
              testID="search-submit-btn"
              customTextStyles={styles.buttonText}
            />
          </>
        ) : null}
      </Centred>
    </View>
  );
}

const { primaryColor, primaryColorFirstShade } = baseStyleGuide;

const styles = StyleSheet.create({
  form: gradient(primaryColor, primaryColorFirstShade),
  fields: { gap: 12, padding: baseStyleGuide.defaultPadding },
  buttonText: { fontSize: baseStyleGuide.pseudoMediumFontSize },
});
