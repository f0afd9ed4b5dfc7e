import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FoldArrow } from '#/components/FoldArrow';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { Watch } from '#/icons';
import type { Booking, Journey } from '#/types/booking';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { baggageTermsUrl } from '#/utils/baggageTermsUrl';
import { getCarrierStringForSegment, getFlightDuration } from '#/utils/booking/flight';
import { kindOf, type LegReport, type LegStatusResult, reportLegs } from '#/utils/booking/legStatus';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';

const GREEN = 'rgb(28, 175, 94)';
const RED = 'rgb(193, 30, 30)';

const getBoxColor = (status?: LegStatusResult['status']) =>
  status === 'Rescheduled' || status === 'Cancelled' ? RED : GREEN;

const StatusBadge = ({ status }: Pick<LegStatusResult, 'status'>) => (
  <View style={[styles.badge, { backgroundColor: getBoxColor(status) }]}>
    <Text style={styles.badgeText}>{status}</Text>
  </View>
);

const trackBaggage = () =>
  trackAdobeEvent.updateDigitalDataWithParams({
    adobeEvent: 'Baggage_Allowance',
    pgPgInfoPageName: 'Trip Details Page',
  });

type EndProps = { end: LegStatusResult; name?: string; isArrival?: boolean };

function JourneyInfo({ end: { time, scheduled }, name, code, isArrival }: EndProps & { code: string }) {
  const side = isArrival && styles.atEnd;
  return (
    <View style={styles.end}>
      <Text style={[styles.small, side]}>{name}</Text>
      <Text style={[styles.code, side]}>{code}</Text>
      <Text style={[styles.time, side]}>
        {scheduled !== time && (
          <Text style={styles.struck} aria-label={`Scheduled at ${dateUtils.format(scheduled, 'HH:mm')}`}>
            {dateUtils.format(scheduled, 'HH:mm')}
          </Text>
        )}
        {`${scheduled !== time ? ' ' : ''}${dateUtils.format(time, 'HH:mm')}`}
      </Text>
      <Text style={[styles.small, side]}>{dateUtils.format(time, 'ddd, D MMM')}</Text>
    </View>
  );
}

const formatMoment = (time: string) =>
  dateUtils.format(time, 'ddd, DD MMM YYYY | HH:mm').replaceAll(' | ', '\u00a0|\u00a0');

function LegEnd({ end, name, terminal, isArrival }: EndProps & { terminal?: string }) {
  const side = isArrival && styles.atEnd;
  return (
    <View style={styles.end}>
      <Text style={[styles.station, side]}>{terminal ? `${name} (T${terminal})` : name}</Text>
      {end.scheduled !== end.time && (
        <Text style={[styles.small, styles.struck, side]}>{formatMoment(end.scheduled)}</Text>
      )}
      <Text style={[styles.small, side]}>{formatMoment(end.time)}</Text>
      {(end.status !== '' || !isArrival) && (
        <View style={isArrival && styles.badgeAtEnd}>
          <StatusBadge status={end.status} />
        </View>
      )}
    </View>
  );
}

function LegRow({ report, stationsFullName }: { report: LegReport; stationsFullName: Booking['stationsFullName'] }) {
  const { leg, segment, departure, arrival, layover } = report;
  const { departureTerminal, arrivalTerminal } = leg.terminalInfo ?? leg.legInfo;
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

/** A journey with its times as they stand now, leg by leg where it has several. */
export function Info({ booking, journey }: { booking: Booking; journey: Journey }) {
  const { stationsFullName, stationCodeTimeZoneOffsets: offsets } = booking;
  const { origin, destination } = journey.designator;
  const [isOpen, setIsOpen] = useState(true);
  const legs = reportLegs(booking, journey);
  const [departure, arrival] = [legs[0]?.departure, legs.at(-1)?.arrival];
  if (!departure || !arrival) return null;

  const kind = kindOf(journey);
  const isDirect = kind === 'Direct';
  const directStatus = arrival.status === 'Arrived' ? arrival.status : departure.status;
  const status = isDirect ? directStatus : undefined;
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <JourneyInfo end={departure} name={stationsFullName[origin]} code={origin} />
        <View style={styles.middle}>
          <Watch width={16} height={16} />
          <Text style={styles.small}>
            {getFlightDuration(arrival.time, departure.time, offsets[destination] ?? 0, offsets[origin] ?? 0)}
          </Text>
          <Text style={styles.small}>{kind}</Text>
        </View>
        <JourneyInfo isArrival end={arrival} name={stationsFullName[destination]} code={destination} />
      </View>
      <View style={[styles.row, styles.statusRow]}>
        {!isDirect && (
          <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} hitSlop={8} style={styles.toggle}>
            <Text style={styles.link}>View Details</Text>
            <FoldArrow isOpen={isOpen} />
          </Touchable>
        )}
        {status !== '' && <StatusBadge status={status} />}
        <Link
          to={baggageTermsUrl}
          external
          onClickHandler={trackBaggage}
          testID="tripdetails-baggage-allowance"
          style={styles.baggage}
        >
          <Text style={styles.link}>Baggage Information</Text>
        </Link>
      </View>
      {!isDirect &&
        isOpen &&
        legs.map((report) => <LegRow key={report.leg.legKey} report={report} stationsFullName={stationsFullName} />)}
    </View>
  );
}

const { baseDarkTextColorWithOpacity, defaultPadding, semiBoldFontWeight, sharonRoseApproxColor, smallFontSize } =
  baseStyleGuide;

const styles = StyleSheet.create({
  block: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  statusRow: { flexWrap: 'wrap', alignItems: 'center' },
  end: { flex: 1, gap: 2 },
  atEnd: { textAlign: 'right' },
  middle: { alignItems: 'center', justifyContent: 'center', gap: 2 },
  small: { color: baseDarkTextColorWithOpacity(0.6), fontSize: smallFontSize, lineHeight: 17 },
  code: { fontSize: baseStyleGuide.largeFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  time: { fontWeight: semiBoldFontWeight },
  struck: { textDecorationLine: 'line-through', textDecorationColor: baseStyleGuide.redBackground },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  link: { color: sharonRoseApproxColor, fontSize: smallFontSize, fontWeight: semiBoldFontWeight },
  baggage: { marginLeft: 'auto', paddingVertical: 6 },
  badge: { width: 90, minHeight: 22, justifyContent: 'center', borderRadius: 2 },
  badgeAtEnd: { alignItems: 'flex-end' },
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
