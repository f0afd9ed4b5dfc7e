import { createBackend } from '../../../../backend';
import type { AppAction } from '../model/appAction';
import type { AppSlice } from '../model/types';
import { configureStore } from '../store';

/** What a request meets in place of the backend. */
type Trouble = (path: string) => Response | undefined;

export const refusal = (status: number, statusText: string) =>
  new Response(JSON.stringify({ status, statusText }), { status });

export const noNetwork = (): never => {
  throw new TypeError('Network request failed');
};

/** The app's store and workers, on a stand-in backend. */
export function startTestApp(backend = createBackend()) {
  let trouble: Trouble = () => undefined;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const request = new Request(String(address), init);
    return trouble(new URL(request.url).pathname) ?? backend.fetch(request);
  });

  const store = configureStore();
  const state = () => store.getState().app;

  return {
    backend,
    state,
    dispatch: (action: AppAction) => store.dispatch(action),
    meet: (next: Trouble) => {
      trouble = next;
    },
    /** Waits for the state to be as described. */
    until: (isSo: (app: AppSlice) => boolean) =>
      new Promise<void>((resolve) => {
        const check = () => isSo(state()) && resolve();
        store.subscribe(check);
        check();
      }),
  };
}
