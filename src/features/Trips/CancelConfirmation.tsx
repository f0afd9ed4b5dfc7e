import { useDispatch, useSelector } from 'react-redux';
import { CancelledBookingIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import { ChangeDialog } from './ChangeDialog';
import { resetCancelConfirmation } from './model/actions';
import { selectTrips } from './model/selectors';
import type { CancelConfirmation as Confirmation } from './model/types';

const texts: Readonly<Record<Confirmation['refund'], string>> = {
  paidBack:
    'Request for refund has been successfully initiated. The amount will be refunded within 7-10 working days towards same mode of payment or to Travel Agency account for bookings made through Agency.',
  credited:
    'Details of your credit shell and refund amount will be emailed to your registered email address within 24 hours.\nYour applicable refund amount will be credited to your credit shell within 72 hours.',
  none: 'There is no refund: the cancellation charges have used up what was paid for this flight.',
};

/** Tells that a flight is cancelled, also whoever has left its page meanwhile. */
export function CancelConfirmation() {
  const dispatch = useDispatch();
  const { showCancelConfirmation: cancelled } = useSelector(selectTrips);
  if (!cancelled) return null;

  const close = () => {
    dispatch(resetCancelConfirmation());
    navigation.backTo(cancelled.tripAddress);
  };
  return (
    <ChangeDialog
      icon={<CancelledBookingIcon width={60} height={60} />}
      title="Booking Cancelled"
      text={texts[cancelled.refund]}
      onClose={close}
    />
  );
}
