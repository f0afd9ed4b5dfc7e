import { takeTurn } from '../turns.web';

type Hold = (lock: object | null) => unknown;

/** The browser's locks, of which another tab may hold the one that is asked for. */
const locks = (isHeld: boolean) => ({
  request: async (
    _name: string,
    { ifAvailable, signal }: { ifAvailable?: boolean; signal?: AbortSignal },
    hold: Hold,
  ) => {
    if (!isHeld) return hold({});
    if (ifAvailable) return hold(null);
    return new Promise((_, reject) => signal?.addEventListener('abort', reject));
  },
});

/** How long a turn is waited for. */
async function waitFor(isHeld: boolean) {
  Object.assign(globalThis, { navigator: { locks: locks(isHeld) } });
  const begin = Date.now();
  const waiting = takeTurn().then((endTurn) => {
    endTurn();
    return Date.now() - begin;
  });
  await jest.advanceTimersByTimeAsync(20_000);
  return waiting;
}

it('waits for another tab whose change hangs once, and again only after it has let go', async () => {
  jest.useFakeTimers();
  expect(await waitFor(true)).toBe(10_000);
  expect(await waitFor(true)).toBe(0);
  expect(await waitFor(false)).toBe(0);
  expect(await waitFor(true)).toBe(10_000);
});
