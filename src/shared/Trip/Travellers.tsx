import { useContext, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import type { Booking } from '#/types/booking';
import type { SegmentSummary } from '#/utils/booking/bookingSummary';
import { infantOf } from '#/utils/booking/travellerNames';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type PassengerLine = SegmentSummary['passengersInfo'][number];

function seatsOf({ seat, adjacentSeats }: PassengerLine, isStandby = false) {
  const own = isStandby && seat === '-' ? 'Standby' : seat;
  return [own, ...adjacentSeats].join(', ');
}

function servicesOf({ passengerTypeCode, specialServices }: PassengerLine) {
  if (passengerTypeCode !== 'SNCT') return specialServices;
  return specialServices === '-' ? 'Senior Citizen' : `Senior Citizen, ${specialServices}`;
}

type TabsProps = { segmentList: readonly SegmentSummary[]; chosen: number; choose: (index: number) => void };

const FlightTabs = ({ segmentList, chosen, choose }: TabsProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} role="tablist" style={styles.tabs}>
    {segmentList.map(({ segmentShortNameString }, index) => (
      <Touchable
        key={segmentShortNameString}
        role="tab"
        aria-selected={index === chosen}
        onPress={() => choose(index)}
        style={[styles.tab, index === chosen && styles.chosenTab]}
      >
        <Text style={styles.tabText}>{segmentShortNameString}</Text>
      </Touchable>
    ))}
  </ScrollView>
);

type Props = {
  /** The flights with those on board. */
  segmentList: readonly SegmentSummary[];
  travellers: Booking['passengers'];
  /** Of a group, the one who is there; empty until that is known. */
  only?: string;
  /** They fly if a seat is left. */
  isSodOrEltBooking?: boolean;
};

/**
 * Who travels, flight by flight, with seats and services; nothing before anybody is named. Opens on the first flight
 * that is not cancelled. Wide windows have room for larger letters.
 */
export function Travellers({ segmentList, travellers, only, isSodOrEltBooking }: Props) {
  const { isDesktop } = useContext(ScreenDimsContext);
  const firstLeft = segmentList.findIndex(({ isJourneyCancelled }) => !isJourneyCancelled);
  const [chosen = Math.max(firstLeft, 0), choose] = useState<number>();
  const text = [styles.text, isDesktop && styles.largeText];
  if (segmentList.every(({ passengersInfo }) => passengersInfo.length === 0)) return null;

  const { passengersInfo = [] } = segmentList[chosen] ?? segmentList[0] ?? {};
  const shown = only === undefined ? passengersInfo : passengersInfo.filter(({ paxKey }) => paxKey === only);
  return (
    <View style={styles.block}>
      <Text role="heading" aria-level={2} style={baseStyleSheet.sectionTitle}>
        {isDesktop ? 'Passenger Information' : 'Travellers'}
      </Text>
      {segmentList.length > 1 && <FlightTabs segmentList={segmentList} chosen={chosen} choose={choose} />}
      <View style={[styles.row, styles.head]}>
        <Text style={[styles.name, styles.headText]}>Passenger Name</Text>
        <Text style={[styles.seat, styles.headText]}>Seat</Text>
        <Text style={[styles.services, styles.headText]}>Special Services</Text>
      </View>
      {shown.map((passenger) => {
        const infant = infantOf(travellers[passenger.paxKey] ?? {});
        return (
          <View key={passenger.paxKey} style={styles.row}>
            <View style={styles.name}>
              <Text style={[text, isDesktop && styles.strong]}>
                {isDesktop ? stringFormatting.camelize(passenger.fullName) : passenger.fullName}
              </Text>
              <Text style={styles.note}>{passenger.typeLabel?.split(',')[0]}</Text>
              {infant !== '' && <Text style={styles.note}>{infant}</Text>}
            </View>
            <Text style={[styles.seat, text]}>{seatsOf(passenger, isSodOrEltBooking)}</Text>
            <Text style={[styles.services, text]}>{servicesOf(passenger)}</Text>
          </View>
        );
      })}
    </View>
  );
}

const { baseDarkTextColorWithOpacity, defaultPadding, secondaryColor, smallFontSize, white } = baseStyleGuide;

const styles = StyleSheet.create({
  block: { padding: defaultPadding, backgroundColor: white },
  tabs: { flexGrow: 0, marginTop: 8 },
  tab: { paddingVertical: 10, paddingHorizontal: 12, borderBottomWidth: 4, borderBottomColor: 'transparent' },
  chosenTab: { borderBottomColor: secondaryColor },
  tabText: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.borderColor,
  },
  head: { marginTop: 12, backgroundColor: baseStyleGuide.wildSandApproxColor },
  headText: { fontSize: smallFontSize, color: baseDarkTextColorWithOpacity(0.6) },
  name: { flex: 5 },
  seat: { flex: 2 },
  services: { flex: 4 },
  text: { fontSize: baseStyleGuide.regularFontSize },
  largeText: { fontSize: baseStyleGuide.pseudoMediumFontSize },
  strong: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  note: { fontSize: smallFontSize, color: baseDarkTextColorWithOpacity(0.6) },
});
