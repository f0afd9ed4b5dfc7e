import type { Booking } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { findSegment, marketOf } from '#/utils/booking/segments';

const isCheckedIn = (booking: Booking, journeyKey: string, segmentKey: string, passengerKey: string) =>
  Boolean(findSegment(booking, journeyKey, segmentKey)?.passengerSegment[passengerKey]?.liftStatus);

/** Those chosen for a journey who aren't checked in for all of its flights. */
export const missingPassengers = (booking: Booking, { journeyKey, segments }: CheckinSelection) => [
  ...new Set(
    segments.flatMap(({ segmentKey, passengers }) =>
      passengers.filter((key) => !isCheckedIn(booking, journeyKey, segmentKey, key)),
    ),
  ),
];

/** The flights for which somebody isn't checked in who was chosen: "COK - BOM, BOM - JAI". */
export const missingFlights = (booking: Booking, selections: readonly CheckinSelection[]) =>
  selections
    .flatMap(({ journeyKey, segments }) =>
      segments
        .filter(({ segmentKey, passengers }) =>
          passengers.some((key) => !isCheckedIn(booking, journeyKey, segmentKey, key)),
        )
        .flatMap(({ segmentKey }) => findSegment(booking, journeyKey, segmentKey) ?? []),
    )
    .map((segment) => marketOf(segment, ' - '))
    .join(', ');

/** Which of the chosen passengers have a boarding pass, and for which flights. */
export function passesHeld(booking: Booking, { journeyKey, segments }: CheckinSelection) {
  const held = segments.flatMap(({ segmentKey, passengers }) =>
    passengers
      .filter((key) => isCheckedIn(booking, journeyKey, segmentKey, key))
      .map((passengerKey) => ({ segmentKey, passengerKey })),
  );
  return {
    segmentKeys: [...new Set(held.map(({ segmentKey }) => segmentKey))],
    passengerKeys: [...new Set(held.map(({ passengerKey }) => passengerKey))],
  };
}
