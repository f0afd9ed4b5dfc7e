/** Searches to these stations fail, so that each message of the results page can be seen; the README lists them. */
export const searchFailures: Readonly<Record<string, { readonly status: number; readonly statusText: string }>> = {
  KNU: { status: 500, statusText: 'Internal Server Error' },
  GWL: { status: 503, statusText: 'Service Unavailable' },
};
