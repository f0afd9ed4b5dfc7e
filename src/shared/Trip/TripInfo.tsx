import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotSeparator } from '#/components/DotSeparator';
import { Text } from '#/components/Text';
import { EKFlightDetailsIcon, FlightDetailsIcon, FlightJourneyIcon } from '#/icons';
import type { Booking, Journey } from '#/types/booking';
import { formatTerminal } from '#/utils/booking/classification';
import { getFlightCarrierString } from '#/utils/booking/flight';
import { isMoved, type JourneyKind, type LegStatusResult, reportJourney } from '#/utils/booking/legStatus';
import { getTotalNumberOfTravellersV2 } from '#/utils/booking/passengers';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { BaggageLink, LegRow, LegsSwitch, StatusBadge, StruckTime } from './legParts';

const PARTNER_CODE = 'EK';

function stopsText(kind: JourneyKind, { segments }: Journey) {
  if (kind === 'Connecting') return `${segments.length - 1} connection(s)`;
  return kind === 'Via' ? `${(segments[0]?.legs.length ?? 1) - 1} stop(s)` : '';
}

type EndProps = { end: LegStatusResult; code: string; place: string; isArrival?: boolean };

function JourneyEnd({ end, code, place, isArrival }: EndProps) {
  const { time, scheduled } = end;
  const side = isArrival && styles.atEnd;
  return (
    <View style={styles.end}>
      <Text style={[styles.moment, side]}>
        {`${code}  `}
        {isMoved(end) && <StruckTime time={scheduled} />}
        <Text style={styles.time}>{` ${dateUtils.format(time, 'HH:mm')}`}</Text>
      </Text>
      <Text style={[styles.small, side]}>{dateUtils.format(time, 'ddd, D MMM')}</Text>
      <Text style={[styles.small, side]}>{place}</Text>
    </View>
  );
}

const Path = ({ duration, stops }: { duration: string; stops: string }) => (
  <View style={styles.path}>
    <Text style={styles.small}>{duration}</Text>
    <View style={styles.line}>
      <View style={styles.dashes} />
      <FlightJourneyIcon width={22} height={20} />
      <View style={styles.dashes} />
    </View>
    <Text style={styles.small}>{stops}</Text>
  </View>
);

/** A journey as wide windows show it: its times on one line as they stand now, and its legs below. */
export function TripInfo({ booking, journey }: { booking: Booking; journey: Journey }) {
  const { stationsFullName, passengers } = booking;
  const { origin, destination, departure: departureTime } = journey.designator;
  const [isOpen, setIsOpen] = useState(true);
  const report = reportJourney(booking, journey);
  if (!report) return null;

  const { legs, departure, arrival, kind, status, duration } = report;
  const flight = getFlightCarrierString(journey);
  const Fin = flight.startsWith(PARTNER_CODE) ? EKFlightDetailsIcon : FlightDetailsIcon;
  const hasLegs = kind !== 'Direct';
  const nameOf = (code: string) => `${stationsFullName[code]} (${code})`;
  const placeOf = (code: string, terminal?: string | null) =>
    [stationsFullName[code], formatTerminal(terminal)].filter(Boolean).join(' | ');

  return (
    <View style={styles.journey}>
      <View>
        <Text role="heading" aria-level={2} style={styles.route}>
          {`${nameOf(origin)} - ${nameOf(destination)}`}
        </Text>
        <View style={styles.facts}>
          <Text style={styles.small}>{dateUtils.format(departureTime, 'ddd, D MMM YYYY')}</Text>
          <DotSeparator />
          <Text style={styles.small}>{getTotalNumberOfTravellersV2(passengers)}</Text>
        </View>
      </View>
      <View style={styles.flight}>
        <Fin width={26} height={30} />
        <View>
          <Text style={styles.small}>Flight Details</Text>
          <Text style={styles.strong}>{flight}</Text>
        </View>
        <StatusBadge status={status} />
        <View style={styles.links}>
          {hasLegs && <LegsSwitch isOpen={isOpen} toggle={() => setIsOpen(!isOpen)} />}
          <BaggageLink />
        </View>
      </View>
      <View style={styles.ends}>
        <JourneyEnd end={departure} code={origin} place={placeOf(origin, legs[0]?.leg.legInfo.departureTerminal)} />
        <Path duration={duration} stops={stopsText(kind, journey)} />
        <JourneyEnd
          isArrival
          end={arrival}
          code={destination}
          place={placeOf(destination, legs.at(-1)?.leg.legInfo.arrivalTerminal)}
        />
      </View>
      {hasLegs &&
        isOpen &&
        legs.map((leg) => <LegRow key={leg.leg.legKey} report={leg} stationsFullName={stationsFullName} />)}
    </View>
  );
}

const { baseDarkTextColorWithOpacity, boldFontWeight, mediumFontSize, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  journey: { gap: 16, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  route: { fontSize: mediumFontSize, fontWeight: boldFontWeight },
  facts: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  small: { color: baseDarkTextColorWithOpacity(0.6), fontSize: smallFontSize, lineHeight: 18 },
  strong: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  flight: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  links: { flexDirection: 'row', alignItems: 'center', gap: 20, marginLeft: 'auto' },
  ends: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  end: { flex: 1, gap: 2 },
  atEnd: { textAlign: 'right' },
  moment: { fontSize: baseStyleGuide.largeFontSize },
  time: { fontWeight: boldFontWeight },
  path: { flex: 1.2, alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '100%' },
  dashes: { flex: 1, borderTopWidth: 1, borderStyle: 'dashed', borderColor: baseStyleGuide.silverChaliceApproxColor },
});
