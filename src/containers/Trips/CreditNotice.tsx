/*
 * Shows a modal with the credit balance of a cancelled booking, driven wholly by pnrCredit in the
 * trips state. The component keeps no state of its own: Okay stores EMPTY in place of the credit.
 */
import { useContext } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { showTotal } from '#/AppComponents/FareBreakUp/amounts';
import { ConfirmationModal } from '#/components/ConfirmationModal';
import { ScreenDimsContext } from '#/utils/appContexts';
import { EMPTY } from '#/utils/empty';
import { setPnrCredit } from './model/actions';
import { selectTrips } from './model/selectors';

/**
 * The keys are the values of variant that have a text; a new variant needs an entry here, or the
 * destructuring below fails.
 */
const notices = {
  1: { heading: 'Cancelled Booking', description: 'This booking has been cancelled.' },
  2: {
    heading: 'Booking with Partial Cancellation',
    description: 'One or more segments in this PNR have been cancelled.',
  },
} as const;

/** Tells how much of a cancelled booking is left to be spent. */
export function CreditNotice() {
  const dispatch = useDispatch();
  const { isDesktop } = useContext(ScreenDimsContext);
  const { variant, amount, currencyCode } = useSelector(selectTrips).pnrCredit;
  // Without a variant there is no notice, whatever the amount.
  if (!variant) return null;
  const { heading, description } = notices[variant];
  return (
    <ConfirmationModal
      visible
      title={heading}
      description={`${description}\nCredit Shell Balance for this PNR is ${showTotal(currencyCode, amount)}.`}
      isDesktop={isDesktop}
      primaryButtonText="Okay"
      onPrimaryButtonPress={() => dispatch(setPnrCredit(EMPTY))}
    />
  );
}
