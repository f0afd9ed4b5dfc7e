import type { Page } from '@playwright/test';
import { acceptTerms, checkInButton, passengers } from './checkin';
import { expect, skipGreeting, test } from './page';
import { dayIn } from './searches';
import { field, openTravellers } from './travellers';

const expiryYear = dayIn(2000, 'YYYY');
const schoolYear = dayIn(-3000, 'YYYY');

/** Types one entry after the other, as who knows a form by heart; an empty one leaves its field alone. */
async function typeThrough(page: Page, entries: readonly string[]) {
  for (const entry of entries) {
    await page.keyboard.type(entry);
    await page.keyboard.press('Tab');
  }
}

/** What a press sends to an address. */
async function sentBy(page: Page, address: string, press: () => Promise<void>) {
  const request = page.waitForRequest(`**${address}`);
  await press();
  return (await request).postDataJSON();
}

test('what is typed with keys alone is what is booked', async ({ page }) => {
  await openTravellers(page, { to: 'BKK' });
  await field(page, 'contact-first-name').focus();
  await typeThrough(page, ['José', 'Muñoz', 'jose@example.com', '', '919876543211']);
  await page.getByText('Add Traveller').click();
  await field(page, 'traveller-first-name').focus();
  await typeThrough(page, ['José', 'Muñoz', '5', 'May', '2020', 'z 123-4567', '5', 'Mar', expiryYear]);
  await page.getByTestId('traveller-save').click();
  await expect(page.getByText(/^Must be from .* to /)).toBeVisible();
  await page.getByLabel('Year').first().focus();
  await page.keyboard.type('1990');

  const save = () => page.getByTestId('traveller-save').click();
  const documents = page.waitForRequest('**/postPassengerDocuments');
  expect(await sentBy(page, '/updatePassengerDetails', save)).toMatchObject({
    data: { name: { first: 'Jose', last: 'Munoz' }, info: { dateOfBirth: '1990-05-05T00:00:00.000Z' } },
  });
  expect((await documents).postDataJSON()).toMatchObject({
    data: { number: 'Z1234567', expirationDate: `${expiryYear}-03-05T00:00:00.000Z` },
  });
  await expect(page.getByText('1/1 Traveller')).toBeVisible();
  expect(await sentBy(page, '/contacts/primary', () => page.getByText('Continue').click())).toMatchObject({
    name: { first: 'Jose', last: 'Munoz' },
    phoneNumbers: [{ number: '+919876543211' }],
  });
});

test('what is typed with keys alone is what is checked in', async ({ page }) => {
  await skipGreeting(page);
  await page.goto('/checkin/trip-details?pnr=GULFAM&last=Sharma');
  await passengers(page, 'Asha').first().click();
  await checkInButton(page).click();
  await acceptTerms(page);
  await page.getByRole('textbox', { name: 'Email Address' }).focus();
  await typeThrough(page, ['asha@example.com', '91', '+91 98765-43210', 'z 123 4567']);
  await typeThrough(page, ['31', 'Mar', schoolYear, '5', 'Dec', expiryYear]);
  const save = () => page.getByTestId('review-details-continue').click();
  const { contactDetails } = await sentBy(page, '/updateBookingContactDetailsAndSsrs', save);
  expect(Object.values(contactDetails)).toMatchObject([
    {
      dial_code: '+91',
      mobileNumberWithoutCC: '9876543210',
      travelDocuments: {
        number: 'Z1234567',
        dateOfBirth: `${schoolYear}-03-31T00:00:00.000Z`,
        expirationDate: `${expiryYear}-12-05T00:00:00.000Z`,
      },
    },
  ]);
});
