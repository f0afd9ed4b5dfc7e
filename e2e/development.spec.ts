import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { utimes } from 'node:fs/promises';
import { expect, skipGreeting, test } from './page';

// It loads the packages anew once it has found all of them.
test.use({ expectsFaults: true });

test('the app opens in development, and begins anew with its backend', async ({ page, baseURL }) => {
  test.slow();
  const port = String(Number(new URL(baseURL ?? '').port) + 1);
  const server = spawn('npm', ['start'], { env: { ...process.env, PORT: port }, stdio: 'ignore' });
  const ended = once(server, 'exit');
  const address = `http://localhost:${port}/`;
  try {
    await expect.poll(() => page.request.get(address).catch(() => undefined), { timeout: 60_000 }).toBeTruthy();
    await skipGreeting(page);
    const token = page.waitForResponse('**/api/v1/token');
    await page.goto(address);
    expect((await token).ok()).toBe(true);
    await expect(page.getByRole('form', { name: 'Flight search' })).toBeVisible({ timeout: 60_000 });

    const loaded = page.waitForEvent('load');
    await utimes('backend/index.ts', new Date(), new Date());
    await loaded;
    await expect(page.getByRole('form', { name: 'Flight search' })).toBeVisible();
  } finally {
    server.kill();
    await ended;
  }
  await expect.poll(() => page.request.get(address).catch(() => 'ended')).toBe('ended');
});
