import type { Booking } from '#/types/booking';

const OTHER_CARRIERS = 3;
const CARRIER = 'ZV';

/** Some channels sell journeys of other carriers along; they are paid for elsewhere. */
export function withOwnJourneys(booking: Booking): Booking {
  if (booking.info.channelType !== OTHER_CARRIERS) return booking;
  const isOwn = ({ segments }: Booking['journeys'][number]) =>
    segments.some(({ identifier }) => identifier.carrierCode === CARRIER);
  return { ...booking, journeys: booking.journeys.filter(isOwn) };
}
