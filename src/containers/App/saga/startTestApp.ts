import { createBackend } from '../../../../backend';
import type { AppAction } from '../model/appAction';
import type { AppSlice } from '../model/types';
import { configureStore } from '../store';

/** What the next requests meet in place of the backend: a refusal, or no network at all. */
type Trouble = (path: string) => Response | Error | undefined;

export const refusal = (status: number, statusText: string) =>
  new Response(JSON.stringify({ status, statusText }), { status });

/** The app's store and workers on a stand-in backend of their own. */
export function startTestApp(backend = createBackend()) {
  const requests: string[] = [];
  let trouble: Trouble = () => undefined;

  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const request = new Request(String(address), init);
    const { pathname } = new URL(request.url);
    requests.push(`${request.method} ${pathname}`);
    const met = trouble(pathname);
    if (met instanceof Error) throw met;
    return met ?? backend.fetch(request);
  });

  const store = configureStore();
  const state = () => store.getState().app;

  return {
    backend,
    requests,
    state,
    dispatch: (action: AppAction) => store.dispatch(action),
    meet: (next: Trouble) => {
      trouble = next;
    },
    /** Resolves once the state is as described. */
    until: (isSo: (app: AppSlice) => boolean) =>
      new Promise<void>((resolve) => {
        const check = () => {
          if (!isSo(state())) return;
          unsubscribe();
          resolve();
        };
        const unsubscribe = store.subscribe(check);
        check();
      }),
  };
}
