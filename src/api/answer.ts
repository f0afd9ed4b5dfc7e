/** What the backend sends for one of the requests in this folder: `Answer<typeof retrieveBooking>`. */
export type Answer<Request extends (...args: never) => Promise<unknown>> = Awaited<ReturnType<Request>>;

/** An answer whose list may be missing. */
export type ListAnswer<T> = { readonly data?: readonly T[] | null } | null;

export const withList = <T>(answer: ListAnswer<T>): { readonly data: readonly T[] } => ({ data: answer?.data ?? [] });
