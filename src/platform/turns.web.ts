/** No tab waits longer for another one, whose requests may hang: then both go on. */
const PATIENCE = 10_000;

/** Somebody has waited in vain. Until the other tab is done, nobody here waits again. */
let isGivenUp = false;

function patience() {
  const waiting = new AbortController();
  setTimeout(() => waiting.abort(), PATIENCE);
  return waiting.signal;
}

/** Gives what lets the next tab go on. The browser itself does so for a tab that is closed. */
const acquire = () =>
  new Promise<() => void>((resolve) => {
    const hold = (lock: Lock | null) => {
      isGivenUp = lock === null;
      if (lock) return new Promise<void>(resolve);
      resolve(() => {});
    };
    // Only a safe connection has locks.
    if (!('locks' in navigator)) return hold(null);
    const terms = isGivenUp ? { ifAvailable: true } : { signal: patience() };
    navigator.locks.request('tripChange', terms, hold).catch(() => hold(null));
  });

let users = 0;
let turn: ReturnType<typeof acquire> | undefined;

/** Waits until no other tab is changing a trip, and gives what ends the turn. The workers of one tab share theirs. */
export async function takeTurn() {
  users++;
  turn ??= acquire();
  const end = await turn;
  return () => {
    users--;
    if (users > 0) return;
    turn = undefined;
    end();
  };
}
