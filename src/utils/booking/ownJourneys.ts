import type { Booking, Journey } from '#/types/booking';

export const OWN_CARRIER = 'ZV';
const WITH_OTHER_AIRLINES = 3;

/** Some channels sell journeys of other airlines along. */
export const isSoldWithOtherAirlines = ({ info }: Booking) => info.channelType === WITH_OTHER_AIRLINES;

export const isOwnJourney = ({ segments }: Journey) =>
  segments.some(({ identifier }) => identifier.carrierCode === OWN_CARRIER);

/** Those of other airlines are changed, added to and paid for elsewhere. */
export const withOwnJourneys = (booking: Booking): Booking =>
  isSoldWithOtherAirlines(booking) ? { ...booking, journeys: booking.journeys.filter(isOwnJourney) } : booking;
