/*
 * Draws the pieces of a journey on a trip's page: the legs with their two ends, the coloured
 * status word, the switch that folds the legs, a struck booked time and the baggage link. LegRow
 * takes one report and hands its departure and its arrival to LegEnd, which draws the station, the
 * times and a StatusBadge. Nothing here holds state: whether the legs are open comes in through
 * `isOpen`, and a press on the switch only calls `toggle`.
 */
import { StyleSheet, View } from 'react-native';
import { FoldArrow } from '#/components/FoldArrow';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import type { Booking } from '#/types/booking';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { baggageTermsUrl } from '#/utils/baggageTermsUrl';
import { getCarrierStringForSegment } from '#/utils/booking/flight';
import { isMoved, type LegReport, type LegStatusResult } from '#/utils/booking/legStatus';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';

const GREEN = 'rgb(28, 175, 94)';
const RED = 'rgb(193, 30, 30)';

/**
 * Only 'Rescheduled' and 'Cancelled' turn red; any other status gets green, so a new one that is
 * bad news has to be added here.
 */
const getBoxColor = (status?: LegStatusResult['status']) =>
  status === 'Rescheduled' || status === 'Cancelled' ? RED : GREEN;

type BadgeProps = Pick<LegStatusResult, 'status'> & { isArrival?: boolean };

/** Of a flight that we know nothing of, and of a journey with several legs, there is no word to show. */
export const StatusBadge = ({ status, isArrival }: BadgeProps) =>
  status ? (
    <View style={[styles.badge, isArrival && styles.badgeAtEnd, { backgroundColor: getBoxColor(status) }]}>
      <Text style={styles.badgeText}>{status}</Text>
    </View>
  ) : null;

/**
 * Handed to the link uncalled, so that drawing the link reports nothing.
 */
const trackBaggage = () =>
  trackAdobeEvent.updateDigitalDataWithParams({
    adobeEvent: 'Baggage_Allowance',
    pgPgInfoPageName: 'Trip Details Page',
  });

export const BaggageLink = () => (
  <Link to={baggageTermsUrl} external onClickHandler={trackBaggage} testID="tripdetails-baggage-allowance">
    <Text style={styles.link}>Baggage Information</Text>
  </Link>
);

type SwitchProps = { isOpen: boolean; toggle: () => void };

/** Shows and hides the legs of a journey. */
export const LegsSwitch = ({ isOpen, toggle }: SwitchProps) => (
  <Touchable aria-expanded={isOpen} onPress={toggle} hitSlop={8} style={styles.toggle}>
    <Text style={styles.link}>View Details</Text>
    <FoldArrow isOpen={isOpen} />
  </Touchable>
);

/** The time that was booked, where another one holds now. */
export const StruckTime = ({ time }: { time: string }) => (
  <Text style={styles.struck} aria-label={`Scheduled at ${dateUtils.format(time, 'HH:mm')}`}>
    {dateUtils.format(time, 'HH:mm')}
  </Text>
);

/**
 * The spaces around the bar become non-breaking ones, so in a narrow column the year, the bar and
 * the time stay on one line, while the text can still break between day, month and year.
 */
const formatMoment = (time: string) =>
  dateUtils.format(time, 'ddd, DD MMM YYYY | HH:mm').replaceAll(' | ', '\u00a0|\u00a0');

type EndProps = { end: LegStatusResult; name?: string; terminal?: string; isArrival?: boolean };

/**
 * An end that has moved shows two times, the scheduled one struck through above the one that holds
 * now; otherwise `end.time` stands alone. With the name 'Delhi' and the terminal '3' the first
 * line reads 'Delhi (T3)', and without a terminal just 'Delhi'.
 */
function LegEnd({ end, name, terminal, isArrival }: EndProps) {
  // For a departure this is undefined or false, which a style array skips. The badge is a box and
  // not a text, so `textAlign` can't move it: it gets `isArrival` and shifts itself with
  // `alignSelf`.
  const side = isArrival && styles.atEnd;
  return (
    <View style={styles.end}>
      <Text style={[styles.station, side]}>{terminal ? `${name} (T${terminal})` : name}</Text>
      {isMoved(end) && <Text style={[styles.small, styles.struck, side]}>{formatMoment(end.scheduled)}</Text>}
      <Text style={[styles.small, side]}>{formatMoment(end.time)}</Text>
      <StatusBadge status={end.status} isArrival={isArrival} />
    </View>
  );
}

type LegRowProps = { report: LegReport; stationsFullName: Booking['stationsFullName'] };

export function LegRow({ report, stationsFullName }: LegRowProps) {
  const { leg, segment, departure, arrival, layover } = report;
  // The choice falls on the whole object: where `terminalInfo` exists but lacks a terminal,
  // `legInfo` doesn't fill it in.
  const { departureTerminal, arrivalTerminal } = leg.terminalInfo ?? leg.legInfo;
  // A layover is drawn above the leg it is reported with, outside the leg's box. `missed` must
  // come after `layover` in the array, as it overrides its colours.
  return (
    <>
      {layover && <Text style={[styles.layover, layover.isMissed && styles.missed]}>{layover.text}</Text>}
      <View style={styles.leg}>
        <Text style={styles.small}>{getCarrierStringForSegment(segment)}</Text>
        <View style={styles.row}>
          <LegEnd end={departure} name={stationsFullName[leg.designator.origin]} terminal={departureTerminal} />
          <LegEnd
            isArrival
            end={arrival}
            name={stationsFullName[leg.designator.destination]}
            terminal={arrivalTerminal}
          />
        </View>
      </View>
    </>
  );
}

const { baseDarkTextColorWithOpacity, defaultPadding, semiBoldFontWeight, sharonRoseApproxColor, smallFontSize } =
  baseStyleGuide;

/**
 * `end` has a flex of 1, so departure and arrival share the row equally, however long their names
 * are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  end: { flex: 1, gap: 2 },
  atEnd: { textAlign: 'right' },
  small: { color: baseDarkTextColorWithOpacity(0.6), fontSize: smallFontSize, lineHeight: 17 },
  struck: { textDecorationLine: 'line-through', textDecorationColor: baseStyleGuide.redBackground },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  link: { color: sharonRoseApproxColor, fontSize: smallFontSize, fontWeight: semiBoldFontWeight },
  badge: { width: 90, minHeight: 22, justifyContent: 'center', borderRadius: 2 },
  badgeAtEnd: { alignSelf: 'flex-end' },
  badgeText: { color: '#fff', fontSize: smallFontSize, textAlign: 'center' },
  leg: { gap: 4, paddingTop: 12, borderTopWidth: 1, borderTopColor: baseStyleGuide.borderColor },
  station: { fontWeight: semiBoldFontWeight },
  layover: {
    paddingVertical: 6,
    paddingHorizontal: defaultPadding,
    borderRadius: 4,
    color: sharonRoseApproxColor,
    backgroundColor: '#fff5e7',
    fontSize: smallFontSize,
    textAlign: 'center',
  },
  missed: { borderWidth: 1, borderColor: '#ff8a8a', color: '#ff0000', backgroundColor: 'transparent' },
});
