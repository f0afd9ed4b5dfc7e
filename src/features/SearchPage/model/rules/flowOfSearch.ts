/*
 * Anything but REBOOK, even a missing flow, counts as booking.
 */
import type { TripFlow } from '#/types/flow';
import { REBOOK } from '#/utils/booking/flow';

export const flowOfSearch = ({ flow }: { readonly flow?: string }): TripFlow =>
  flow === REBOOK ? 'modificationFlow' : 'bookingFlow';
