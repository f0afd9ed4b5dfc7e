import { choose } from './checkin';
import { expect, forbidStorage, test } from './page';
import { enterEverybody, openTravellers } from './travellers';

test.beforeEach(({ page }) => forbidStorage(page));

test('a new booking gets as far as the payment, which says why it ends there', async ({ page }) => {
  await openTravellers(page);
  await enterEverybody(page);
  await page.getByText('Continue').click();
  await page.getByText('Review & Pay').click();
  await expect(page).toHaveURL('/booking/prepayment');
  await expect(page.getByText('Your browser keeps nothing for this site')).toBeVisible();
});

test('a check-in goes on to its add-ons', async ({ page }) => {
  await page.goto('/checkin/trip-details?pnr=OPENED&last=Sharma');
  await choose(page, ['Dev']);
  await expect(page.getByTestId('addon-seats')).toBeVisible();
});
