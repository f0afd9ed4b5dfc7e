import type { ErrorRecord } from '#/types/errorRecord';

/** What the app tells its user about a failure, or a short notice. */
export class ErrorItem {
  /** Names the place that raised it; the error list removes items by it. */
  readonly id?: string;
  /** The error list keeps the newest item of each status. */
  readonly status?: number | string;
  readonly title?: string;
  readonly description?: string;
  /** The label of the card's button; without one there is no button. */
  readonly action?: string;
  readonly callback?: () => void;
  /** Milliseconds that the card stays. */
  readonly duration?: number;

  constructor(fields: ErrorItem) {
    Object.assign(this, fields);
  }
}

export const REFUSED = 400;

/** What the app tells by itself: `errorFrom` tells of a request that has failed. */
export const notice = (id: string, description: string | undefined, more: ErrorItem = {}) =>
  new ErrorItem({ id, status: REFUSED, description, action: 'DISMISS', ...more });

/** The backend's error record, or an empty one where no answer came or none that could be read. */
export function errorRecord(failure: unknown): Partial<ErrorRecord> {
  return typeof failure === 'object' && failure !== null && !isUnanswered(failure) ? failure : {};
}

/** The backend's words for a refusal, which may come with any status. */
const VISITOR_REFUSALS = [
  'not authenticated',
  'AgentAuthentication',
  'nsk-server:Credentials:Failed',
  'No agent found',
  'AgentNotFound',
  'Not authorized',
];
const REFUSALS = [
  ...VISITOR_REFUSALS,
  'AuthorizationFlightCancelChangeNotAllowed',
  'LiftStatusNotDefault',
  'BookingWasModified',
];

/** Only a refusal says that nothing was done: without an answer, or with a backend in trouble, it may have been. */
export function isRefusal(failure: unknown) {
  const { status = 500, statusText } = errorRecord(failure);
  return status < 500 || REFUSALS.some((text) => statusText?.includes(text));
}

/** Refusals of the visitor, whatever they ask for: who isn't signed on, takes too long or asks too often. */
const OF_THE_VISITOR: readonly (number | undefined)[] = [401, 403, 408, 429, 440];

/** Whether the thing itself was refused, so that there is no use in asking for it again. */
export function isTurnedDown(failure: unknown) {
  const { status, statusText } = errorRecord(failure);
  const isVisitor = OF_THE_VISITOR.includes(status) || VISITOR_REFUSALS.some((text) => statusText?.includes(text));
  return isRefusal(failure) && !isVisitor;
}

/** What a server says where nobody has written a reason. */
const SERVER_FAILURE =
  /^(internal server error|bad gateway|service unavailable|gateway time-?out|the answer can not be read)?$/i;

/** For services whose refusals have words of their own, and any status. */
export const isExplained = (failure: unknown) =>
  isRefusal(failure) || !SERVER_FAILURE.test(errorRecord(failure).statusText ?? '');

/** No answer came in time, or none that could be read. */
export const isUnanswered = (failure: unknown) => failure instanceof Error;

/** The session has an old state of the trip open: somebody else has changed it since. */
export const isOutdated = (failure: unknown) =>
  errorRecord(failure).statusText?.includes('BookingWasModified') ?? false;

export const tripChanged = notice(
  'trip_changed',
  'Your trip was changed meanwhile, perhaps on another device. Nothing was done: please look at it before you go on.',
  { status: 'trip_changed', title: 'Your trip has changed', duration: 10_000 },
);

/** For a change that the backend has made to whatever was open. */
export const otherTripChanged = notice(
  'other_trip_changed',
  'Another trip was opened meanwhile, perhaps in another tab, and may have been changed in its place. Please look at both of them.',
  { status: 'other_trip_changed', title: 'Your trip has not changed', duration: 20_000 },
);

/** What to tell of a request that the backend did not answer, or could not. */
export const NO_ANSWER = { title: 'Network Error', description: 'Please check your Internet connectivity' };

/**
 * An item that shows why the backend refused; a backend in trouble has words for its makers only. The given fields win,
 * but whatever went unanswered reads the same. A failure that is an item already says all by itself.
 */
export function errorFrom(failure: unknown, fields: ErrorItem = {}) {
  if (failure instanceof ErrorItem) return failure;
  if (isOutdated(failure)) return tripChanged;
  const { status, statusText } = errorRecord(failure);
  return new ErrorItem({
    status,
    description: (isRefusal(failure) && statusText) || 'Something went wrong. Please try again.',
    action: 'DISMISS',
    ...fields,
    ...(isUnanswered(failure) && NO_ANSWER),
  });
}

/** Tells of a failure of a service that gives its reasons: in its words, or that no answer came. */
export function reasonFrom(failure: unknown, fields: ErrorItem = {}) {
  if (!isExplained(failure)) return errorFrom(failure, { ...fields, ...NO_ANSWER });
  const { statusText } = errorRecord(failure);
  return errorFrom(failure, { ...(statusText && { description: statusText }), ...fields });
}
