import { StyleSheet, View } from 'react-native';
import { DotSeparator } from '#/components/DotSeparator';
import { Text } from '#/components/Text';
import { Watch } from '#/icons';
import type { LegInfo } from '#/types/booking';
import { formatTerminal } from '#/utils/booking/classification';
import { expectedTimes, type FlightOnList } from '#/utils/booking/estimatedTimes';
import { getAircraftType, getFlightDuration } from '#/utils/booking/flight';
import { baseStyleGuide } from '#/utils/styleGuide';

type EndProps = { code: string; time: string; name?: string; terminal?: string; day: string; isArrival?: boolean };

function FlightEnd({ code, time, name, terminal, day, isArrival }: EndProps) {
  const side = isArrival && styles.endText;
  return (
    <View style={styles.end}>
      <Text style={[styles.code, side]}>
        {code} <Text style={styles.time}>{time}</Text>
      </Text>
      <Text style={[styles.text, side]}>{[name, formatTerminal(terminal)].filter(Boolean).join(' | ')}</Text>
      <Text style={[styles.text, side]}>{day}</Text>
    </View>
  );
}

type Props = {
  flight: FlightOnList;
  /** Names the aircraft and the terminals. */
  legInfo?: LegInfo;
  stationsFullName: Readonly<Record<string, string>>;
  /** Without those of both ends the scheduled duration shows. */
  stationCodeTimeZoneOffsets?: Readonly<Record<string, number>>;
};

/** Where and when a flight leaves and lands, how long it takes and with which aircraft. */
export function FlightDetails({ flight, legInfo, stationsFullName, stationCodeTimeZoneOffsets: offsets = {} }: Props) {
  const { carrierString, designator, flightDuration } = flight;
  const { origin, destination } = designator;
  const [from, to] = [offsets[origin], offsets[destination]];
  const { departure, departureTime, departureDay, arrival, arrivalTime, arrivalDay } = expectedTimes(flight);
  const aircraft = legInfo && getAircraftType(legInfo.equipmentType, legInfo.equipmentTypeSuffix);
  return (
    <View style={styles.flight}>
      <View style={styles.line}>
        <Text style={styles.carrier}>{carrierString}</Text>
        {aircraft ? (
          <>
            <DotSeparator />
            <Text style={styles.text}>{aircraft}</Text>
          </>
        ) : null}
      </View>
      <View style={styles.ends}>
        <FlightEnd
          code={origin}
          time={departureTime}
          name={stationsFullName[origin]}
          terminal={legInfo?.departureTerminal}
          day={departureDay}
        />
        <View style={styles.duration}>
          <Watch width={16} height={16} />
          <Text style={styles.text}>
            {from === undefined || to === undefined ? flightDuration : getFlightDuration(arrival, departure, to, from)}
          </Text>
        </View>
        <FlightEnd
          isArrival
          code={destination}
          time={arrivalTime}
          name={stationsFullName[destination]}
          terminal={legInfo?.arrivalTerminal}
          day={arrivalDay}
        />
      </View>
    </View>
  );
}

const { doveGrayApproxColor, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  flight: { gap: 4, paddingVertical: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  carrier: { fontSize: smallFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  text: { color: doveGrayApproxColor, fontSize: smallFontSize, lineHeight: 18 },
  ends: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  end: { flex: 1 },
  endText: { textAlign: 'right' },
  code: { fontSize: baseStyleGuide.mediumFontSize, lineHeight: 26 },
  time: { fontWeight: baseStyleGuide.boldFontWeight },
  duration: { alignItems: 'center', gap: 2, paddingTop: 4 },
});
