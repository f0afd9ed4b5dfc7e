/** Loads the home page afresh; the page left behind gets no place in the history. */
export const restartApp = () => window.location.replace('/');

export const reloadPage: (() => void) | undefined = () => window.location.reload();

/** Without a connection nothing would be left of the page. */
export async function reloadIfReachable() {
  const isReachable = await fetch('/', { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );
  if (isReachable) window.location.reload();
}
