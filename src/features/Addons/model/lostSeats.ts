import type { Committed } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { findSegment } from '#/utils/booking/segments';

/**
 * A paid seat can be changed, but not given back. These were, in an attempt to change them that ended halfway: a commit
 * would take them for good.
 */
export const lostSeats = (booking: Booking, { seats }: Committed) =>
  seats.filter(
    ({ journeyKey, segmentKey, passengerKey, unitKey }) =>
      unitKey !== null &&
      findSegment(booking, journeyKey, segmentKey)?.passengerSegment[passengerKey]?.seats.length === 0,
  );
