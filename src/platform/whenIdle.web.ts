/** Once nothing has been loaded for this long, the page is complete. */
const QUIET = 1000;

/** Not every browser tells when it is idle. */
const afterDrawing = (start: () => void) =>
  'requestIdleCallback' in globalThis ? requestIdleCallback(start) : start();

/** Starts what can wait once the page has all that it was loading, and nothing else is left to do. */
export function whenIdle(start: () => void, quiet = QUIET) {
  let timer: ReturnType<typeof setTimeout>;
  const arrivals = new PerformanceObserver(wait);

  function wait() {
    clearTimeout(timer);
    timer = setTimeout(() => {
      arrivals.disconnect();
      afterDrawing(start);
    }, quiet);
  }

  arrivals.observe({ type: 'resource' });
  wait();
}
