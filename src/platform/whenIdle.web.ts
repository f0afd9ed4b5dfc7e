const PAUSE = 1000;

/** Not every browser tells when it is idle. */
const afterAPause = (start: () => void) => {
  if ('requestIdleCallback' in globalThis) requestIdleCallback(start);
  else setTimeout(start, PAUSE);
};

/** Starts what can wait once the page has its pictures and nothing else is left to do. */
export function whenIdle(start: () => void) {
  if (document.readyState === 'complete') afterAPause(start);
  else addEventListener('load', () => afterAPause(start), { once: true });
}
