import { call, delay } from 'typed-redux-saga';
import { openShown, readOpenBooking, retrieveBooking } from '#/api/openBooking';
import { answer, refusal, startTestApp } from '#/testing/startTestApp';
import { changeInTurn } from '../openForChange';

afterEach(() => jest.useRealTimers());

async function openTrip() {
  const app = await startTestApp({ signedOn: true });
  return { ...app, trip: await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' }) };
}

it.each([
  ['null', () => answer({ data: null })],
  ['nothing', () => new Response('')],
  ['a refusal', () => refusal(400, 'No booking in state')],
])('opens a trip anew when the session, which has none open, answers with %s', async (_, none) => {
  const { meet, trip } = await openTrip();
  meet((path) => (path.endsWith('/getCurrent') ? none() : undefined));
  await expect(openShown(trip)).resolves.toMatchObject({ recordLocator: 'ONEWAY' });
  await expect(openShown({ ...trip, recordLocator: null })).rejects.toMatchObject({
    title: 'Your booking is not open any more',
  });
});

it.each([401, 500])('opens nothing after status %d, which may come with any booking', async (status) => {
  const { meet, trip } = await openTrip();
  meet((path) => (path.endsWith('/getCurrent') ? refusal(status) : undefined));
  await expect(openShown(trip)).rejects.toMatchObject({ status });
});

it('opens no other trip while one is being changed, though its traveller has left', async () => {
  const { store, trip } = await openTrip();
  let other: Promise<unknown> = Promise.resolve();
  const change = store.runSaga(() =>
    changeInTurn(trip, function* () {
      other = retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' });
      yield* delay(200);
      return yield* call(readOpenBooking);
    }),
  );
  await expect(change.toPromise()).resolves.toMatchObject({ recordLocator: 'ONEWAY' });
  await expect(other).resolves.toMatchObject({ recordLocator: 'RETURN' });
});

it('waits for a change that hangs once, not at every press', async () => {
  jest.useFakeTimers();
  const { store, trip } = await openTrip();
  const change = store.runSaga(() => changeInTurn(trip, () => delay(60_000)));
  const waits: number[] = [];
  for (const pnr of ['RETURN', 'FAMILY']) {
    await jest.advanceTimersByTimeAsync(1000);
    const start = Date.now();
    const opened = retrieveBooking({ pnr, lastName: 'Sharma' }).then(() => waits.push(Date.now() - start));
    await jest.advanceTimersByTimeAsync(15_000);
    await opened;
  }
  expect(waits).toEqual([10_000, 0]);
  change.cancel();
});
