/*
 * Ties a payment to the flow that led to it, and settles where the traveller goes once it is
 * booked. `paymentFlow` builds the record, and `flowOfPayment` reads the flow back from it, so the
 * flags put into `state` by the one are those tested by the other. Both try check-in first, then a
 * change of flights, then the trip page; a new booking is what remains.
 */
import { boardingPassPage } from '#/features/WebCheckIn/model/boardingPassPage';
import type { Booking } from '#/types/booking';
import type { TripFlow } from '#/types/flow';
import type { Maybe } from '#/types/maybe';
import type { CheckinParams, PaymentFlow, PaymentOrigin } from '#/types/storage';
import { checkinReview, checkinSelections } from '#/utils/booking/checkinHandover';
import { isChangingFlights } from '#/utils/booking/shownBooking';
import { tripDetailsOf } from '#/utils/bookingPageQuery';
import { EMPTY } from '#/utils/empty';

const CONFIRMATION = '/booking/confirmation';

/** Where a booked sale shows: the boarding passes of a check-in, or else the trip. */
export function bookedPage(booking: Booking, checkin: Maybe<CheckinParams> = EMPTY) {
  const selections = checkinSelections(checkin);
  return selections.length > 0 ? boardingPassPage(booking, selections) : tripDetailsOf(booking);
}

export function flowOfPayment({ checkin, redirect: { state } }: PaymentFlow): TripFlow {
  if (checkin.isCheckinFlow) return 'webCheckInFlow';
  if (state.modificationFlow) return 'modificationFlow';
  return state.tripDetailsFlow ? 'tripDetailsFlow' : 'bookingFlow';
}

/** What is paid belongs to a booking that was made before. */
export const isOnTrip = (flow: PaymentFlow) => flowOfPayment(flow) !== 'bookingFlow';

/** What is left of the check-in of another booking counts for nothing here. */
function checkinOf({ journeys }: Booking, handover: Maybe<CheckinParams>): Maybe<CheckinParams> {
  // A handover without selections gives an empty list, so it can't match and is dropped.
  const chosen = checkinSelections(handover).map(({ journeyKey }) => journeyKey);
  // One journey in common is enough to count as this booking's check-in.
  const isOwn = journeys.some(({ journeyKey }) => chosen.includes(journeyKey));
  return handover.isCheckinFlow && isOwn ? handover : EMPTY;
}

export function paymentFlow(
  booking: Booking,
  handover: Maybe<CheckinParams>,
  { tripDetailsFlow }: PaymentOrigin,
): PaymentFlow {
  const checkin = checkinOf(booking, handover);
  // The state can stay empty here: `flowOfPayment` knows a check-in by its own flag.
  if (checkin.isCheckinFlow) return { checkin, redirect: { url: checkinReview(checkin), state: {} } };
  const ofTrip = tripDetailsFlow ? { tripDetailsFlow } : EMPTY;
  const state = isChangingFlights(booking) ? { modificationFlow: true } : ofTrip;
  return { checkin, redirect: { url: CONFIRMATION, state } };
}
