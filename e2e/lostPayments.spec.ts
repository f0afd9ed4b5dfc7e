import { openAddons } from './addons';
import { expect, setCookie, skipGreeting, test } from './page';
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
