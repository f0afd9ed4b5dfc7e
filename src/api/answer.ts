/** What the backend sends for one of the requests in this folder: `Answer<typeof retrieveBooking>`. */
export type Answer<Request extends (...args: never) => Promise<unknown>> = Awaited<ReturnType<Request>>;
