import type { Page } from '@playwright/test';
import { openAddons } from './addons';
import { expect, setCookie, signIn, skipGreeting, test } from './page';
import { approveUnseen, openPayment, openTrip, payByBank, statementOf } from './paying';

test.use({ expectsFaults: true }); // the browser reports each request that is refused

test.beforeEach(({ page }) => openPayment(page));

test('what was paid for a trip waits until it is open again, and no other trip is confirmed for it', async ({
  page,
  context,
}) => {
  const order = await payByBank(page);
  const other = await context.newPage();
  await openTrip(other, 'ONEWAY');
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page.getByText(/payment for your booking ONHOLD has arrived/)).toBeVisible();
  expect(await statementOf(page, order)).toEqual([[1, undefined]]);

  await page.reload();
  await page.getByText('Open Booking').click();
  await expect.poll(() => statementOf(page, order)).toEqual([[1, 'ONHOLD']]);
});

test('whoever comes back to another browser learns what became of the payment', async ({ page, browser }) => {
  const order = await payByBank(page);
  const answer = await approveUnseen(page, order);
  const other = await (await browser.newContext()).newPage();
  await other.goto(answer.headers().location ?? '');
  await expect(other.getByText(`Transaction ID - ${order}`)).toBeVisible();
  await other.reload();
  await expect(other.getByText(`Transaction ID - ${order}`)).toBeVisible();
});

test('a booking that does not load after the approval can be loaded again', async ({ page, context }) => {
  const order = await payByBank(page);
  await setCookie(page, 'refuse', '500 /booking/getCurrent');
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page.getByText(/Your money is safe/)).toBeVisible();
  await context.clearCookies({ name: 'refuse' });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
  expect(await statementOf(page, order)).toEqual([[1, 'ONHOLD']]);
});

test('the home page leads whoever has paid and closed the page to their booking', async ({ page, context }) => {
  const order = await payByBank(page);
  await approveUnseen(page, order);
  await page.close();

  const next = await context.newPage();
  await skipGreeting(next);
  await next.goto('/');
  await next.getByText('Complete Booking').click();
  await expect(next).toHaveURL('/booking/confirmation');
  expect(await statementOf(next, order)).toEqual([[1, 'ONHOLD']]);
});

/** Signs in on the way to the bank. */
async function payAsMember(page: Page) {
  await page.getByText('Login', { exact: true }).first().click();
  await signIn(page);
  await expect(page).toHaveURL('/booking/prepayment');
  return payByBank(page);
}

test('a member whose sign-in has expired at the bank gets the booking as a guest', async ({ page }) => {
  const order = await payAsMember(page);
  await page.route('**/api/v1/token', (route) => route.fulfill({ status: 401, json: { status: 401 } }), { times: 1 });
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
  expect(await statementOf(page, order)).toContainEqual([1, 'ONHOLD']);
});

test('a log-out leaves a payment to the member who has made it', async ({ page }) => {
  const order = await payAsMember(page);
  await approveUnseen(page, order);
  await page.goto('/');
  await expect(page.getByText('your booking ONHOLD has arrived')).toBeVisible();
  await page.getByTestId('home-login').click();
  await page.getByText('Log Out').click();
  await page.getByRole('button', { name: 'Log Out' }).click();
  await expect(page.getByTestId('home-login')).toHaveText('Login');
  await expect(page.getByText('Your last payment')).toBeHidden();

  await page.goto(`/booking/prepayment?orderId=${order}`);
  await expect(page.getByText(`Transaction ID - ${order}`)).toBeVisible();
  await expect(page.getByText('Open Booking')).toBeHidden();

  await page.goto('/');
  await page.getByTestId('home-login').click();
  await signIn(page);
  await page.getByText('Complete Booking').click();
  await page.getByText('Open Booking').click();
  await expect.poll(() => statementOf(page, order)).toContainEqual([1, 'ONHOLD']);
});

test('a link with another session waits until nobody is at the bank any more', async ({ page, context }) => {
  await payByBank(page);
  const link = await context.newPage();
  await skipGreeting(link);
  await link.goto('/externalBooking?token=t&redirectTo=/trips');
  await expect(link.getByText('You are still paying for another trip')).toBeVisible();
  await page.evaluate(() => void setTimeout(() => history.back()));
  await expect(link).toHaveURL('/trips');
});

test('a new booking is made for whoever comes back to a session that does not answer at first', async ({ page }) => {
  await openAddons(page);
  await page.getByText('Review & Pay').click();
  await expect(page.getByText('Reference Id: VL')).toBeVisible();
  const order = await payByBank(page);
  await page.route('**/api/v1/token', (route) => route.fulfill({ status: 429, json: { status: 429 } }), { times: 1 });
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
  expect(await statementOf(page, order)).toContainEqual([1, expect.any(String)]);
});
