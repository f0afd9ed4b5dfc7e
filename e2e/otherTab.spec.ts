import type { Page, Route } from '@playwright/test';
import { openAddons } from './addons';
import { expect, skipGreeting, test } from './page';
import { due, openPayment, openTrip, payByBank, redeemGiftCard, statementOf } from './paying';
import { openResults } from './searches';
import { enterEverybody, field, openTravellers } from './travellers';

/** Another tab of the same session goes on to another trip. */
async function openElsewhere(page: Page, pnr = 'RETURN') {
  const other = await page.context().newPage();
  await openTrip(other, pnr);
  await other.close();
}

/** Another tab looks at flights, of which the cheapest one is booked at once. */
async function searchElsewhere(page: Page, to = 'GOI') {
  const other = await page.context().newPage();
  const isBooked = other.waitForResponse('**/booking/create*');
  await openResults(other, { to });
  await isBooked;
  await other.close();
}

/** Adds something that costs money, and opens the payment. */
async function takePriority(page: Page) {
  await page.getByRole('button', { name: 'Add: Prevo' }).click();
  await page.getByRole('checkbox', { name: 'DEL - BOM' }).first().click();
  await page.getByText('Review & Pay').click();
  await expect(page.getByText('Reference Id: VL')).toBeVisible();
}

test.beforeEach(({ page }) => {
  test.slow(); // two tabs
  return skipGreeting(page);
});

test('the trip that the page shows is paid, and only once', async ({ page }) => {
  await openPayment(page);
  await expect(page.getByText('Reference Id: VL')).toBeVisible();
  await openElsewhere(page);
  const order = await payByBank(page);
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
  await expect(page.getByText('ONHOLD')).toBeVisible();
  expect(await statementOf(page, order)).toEqual([[1, 'ONHOLD']]);
});

test('a gift card pays for the trip that the page shows', async ({ page }) => {
  await openPayment(page);
  const before = await due(page);
  await searchElsewhere(page);
  await redeemGiftCard(page, '47231345893641', '₹ 1,500');
  await payByBank(page);
  await expect(page.getByText(`INR ${(before - 1500).toFixed(2)}`)).toBeVisible();
});

test('whose flights another tab replaces on the way to the travellers is sold none of those', async ({ page }) => {
  await openResults(page, { to: 'GOI' });
  const searchMeanwhile = async (route: Route) => {
    await searchElsewhere(page, 'BOM');
    await route.continue();
  };
  await page.route('**/getCurrent*', searchMeanwhile, { times: 1 });
  await page.getByText('Add Travellers').click();
  await expect(page.getByText('Your booking is not open any more')).toBeVisible();
  await expect(page).toHaveURL(/\/search\?.*GOI/);
});

test('a new booking that is gone leads to its flights, and its travellers are known there', async ({ page }) => {
  await openAddons(page);
  await page.getByText('Review & Pay').click();
  await expect(page.getByText('Reference Id: VL')).toBeVisible();
  await searchElsewhere(page);
  await page.getByTestId('payment-method-gift-card').click();
  await page.getByTestId('gift-card-number').fill('4723-134589-3641');
  await page.getByTestId('gift-card-pin').fill('123456');
  await page.getByText('Check Balance').click();
  await expect(page.getByText('Your booking is not open any more')).toBeVisible();
  await page.getByText('SHOW FLIGHTS').click();
  await page.getByText('Add Travellers').click();
  await expect(page.getByText('1/1 Traveller')).toBeVisible();
  await expect(field(page, 'contact-email')).toHaveValue('anita@example.com');
});

test('whose payment fails after another search learns at once that the booking is gone', async ({ page }) => {
  await openAddons(page);
  await page.getByText('Review & Pay').click();
  await expect(page.getByText('Reference Id: VL')).toBeVisible();
  await payByBank(page);
  await searchElsewhere(page);
  await page.getByRole('button', { name: 'Decline' }).click();
  await expect(page.getByText('Your booking is not open any more')).toBeVisible();
  await expect(page).toHaveURL(/\/search\?.*BOM/);
});

test('what is added goes to the trip that the page shows, and is never booked unpaid once it is gone', async ({
  page,
}) => {
  await openTrip(page, 'ONEWAY');
  await page.getByRole('button', { name: 'Add-ons' }).click();
  const seats = page.getByRole('button', { name: 'Add: Choose Your Seat' });
  await seats.waitFor();
  await openElsewhere(page);
  await seats.click();
  await expect(page.getByTestId('seat-20B')).toBeVisible();
  await openElsewhere(page);
  await page.reload();
  await expect(page.getByTestId('seat-20B')).toBeVisible();
  await expect(page.getByRole('tab')).toHaveText(['DEL - BOM']);

  await page.getByRole('button', { name: 'Back' }).click();
  await takePriority(page);
  await openElsewhere(page, 'ONEWAY');
  const notKept = page.getByText('What you chose for this trip was not kept');
  for (const comeBack of [
    () => page.reload(),
    () => page.reload(),
    () => openTrip(page, 'RETURN').then(() => page.goBack()),
  ]) {
    await comeBack();
    await expect(notKept).toBeVisible();
  }
  await page.getByText('Open Booking').click();
  await expect(page).toHaveURL(/details\?pnr=ONEWAY/);

  for (const pnr of ['ONEWAY', 'RETURN']) {
    await page.getByRole('button', { name: 'Add-ons' }).click();
    await takePriority(page);
    await payByBank(page);
    await openElsewhere(page, pnr);
    await page.getByRole('button', { name: 'Decline' }).click();
    await expect(page.getByText(/not kept|trouble processing your payment/)).toBeVisible();
    await page.reload();
    await expect(notKept).toBeVisible();
    await page.getByText('Open Booking').click();
  }
});

test('nobody pays without names and a contact, or for a booking that the results have replaced', async ({ page }) => {
  await openTravellers(page);
  for (const step of ['addons', 'prepayment']) {
    await page.goto(`/booking/${step}`);
    await expect(page).toHaveURL('/booking');
  }
  await enterEverybody(page);
  await page.getByText('Continue').click();
  await expect(page).toHaveURL('/booking/addons');
  const isBooked = page.waitForResponse('**/booking/create*');
  while (new URL(page.url()).pathname !== '/search') await page.goBack();
  await isBooked;
  await page.goForward();
  await expect(page.getByText('Your booking is not open any more')).toBeVisible();
  await expect(page).toHaveURL(/\/search\?/);
  await page.getByText('DISMISS').click();

  await page.getByText('Hold Fare Now').click();
  await page.getByText(/Hold fare without name/).click();
  await expect(page.getByText('Contact Details')).toBeVisible();
  await page.goto('/booking/prepayment');
  await expect(page.getByText('Reference Id: VL')).toBeVisible();
});

test('the flight of the trip that the page shows is changed', async ({ page }) => {
  await openTrip(page, 'ONEWAY');
  await page.getByText('Modify Flight Details').click();
  await page.getByRole('button', { name: 'Modify Itinerary' }).click();
  await expect(page.getByTestId('price-footer-amount')).toBeVisible();
  await openElsewhere(page, 'AGENCY');
  const isChanged = page.waitForResponse('**/booking/create*');
  await page.getByText('Add Travellers').click();
  expect((await (await isChanged).json()).data).toMatchObject({ recordLocator: 'ONEWAY' });

  await expect(page).toHaveURL('/booking');
  await openElsewhere(page);
  await page.reload();
  await expect(page.getByText('Your new flights were not kept')).toBeVisible();
  await expect(page).toHaveURL(/details\?pnr=ONEWAY/);
});

test('a new contact reaches its own trip, though another one is opened meanwhile', async ({ page }) => {
  const other = await page.context().newPage();
  await openTrip(other, 'RETURN');
  await openTrip(page, 'ONEWAY');
  await page.getByTestId('edit-contact').click();
  await page.getByRole('textbox', { name: 'Mobile Number*' }).fill('9811111111');
  await page.getByText('Update Changes').click();
  await page.getByRole('textbox', { name: 'one time password' }).fill('246810');
  await page.route('**/primaryContact', async (route) => {
    await other.getByRole('button', { name: /^Add-ons/ }).click();
    await other.waitForTimeout(1000);
    await route.continue();
  });
  await page.getByText('Verify OTP').click();
  await expect(page.getByText('updated successfully')).toBeVisible();
  await expect(other).toHaveURL('/trips/details/addons');
});
