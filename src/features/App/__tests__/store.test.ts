/*
 * Checks that a worker that throws is logged once and leaves the others running: `JSON.parse('{')`
 * fails between two readable requests, and both of those are still served.
 */
import { takeEvery } from 'typed-redux-saga';
import { configureStore } from '../store';

it('goes on serving requests when one worker fails', () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  const served: string[] = [];
  const store = configureStore();
  store.runSaga(function* saga() {
    yield* takeEvery('unreadable', () => JSON.parse('{'));
    yield* takeEvery('readable', function* serve() {
      served.push(yield 'read');
    });
  });
  for (const type of ['readable', 'unreadable', 'readable']) store.dispatch({ type });

  expect(served).toEqual(['read', 'read']);
  expect(complaint).toHaveBeenCalledTimes(1);
});
