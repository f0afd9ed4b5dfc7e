import type { Locator, Page } from '@playwright/test';
import { expect } from './page';

/** Of the card form, which the gateway draws. */
export const field = (page: Page, name: string) =>
  page.frameLocator(`.${name}_div iframe, .${name} iframe`).getByRole('textbox');

async function orderAtBank(page: Page) {
  const order = await page.getByText(/^Order VL/).textContent();
  return order?.replace('Order ', '') ?? '';
}

export async function payByCard(page: Page) {
  // Frames out of sight don't draw, and can't be typed in.
  await page.getByTestId('payment-method-net-banking').scrollIntoViewIfNeeded();
  const entries = { card_number: '4111111111111111', name_on_card: 'Priya Sharma', card_exp_month: '08' };
  for (const [name, text] of Object.entries(entries)) await field(page, name).fill(text);
  await field(page, 'card_exp_year').fill('40');
  await field(page, 'security_code').fill('123');
  await page.getByText('Pay', { exact: true }).dblclick();
  return orderAtBank(page);
}

/** What the gateway is told when the page is left for the bank. */
export async function readForm(page: Page, leave: () => Promise<unknown>) {
  const order = page.waitForRequest('**/payment-gateway/pay');
  await leave();
  return Object.fromEntries(new URLSearchParams((await order).postData() ?? ''));
}

/** Quicker than a card. */
export async function pressPay(page: Page) {
  await page.getByTestId('payment-method-net-banking').click();
  await page.getByRole('radio', { name: 'HDFC Bank' }).click();
  await page.getByText('Pay', { exact: true }).click();
}

/** Leaves the page at the bank, and gives the order. */
export async function payByBank(page: Page) {
  await pressPay(page);
  return orderAtBank(page);
}

/** The card form's frames take clicks until they have moved with the page. */
export async function press(control: Locator, outcome: Locator) {
  await expect(async () => {
    await control.click();
    await expect(outcome).toBeVisible({ timeout: 1000 });
  }).toPass();
}

export async function redeemGiftCard(page: Page, cardNumber: string, balance: string) {
  await press(page.getByTestId('payment-method-gift-card'), page.getByTestId('gift-card-number'));
  await page.getByTestId('gift-card-number').fill(cardNumber);
  await page.getByTestId('gift-card-pin').fill('123456');
  await page.getByText('Check Balance').click();
  await expect(page.getByText(`Gift Card Balance: ${balance}`)).toBeVisible();
  await page.getByText('Redeem Card').click();
  await expect(page.getByTestId('redeemed-gift-card')).toBeVisible();
}

/** Agrees to what the bank's page asks for, without being led back from there. */
export async function approveUnseen(page: Page, orderId: string) {
  const amount = await page.locator('[name=amount]').inputValue();
  const form = { order_id: orderId, amount, choice: 'approve' };
  return page.request.post('/payment-gateway/bank', { form, maxRedirects: 0 });
}

/** How often money was taken from the customer of an order, and for what. */
export async function statementOf(page: Page, orderId: string) {
  const answer = await page.request.get(`/payment-gateway/statement?order_id=${orderId}`);
  const lines: { charges: number; recordLocator?: string }[] = await answer.json();
  return lines.map(({ charges, recordLocator }) => [charges, recordLocator]);
}

/** What is still to pay, as the footer shows it. */
export const due = async (page: Page) =>
  Number((await page.getByTestId('price-footer-amount').innerText()).replace(/[^\d.]/g, ''));

/** Opens the payment of a held fare. */
export async function openPayment(page: Page) {
  await openTrip(page, 'ONHOLD');
  await page.goto('/booking/prepayment');
}

export async function openTrip(page: Page, pnr: string) {
  await page.goto(`/trips/details?pnr=${pnr}&last=Sharma`);
  await expect(page.getByText(pnr).first()).toBeVisible();
}
