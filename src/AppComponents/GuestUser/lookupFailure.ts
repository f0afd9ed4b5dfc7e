import { ErrorItem, errorFrom, isRefusal } from '#/utils/errorItem';
import { guestUserTexts } from './texts';

const { cancelledBooking: isCancelled, errorMessage } = guestUserTexts.guestLogin;

export const cancelledBooking = (id: string) => new ErrorItem({ id, description: isCancelled, action: 'DISMISS' });

/** Blames what was typed only when the backend has looked for the booking. */
export const lookupFailure = (id: string, failure: unknown) =>
  errorFrom(failure, { ...(isRefusal(failure) && { description: errorMessage }), id });
