/*
 * Draws the route, the days and the number of travellers of the current search as one touchable
 * heading. The search, the trip type and the way back to the form come from useFlightResults, so
 * the bar holds no state of its own. In the rebook flow the heading can't be pressed. A one-way
 * search also gets a ModifyButton at the right end, which a round trip leaves out.
 */
import { StyleSheet, View } from 'react-native';
import { DotSeparator } from '#/components/DotSeparator';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { DoubleArrowIcon, SingleArrowIcon } from '#/icons';
import { getTotalNumberOfTravellers } from '#/utils/booking/passengers';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useFlightResults } from '../FlightResultsContext';
import { REBOOK } from '../model/constants';
import { ModifyButton } from './ModifyButton';

const { baseLightTextColorWithOpacity, white } = baseStyleGuide;
/**
 * Made once for the module and placed twice in the row; this works because it depends on no props
 * or state.
 */
const dot = <DotSeparator extStyles={{ label: { color: baseLightTextColorWithOpacity(0.5) } }} />;

/** The search in one line: route, days and travellers. A tap leads to the search form. */
export function HeaderComponent() {
  const { search, isRoundTrip, gobackTohome } = useFlightResults();
  const Arrow = isRoundTrip ? DoubleArrowIcon : SingleArrowIcon;
  // An empty return date is dropped before it can be formatted, so a single day reads "20 Mar" and
  // two read "20 Mar - 22 Mar".
  const days = [search.onWardDate, search.returnDate].filter(Boolean).map((day) => dateUtils.format(day, 'D MMM'));
  return (
    <View style={styles.bar}>
      <View role="heading" aria-level={1} style={styles.heading}>
        <Touchable disabled={search.flow === REBOOK} onPress={gobackTohome} style={styles.summary}>
          <Text style={styles.text}>{search.origin.stationCode}</Text>
          <View style={styles.arrow}>
            <Arrow width={12} height={isRoundTrip ? 12 : 8} fill={white} />
          </View>
          <Text style={styles.text}>{search.destination.stationCode}</Text>
          {dot}
          <Text style={styles.text}>{days.join(' - ')}</Text>
          {dot}
          <Text style={styles.text}>{getTotalNumberOfTravellers(search)}</Text>
        </Touchable>
      </View>
      {!isRoundTrip && <ModifyButton color={white} />}
    </View>
  );
}

/**
 * React Native doesn't shrink children by default, so the heading needs flexShrink to leave room
 * for the button when the summary is long.
 */
const styles = StyleSheet.create({
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 45,
    paddingRight: baseStyleGuide.defaultPadding,
  },
  heading: { flexShrink: 1 },
  summary: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  arrow: { marginHorizontal: 6 },
  text: { color: white, fontSize: baseStyleGuide.regularFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
});
