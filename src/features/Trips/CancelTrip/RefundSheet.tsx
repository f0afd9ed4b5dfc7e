import { StyleSheet } from 'react-native';
import { CButton } from '#/components/CButton';
import { ConfirmationModal } from '#/components/ConfirmationModal';
import { BottomSheet } from '#/shared/BottomSheet';
import { FareBreakUp } from '#/shared/FareBreakUp';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { Refund } from '../model/rules/refund';
import { useOpenBooking } from '../useOpenBooking';
import { CancellationFigures } from './CancellationFigures';

type Props = { refund?: Refund; onClose: () => void; onConfirm: () => void };

/** What comes back for the flight, and the last question before it is cancelled. */
export function RefundSheet({ refund, onClose, onConfirm }: Props) {
  const { booking } = useOpenBooking();
  if (booking.isFareBreakupHidden) {
    return (
      <ConfirmationModal
        visible={refund !== undefined}
        title="Cancellation"
        description="Are you sure you want to cancel the ticket ?"
        primaryButtonText="Yes"
        onPrimaryButtonPress={onConfirm}
        secondaryButtonText="No"
        onSecondaryButtonPress={onClose}
      />
    );
  }
  return (
    <BottomSheet title="Payment Details" isOpen={refund !== undefined} onClose={onClose}>
      {refund && (
        <>
          <FareBreakUp currentBooking={booking} heading="Payment Details" onCloseClick={onClose}>
            <CancellationFigures refund={refund} currencyCode={booking.currencyCode} />
          </FareBreakUp>
          <CButton actionText="Yes, Cancel My Ticket" onPress={onConfirm} customStyles={styles.button} />
        </>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ button: { margin: baseStyleGuide.defaultPadding } });
