import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { PassEnd, PassRecord } from '../model/rules/passRecords';
import { AttendeeDrawing, PassengersDrawing } from './drawings';
import { PassCode } from './PassCode';

/** "Mon, 5 June 2023" */
const dayOf = (time: string) =>
  `${dateUtils.format(time, 'ddd, D')} ${dateUtils.getMonthName(time)} ${dateUtils.getYear(time)}`;

function End({ end: { code, terminal, name, time }, isArrival }: { end: PassEnd; isArrival?: boolean }) {
  const side = isArrival && styles.atEnd;
  return (
    <View style={styles.end}>
      <Text style={[styles.station, side]}>{terminal ? `${code} (${terminal})` : code}</Text>
      <Text style={[styles.small, side]}>{name}</Text>
      <Text style={[styles.time, side]}>{dateUtils.format(time, 'HH:mm')}</Text>
      <Text style={[styles.small, side]}>{dayOf(time)}</Text>
    </View>
  );
}

const Fact = ({ title, children, isRight }: { title: string; children: ReactNode; isRight?: boolean }) => (
  <View style={styles.fact}>
    <Text style={[styles.small, isRight && styles.atEnd]}>{title}</Text>
    <Text style={[styles.value, isRight && styles.atEnd]}>{children}</Text>
  </View>
);

type Props = { pass: PassRecord; isInternational: boolean; width: number };

/** One passenger's pass for one flight. */
export const PassCard = ({ pass, isInternational, width }: Props) => (
  <View role="group" aria-label={`${pass.fullName}, ${pass.route}`} style={[styles.card, { width }]}>
    {isInternational && (
      <Text style={styles.note}>
        <Text style={[styles.note, styles.important]}>{'Important '}</Text>
        For all international flights, please report to the airport check-in counter for a mandatory documentation check
        for a smooth immigration process.
      </Text>
    )}
    <View style={styles.flight}>
      <View style={styles.row}>
        <End end={pass.departure} />
        <View style={styles.middle}>
          <Text style={styles.small}>{pass.flightDuration}</Text>
          <Text style={[styles.small, styles.centred]}>{pass.flightType}</Text>
        </View>
        <End end={pass.arrival} isArrival />
      </View>
      <View style={styles.pictures}>
        <PassengersDrawing width={102} height={148} />
        <PassCode qrCodeData={pass.qrCodeData} owner={pass.fullName} />
        <AttendeeDrawing width={49} height={148} />
      </View>
    </View>
    <View>
      <Text role="heading" aria-level={2} style={styles.name}>
        {pass.fullName}
      </Text>
      {pass.clientTier && <Text style={styles.centred}>{`TarlaClub Tier:${pass.clientTier}`}</Text>}
    </View>
    <View style={[styles.row, styles.divided]}>
      <Fact title="PNR">{pass.recordLocator}</Fact>
      <Fact title="Flight" isRight>
        {pass.carrierString}
      </Fact>
    </View>
    <View style={[styles.row, styles.divided]}>
      <Fact title="Boarding Time">{dateUtils.format(pass.boardingTime, 'HH:mm')}</Fact>
      <Fact title="Gate" isRight>
        {pass.departureGate ?? 'Verify at airport'}
      </Fact>
    </View>
    <View style={styles.row}>
      <Fact title="Seat">{pass.seat}</Fact>
      <Fact title="Seq No." isRight>
        {pass.boardingSequence}
      </Fact>
    </View>
    <View style={styles.row}>
      <Fact title="Add-ons Services">{pass.specialServices}</Fact>
      <Fact title="Operated By" isRight>
        {pass.operator}
      </Fact>
    </View>
  </View>
);

const { baseDarkTextColorWithOpacity, boldFontWeight, borderColor, semiBoldFontWeight, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  card: { gap: 12, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  note: { fontSize: smallFontSize, lineHeight: 17 },
  important: { color: baseStyleGuide.error, fontWeight: boldFontWeight },
  flight: { gap: 16, padding: 12, borderRadius: 4, backgroundColor: baseStyleGuide.galleryApproxColor },
  row: { flexDirection: 'row', gap: 12 },
  end: { flex: 1, gap: 2 },
  atEnd: { textAlign: 'right' },
  middle: { alignItems: 'center', gap: 2, maxWidth: 90 },
  station: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: boldFontWeight },
  time: { fontWeight: semiBoldFontWeight },
  small: { fontSize: smallFontSize, color: baseDarkTextColorWithOpacity(0.6) },
  centred: { textAlign: 'center' },
  pictures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  name: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: boldFontWeight, textAlign: 'center' },
  divided: { paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: borderColor },
  fact: { flex: 1, gap: 4 },
  value: { fontWeight: semiBoldFontWeight },
});
