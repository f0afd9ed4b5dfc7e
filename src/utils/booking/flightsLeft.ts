import type { Booking, Journey, Leg, Segment } from '#/types/booking';

const CANCELLED = 2;

const isCancelled = ({ legInfo }: Leg) => legInfo.status === CANCELLED;

/** On the day itself the airline's operations know it before the booking does. */
export const isCancelledByNow = (leg: Leg) => isCancelled(leg) || leg.operationsInfo?.operationalstatus === 'Cancelled';

/** How many flights are left of a journey, or of a whole booking. One that has lost a leg of its own is left in part. */
export function flightsLeft(segments: readonly Segment[], isGone = isCancelled): 'all' | 'some' | 'none' {
  const legs = segments.flatMap((segment) => segment.legs);
  if (legs.every(isGone)) return 'none';
  return legs.some(isGone) ? 'some' : 'all';
}

export const segmentsLeft = ({ segments }: Journey) => segments.filter((segment) => flightsLeft([segment]) !== 'none');

/** The journeys that still fly, be it in part. */
export const journeysLeft = ({ journeys }: Pick<Booking, 'journeys'>) =>
  journeys.filter(({ segments }) => flightsLeft(segments) !== 'none');

/**
 * The journeys that make up a trip: those that are left, or all once it is cancelled. What is charged for the whole
 * booking belongs to them.
 */
export function lastingJourneys(booking: Booking) {
  const left = journeysLeft(booking);
  return left.length > 0 ? left : booking.journeys;
}

/** The booking without its cancelled flights. */
export const withFlightsLeft = (booking: Booking): Booking => ({
  ...booking,
  journeys: booking.journeys.flatMap((journey) => {
    const segments = segmentsLeft(journey);
    const [first, last] = [segments[0]?.designator, segments.at(-1)?.designator];
    if (!first || !last) return [];
    return { ...journey, segments, designator: { ...last, origin: first.origin, departure: first.departure } };
  }),
});
