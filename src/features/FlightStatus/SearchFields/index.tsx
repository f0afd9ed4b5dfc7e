/*
 * The search form, shared by the search page and the window that modifies a search. Its fields are
 * drawn from the store and their edits are dispatched straight back, so both places work on the
 * same form. The button and the keyboard's submit both run clickSearch, which either reports why
 * the search is refused or hands it to onSearch; where to go from there is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Centred } from '#/components/Centred';
import { Text } from '#/components/Text';
import { addError, deleteErrorItem } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide } from '#/utils/styleGuide';
import { flipStations, setFlightNumber, setJourneyDate } from '../model/actions';
import { refusals, refuseSearch, type StatusSearch, searchOf } from '../model/rules/statusSearch';
import { selectFlightStatus } from '../model/selectors';
import { flightStatusTexts } from '../model/texts';
import { DateSelector } from './DateSelector';
import { FlightNumber } from './FlightNumber';
import { ToAndFro } from './ToAndFro';

/** Edits the search that the store holds, by route or by flight number. */
export function SearchFields({ onSearch }: { onSearch: (search: StatusSearch) => void }) {
  const { getState } = useStore<AppState>();
  const dispatch = useDispatch();
  const { dateLabel, trip, flightNumber } = useSelector(selectFlightStatus);

  const clickSearch = () => {
    // Taken from the store at the moment of the press, not from the last drawing, so that an edit
    // dispatched just before still counts.
    const search = searchOf(selectFlightStatus(getState()));
    // Messages from an earlier try go first. A corrected search would otherwise leave its old
    // message standing, and clearing after the check would remove the new one as well.
    for (const item of refusals) dispatch(deleteErrorItem(item));
    const refusal = refuseSearch(search);
    // A refused search stops here, so onSearch can rely on getting one that refuseSearch had
    // nothing against.
    if (refusal) dispatch(addError(refusal));
    else onSearch(search);
  };

  // Route and number can be filled in side by side; neither field clears or disables the other
  // here.
  return (
    <View role="form" aria-label="Flight status search" style={styles.form}>
      <Centred style={styles.fields}>
        <DateSelector chosen={dateLabel} choose={(day) => dispatch(setJourneyDate(day))} />
        <ToAndFro trip={trip} flipStations={() => dispatch(flipStations())} />
        <Text style={styles.or}>
          <Text style={styles.dashes}>---</Text>
          {'  OR  '}
          <Text style={styles.dashes}>---</Text>
        </Text>
        <FlightNumber
          number={flightNumber}
          onChange={(number) => dispatch(setFlightNumber(number))}
          onSubmit={clickSearch}
        />
        <CButton
          actionText={flightStatusTexts.search.searchFlights}
          onPress={clickSearch}
          testID="flightstatus-search-btn"
          customTextStyles={styles.buttonText}
        />
      </Centred>
    </View>
  );
}

const { primaryColor, primaryColorFirstShade, pseudoMediumFontSize, white } = baseStyleGuide;

const styles = StyleSheet.create({
  form: gradient(primaryColor, primaryColorFirstShade),
  fields: { gap: 20, padding: baseStyleGuide.defaultPadding },
  or: { color: white, textAlign: 'center' },
  dashes: { opacity: 0.25, letterSpacing: -1 },
  buttonText: { fontSize: pseudoMediumFontSize },
});
