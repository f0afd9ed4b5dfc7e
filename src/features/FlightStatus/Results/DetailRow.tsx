/*
 * Draws one end of a flight leg as a column: the terminal on top, then a label and a clock time
 * for each line that applies. The clock is cut out of the date string by position,
 * "2024-03-05T06:30:00" giving "06:30", so the device's time zone has no part in it, and a missing
 * or empty time becomes a dash.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import { flightStatusTexts } from '../model/texts';

const { terminalInfo, scheduleTime, estimatedTime, actualTime } = flightStatusTexts.detailRow;

/** "06:30", as written in the station's own time. */
const clockOf = (time?: string) => time?.slice(11, 16) || '-';

type Props = {
  /** Scheduled, estimated and actual. */
  times: readonly [string?, string?, string?];
  terminal?: string;
  /** A flight that never leaves has none. */
  hasEstimate: boolean;
  isAtEnd?: boolean;
};

/** One end of a leg. */
export function DetailRow({ times: [scheduled, estimated, actual], terminal, hasEstimate, isAtEnd }: Props) {
  // An actual time makes the estimate pointless, so a leg with three times shows two lines. The
  // labels double as React keys below and must therefore differ from one another.
  const lines = [
    { label: scheduleTime, time: scheduled },
    ...(hasEstimate && !actual ? [{ label: estimatedTime, time: estimated }] : []),
    { label: actualTime, time: actual },
  ];
  return (
    <View style={[styles.end, isAtEnd && styles.endSide]}>
      <Text style={styles.label}>{terminal ? `${terminalInfo} ${terminal}` : '-'}</Text>
      {lines.map(({ label, time }) => (
        <View key={label} style={isAtEnd && styles.endSide}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.time}>{clockOf(time)}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  end: { flex: 1, gap: 8 },
  endSide: { alignItems: 'flex-end' },
  label: { color: baseStyleGuide.doveGrayApproxColor, fontSize: baseStyleGuide.smallFontSize },
  time: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
});
