/*
 * Explains the seat icons in a wrapping list of icon and title, two entries to a line. The flag
 * selects one of two fixed lists, and the titles double as React keys, so they must stay unique
 * within a list.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import {
  SmallBusinessClassCheckedinSeat,
  SmallBusinessClassOpenSeat,
  SmallBusinessClassSelectedSeat,
  SmallNormalCheckedinSeat,
  SmallNormalOpenSeat,
  SmallNormalSelectedSeat,
  SmallNormalUnavailableSeat,
} from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * The order here is the order on screen: at half the width each, the first two entries share the
 * upper line and the last two the lower.
 */
const SEAT_VARIANTS = [
  { title: 'Selected Seat', Icon: SmallNormalSelectedSeat },
  { title: 'Regular Paid Seats', Icon: SmallNormalOpenSeat },
  { title: 'Checked-in Seats', Icon: SmallNormalCheckedinSeat },
  { title: 'Unavailable Seats', Icon: SmallNormalUnavailableSeat },
];

/**
 * One entry covers both occupied and reserved places, because a business seat is drawn with the
 * same icon whether it is checked in or unavailable.
 */
const BUSINESS_CLASS_SEAT_VARIANTS = [
  { title: 'Your Seat', Icon: SmallBusinessClassSelectedSeat },
  { title: 'Occupied / Reserved for airport check-in only', Icon: SmallBusinessClassCheckedinSeat },
  { title: 'Available Seats', Icon: SmallBusinessClassOpenSeat },
];

export const Legend = ({ isBusinessClass }: { isBusinessClass: boolean }) => (
  <View style={styles.legend}>
    {(isBusinessClass ? BUSINESS_CLASS_SEAT_VARIANTS : SEAT_VARIANTS).map(({ title, Icon }) => (
      <View key={title} style={styles.entry}>
        <Icon width={13} height={12} />
        <Text style={styles.title}>{title}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 12,
    paddingHorizontal: 16,
    paddingVertical: 11,
    backgroundColor: baseStyleGuide.white,
  },
  entry: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, fontSize: baseStyleGuide.extraSmallFontSize },
});
