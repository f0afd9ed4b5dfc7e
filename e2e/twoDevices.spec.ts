import type { Browser, Page } from '@playwright/test';
import { expect, setCookie, skipGreeting, test } from './page';
import { openPayment, openTrip, payByBank, pressPay, statementOf } from './paying';

test.use({ expectsFaults: true }); // the browser reports each request that is refused

/** Two people who have the same trips, each in a browser of their own. */
async function openDevices(page: Page, browser: Browser) {
  test.slow();
  const other = await (await browser.newContext()).newPage();
  const airline = crypto.randomUUID();
  for (const device of [page, other]) {
    await setCookie(device, 'airline', airline);
    await skipGreeting(device);
  }
  return other;
}

async function pay(page: Page) {
  const order = await payByBank(page);
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
  return order;
}

test('a held fare is paid once', async ({ page, browser }) => {
  const other = await openDevices(page, browser);
  for (const device of [page, other]) {
    await openPayment(device);
    await expect(device.getByText('Reference Id: VL')).toBeVisible();
  }
  await pay(other);

  await pressPay(page);
  await expect(page).toHaveURL(/\/trips\/details\?pnr=ONHOLD/);
  await expect(page.getByText('ONHOLD').first()).toBeVisible();
});

const priority = (page: Page) => page.getByRole('checkbox', { name: /DEL/ });

async function openPriority(page: Page) {
  await openTrip(page, 'RETURN');
  await page.getByRole('button', { name: /^Add-ons/ }).click();
  await page.getByRole('button', { name: /: Prevo/ }).click();
}

async function add(page: Page, choice: number) {
  await priority(page).nth(choice).click();
  await page.getByText('Review & Pay').click();
  await expect(page.getByText('Reference Id: VL')).toBeVisible();
}

test('what each adds to a trip stays, and nobody pays for what can’t be booked any more', async ({ page, browser }) => {
  const other = await openDevices(page, browser);
  await openPriority(page);
  await openPriority(other);
  await add(other, 0);
  await pay(other);

  await add(page, 1);
  await openPriority(other);
  await add(other, 2);
  await pay(other);
  await pressPay(page);
  await expect(page.getByText('Your trip has changed')).toBeVisible();
  await page.getByText('Open Booking').click();

  await page.getByRole('button', { name: /^Add-ons/ }).click();
  await page.getByRole('button', { name: /: Prevo/ }).click();
  await add(page, 1);
  const order = await pay(page);
  expect(await statementOf(page, order)).toEqual([
    [0, undefined],
    [1, 'RETURN'],
  ]);
  await openPriority(page);
  for (const place of [0, 1, 2]) await expect(priority(page).nth(place)).toBeChecked();
});
