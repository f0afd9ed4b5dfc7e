import type { Page } from '@playwright/test';
import { findChromium } from '../scripts/chromium.mjs';
import { buySeats, choose } from './checkin';
import { expect, skipGreeting, test } from './page';
import { openPayment, openTrip, payByBank, statementOf } from './paying';

// Like people's own browsers, these keep the pages that are left.
test.use({
  launchOptions: {
    executablePath: findChromium(),
    ignoreDefaultArgs: ['--disable-back-forward-cache'],
  },
});

test.beforeEach(({ page }) => {
  test.slow(); // to the bank and back
  return skipGreeting(page);
});

/**
 * From a page that nobody has touched the browser's own button skips the one before, which has led on by itself.
 * Playwright's `goBack` doesn't, and waits for ever where the browser shows a kept page.
 */
const stepBack = (page: Page, steps = 2) => page.evaluate((count) => void setTimeout(() => history.go(-count)), steps);

/** Whatever books, pays or checks in. */
function watchBookings(page: Page) {
  const sent: string[] = [];
  page.on('request', (request) => {
    const url = request.url();
    if (/(commit\/update|makePayment|checkinForBooking)$/.test(url)) sent.push(url);
  });
  return sent;
}

test('who steps back after paying finds the trip, and who comes forward again the same confirmation', async ({
  page,
  context,
}) => {
  await openPayment(page);
  const order = await payByBank(page);
  await page.getByRole('button', { name: 'Approve' }).click();
  const booked = page.getByText('Tickets have been booked!');
  await expect(booked).toBeVisible();
  const sent = watchBookings(page);
  await stepBack(page);
  await expect(page).toHaveURL(/\/trips\/details\?pnr=ONHOLD/);
  await expect(page.getByText('ONHOLD').first()).toBeVisible();
  await stepBack(page, 1);
  await expect(page).toHaveURL(/\/trips\/details\?pnr=ONHOLD/);

  const other = await context.newPage();
  await openTrip(other, 'RETURN');
  await stepBack(page, -3);
  await expect(booked).toBeVisible();
  await expect(page.getByText('PNR: ONHOLD')).toBeVisible();
  await page.reload();
  await expect(page.getByText('PNR: ONHOLD')).toBeVisible();
  expect(sent).toEqual([]);
  expect(await statementOf(page, order)).toEqual([[1, 'ONHOLD']]);

  await other.goto('/booking/confirmation');
  await expect(other).toHaveURL('/');
});

test('who steps back after a paid check-in finds the boarding passes', async ({ page }) => {
  await page.goto('/checkin/trip-details?pnr=OPENED&last=Sharma');
  await choose(page, ['Dev']);
  await buySeats(page, 1);
  await page.getByText('Review & Pay').click();
  await payByBank(page);
  await page.getByRole('button', { name: 'Approve' }).click();
  const passes = page.getByRole('img', { name: /Boarding pass code/ });
  await expect(passes).toHaveCount(1);
  const sent = watchBookings(page);
  await stepBack(page);
  await expect(page.getByText('Your bank')).toBeHidden();
  await expect(passes).toHaveCount(1);
  await page.goto(page.url().replace('boarding-pass', 'review-details'));
  await expect(page).toHaveURL(/boarding-pass/);
  expect(sent).toEqual([]);
});
