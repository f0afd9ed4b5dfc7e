import type { Page } from '@playwright/test';
import { expect, expectToBeUsableByAll, forbidStorage, signIn, skipGreeting, test } from './page';
import { due, openTrip, payByBank, payByCard, redeemGiftCard, statementOf } from './paying';

const details = (pnr: string) => `/trips/details?pnr=${pnr}&last=Sharma`;
const flight = (page: Page, title: string) => page.getByRole('heading', { name: title }).locator('..');

test.beforeEach(({ page }) => skipGreeting(page));

test('a member finds the trips of the account, and comes back to the same tab', async ({ page }) => {
  await page.goto('/trips');
  await page.getByText('Login').click();
  await signIn(page);
  const club = page.waitForEvent('popup');
  await page.getByText('View More Bookings').click();
  const site = await club;
  await site.getByRole('link', { name: 'My Trips' }).click();

  await expect(site.getByText('LATEFL')).toBeVisible();
  await expectToBeUsableByAll(site);
  let requests = 0;
  site.on('request', (request) => {
    if (request.url().includes('/booking/user')) requests++;
  });
  await site.getByText('Completed').click();
  await expect(site.getByText('LATEFL')).toBeHidden();
  await site.getByText('FLOWN1').click();
  await expect(flight(site, 'Delhi to Hyderabad')).toContainText('Arrived');
  await site.getByRole('button', { name: 'Back' }).click();
  await expect(site).toHaveURL('/trips/completed');
  await expect(site.getByText('FLOWN1')).toBeVisible();
  expect(requests).toBe(0);
});

test('the list of trips stands where it was left', async ({ page }) => {
  await page.goto('/trips');
  await page.getByText('Login').click();
  await signIn(page);
  await expect(page.getByText('View More Bookings')).toBeVisible();
  await page.goto('/trips/upcoming');
  const trip = page.getByText('ABROAD');
  await trip.click();
  await expect(page).toHaveURL(details('ABROAD'));
  await expect(page.getByText('Payment Details')).toBeVisible();
  await page.goBack();
  await expect(trip).toBeInViewport();
});

test('a trip tells how its flights stand', async ({ page }) => {
  await page.goto(details('LATEFL'));
  await expect(flight(page, 'Delhi to Goa')).toContainText('Rescheduled');
  await expect(flight(page, 'Goa to Delhi')).toContainText('Cancelled');
  await expectToBeUsableByAll(page);
  for (const [pnr, text] of Object.entries({
    MISSED: 'Misconnecting flight. Please contact customer care.',
    RETIME: 'Rescheduled',
    TAKOFF: 'Departed',
    LANDED: 'Arrived',
  })) {
    await page.goto(details(pnr));
    await expect(page.getByText(text).first()).toBeVisible();
  }
});

async function chooseBag(page: Page) {
  await page.getByRole('button', { name: 'Add-ons' }).click();
  await page.getByRole('button', { name: 'Add: Excess Checked-in Baggage' }).click();
  await page.getByTestId('bag-EB10').click();
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('Review & Pay').click();
  await expect(page).toHaveURL('/booking/prepayment');
}

test('a bag is added to a trip and paid once', async ({ page }) => {
  await page.goto('/trips/details?key=booking_ONEWAY');
  await chooseBag(page);
  const order = await payByCard(page);
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
  expect(await statementOf(page, order)).toEqual([[1, 'ONEWAY']]);
  await page.goto('/trips/details?key=booking_ONEWAY');
  await expect(page.getByText('1 Excess Baggage')).toBeVisible();
  await expect(page.getByText('Amount Due', { exact: true })).toBeHidden();
});

test('a gift card beside the bank is full again for whoever leaves, and pays once the bank approves', async ({
  page,
  context,
}) => {
  test.slow(); // twice to the bank
  await page.goto('/trips/details?key=booking_ONEWAY');
  await chooseBag(page);
  const whole = await due(page);
  const redeem = () => redeemGiftCard(page, '47231345893641', '₹ 1,500');
  await redeem();
  await payByBank(page);
  await page.getByRole('button', { name: 'Decline' }).click();
  await expect.poll(() => due(page)).toBe(whole - 1500);
  await page.getByTestId('prepayment-back-btn').click();
  await expect(page).toHaveURL('/trips/details/addons');
  await page.getByText('Review & Pay').click();
  await expect.poll(() => due(page)).toBe(whole);

  await redeem();
  const order = await payByBank(page);
  await openTrip(await context.newPage(), 'ONEWAY');
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
  expect((await statementOf(page, order)).at(-1)).toEqual([1, 'ONEWAY']);
});

test('nobody is sent to the bank whose browser would forget what they pay for', async ({ page }) => {
  await forbidStorage(page);
  await page.goto('/trips/details?key=booking_ONEWAY');
  await chooseBag(page);
  const notice = page.getByText('Your browser keeps nothing for this site');
  await expect(notice).toBeVisible();
  await page.getByText('Dismiss').click();
  await page.getByTestId('payment-method-net-banking').click();
  await page.getByRole('radio', { name: 'HDFC Bank' }).click();
  await page.getByText('Pay', { exact: true }).click();
  await expect(notice).toBeVisible();
  await expect(page).toHaveURL('/booking/prepayment');
});

test('a bag that is not paid is not on the trip', async ({ page }) => {
  await page.goto('/trips/details?key=booking_ONEWAY');
  await chooseBag(page);
  const back = page.getByRole('button', { name: 'Back' });
  await back.click();
  await expect(page).toHaveURL('/trips/details/addons');
  await page.reload();
  await back.click();
  await expect(page).toHaveURL(/^[^?]*\/trips\/details\?/);
  await expect(page.getByText('Total Fare')).toBeVisible();
  await expect(page.getByText('1 Excess Baggage')).toBeHidden();
  await expect(page.getByText('Amount Due', { exact: true })).toBeHidden();
});

test('each address shows its own trip, also on a slow line', async ({ page }) => {
  await page.route('**/retrieveBookingByPNR*', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1500));
    await route.continue();
  });
  for (const [pnr, city] of [
    ['ONEWAY', 'Mumbai'],
    ['RETURN', 'Goa'],
  ] as const) {
    await page.goto('/trips');
    await page.getByLabel('Enter PNR / Ticket Number').fill(pnr);
    await page.getByLabel('Last Name').fill('Sharma');
    await page.getByTestId('using-name-action-btn').click();
    await expect(flight(page, `Delhi to ${city}`)).toContainText(pnr);
  }
  await page.goBack();
  await page.goBack();
  await expect(page).toHaveURL(details('ONEWAY'));
  await expect(flight(page, 'Delhi to Mumbai')).toContainText('ONEWAY');
  await expect(page.getByText('RETURN')).toBeHidden();
});

test('a held fare leads to the step where it is paid, and back', async ({ page }) => {
  for (const [pnr, next] of [
    ['ONHOLD', '/trips/details/addons'],
    ['NONAME', '/booking'],
  ] as const) {
    await page.goto(details(pnr));
    await expect(page.getByText('Amount Due', { exact: true })).toBeVisible();
    await page.getByText('Pay', { exact: true }).click();
    await expect(page).toHaveURL(next);
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page).toHaveURL(details(pnr));
  }
});

test('a group traveller sees and gets only the own ticket', async ({ page }) => {
  await page.goto('/trips/details?key=booking_GROUPS');
  const finder = page.getByRole('dialog', { name: 'Passenger Information' });
  await finder.getByLabel('First Name').fill('arjun');
  await finder.getByText('Submit').click();
  await expect(finder.getByRole('alert')).toHaveText('Enter passenger details.');
  await finder.getByLabel('Last Name').fill('Mehta');
  await finder.getByText('Submit').click();
  await expect(page.getByText('Mr. Arjun Mehta')).toBeVisible();
  await expect(page.getByText('Miss. Kavya Nair')).toBeHidden();
  const mail = page.waitForRequest('**/emailItinerary');
  await page.getByTestId('email-ticket').click();
  expect((await mail).postDataJSON()).toMatchObject({ Passengers: [{ FirstName: 'Arjun', LastName: 'Mehta' }] });
  await expect(page.getByText('Email sent successfully')).toBeVisible();

  await page.getByText('Modify Flight Details').click();
  await expect(page.getByText('Modify Itinerary')).toBeVisible();
  await page.reload();
  await page.getByRole('button', { name: 'Back' }).click();
  await finder.getByRole('button', { name: 'Close' }).click();
  await expect(page).not.toHaveURL(/details/);
});

test('a new contact is booked once its owner has proved it with a code, and the trip is still found', async ({
  page,
}) => {
  await page.goto('/trips/details?pnr=OPENED&email=priya.sharma@example.com');
  await page.getByTestId('edit-contact').click();
  const update = page.getByText('Update Changes');
  await update.click();
  await expect(page.getByText('As there is no change in Email or Mobile, Update is not allowed.')).toBeVisible();

  const mobile = page.getByRole('textbox', { name: 'Mobile Number*' });
  await mobile.fill('9811110000');
  await update.click();
  await expect(page.getByRole('alert').filter({ hasText: 'OTP' })).toBeVisible();
  await mobile.fill('9811111111');
  await page.getByRole('textbox', { name: /Email/ }).fill('priya@example.com');
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByTestId('edit-contact').click();
  await expect(mobile).toHaveValue('9811111111');
  await update.click();
  const code = page.getByRole('textbox', { name: 'one time password' });
  await code.fill('111111');
  await page.getByText('Verify OTP').click();
  await expect(page.getByText('Invalid OTP, Please enter 6 digits OTP')).toBeVisible();
  await code.fill('246810');
  await page.getByText('Verify OTP').click();
  await expect(page.getByText('Booking contact details updated successfully')).toBeVisible();
  await page.reload();
  await expect(page.getByText('+91-9811111111')).toBeVisible();

  const pages = { 'Name Correction': 'Correct a spelling mistake', 'Add-ons': 'TarlaMax', 'Web Check-In': 'DEL - BLR' };
  for (const [button, text] of Object.entries(pages)) {
    await page.getByText(button, { exact: true }).click();
    await expect(page.getByText(text).first()).toBeVisible();
    await page.goBack();
  }
});
