/*
 * Stands in for the list of journeys when a trip has none, and offers a way back to a new search.
 * The wording depends on the search: one with a special category gets its own title and text and,
 * where a name is known, the name of the fare. The status role lets screen readers announce the
 * message.
 */
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { NoSearchIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useFlightResults } from '../FlightResultsContext';
import { searchPageMessages } from '../model/texts';

export function NoFlights() {
  const { search, gobackTohome } = useFlightResults();
  const { specialCategory } = search;
  // Takes the two nested entries out, so that plain keeps the remaining messages, among them the
  // title and subtitle for an ordinary search.
  const { specialCat, infoText, ...plain } = searchPageMessages.searchErrorMessage;
  const { title, subTitle } = specialCategory ? specialCat : plain;
  // Stays falsy without a special category, and also for a category that has no name in infoText;
  // the line with the fare is then left out.
  const fareName = specialCategory && infoText[specialCategory];
  return (
    <View role="status" style={styles.page}>
      <NoSearchIcon width={57} height={46} />
      <Text style={styles.heading}>{searchPageMessages.uhOh}</Text>
      <Text style={styles.title}>{title}</Text>
      {fareName ? <Text style={styles.fareName}>{fareName} fare.</Text> : null}
      <Text style={styles.text}>{subTitle}</Text>
      <CButton actionText="Search Again" onPress={gobackTohome} customStyles={styles.button} />
    </View>
  );
}

const { boldFontWeight, primaryBtnFontSize } = baseStyleGuide;

/**
 * The page fills its parent to centre the message, which works in the list because the content
 * there grows to the full height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  heading: { marginTop: 12, fontSize: baseStyleGuide.pseudoLargeFontSize, fontWeight: boldFontWeight },
  title: { fontSize: primaryBtnFontSize, fontWeight: boldFontWeight, textAlign: 'center' },
  fareName: { fontSize: primaryBtnFontSize, fontWeight: boldFontWeight, fontStyle: 'italic' },
  text: { fontSize: primaryBtnFontSize, textAlign: 'center' },
  button: { marginTop: 16 },
});
