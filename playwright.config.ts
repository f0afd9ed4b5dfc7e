import { defineConfig } from '@playwright/test';

const port = Number(process.env.PORT ?? 4173);
const executablePath = process.env.CHROMIUM_PATH;

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  reporter: 'list',
  // Some tests walk the whole road of a booking, and the machine may be busy.
  timeout: 60_000,
  expect: { timeout: 10_000 },
  retries: process.env.CI ? 1 : 0,
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    launchOptions: { executablePath },
    trace: 'on-first-retry',
  },
  webServer: {
    command: 'npx vite preview',
    port,
    env: { PORT: String(port) },
    reuseExistingServer: false,
  },
});
