import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import type { Booking, Journey } from '#/types/booking';
import { getCarrierStringForSegment } from '#/utils/booking/flight';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';

const Fact = ({ label, value, isLast }: { label: string; value: string; isLast?: boolean }) => (
  <View style={isLast && styles.last}>
    <Text style={styles.label}>{label}</Text>
    <Text selectable style={styles.value}>
      {value}
    </Text>
  </View>
);

type Props = {
  booking: Booking;
  /** Missing once all flights are cancelled. */
  journey?: Journey;
};

/** Under which names the airline knows a flight and its booking. */
export function Header({ booking, journey }: Props) {
  const { recordLocator, locators, info } = booking;
  const flight = journey?.segments[0];
  const ticketNumber = locators.recordLocators[0]?.recordCode ?? locators.numericRecordLocator;
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text style={styles.value}>{flight && `Flight: ${getCarrierStringForSegment(flight)}`}</Text>
        <Text selectable style={styles.label}>{`Ticket Number : ${ticketNumber}`}</Text>
      </View>
      <View style={styles.row}>
        <Fact label="PNR" value={recordLocator ?? ''} />
        {!flight && <Fact label="Status" value="Cancelled" />}
        <Fact isLast label="Booking Date" value={dateUtils.format(info.bookedDate, 'ddd, D MMM YYYY')} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16, rowGap: 4 },
  last: { alignItems: 'flex-end' },
  label: { color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6), fontSize: baseStyleGuide.smallFontSize },
  value: { fontWeight: baseStyleGuide.semiBoldFontWeight },
});
