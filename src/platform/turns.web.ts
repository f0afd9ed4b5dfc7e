/** No tab waits longer for another one, whose requests may hang: then both go on. */
const PATIENCE = 10_000;

/** Gives what lets the next tab go on. The browser itself does so for a tab that is closed. */
const acquire = () =>
  new Promise<() => void>((resolve) => {
    const goOn = () => resolve(() => {});
    // Only a safe connection has locks.
    if (!('locks' in navigator)) return goOn();
    const waiting = new AbortController();
    setTimeout(() => waiting.abort(), PATIENCE);
    const hold = () => new Promise<void>(resolve);
    navigator.locks.request('tripChange', { signal: waiting.signal }, hold).catch(goOn);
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
