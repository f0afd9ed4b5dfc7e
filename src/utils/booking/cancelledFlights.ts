import type { Journey, Leg, Segment } from '#/types/booking';

const CANCELLED = 2;

export const isLegCancelled = ({ legInfo }: Leg) => legInfo.status === CANCELLED;

/** On the day itself the airline's operations know it before the booking does. */
export const isLegCancelledByNow = (leg: Leg) =>
  isLegCancelled(leg) || leg.operationsInfo?.operationalstatus === 'Cancelled';

export const hasCancelledLeg = ({ legs }: Segment) => legs.some(isLegCancelled);

export const isFlying = ({ legs }: Segment) => !legs.every(isLegCancelled);

/** A journey with a leg that isn't flown any more. */
export const isCancelled = ({ segments }: Journey) => segments.some(hasCancelledLeg);
