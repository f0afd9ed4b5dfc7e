/*
 * Stands in the list's place when there are no flights to show. Whether tryAgain is given tells
 * two cases apart: without it the answer held no flights, with it the request failed, so the text
 * changes and a button repeats the request.
 */
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { StatusNoResults } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { flightStatusTexts } from '../model/texts';

const { noFlightsHeader, failed, tryAgain: tryAgainText } = flightStatusTexts.results;

type Props = {
  /** Given when nobody knows whether there are flights. */
  tryAgain?: () => void;
};

export const NoFlights = ({ tryAgain }: Props) => (
  <View role="status" style={styles.notice}>
    <StatusNoResults width={76} height={100} />
    <Text style={styles.text}>{tryAgain ? failed : noFlightsHeader}</Text>
    {tryAgain && <CButton actionText={tryAgainText} onPress={tryAgain} testID="flightstatus-try-again" />}
  </View>
);

/**
 * The notice grows to the height left in the list, whose content container grows too; without both
 * it would not be centred.
 */
const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 32 },
  text: { fontSize: baseStyleGuide.pseudoMediumFontSize, textAlign: 'center' },
});
