import type { Booking } from '#/types/booking';

/** Tells one sale from another: a commit, and other flights, begin a new one. */
export const saleKey = ({ info, journeys }: Booking) =>
  [info.createdDate, info.modifiedDate, ...journeys.map(({ journeyKey }) => journeyKey)].join();
