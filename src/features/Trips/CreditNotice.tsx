/*
 * Shows a dialog with the remaining credit of a booking whenever the store's `pnrCredit` has a
 * variant. Closing it dispatches `EMPTY` into that same state, so the store alone decides whether
 * the dialog is there.
 */
import { useDispatch, useSelector } from 'react-redux';
import { CancelledBookingIcon } from '#/icons';
import { showTotal } from '#/shared/FareBreakUp/amounts';
import { EMPTY } from '#/utils/empty';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ChangeDialog } from './ChangeDialog';
import { setPnrCredit } from './model/actions';
import { selectTrips } from './model/selectors';

/**
 * Keyed by `variant`: 1 picks the text for a full cancellation, 2 the one for a partial
 * cancellation.
 */
const notices = {
  1: { title: 'Cancelled Booking', description: 'This booking has been cancelled.' },
  2: {
    title: 'Booking with Partial Cancellation',
    description: 'One or more segments in this PNR have been cancelled.',
  },
} as const;

/** Tells how much of a cancelled booking is left to be spent. */
export function CreditNotice() {
  const dispatch = useDispatch();
  const { variant, amount, currencyCode } = useSelector(selectTrips).pnrCredit;
  // Has to precede the lookup, since `notices` has no entry for a missing variant.
  if (!variant) return null;
  const { title, description } = notices[variant];
  return (
    <ChangeDialog
      icon={<CancelledBookingIcon width={60} height={60} fill={baseStyleGuide.baseDarkTextColorWithOpacity(0.25)} />}
      title={title}
      text={`${description}\nCredit Shell Balance for this PNR is ${showTotal(currencyCode, amount)}.`}
      onClose={() => dispatch(setPnrCredit(EMPTY))}
    />
  );
}
