import type { Locator, Page } from '@playwright/test';
import { expect, skipGreeting, test } from './page';

async function tabTo(page: Page, control: Locator) {
  await control.waitFor();
  const hasFocus = () => control.evaluate((element) => element === document.activeElement);
  for (let stop = 0; stop < 100; stop++) {
    if (await hasFocus()) return;
    await page.keyboard.press('Tab');
  }
  throw new Error(`The Tab key never leads to ${control}`);
}

async function pressOn(page: Page, control: Locator) {
  await tabTo(page, control);
  await page.keyboard.press('Enter');
}

/** What opens tells its name to whoever can't see it. */
const expectTitle = (page: Page, name: string | RegExp) =>
  expect(page.getByRole('heading', { level: 1, name })).toBeFocused();

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function chooseStation(page: Page, end: 'source' | 'destination', title: string, code: string) {
  await pressOn(page, page.getByTestId(`search-${end}-btn`));
  await expectTitle(page, title);
  await tabTo(page, page.getByTestId('autocomplete-input'));
  await page.keyboard.type(code);
  await page.keyboard.press('Enter');
  await expect(page.getByTestId(`search-${end}-btn`)).toBeFocused();
}

async function enterNames(page: Page, form: 'contact' | 'traveller') {
  await tabTo(page, page.getByTestId(`${form}-first-name`).locator('input'));
  await page.keyboard.type('Anita');
  await page.keyboard.press('Tab');
  await page.keyboard.type('Rao');
}

test('a flight is booked and paid by card with the keyboard alone', async ({ page }) => {
  test.slow();
  await skipGreeting(page);
  await page.goto('/');
  await chooseStation(page, 'source', 'Select Source', 'DEL');
  await chooseStation(page, 'destination', 'Select Destination', 'BOM');
  await pressOn(page, button(page, /^Search Flight/));
  await expectTitle(page, /DEL.*BOM/s);
  await pressOn(page, page.getByTestId('fare-tarlasaver').first());
  await pressOn(page, button(page, /Add Travellers/));

  await enterNames(page, 'contact');
  await page.keyboard.press('Tab');
  await page.keyboard.type('anita@example.com');
  await tabTo(page, page.getByTestId('booking-page-contact-mobile').locator('input'));
  await page.keyboard.type('9876500000');
  await pressOn(page, page.getByRole('link', { name: 'Add Traveller' }));
  await expect(page).toHaveURL(/editTraveller/);
  await enterNames(page, 'traveller');
  await pressOn(page, page.getByTestId('traveller-save'));
  await pressOn(page, button(page, /Continue/));

  await expectTitle(page, 'Add-ons');
  await pressOn(page, button(page, 'Add: TarlaCafé'));
  await expectTitle(page, 'Preferred Meals');
  await pressOn(page, button(page, 'ADD').first());
  await expect(button(page, 'One more')).toBeFocused();
  await pressOn(page, button(page, 'Next'));
  await expectTitle(page, 'Add-ons');
  await pressOn(page, button(page, /Review & Pay/));
  await pressOn(page, button(page, 'SKIP THIS TO SKIP COMFORT'));

  await expectTitle(page, 'Payment');
  const entries = { 'Card Number': '4111111111111111', 'Card Holder Name': 'Anita Rao', 'Expiry month': '08' };
  await tabTo(page, page.getByTitle('Card Number'));
  for (const [name, text] of Object.entries({ ...entries, 'Expiry year': '40', CVV: '123' })) {
    await expect(page.frameLocator(`[title="${name}"]`).getByRole('textbox', { name })).toBeFocused();
    await page.keyboard.type(text);
    await page.keyboard.press('Tab');
  }
  await pressOn(page, page.getByRole('button', { name: 'Pay', exact: true }));
  await pressOn(page, button(page, 'Approve'));
  await expectTitle(page, 'Confirmation');
});
