import { errorFrom, isRefusal, notice } from '#/utils/errorItem';

export const cancelledBooking = (id: string) => notice(id, 'This booking has been cancelled.', { status: 404 });

const NOT_FOUND = 'Unable to fetch your booking. Please check the inputs you have provided and try again.';

/** Blames what was typed only when the backend has looked for the booking. */
export const lookupFailure = (id: string, failure: unknown) =>
  errorFrom(failure, { ...(isRefusal(failure) && { description: NOT_FOUND }), id });
