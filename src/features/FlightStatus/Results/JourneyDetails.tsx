/*
 * Heads the result list with the flight number or the route that was searched for, the day written
 * out, and a button to modify the search. The search comes in from the address, while the store
 * supplies the stations that turn codes into names. Pressing the button just sets a flag in the
 * store; ModifySearch, drawn elsewhere on the page, reads it and opens the window.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Centred } from '#/components/Centred';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { EditIcon, SingleArrowIcon } from '#/icons';
import { takeLostFocus } from '#/platform/focus';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { DatesContext } from '../DatesContext';
import { setModifyPopup } from '../model/actions';
import { shortNameOf } from '../model/rules/stations';
import type { StatusSearch } from '../model/rules/statusSearch';
import { selectFlightStatus } from '../model/selectors';
import { flightStatusTexts } from '../model/texts';

/** What is shown, and the way to change it. */
export function JourneyDetails({ search }: { search: StatusSearch }) {
  // A flight number wins over a route: where the search holds both, the heading shows the number
  // alone.
  const { dateLabel, source, destination, flightNumber } = search;
  const dispatch = useDispatch();
  // The search names a day by its label, not by its date. Looking the date up here lets the
  // heading move on when the page stays open past midnight and "Today" comes to mean another day.
  const dates = useContext(DatesContext);
  // Subscribing to the stations redraws the names when the list arrives after the first drawing.
  const { stations } = useSelector(selectFlightStatus);
  return (
    <Centred style={styles.box}>
      <View style={styles.texts}>
        {flightNumber ? (
          <Text ref={takeLostFocus} role="heading" aria-level={2} style={styles.title}>
            {flightStatusTexts.carrier + flightNumber}
          </Text>
        ) : (
          <View ref={takeLostFocus} role="heading" aria-level={2} style={styles.route}>
            <Text style={styles.title}>{shortNameOf(source, stations)}</Text>
            <SingleArrowIcon width={14} height={9} fill={baseStyleGuide.grayApproxColor} />
            <Text style={styles.title}>{shortNameOf(destination, stations)}</Text>
          </View>
        )}
        <Text style={styles.date}>{dateUtils.format(dates[dateLabel], 'dddd, D MMMM, YYYY')}</Text>
      </View>
      <Touchable
        onPress={() => dispatch(setModifyPopup(true))}
        testID="flightstatus-modify-btn"
        hitSlop={8}
        style={styles.modify}
      >
        <EditIcon width={18} height={18} fill={baseStyleGuide.secondaryColor} />
        <Text style={styles.modifyText}>Modify</Text>
      </Touchable>
    </Centred>
  );
}

const { boldFontWeight, pseudoMediumFontSize, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: baseStyleGuide.defaultPadding },
  texts: { flex: 1, gap: 4 },
  route: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  title: { fontSize: pseudoMediumFontSize, fontWeight: boldFontWeight },
  date: { color: baseStyleGuide.doveGrayApproxColor, fontSize: smallFontSize },
  modify: { alignItems: 'center', gap: 4 },
  modifyText: { color: baseStyleGuide.sharonRoseApproxColor, fontSize: smallFontSize },
});
