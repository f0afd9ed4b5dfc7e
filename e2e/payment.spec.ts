import type { Page } from '@playwright/test';
import { expect, expectToBeUsableByAll, test } from './page';

// Like people's own browsers, these keep the page that is left for the bank.
test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM_PATH,
    ignoreDefaultArgs: ['--disable-back-forward-cache'],
  },
});

const field = (page: Page, name: string) => page.frameLocator(`.${name}_div iframe`).getByRole('textbox');

async function payByCard(page: Page) {
  const entries = { card_number: '4111111111111111', name_on_card: 'Priya Sharma', card_exp_month: '08' };
  for (const [name, text] of Object.entries(entries)) await field(page, name).fill(text);
  await field(page, 'card_exp_year').fill('40');
  await field(page, 'security_code').fill('123');
  await page.getByText('Pay', { exact: true }).dblclick();
  const order = await page.getByText(/^Order VL/).textContent();
  return order?.replace('Order ', '') ?? '';
}

/** How often money was taken from the customer of an order, and for what. */
async function statementOf(page: Page, orderId: string) {
  const answer = await page.request.get(`/payment-gateway/statement?order_id=${orderId}`);
  const lines: { charges: number; recordLocator?: string }[] = await answer.json();
  return lines.map(({ charges, recordLocator }) => [charges, recordLocator]);
}

test.beforeEach(async ({ page }) => {
  await page.goto('/trips/details?pnr=ONHOLD&last=Sharma');
  await expect(page.getByText('ONHOLD').first()).toBeVisible();
  await page.goto('/booking/prepayment');
});

test('a held fare is paid by card, after the bank has declined at first', async ({ page }) => {
  await expect(field(page, 'security_code')).toBeVisible();
  await expectToBeUsableByAll(page);
  const declined = await payByCard(page);
  await page.getByRole('button', { name: 'Decline' }).click();
  await expect(page.getByText(`Transaction ID - ${declined}`)).toBeVisible();
  await expect(page).toHaveURL('/booking/prepayment');

  await payByCard(page);
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
  expect(await statementOf(page, declined)).toEqual([
    [0, undefined],
    [1, 'ONHOLD'],
  ]);
});

test('whoever closes the page after the approval finds the booking paid', async ({ page, context }) => {
  const order = await payByCard(page);
  const form = { order_id: order, choice: 'approve' };
  await page.request.post('/payment-gateway/bank', { form, maxRedirects: 0 });
  await page.close();

  const next = await context.newPage();
  await next.goto('/booking/prepayment');
  await expect(next).toHaveURL('/booking/confirmation');
  expect(await statementOf(next, order)).toEqual([[1, 'ONHOLD']]);
});

test('a traveller who has come back from the bank can pay after all', async ({ page }) => {
  const order = await payByCard(page);
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL('/booking/prepayment');
  expect(await payByCard(page)).toBe(order);
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
  expect(await statementOf(page, order)).toEqual([[1, 'ONHOLD']]);
});
