import type { Booking } from '#/types/booking';
import type { TripFlow } from '#/types/flow';
import { isPNRGenerated } from './classification';
import { isFareLockBookingOnly } from './fareHold';

/** The flow of a search that changes the flights of an existing booking. */
export const REBOOK = 'rebook';

export const flowOfSearch = ({ flow }: { readonly flow?: string }): TripFlow =>
  flow === REBOOK ? 'modificationFlow' : 'bookingFlow';

/** Which flow the booking steps are in: a new booking, a held fare that is completed, or a booked trip that is changed. */
export function flowOfBookingSteps(booking: Booking): TripFlow {
  if (isFareLockBookingOnly(booking)) return 'tripDetailsFlow';
  return isPNRGenerated(booking) ? 'modificationFlow' : 'bookingFlow';
}
