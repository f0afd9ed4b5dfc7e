/*
 * Gives tests a real store whose fetch calls are answered by createBackend with a fixed clock.
 * startStore replaces fetch, signs on, and then returns the handles for reading state,
 * dispatching, looking up sent bodies and waiting for a state. With meet a test can put its own
 * answer in the backend's place from then on. startResults adds the searchSaga to the same store.
 */
import { authenticateToken } from '#/containers/App/model/actions';
import type { AppState } from '#/containers/App/model/appState';
import { configureStore } from '#/containers/App/store';
import { createBackend } from '../../../../backend';
import type { FlightSearch } from '../model/types';
import { searchSaga } from '../saga';

/** Every search here is made on the fifth of March. */
const NOW = new Date('2024-03-05T06:00:00Z');

export const oneWay: FlightSearch = {
  origin: { stationCode: 'DEL' },
  destination: { stationCode: 'BOM' },
  tripType: '1',
  onWardDateString: '2024-03-20',
  pax: { adult: 1, child: 0, infant: 0, srCitizen: 0 },
  currency: 'INR',
};
export const roundTrip: FlightSearch = { ...oneWay, tripType: '2', returnDateString: '2024-03-22' };

/** What a request meets in place of the backend. */
type Trouble = (path: string) => Response | Promise<undefined> | undefined;

/** The app's store, signed on to a stand-in backend. */
export async function startStore() {
  const backend = createBackend({ now: () => NOW });
  let trouble: Trouble = () => undefined;
  const requests: { readonly path: string; readonly body: unknown }[] = [];
  // The request is recorded before it is answered, so failed ones can be found by sentTo as well.
  // The current trouble is asked first: a Response stands in for the backend's, undefined lets the
  // request through, and a rejected promise makes the fetch fail.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const request = new Request(String(address), init);
    const path = new URL(request.url).pathname;
    requests.push({ path, body: init?.body && JSON.parse(String(init.body)) });
    return (await trouble(path)) ?? backend.fetch(request);
  });

  const store = configureStore();
  // Sign-on is finished before the handles are returned, so a trouble set with meet can't disturb
  // it.
  await new Promise<void>((resolve) => store.dispatch(authenticateToken({ resolve: () => resolve() })));

  return {
    store,
    state: store.getState,
    dispatch: store.dispatch,
    meet: (next: Trouble) => {
      trouble = next;
    },
    /** The bodies sent to an address. */
    sentTo: (end: string) => requests.filter(({ path }) => path.endsWith(end)).map(({ body }) => body),
    until: (isSo: (state: AppState) => unknown) =>
      new Promise<void>((resolve) => {
        // Runs once by hand after subscribing, because the state may already be as wanted and no
        // further action might come. Resolving a promise again has no effect.
        const check = () => {
          if (isSo(store.getState())) resolve();
        };
        store.subscribe(check);
        check();
      }),
  };
}

/** The same with the results page's workers. */
export async function startResults() {
  const results = await startStore();
  results.store.runSaga(searchSaga);
  return results;
}
