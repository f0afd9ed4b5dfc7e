import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { addError } from '#/features/App/model/actions';
import { RightChevron, TickWithCircleIcon } from '#/icons';
import { showTotal } from '#/shared/FareBreakUp/amounts';
import type { Booking } from '#/types/booking';
import { RUPEE } from '#/utils/currency';
import { baseStyleGuide } from '#/utils/styleGuide';
import { deleteVoucher } from '../model/benefits/actions';
import { alreadyPaid } from '../model/benefits/rules/benefitMessages';
import { voucherOn } from '../model/benefits/rules/vouchers';

/** Leads to the vouchers, and shows the one that is applied. */
export function VoucherRow({ booking, onOpen }: { booking: Booking; onOpen: () => void }) {
  const dispatch = useDispatch();
  const voucher = voucherOn(booking);
  const { currencyCode } = booking;
  const gain = voucher && (currencyCode === 'INR' ? RUPEE + voucher.amount : showTotal(currencyCode, voucher.amount));
  const open = () => {
    if (booking.breakdown.balanceDue > 0) onOpen();
    else dispatch(addError(alreadyPaid));
  };
  return (
    <>
      {(!voucher || voucher.isRemovable) && (
        <Touchable onPress={open} style={styles.row} testID="vouchers-link">
          <Text style={styles.label}>Vouchers</Text>
          <RightChevron width={8} height={12} fill={baseStyleGuide.doveGrayApproxColor} />
        </Touchable>
      )}
      {voucher && (
        <View style={styles.applied}>
          <TickWithCircleIcon width={20} height={20} fill={baseStyleGuide.success} />
          <View style={styles.texts}>
            <Text>{voucher.code}</Text>
            <Text style={styles.gain}>{`Congratulations! You will get ${gain} off on booking`}</Text>
          </View>
          {voucher.isRemovable && (
            <Touchable
              aria-label={`Remove voucher ${voucher.code}`}
              onPress={() => dispatch(deleteVoucher(voucher.code))}
              hitSlop={12}
            >
              <Text style={styles.remove}>Remove</Text>
            </Touchable>
          )}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  label: { fontSize: baseStyleGuide.pseudoMediumFontSize },
  applied: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 12 },
  texts: { flex: 1, gap: 2 },
  gain: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.success },
  remove: { fontWeight: baseStyleGuide.semiBoldFontWeight, color: baseStyleGuide.sharonRoseApproxColor },
});
