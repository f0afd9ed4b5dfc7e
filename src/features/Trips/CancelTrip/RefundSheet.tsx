import { StyleSheet } from 'react-native';
import { CButton } from '#/components/CButton';
import { ConfirmationModal } from '#/components/ConfirmationModal';
import { Text } from '#/components/Text';
import { BottomSheet } from '#/shared/BottomSheet';
import { PriceSheet } from '#/shared/FareBreakUp/PriceSheet';
import { findJourney } from '#/utils/booking/segments';
import { baseStyleGuide } from '#/utils/styleGuide';
import { journeyTitle } from '../journeyTitle';
import type { CancelOrder } from '../model/types';
import { useOpenBooking } from '../useOpenBooking';
import { CancellationFigures } from './CancellationFigures';

type Props = { order?: CancelOrder; onClose: () => void; onConfirm: () => void };

/** Which flight goes and what comes back for it: the last question before it is cancelled. */
export function RefundSheet({ order, onClose, onConfirm }: Props) {
  const { booking } = useOpenBooking();
  const journey = order && findJourney(order.booking, order.journeyKey);
  const flight = journey && journeyTitle(booking, journey);
  if (booking.isFareBreakupHidden) {
    return (
      flight && (
        <ConfirmationModal
          visible
          title="Cancellation"
          description={`${flight}\nAre you sure you want to cancel the ticket ?`}
          primaryButtonText="Yes"
          onPrimaryButtonPress={onConfirm}
          secondaryButtonText="No"
          onSecondaryButtonPress={onClose}
        />
      )
    );
  }
  return (
    <BottomSheet title="Payment Details" isOpen={order !== undefined} onClose={onClose}>
      {order && (
        <>
          <PriceSheet heading="Payment Details" onClose={onClose}>
            <Text style={styles.flight}>{flight}</Text>
            <CancellationFigures refund={order.refund} currencyCode={booking.currencyCode} />
          </PriceSheet>
          <CButton actionText="Yes, Cancel My Ticket" onPress={onConfirm} customStyles={styles.button} />
        </>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  flight: { paddingVertical: 12, fontWeight: baseStyleGuide.boldFontWeight },
  button: { margin: baseStyleGuide.defaultPadding },
});
