import type { Booking, Journey, Segment } from '#/types/booking';
import { getDepartureInstant } from '#/utils/booking/flight';

const CANCELLED = 2;
const OWN_CARRIER = 'ZV';
const MIXED_CHANNEL = 3;

const isOwn = ({ segments }: Journey) => segments.some(({ identifier }) => identifier.carrierCode === OWN_CARRIER);

/** Some channels sell journeys of other carriers too, which are not ours to change. */
const ownSegments = ({ journeys, info }: Booking) =>
  (info.channelType === MIXED_CHANNEL ? journeys.filter(isOwn) : journeys).flatMap(({ segments }) => segments);

export const hasCancelledLeg = ({ legs }: Segment) => legs.some(({ legInfo }) => legInfo.status === CANCELLED);

/** The way back decides, be it cancelled or not. */
export function isUpcomingTrip(booking: Booking, now = new Date()) {
  const journey = booking.journeys[1] ?? booking.journeys[0];
  return journey !== undefined && getDepartureInstant(booking, journey) >= now;
}

export function isWhollyCancelled(booking: Booking) {
  const legs = ownSegments(booking).flatMap((segment) => segment.legs);
  return legs.length > 0 && legs.every(({ legInfo }) => legInfo.status === CANCELLED);
}

/** A cancelled flight closes check-in for those after it. */
export function isCheckinOpen(booking: Booking) {
  const segments = ownSegments(booking);
  const firstCancelled = segments.findIndex(hasCancelledLeg);
  return segments.slice(0, firstCancelled < 0 ? undefined : firstCancelled).some(({ isCheckinable }) => isCheckinable);
}
