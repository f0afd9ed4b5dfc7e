import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { VoucherCancellationChooseIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ChangeDialog } from '../ChangeDialog';
import { onUserSelectionOfVoucherCancellation, resetCancelSpecificBooking } from '../model/actions';
import { selectTrips } from '../model/selectors';

/** Either answer cancels the flight; only whoever closes the question keeps it. */
export function ApplyCancellationVoucher() {
  const dispatch = useDispatch();
  const { cancellationVoucherToBeUsed: voucher } = useSelector(selectTrips);
  if (!voucher) return null;

  const answer = (VoucherNumber: string | null) =>
    dispatch(onUserSelectionOfVoucherCancellation({ ...voucher, VoucherNumber }));
  return (
    <ChangeDialog
      icon={<VoucherCancellationChooseIcon width={60} height={30} />}
      title="Apply Voucher"
      text={'You’ve an active voucher for free cancellation.\nDo you want to use it to cancel the booking?'}
      onClose={() => dispatch(resetCancelSpecificBooking())}
    >
      <CButton actionText="Yes" onPress={() => answer(voucher.VoucherNumber)} customStyles={styles.button} />
      <CButton actionText="No" onPress={() => answer(null)} customStyles={[styles.button, styles.no]} />
    </ChangeDialog>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  no: { backgroundColor: baseStyleGuide.boulderApproxColor },
});
