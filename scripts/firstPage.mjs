import { build, preview } from 'vite';
import { root } from './run.mjs';

/** A slow line, as bytes a second and milliseconds. */
const SLOW_LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 94_000 };

/** Works in the page, before it loads. */
function observe() {
  globalThis.layoutShift = 0;
  new PerformanceObserver((list) => {
    globalThis.largestPaint = list.getEntries().at(-1).startTime;
  }).observe({ type: 'largest-contentful-paint', buffered: true });
  new PerformanceObserver((list) => {
    for (const { value } of list.getEntries()) globalThis.layoutShift += value;
  }).observe({ type: 'layout-shift', buffered: true });
}

/** Works in the page. What came before the largest paint is what people waited for. */
function report() {
  const { largestPaint, layoutShift } = globalThis;
  const awaited = performance.getEntriesByType('resource').filter(({ responseEnd }) => responseEnd <= largestPaint);
  return { largestPaint, layoutShift, requests: awaited.length };
}

/** A page as on a slow phone and line. */
export async function openSlowPage(browser, ...scripts) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  for (const script of scripts) await page.addInitScript(script);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await session.send('Network.emulateNetworkConditions', SLOW_LINE);
  return page;
}

/**
 * Loads addresses one after the other, each until all of it is there, and measures the last. Nothing looks for its parts
 * meanwhile: that takes time, too.
 */
export async function measureLoading(browser, addresses, ...scripts) {
  const page = await openSlowPage(browser, observe, ...scripts);
  for (const address of addresses) {
    await page.goto(address);
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(1000);
  }
  const measured = await page.evaluate(report);
  await page.close();
  return measured;
}

/** Serves a page that holds nothing but React: what it takes no page can save. */
export async function serveEmptyPage(port) {
  const settings = {
    configFile: false,
    root: `${root}scripts/emptyPage`,
    build: { outDir: `${root}dist/empty`, emptyOutDir: true },
    logLevel: 'warn',
  };
  await build(settings);
  return preview({ ...settings, preview: { port } });
}
