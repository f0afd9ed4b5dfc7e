import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { findSegment } from '#/utils/booking/segments';

/** Those chosen for a journey who aren't checked in for all of its flights. */
export const missingPassengers = (booking: Booking, { journeyKey, segments }: CheckinSelection) => [
  ...new Set(
    segments.flatMap(({ segmentKey, passengers }) => {
      const { passengerSegment = {} } = findSegment(booking, journeyKey, segmentKey) ?? {};
      return passengers.filter((key) => !passengerSegment[key]?.liftStatus);
    }),
  ),
];
