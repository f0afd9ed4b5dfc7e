const PATIENCE = 10_000;

/** Without a connection nothing would be left of the page: then it stays, and the answer is false. */
async function ifReachable(load: () => void) {
  const isReachable = await fetch('/', {
    method: 'HEAD',
    cache: 'no-store',
    signal: AbortSignal.timeout(PATIENCE),
  }).then(
    ({ ok }) => ok,
    () => false,
  );
  if (isReachable) load();
  return isReachable;
}

/** Loads the home page afresh; the page left behind gets no place in the history. */
export const restartApp = () => ifReachable(() => window.location.replace('/'));

export const reloadPage: (() => Promise<boolean>) | undefined = () => ifReachable(() => window.location.reload());
