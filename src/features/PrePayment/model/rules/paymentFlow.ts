import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';
import type { CheckinParams, PaymentFlow, PaymentOrigin } from '#/types/storage';
import { checkinReview, checkinSelections } from '#/utils/booking/checkinHandover';
import { isChangingFlights } from '#/utils/booking/shownBooking';
import { EMPTY } from '#/utils/empty';

const CONFIRMATION = '/booking/confirmation';

/** What is paid belongs to a booking that was made before. */
export const isOnTrip = ({ checkin, isModifyFlow, redirect }: PaymentFlow) =>
  isModifyFlow || Boolean(checkin.isCheckinFlow || redirect.state.tripDetailsFlow);

/** What is left of the check-in of another booking counts for nothing here. */
function checkinOf({ journeys }: Booking, handover: Maybe<CheckinParams>): Maybe<CheckinParams> {
  const chosen = checkinSelections(handover).map(({ journeyKey }) => journeyKey);
  const isOwn = journeys.some(({ journeyKey }) => chosen.includes(journeyKey));
  return handover.isCheckinFlow && isOwn ? handover : EMPTY;
}

export function paymentFlow(
  booking: Booking,
  handover: Maybe<CheckinParams>,
  { tripDetailsFlow }: PaymentOrigin,
): PaymentFlow {
  const checkin = checkinOf(booking, handover);
  const isModifyFlow = isChangingFlights(booking);
  if (checkin.isCheckinFlow) return { checkin, isModifyFlow, redirect: { url: checkinReview(checkin), state: {} } };
  const state: PaymentFlow['redirect']['state'] = {
    ...(isModifyFlow && { modificationFlow: true }),
    ...(!isModifyFlow && tripDetailsFlow && { tripDetailsFlow }),
  };
  return { checkin, isModifyFlow, redirect: { url: CONFIRMATION, state } };
}
