import type { Saga } from 'redux-saga';
import { authenticateToken } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { configureStore } from '#/features/App/store';
import { createBackend } from '../../backend';

/**
 * What a request meets in place of the backend; without an answer it reaches the backend after all. `carryOut` takes it
 * there before its answer gets lost.
 */
type Trouble = (
  path: string,
  carryOut: () => Promise<Response>,
) => Response | Promise<Response | undefined> | undefined;

export const answer = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });

export const refusal = (status: number, statusText = '') => answer({ status, statusText }, status);

export const noNetwork = (): never => {
  throw new TypeError('Network request failed');
};

export const noAnswer = () => new Promise<never>(() => undefined);

const whenGivenUp = (signal?: AbortSignal | null) =>
  new Promise<never>((_, reject) => signal?.addEventListener('abort', () => reject(signal.reason)));

/** Leads the app's requests to a stand-in backend. */
export function connectBackend(backend = createBackend()) {
  let trouble: Trouble = () => undefined;
  const requests: { readonly path: string; readonly body: unknown }[] = [];

  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const { signal, ...rest } = init ?? {};
    const request = new Request(String(address), rest);
    const path = new URL(request.url).pathname;
    requests.push({ path, body: init?.body && JSON.parse(String(init.body)) });
    const carryOut = () => backend.fetch(request);
    const answered = async () => (await trouble(path, carryOut)) ?? carryOut();
    return Promise.race([answered(), whenGivenUp(signal)]);
  });

  return {
    backend,
    meet: (next: Trouble) => {
      trouble = next;
    },
    /** The bodies sent to the addresses with this end, in their order. */
    sentTo: (end: string) => requests.filter(({ path }) => path.endsWith(end)).map(({ body }) => body),
  };
}

interface Start {
  readonly backend?: ReturnType<typeof createBackend>;
  /** The workers of the feature that is tested; those of the app always run. */
  readonly saga?: Saga;
  /** Whether the visitor has a session. */
  readonly signedOn?: boolean;
}

/** The app's store and workers, on a stand-in backend. */
export async function startTestApp({ backend, saga, signedOn = saga !== undefined }: Start = {}) {
  const connection = connectBackend(backend);
  const store = configureStore();
  if (signedOn) await new Promise<void>((resolve) => store.dispatch(authenticateToken({ resolve: () => resolve() })));
  if (saga) store.runSaga(saga);

  return {
    ...connection,
    store,
    state: store.getState,
    dispatch: store.dispatch,
    /** Waits until the state holds what is looked for, and gives it back. */
    until: <T>(find: (state: AppState) => T) =>
      new Promise<NonNullable<T>>((resolve) => {
        const look = () => {
          const found = find(store.getState());
          if (found) resolve(found);
        };
        store.subscribe(look);
        look();
      }),
  };
}

export type TestApp = Awaited<ReturnType<typeof startTestApp>>;
