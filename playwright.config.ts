import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';
import { ahead, moveClock } from './scripts/testDay.cjs';

moveClock(ahead);

const port = Number(process.env.PORT ?? 4173);

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  reporter: 'list',
  // Some tests walk the whole road of a booking, and the machine may be busy.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  retries: process.env.CI ? 1 : 0,
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    launchOptions: { executablePath: findChromium() },
    trace: 'on-first-retry',
  },
  webServer: {
    command: 'node scripts/preview.mjs',
    port,
    env: { PORT: String(port) },
    reuseExistingServer: false,
  },
});
