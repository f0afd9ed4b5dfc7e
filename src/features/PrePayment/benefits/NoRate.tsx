import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import type { Booking } from '#/types/booking';
import { createNewOrder } from '../model/actions';
import { rateFromRupees } from '../model/benefits/rules/benefits';
import { selectPrePayment } from '../model/selectors';

/** Gift cards and points are kept in rupees. The order brings the rate for other currencies, and may be missing. */
export function NoRate({ booking }: { booking: Booking }) {
  const dispatch = useDispatch();
  const { currencyConversionData, loading } = useSelector(selectPrePayment);
  const isKnown = rateFromRupees(booking, currencyConversionData) !== undefined;
  if (isKnown || loading.creatingOrder || booking.breakdown.balanceDue <= 0) return null;
  return (
    <View style={styles.notice}>
      <Text role="alert" style={styles.text}>
        {`We could not find out yet what a rupee is worth in ${booking.currencyCode}. Until then, nothing can be redeemed here.`}
      </Text>
      <CButton buttonType="outline" actionText="Try Again" onPress={() => dispatch(createNewOrder())} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: 12, alignItems: 'flex-start' },
  text: { lineHeight: 20 },
});
