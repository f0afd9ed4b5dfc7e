import { clientApi } from '#/utils/clientApi';
import { withoutNulls } from './records/reading';

/** What the backend sends for one of the requests in this folder: `Answer<typeof retrieveBooking>`. */
export type Answer<Request extends (...args: never) => Promise<unknown>> = Awaited<ReturnType<Request>>;

type Call = Parameters<typeof clientApi.makeCallText>;

/** For a change whose answer nobody reads: it may say nothing. */
export async function change(
  ...[method, address, body = {}, ...others]: Call
): Promise<Readonly<Record<string, never>>> {
  await clientApi.makeCallText(method, address, body, ...others);
  return {};
}

/** Null where the answer says nothing. */
export const askIfAny = async <T>(...call: Call): Promise<T | null> =>
  JSON.parse((await clientApi.makeCallText(...call)) || 'null');

/** An answer whose list may be missing. */
export type ListAnswer<T> = { readonly data?: readonly T[] | null } | null;

export const withList = <T>(answer: ListAnswer<T>): { readonly data: readonly T[] } => ({
  data: withoutNulls(answer?.data ?? []),
});
