/*
 * Draws an outlined button in the colour it is handed and decides at the press how the search is
 * to be changed. The press reads the store, reports the click, and then either pushes the date
 * picker with the search and the booking at hand, or dispatches setModifyDrawerState.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { setModifyDrawerState } from '#/containers/App/model/actions';
import type { AppState } from '#/containers/App/model/appState';
import { navigation } from '#/platform/navigation';
import { baseStyleGuide } from '#/utils/styleGuide';
import { adobeAnalyticsHelper } from '../analytics';
import { REBOOK } from '../model/constants';
import type { FlightChange } from '../model/flightChange';
import { searchPageMessages } from '../model/texts';

/** Opens the search for changes; of a booked flight only the day can change. */
export function ModifyButton({ color }: { color: string }) {
  // The store itself instead of a selector: the state matters at the moment of the press alone, so
  // the button needn't render again when it changes.
  const store = useStore<AppState>();
  const dispatch = useDispatch();
  const modify = () => {
    const { app, search } = store.getState();
    const { searchParams } = app;
    adobeAnalyticsHelper('Modify_Flight_Clicks');
    if (searchParams.flow === REBOOK) {
      const change: FlightChange = { searchParams, currentBookingByPNR: search.currentBookingByPNR };
      navigation.push('/#date-picker', change);
    } else {
      dispatch(setModifyDrawerState());
    }
  };
  // The hitSlop of 8 on each side makes the 32 points of minimum height 48 points to touch.
  return (
    <Touchable onPress={modify} hitSlop={8} testID="modify-search" style={[styles.button, { borderColor: color }]}>
      <Text style={[styles.text, { color }]}>{searchPageMessages.modifyLabel}</Text>
    </Touchable>
  );
}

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
