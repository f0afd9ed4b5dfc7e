import type { Page } from '@playwright/test';
import { expect, skipGreeting, test } from './page';
import { openTrip, payByBank, statementOf } from './paying';

/** A booking that an agency sold is changed by whoever has the code for its mobile number. */
async function proveIdentity(page: Page) {
  await page.getByText('Confirm', { exact: true }).click();
  await page.getByRole('textbox', { name: 'one time password' }).fill('246810');
  await page.getByText('Verify OTP').click();
}

test('a booking of an agency is moved for what is still to pay, and its way back cancelled', async ({ page }) => {
  test.slow(); // from the trip to the bank and back
  await skipGreeting(page);
  await openTrip(page, 'AGENCY');
  await page.getByText('Modify Flight Details').click();
  await proveIdentity(page);
  await page.getByRole('button', { name: 'Modify Itinerary' }).first().click();
  await expect(page.getByTestId('price-footer-amount')).toBeVisible();
  await page.getByText('Add Travellers').click();
  await expect(page).toHaveURL('/booking');
  await page.getByRole('button').last().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await page.getByText('Review & Pay').click();
  await page.getByRole('button', { name: 'Confirm Changes' }).click();
  await expect(page).toHaveURL('/booking/prepayment');
  const order = await payByBank(page);
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
  expect(await statementOf(page, order)).toEqual([[1, 'AGENCY']]);

  await openTrip(page, 'AGENCY');
  await page.getByText('Cancel Booking').click();
  await proveIdentity(page);
  await page.getByRole('button', { name: 'Cancel Ticket' }).last().click();
  await page.getByText('Yes, Cancel My Ticket').click();
  await expect(page.getByText('Booking Cancelled')).toBeVisible();
  await page.getByText('Okay').click();
  await expect(page).toHaveURL(/\/trips\/details\?/);
  await expect(page.getByText('Cancellation Charges')).toBeVisible();
});
