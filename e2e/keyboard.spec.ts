import type { Locator, Page } from '@playwright/test';
import { expect, skipGreeting, test } from './page';
import { openPayment, openTrip } from './paying';

async function tabTo(page: Page, control: Locator) {
  await control.waitFor();
  const hasFocus = () => control.evaluate((element) => element === document.activeElement);
  for (let stop = 0; stop < 100; stop++) {
    if (await hasFocus()) return;
    await page.keyboard.press('Tab');
  }
  throw new Error(`The Tab key never leads to ${control}`);
}

/** Whatever has the focus after a press can be seen: nothing covers it, and no edge cuts it off. */
const expectFocusInSight = (page: Page) =>
  expect(async () => {
    const hidden = await page.evaluate(() => {
      const { activeElement: element, body } = document;
      if (!element || element === body) return 'nothing has the focus';
      const { left, top, width, height } = element.getBoundingClientRect();
      const shown = document.elementFromPoint(left + width / 2, top + height / 2);
      return shown && (element.contains(shown) || shown.contains(element)) ? '' : element.outerHTML;
    });
    expect(hidden).toBe('');
  }).toPass({ timeout: 10_000 });

async function pressOn(page: Page, control: Locator) {
  await tabTo(page, control);
  await page.keyboard.press('Enter');
  await expectFocusInSight(page);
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

async function chooseFlight(page: Page) {
  await chooseStation(page, 'source', 'Select Source', 'DEL');
  await chooseStation(page, 'destination', 'Select Destination', 'BOM');
  await pressOn(page, button(page, /^Search Flight/));
}

/** In a wide window each choice leads on to the next. */
async function chooseFlightOnSite(page: Page) {
  await tabTo(page, page.getByRole('combobox', { name: 'From' }));
  for (const code of ['DEL', 'BOM']) {
    await page.keyboard.type(code);
    await page.keyboard.press('Enter');
    await expectFocusInSight(page);
  }
  await page.keyboard.press('Enter'); // the day that is offered
  await pressOn(page, page.getByTestId('home-page-flight-cta'));
}

async function enterNames(page: Page, form: 'contact' | 'traveller') {
  await tabTo(page, page.getByTestId(`${form}-first-name`).locator('input'));
  await page.keyboard.type('Anita');
  await page.keyboard.press('Tab');
  await page.keyboard.type('Rao');
}

async function bookFlight(page: Page, choose: (page: Page) => Promise<void>) {
  await skipGreeting(page);
  await page.goto('/');
  await choose(page);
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
  await expect(button(page, /TarlaCafé/)).toBeFocused();
  await pressOn(page, button(page, /Review & Pay/));
  await pressOn(page, button(page, 'SKIP THIS TO SKIP COMFORT'));

  await expectTitle(page, 'Payment');
  const cardField = (name: string) => page.frameLocator(`[title="${name}"]`).getByRole('textbox', { name });
  await tabTo(page, page.getByTitle('Card Number'));
  await page.keyboard.type('4111111111111111');
  await expect(cardField('Card Holder Name')).toBeFocused(); // and stays it, for whoever presses Tab by habit
  await page.keyboard.press('Tab');
  const entries = { 'Card Holder Name': 'Anita Rao', 'Expiry month': '08', 'Expiry year': '40', CVV: '123' };
  for (const [name, text] of Object.entries(entries)) {
    await expect(cardField(name)).toBeFocused();
    await page.keyboard.type(text);
    await page.keyboard.press('Tab');
  }
  await pressOn(page, page.getByRole('button', { name: 'Pay', exact: true }));
  await pressOn(page, button(page, 'Approve'));
  await expectTitle(page, 'Confirmation');
}

for (const { choose, ...viewport } of [
  { width: 390, height: 844, choose: chooseFlight },
  { width: 1280, height: 800, choose: chooseFlightOnSite },
  { width: 1366, height: 641, choose: chooseFlightOnSite },
]) {
  test.describe(`in a window of ${viewport.width} by ${viewport.height}`, () => {
    test.use({ viewport });

    test('a flight is booked and paid by card with the keyboard alone', async ({ page }) => {
      test.slow();
      await bookFlight(page, choose);
    });
  });
}

test.describe('with a code that is refused', () => {
  test.use({ expectsFaults: true });

  test('whoever comes back or closes something stands where they were, or on the next thing', async ({ page }) => {
    await openPayment(page);
    const code = page.getByTestId('promocode');
    await tabTo(page, code);
    await page.keyboard.type('NOSUCH');
    await page.keyboard.press('Enter');
    await expect(page.getByText('Not Applicable!')).toBeVisible();
    await button(page, 'DISMISS').focus(); // as a screen reader jumps to a notice
    await page.keyboard.press('Enter');
    await expect(code).toBeFocused();

    await pressOn(page, page.getByTestId('vouchers-link'));
    await expectTitle(page, 'Redeem Vouchers');
    await page.goBack();
    await expect(page.getByTestId('vouchers-link')).toBeFocused();

    await pressOn(page, page.getByTestId('payment-method-gift-card'));
    await tabTo(page, page.getByTestId('gift-card-number'));
    await page.keyboard.type('47231345893641');
    await page.keyboard.press('Tab');
    await page.keyboard.type('123456');
    await page.keyboard.press('Enter');
    await expect(page.getByText(/Gift Card Balance/)).toBeVisible();
    await pressOn(page, page.getByTestId('gift-card-press'));
    await expect(page.getByTestId('gift-card-add')).toBeFocused();
  });
});

test('what a press has brought is told', async ({ page }) => {
  await page.goto('/flight-status');
  await tabTo(page, page.getByTestId('flightstatus-number-input'));
  await page.keyboard.type('9001');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'ZV - 9001' })).toBeFocused();
  await page.goBack();
  await expect(page.getByTestId('flightstatus-number-input')).toBeFocused();

  await openTrip(page, 'RETURN');
  await pressOn(page, button(page, /Split PNR/));
  await pressOn(page, button(page, /Add to new booking: Mr. Dev/));
  await pressOn(page, button(page, 'Continue'));
  await expect(page.getByRole('heading', { name: 'Split PNR successful!' })).toBeFocused();
});
