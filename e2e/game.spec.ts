import type { FrameLocator, Page } from '@playwright/test';
import { expect, expectToBeUsableByAll, skipGreeting, test } from './page';
import { due, openPayment } from './paying';

type Place = Page | FrameLocator;

/** Everybody plays once a day. */
const newPlayer = () => {
  const digits = String(Math.floor(Math.random() * 1e8)).padStart(8, '0');
  return { mobile: `98${digits}`, email: `player${digits}@example.com` };
};

async function register(place: Place, { mobile, email } = newPlayer()) {
  await place.getByRole('textbox', { name: 'First Name*' }).fill('Priya');
  await place.getByRole('textbox', { name: 'Last Name*' }).fill('Sharma');
  await place.getByTestId('contact-number-input-box').fill(mobile);
  await place.getByRole('textbox', { name: 'Email Address*' }).fill(email);
  await place.getByText('Start Game').click();
}

const spin = (place: Place) => place.getByRole('button', { name: 'SPIN' });

/** Sectors of the wheel for new bookings. */
const FLIGHT_DISCOUNT = 0.1;
const NO_PRIZE = 0.5;

const drawing = (page: Page, random: number) =>
  page.addInitScript((drawn) => {
    Math.random = () => drawn;
  }, random);

async function redeem(page: Page, code: string) {
  await openPayment(page);
  await expect(page.getByTestId('vouchers-link')).toBeVisible();
  const before = await due(page);
  await page.getByTestId('vouchers-link').click();
  await page.getByPlaceholder('e.g. TFMV100246').fill(code);
  await page.getByTestId('voucher-apply').click();
  return before;
}

test('a prize that was won from the home page pays for one booking', async ({ page }) => {
  test.slow();
  await drawing(page, FLIGHT_DISCOUNT);
  await skipGreeting(page);
  await page.goto('/');
  await page.getByRole('link', { name: 'Spin to Win' }).click();
  const game = page.frameLocator('iframe');
  await register(game);
  await expectToBeUsableByAll(page);
  await spin(game).click();
  await expect(game.getByRole('status')).toHaveText('The wheel stops at Flight Discount INR 250');
  await expect(game.getByText("You've won a flight voucher worth INR 250.")).toBeVisible();
  const code = (await game.getByText(/^SPIN\w+/).innerText()).trim();

  const before = await redeem(page, code);
  await expect(page.getByText('Voucher applied successfully!')).toBeVisible();
  await page.getByTestId('redeem-vouchers-back-btn').click();
  await expect.poll(() => due(page)).toBe(before - 250);
});

test('whoever has played comes back tomorrow, and somebody else may play', async ({ page }) => {
  await drawing(page, NO_PRIZE);
  const player = newPlayer();
  await page.goto('/games/thankYou/elsewhere');
  await register(page, player);
  await spin(page).click();
  await expect(page.getByRole('status')).toHaveText('The wheel stops at Better Luck Tomorrow');
  await expect(page.getByRole('heading', { name: 'Thank you' })).toBeFocused();

  await page.reload();
  await register(page, { ...player, email: newPlayer().email });
  await expect(page.getByRole('heading', { name: 'Already Attempted' })).toBeVisible();
  await page.getByText('Try With New User').click();
  await expect(page.getByRole('textbox', { name: 'First Name*' })).toHaveValue('');
  await register(page);
  await expect(spin(page)).toBeEnabled();
});

test('plays with the keyboard alone, and without a turning wheel for who wants none', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await drawing(page, FLIGHT_DISCOUNT);
  await page.goto('/games');
  const { mobile, email } = newPlayer();
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  await page.getByRole('textbox', { name: 'First Name*' }).focus();
  await page.keyboard.type('Priya');
  await press('Tab');
  await page.keyboard.type('Sharma');
  await press('Tab', 'Tab');
  await page.keyboard.type(mobile);
  await press('Tab');
  await page.keyboard.type(email);
  await press('Tab', 'Tab', 'Enter');
  await expect(page.getByRole('dialog', { name: 'Terms and Conditions' })).toBeVisible();
  await expectToBeUsableByAll(page);
  await press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.getByTestId('signup-submit-btn').focus();
  await press('Enter');
  await expect(page.getByRole('heading', { name: 'Spin to Win' })).toBeFocused();
  await expect(spin(page)).toBeEnabled();
  await press('Tab', 'Enter');
  await expect(page.getByRole('heading', { name: "Looks like you're flying high." })).toBeFocused();
  await press('Tab', 'Enter');
  await expect(page.getByRole('alert')).not.toBeEmpty();
});

test.describe('in trouble', () => {
  test.use({ expectsFaults: true });

  test('asks again for prizes that could not be loaded, and tells when none is left', async ({ page }) => {
    await page.route('**/fetchTodaysOfferCount', (route) => route.fulfill({ status: 500, json: { status: 500 } }));
    await page.goto('/games/spinTheWheel/mmb');
    await register(page);
    await expect(page.getByText('We could not load today’s prizes.')).toBeVisible();
    await expect(spin(page)).toBeDisabled();

    await page.unroute('**/fetchTodaysOfferCount');
    await page.route('**/fetchAllOffers', async (route) => {
      const response = await route.fetch();
      const { data } = await response.json();
      await route.fulfill({ response, json: { data: data.map((offer: object) => ({ ...offer, maxLimitPerDay: 0 })) } });
    });
    await page.getByText('Try Again').click();
    await expect(page.getByText('All prizes of today have been won.')).toBeVisible();
    await expect(spin(page)).toBeDisabled();
  });
});
