import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Centred } from '#/components/Centred';
import { Text } from '#/components/Text';
import { FlightCircular } from '#/icons';
import type { FlightStatusLeg, FlightStatusRecord, TimeZones } from '#/types/flightStatus';
import { dateUtils } from '#/utils/dateUtils';
import { showMinutes } from '#/utils/durations';
import { baseStyleGuide } from '#/utils/styleGuide';
import { isCancelled, layover, legStatus } from '../model/rules/legStatus';
import { shortNameOf, stationOf } from '../model/rules/stations';
import { selectFlightStatus } from '../model/selectors';
import { flightStatusTexts } from '../model/texts';
import { DetailRow } from './DetailRow';
import { StatusBadge } from './StatusBadge';

type EndProps = { text: string; station: string; time?: string; isAtEnd?: boolean };

function RouteEnd({ text, station, time = '', isAtEnd }: EndProps) {
  const { stations } = useSelector(selectFlightStatus);
  const side = isAtEnd && styles.endSide;
  return (
    <View style={styles.half}>
      <Text style={[styles.station, side]}>{`${text} ${shortNameOf(station, stations) || '-'}`}</Text>
      <Text style={[styles.date, side]}>on {dateUtils.format(time, 'D MMM')}</Text>
    </View>
  );
}

type LegProps = { leg: FlightStatusLeg; timeZones: TimeZones; hasEstimates: boolean };

function Leg({ leg, timeZones, hasEstimates }: LegProps) {
  const { terminalInfo = {} } = leg;
  return (
    <View style={styles.leg}>
      <View style={styles.row}>
        <FlightCircular width={16} height={16} />
        <Text style={styles.number}>{`${flightStatusTexts.card.flight} ${leg.FlightNo || '-'}`}</Text>
        <StatusBadge status={legStatus(leg, timeZones)} />
      </View>
      <View style={styles.divider} />
      <View style={styles.ends}>
        <RouteEnd text="Departure from" station={leg.DepStation} time={leg.STD} />
        <RouteEnd text="Arrival at" station={leg.ArrStation} time={leg.STA} isAtEnd />
      </View>
      <View style={styles.ends}>
        <DetailRow
          times={[leg.STD, leg.ETD, leg.ATD]}
          terminal={terminalInfo.departureTerminal}
          hasEstimate={hasEstimates}
        />
        <DetailRow
          times={[leg.STA, leg.ETA, leg.ATA]}
          terminal={terminalInfo.arrivalTerminal}
          hasEstimate={hasEstimates}
          isAtEnd
        />
      </View>
    </View>
  );
}

type LayoverProps = { leg: FlightStatusLeg; next: FlightStatusLeg; timeZones: TimeZones };

function Layover({ leg, next, timeZones }: LayoverProps) {
  const { stations } = useSelector(selectFlightStatus);
  const minutes = layover(leg, next, timeZones);
  if (!(minutes > 0)) return null; // a time is missing, or they don't fit
  const kind = leg.FlightNo && leg.FlightNo === next.FlightNo ? 'Via' : 'Connect';
  return (
    <Text style={styles.layover}>
      {`${kind} ${showMinutes(minutes)} layover at ${stationOf(leg.ArrStation, stations).fullName}`}
    </Text>
  );
}

/** A flight, leg by leg. */
export function Card({ item: { legs }, timeZones }: { item: FlightStatusRecord; timeZones: TimeZones }) {
  const [first] = legs;
  if (!first) return null;
  return (
    <Centred style={styles.frame} testID="flight-status-card">
      <View style={styles.card}>
        {legs.map((leg, index) => {
          const next = legs[index + 1];
          return (
            <Fragment key={`${leg.FlightNo} ${leg.DepStation}`}>
              <Leg leg={leg} timeZones={timeZones} hasEstimates={!isCancelled(first)} />
              {next && <Layover leg={leg} next={next} timeZones={timeZones} />}
            </Fragment>
          );
        })}
      </View>
    </Centred>
  );
}

const { altoApproxColor, defaultPadding, doveGrayApproxColor, regularFontSize, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  frame: { paddingHorizontal: defaultPadding, paddingBottom: 12 },
  card: {
    borderWidth: 1,
    borderColor: altoApproxColor,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
  },
  leg: { gap: 12, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ends: { flexDirection: 'row', gap: 8 },
  number: { flex: 1, fontWeight: baseStyleGuide.semiBoldFontWeight },
  divider: { height: 1, backgroundColor: altoApproxColor },
  half: { flex: 1, gap: 2 },
  endSide: { textAlign: 'right' },
  station: { fontSize: regularFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  date: { color: doveGrayApproxColor, fontSize: smallFontSize },
  layover: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    color: baseStyleGuide.sharonRoseApproxColor,
    backgroundColor: baseStyleGuide.bridalHeathApproxColor,
    fontSize: smallFontSize,
    textAlign: 'center',
  },
});
