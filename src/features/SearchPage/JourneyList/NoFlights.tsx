/*
 * Takes the place of the list when it has no journeys, and tells why with one button to go on.
 * useReason sorts the cases: a search that got no answer can be sent again, while an answer
 * without flights leads back to changing the search. The component draws whichever reason it gets
 * and does not know the cases itself.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import type { AppState } from '#/features/App/model/appState';
import { NoSearchIcon } from '#/icons';
import { REBOOK } from '#/utils/booking/flow';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useFlightResults } from '../FlightResultsContext';
import { selectIsUnanswered } from '../model/selectors';
import { searchPageMessages } from '../model/texts';
import { requestFlights } from '../requestFlights';

const { uhOh, searchErrorMessage } = searchPageMessages;
/**
 * The rest object is itself the message for an ordinary empty result, with its title and subtitle.
 * A new special message added to searchErrorMessage must be taken out here too, or it ends up
 * among those texts.
 */
const { specialCat, infoText, noAnswer, ...noFlights } = searchErrorMessage;

interface Reason {
  readonly title: string;
  readonly fareName?: string;
  readonly subTitle: string;
  readonly actionText: string;
  readonly onPress: () => void;
}

/** Why the list is empty, and the way on. */
function useReason(): Reason {
  // The store itself is needed, because requestFlights gets it when the button is pressed. Taking
  // it this way does not redraw the component on changes.
  const store = useStore<AppState>();
  const { search, gobackTohome, modifySearch } = useFlightResults();
  const { specialCategory } = search;
  // This case comes first: without an answer nothing is known about flights, so neither of the
  // other messages would hold. The same search is sent again unchanged.
  if (useSelector(selectIsUnanswered)) {
    return { ...noAnswer, actionText: 'Try Again', onPress: () => requestFlights(store, search) };
  }
  // A booked flight that is being changed opens its search for changes; any other flow goes back
  // to the form.
  const wayOn = { actionText: 'Search Again', onPress: search.flow === REBOOK ? modifySearch : gobackTohome };
  // A special category adds the name of its fare to the message. If infoText has no entry for it,
  // the name is undefined and its line is left out.
  return specialCategory
    ? { ...specialCat, fareName: infoText[specialCategory], ...wayOn }
    : { ...noFlights, ...wayOn };
}

export function NoFlights() {
  // What remains after the texts is the label and the action, and all of it is spread onto the
  // button. A new field in Reason would reach the button too unless it is taken out here.
  const { title, subTitle, fareName, ...button } = useReason();
  return (
    <View role="status" style={styles.page}>
      <NoSearchIcon width={57} height={51} viewBox="0 0 55 49" />
      <Text style={styles.heading}>{uhOh}</Text>
      <Text style={styles.title}>{title}</Text>
      {fareName ? <Text style={styles.fareName}>{fareName} fare.</Text> : null}
      <Text style={styles.text}>{subTitle}</Text>
      <CButton {...button} customStyles={styles.button} />
    </View>
  );
}

const { boldFontWeight, primaryBtnFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  heading: { marginTop: 12, fontSize: baseStyleGuide.pseudoLargeFontSize, fontWeight: boldFontWeight },
  title: { fontSize: primaryBtnFontSize, fontWeight: boldFontWeight, textAlign: 'center' },
  fareName: { fontSize: primaryBtnFontSize, fontWeight: boldFontWeight, fontStyle: 'italic' },
  text: { fontSize: primaryBtnFontSize, textAlign: 'center' },
  button: { marginTop: 16 },
});
