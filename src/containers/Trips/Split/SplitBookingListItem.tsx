/*
 * Draws a tappable row that advertises splitting a booking and opens the split page of the trip at
 * hand. It neither loads nor checks anything itself: whether a booking may be split has to be
 * decided by whoever renders the row.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { RightChevron, SplitBookingIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOpenBooking } from '../useOpenBooking';

/** Leads to the page where some travellers get a booking of their own. */
export function SplitBookingListItem() {
  // The address is built by the open booking's hook when the row is pressed, so the row needs no
  // props and works just where that hook does.
  const { addressOf } = useOpenBooking();
  return (
    <Touchable onPress={() => navigation.push(addressOf('split'))} style={styles.row}>
      <SplitBookingIcon width={18} height={18} />
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text style={styles.title}>Split PNR</Text>
          <Text style={styles.badge}>NEW</Text>
        </View>
        <Text style={styles.description}>
          Enjoy flexibility with our 'Split PNR' feature! Effortlessly separate passengers into a new PNR with
          replicated details, making it easy to manage individual cancellations or rescheduling within group bookings.
        </Text>
      </View>
      <RightChevron width={8} height={14} />
    </Touchable>
  );
}

/**
 * The texts take all the width the two icons leave, since flex 1 applies to them alone; without it
 * the long description would not be held between the icons. The badge sits beside the title in a
 * row of its own.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: baseStyleGuide.defaultPadding,
    backgroundColor: baseStyleGuide.white,
  },
  texts: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 3,
    fontSize: 10,
    fontWeight: baseStyleGuide.boldFontWeight,
    color: baseStyleGuide.white,
    backgroundColor: baseStyleGuide.flightGreenColor,
  },
  description: {
    fontSize: baseStyleGuide.smallFontSize,
    lineHeight: 17,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6),
  },
});
