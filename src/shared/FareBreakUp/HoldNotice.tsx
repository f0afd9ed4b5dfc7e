/*
 * Works out the rest of a held fare and the time by which it is due, and shows both in a box.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import type { Booking } from '#/types/booking';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { showPrice } from './amounts';

/**
 * In minutes, as `addMinutes` takes them: 48 * 60 = 2880, which is two days.
 */
const HOLD_MINUTES = 48 * 60;

/** Tells what is left to pay for a fare that is being held, and by when. */
export function HoldNotice({ booking, holdFee }: { booking: Booking; holdFee: number }) {
  // The fee for holding is taken off the total: with a total of 10,000 and a fee of 500, the
  // notice asks for 9,500.
  const { currencyCode, breakdown, info } = booking;
  // The time runs from the booking date, or from the moment of drawing when there is none.
  const payBy = dateUtils.addMinutes(info.bookedDate || new Date(), HOLD_MINUTES);
  return (
    <View style={styles.box}>
      <Text style={styles.title}>Lock this price & pay later</Text>
      <Text>To complete your booking, please pay {showPrice(currencyCode, breakdown.totalAmount - holdFee)} by</Text>
      <Text style={styles.time}>{dateUtils.format(payBy, 'ddd, DD MMM YYYY HH:mm [GMT]Z')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginVertical: 8,
    padding: 12,
    gap: 4,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.boxSelectColour,
  },
  title: { fontWeight: baseStyleGuide.boldFontWeight },
  time: { color: baseStyleGuide.error },
});
