import { useDispatch } from 'react-redux';
import { ConfirmationModal } from '#/components/ConfirmationModal';
import { doubtLogout, logoutCurrentUser } from './model/actions';

/** A trip that isn't booked yet can't be opened again after a log-out, whatever was paid for it. */
export default function LogOutQuestion() {
  const dispatch = useDispatch();
  return (
    <ConfirmationModal
      visible
      title="Your payment is not settled yet"
      description="If you log out now, the trip that you have paid for may not be booked. Please wait until it is confirmed."
      primaryButtonText="Log Out"
      onPrimaryButtonPress={() => dispatch(logoutCurrentUser({ isSure: true }))}
      secondaryButtonText="Stay"
      onSecondaryButtonPress={() => dispatch(doubtLogout(false))}
    />
  );
}
