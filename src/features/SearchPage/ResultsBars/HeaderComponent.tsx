/*
 * Sums up the search in the header and names the page after it. The codes, days and travellers
 * come from the search in the shared results context; the same list of days feeds both the title
 * and the visible line. The kind of trip decides on the arrow and on whether the modify button
 * stands here.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { DoubleArrowIcon, SingleArrowIcon } from '#/icons';
import { takeLostFocus } from '#/platform/focus';
import { usePageTitle } from '#/platform/pageTitle';
import { REBOOK } from '#/utils/booking/flow';
import { getTotalNumberOfTravellers } from '#/utils/booking/passengers';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { DottedLine } from '../DottedLine';
import { useFlightResults } from '../FlightResultsContext';
import { ModifyButton } from './ModifyButton';

const { baseLightTextColorWithOpacity, white } = baseStyleGuide;

/** The search in one line: route, days and travellers. A tap leads to the search form. */
export function HeaderComponent() {
  const { search, isRoundTrip, gobackTohome } = useFlightResults();
  const Arrow = isRoundTrip ? DoubleArrowIcon : SingleArrowIcon;
  // A missing date is dropped before formatting, so a search without a return gives one day and no
  // dash. With both dates they are joined, as in '5 Mar - 9 Mar'.
  const days = [search.onWardDate, search.returnDate].filter(Boolean).map((day) => dateUtils.format(day, 'D MMM'));
  usePageTitle(`${search.origin.stationCode} – ${search.destination.stationCode}, ${days.join(' - ')}`);
  // Rebooking keeps the summary visible but turns off the tap that leads home. A round trip has
  // its modify button in JourneyBar, so it is left out here to avoid showing it twice.
  return (
    <View style={styles.bar}>
      <View ref={takeLostFocus} role="heading" aria-level={1} style={styles.heading}>
        <Touchable disabled={search.flow === REBOOK} onPress={gobackTohome} style={styles.summary}>
          <DottedLine dotStyle={styles.dot}>
            <View style={styles.route}>
              <Text style={styles.text}>{search.origin.stationCode}</Text>
              <Arrow width={12} height={isRoundTrip ? 12 : 8} fill={white} />
              <Text style={styles.text}>{search.destination.stationCode}</Text>
            </View>
            <Text style={styles.text}>{days.join(' - ')}</Text>
            <Text style={styles.text}>{getTotalNumberOfTravellers(search)}</Text>
          </DottedLine>
        </Touchable>
      </View>
      {!isRoundTrip && <ModifyButton color={white} />}
    </View>
  );
}

/**
 * The heading may shrink and the route may wrap, so on a narrow screen the summary gives way
 * before the modify button is pushed out.
 */
const styles = StyleSheet.create({
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingLeft: 45,
    paddingRight: baseStyleGuide.defaultPadding,
  },
  heading: { flexShrink: 1 },
  summary: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  route: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  dot: { color: baseLightTextColorWithOpacity(0.5) },
  text: { color: white, fontSize: baseStyleGuide.regularFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
});
