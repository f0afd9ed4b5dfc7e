import type { Page } from '@playwright/test';
import { findChromium } from '../scripts/chromium.mjs';
import { expect, test } from './page';
import { dayIn, openResults } from './searches';

// With scroll bars that take room, as a mouse brings them.
test.use({
  viewport: { width: 1280, height: 800 },
  launchOptions: { executablePath: findChromium(), ignoreDefaultArgs: ['--hide-scrollbars'] },
});

const firstFlight = (page: Page) => page.getByTestId('journey').first();
const lastFlight = (page: Page) => page.getByTestId('journey').last();

test('the list of flights scrolls with the keys of the browser, and with the wheel at the edge of the window', async ({
  page,
}) => {
  await openResults(page);
  await expect(page.getByTestId('price-footer-amount')).toBeVisible();
  await expect(async () => {
    await page.keyboard.press('End'); // flights that are drawn meanwhile stand below the end that it led to
    await expect(lastFlight(page)).toBeInViewport({ ratio: 1, timeout: 1000 });
  }).toPass();

  await page.getByRole('button', { name: 'Price', exact: true }).click();
  await expect(firstFlight(page)).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('PageDown');
  await expect(firstFlight(page)).not.toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Home');
  await expect(firstFlight(page)).toBeInViewport({ ratio: 1 });

  await page.mouse.move(5, 400);
  await page.mouse.wheel(0, 10_000);
  await expect(lastFlight(page)).toBeInViewport({ ratio: 1 });
});

test('every day beside the searched one is in sight once the Tab key leads to it', async ({ page }) => {
  await openResults(page);
  await expect(page.getByTestId('price-footer-amount')).toBeVisible();
  await page.getByRole('button', { name: 'Previous Day' }).focus();
  const days = page.getByRole('group', { name: 'Other days' }).getByRole('button');
  for (const day of await days.all()) {
    await page.keyboard.press('Tab');
    await expect(day).toBeFocused();
    await expect(day).toBeInViewport({ ratio: 0.99 });
  }
});

test('a scroll bar moves nothing', async ({ page }) => {
  await page.goto('/trips');
  const title = page.getByRole('heading', { level: 2 }).first();
  const inHighWindow = await title.boundingBox();
  await page.setViewportSize({ width: 1280, height: 300 });
  await page.reload();
  expect(await title.boundingBox()).toEqual(inHighWindow);
  await page.keyboard.press('End');
  await expect(page.getByTestId('using-name-action-btn')).toBeInViewport({ ratio: 1 });
});

test('the chosen fares stay chosen when the return list loads anew', async ({ page }) => {
  await openResults(page, { tripType: 2, departure: dayIn(20), return: dayIn(27) });
  await page.getByTestId('fare-tarlamax').first().click();
  await expect(page).toHaveURL(/return-flight/);
  const total = page.getByTestId('price-footer-amount');
  const returnFare = page.getByTestId('fare-tarlaflex').first();
  await page.waitForLoadState('networkidle'); // each choice is booked, and the total follows it
  const cheapest = await total.innerText();
  await returnFare.click();
  await expect(total).not.toHaveText(cheapest, { useInnerText: true });
  const chosen = await total.innerText();
  await page.waitForFunction(() => /returnFare.*_TF"/.test(JSON.stringify(history.state)));
  await page.reload();
  await expect(total).toHaveText(chosen, { useInnerText: true });
  await expect(returnFare).toHaveAttribute('aria-pressed', 'true');
});
