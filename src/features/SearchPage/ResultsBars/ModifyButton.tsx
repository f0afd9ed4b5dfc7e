/*
 * Draws the outlined button that begins a change of the search and counts the tap. Its bar passes
 * the colour, used for both border and text: white in the header, the primary colour in
 * JourneyBar.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { baseStyleGuide } from '#/utils/styleGuide';
import { adobeAnalyticsHelper } from '../analytics';
import { useFlightResults } from '../FlightResultsContext';
import { searchPageMessages } from '../model/texts';

export function ModifyButton({ color }: { color: string }) {
  const { modifySearch } = useFlightResults();
  const modify = () => {
    adobeAnalyticsHelper('Modify_Flight_Clicks');
    modifySearch();
  };
  return (
    <Touchable onPress={modify} hitSlop={8} testID="modify-search" style={[styles.button, { borderColor: color }]}>
      <Text style={[styles.text, { color }]}>{searchPageMessages.modifyLabel}</Text>
    </Touchable>
  );
}

/**
 * The button is at least 32 high; the hitSlop of 8 above and below makes that 48 for a finger.
 */
const styles = StyleSheet.create({
  button: {
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: baseStyleGuide.defaultBorderRadius,
  },
  text: {
    fontSize: baseStyleGuide.smallFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
    textTransform: 'uppercase',
  },
});
