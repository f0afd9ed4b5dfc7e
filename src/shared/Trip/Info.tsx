import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Watch } from '#/icons';
import type { Booking, Journey } from '#/types/booking';
import { isMoved, type LegStatusResult, reportJourney } from '#/utils/booking/legStatus';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { BaggageLink, LegRow, LegsSwitch, StatusBadge, StruckTime } from './legParts';

type EndProps = { end: LegStatusResult; code: string; name?: string; isArrival?: boolean };

function JourneyInfo({ end, name, code, isArrival }: EndProps) {
  const { time, scheduled } = end;
  const side = isArrival && styles.atEnd;
  return (
    <View style={styles.end}>
      <Text style={[styles.small, side]}>{name}</Text>
      <Text style={[styles.code, side]}>{code}</Text>
      <Text style={[styles.time, side]}>
        {isMoved(end) && <StruckTime time={scheduled} />}
        <Text>{`${isMoved(end) ? ' ' : ''}${dateUtils.format(time, 'HH:mm')}`}</Text>
      </Text>
      <Text style={[styles.small, side]}>{dateUtils.format(time, 'ddd, D MMM')}</Text>
    </View>
  );
}

/** A journey with its times as they stand now, leg by leg where it has several. */
export function Info({ booking, journey }: { booking: Booking; journey: Journey }) {
  const { stationsFullName } = booking;
  const { origin, destination } = journey.designator;
  const [isOpen, setIsOpen] = useState(true);
  const report = reportJourney(booking, journey);
  if (!report) return null;

  const { legs, departure, arrival, kind, status, duration } = report;
  const hasLegs = kind !== 'Direct';
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <JourneyInfo end={departure} name={stationsFullName[origin]} code={origin} />
        <View style={styles.middle}>
          <Watch width={16} height={16} />
          <Text style={styles.small}>{duration}</Text>
          <Text style={styles.small}>{kind}</Text>
        </View>
        <JourneyInfo isArrival end={arrival} name={stationsFullName[destination]} code={destination} />
      </View>
      <View style={[styles.row, styles.statusRow]}>
        {hasLegs && <LegsSwitch isOpen={isOpen} toggle={() => setIsOpen(!isOpen)} />}
        <StatusBadge status={status} />
        <View style={styles.baggage}>
          <BaggageLink />
        </View>
      </View>
      {hasLegs &&
        isOpen &&
        legs.map((leg) => <LegRow key={leg.leg.legKey} report={leg} stationsFullName={stationsFullName} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  statusRow: { flexWrap: 'wrap', alignItems: 'center' },
  end: { flex: 1, gap: 2 },
  atEnd: { textAlign: 'right' },
  middle: { alignItems: 'center', justifyContent: 'center', gap: 2 },
  small: {
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6),
    fontSize: baseStyleGuide.smallFontSize,
    lineHeight: 17,
  },
  code: { fontSize: baseStyleGuide.largeFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  time: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  baggage: { marginLeft: 'auto', paddingVertical: 6 },
});
