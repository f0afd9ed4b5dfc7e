import type { Page } from '@playwright/test';
import { openAddons } from './addons';
import { expect, expectToBeUsableByAll, test } from './page';
import { due, press, redeemGiftCard } from './paying';

const openPayment = (page: Page) => page.goto('/booking/prepayment');

test.beforeEach(async ({ page }) => {
  await openAddons(page);
  await openPayment(page);
  await expect(page.getByText('Reference Id: VL')).toBeVisible();
});

test('a guest signs in for a voucher and points, and the bank asks for the rest', async ({ page }) => {
  const before = await due(page);
  await press(page.getByTestId('vouchers-link'), page.getByText('Login for More Discounts'));
  await expectToBeUsableByAll(page);
  await page.getByRole('link', { name: 'Login' }).click();
  await page.getByRole('textbox', { name: 'Mobile Number', exact: true }).fill('9876543210');
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill('Velora@123');
  await page.getByTestId('profile-sign-in-submit').click();

  await press(page.getByTestId('vouchers-link'), page.getByText('TFMV100246'));
  await page.getByText('TFMV100246').click();
  await page.getByTestId('voucher-apply').click();
  await expect(page.getByText('Voucher applied successfully!')).toBeVisible();
  await expect.poll(() => due(page)).toBe(before - 400);
  await page.goBack();

  await page.getByRole('checkbox', { name: 'Redeem Points' }).click();
  await page.getByRole('textbox', { name: 'Points' }).fill('200');
  await page.getByTestId('redeem-loyalty-points').click();
  const code = page.getByRole('textbox', { name: 'Enter OTP' });
  await code.fill('111111');
  await page.getByText('Verify', { exact: true }).click();
  await expect(page.getByText('Please enter a valid otp')).toBeVisible();
  await code.fill('246810');
  await page.getByText('Verify', { exact: true }).click();
  await expect(page.getByText('200 (₹ 100.00) points used')).toBeVisible();
  await expect(page.getByText('4050 TC Points')).toBeVisible();
  await expect.poll(() => due(page)).toBe(before - 500);

  await press(page.getByTestId('payment-method-net-banking'), page.getByRole('radiogroup', { name: /bank/i }));
  await page.getByRole('radiogroup', { name: /bank/i }).getByRole('radio').first().click();
  await page.getByText('Pay', { exact: true }).click();
  await expect(page.getByText(`INR ${(before - 500).toFixed(2)}`)).toBeVisible();
});

test('a gift card comes back from the add-ons unused, and then books without a bank', async ({ page }) => {
  const redeem = async () => {
    await redeemGiftCard(page, '4723-134589-3633', '₹ 20,000');
    await expect.poll(() => due(page)).toBe(0);
  };
  const before = await due(page);
  await redeem();
  await page.getByTestId('prepayment-back-btn').click();
  await expect(page.getByText('Choose Your Seat')).toBeVisible();
  await openPayment(page);
  await expect.poll(() => due(page)).toBe(before);
  await redeem();
  await page.getByText('Pay', { exact: true }).click();
  await expect(page).toHaveURL('/booking/confirmation');
});
