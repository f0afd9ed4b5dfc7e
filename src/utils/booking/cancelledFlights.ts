import type { Booking, Journey, Leg, Segment } from '#/types/booking';

const CANCELLED = 2;

export const isLegCancelled = ({ legInfo }: Leg) => legInfo.status === CANCELLED;

/** On the day itself the airline's operations know it before the booking does. */
export const isLegCancelledByNow = (leg: Leg) =>
  isLegCancelled(leg) || leg.operationsInfo?.operationalstatus === 'Cancelled';

export const hasCancelledLeg = ({ legs }: Segment) => legs.some(isLegCancelled);

export const isFlying = ({ legs }: Segment) => !legs.every(isLegCancelled);

export const isLeft = ({ segments }: Journey) => segments.some(isFlying);

/** What is charged for a whole booking belongs to the journeys that are left of it, or to all once it is cancelled. */
export function chargedJourneys({ journeys }: Booking) {
  const left = journeys.filter(isLeft);
  return left.length > 0 ? left : journeys;
}

/** A journey with a leg that isn't flown any more. */
export const isCancelled = ({ segments }: Journey) => segments.some(hasCancelledLeg);

/** The booking without its cancelled flights. */
export const withFlownFlights = (booking: Booking): Booking => ({
  ...booking,
  journeys: booking.journeys.flatMap((journey) => {
    const segments = journey.segments.filter(isFlying);
    const [first, last] = [segments[0]?.designator, segments.at(-1)?.designator];
    if (!first || !last) return [];
    return { ...journey, segments, designator: { ...last, origin: first.origin, departure: first.departure } };
  }),
});
