import { findFreeRows, openAddons } from './addons';
import { expect, test } from './page';
import { payByBank, statementOf } from './paying';

test('a flight is booked with a seat and priority, from the search to the confirmation', async ({ page }) => {
  await openAddons(page);
  await page.getByRole('button', { name: 'Add: Prevo' }).click();
  await page.getByRole('checkbox', { name: 'DEL - BOM' }).first().click();
  await page.getByRole('button', { name: 'Add: Choose Your Seat' }).click();
  const [[seat] = []] = await findFreeRows(page);
  if (!seat) throw new Error('The cabin is too full');
  const designator = await seat.innerText();
  await seat.click();
  await page.getByText('Skip', { exact: true }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByText('Review & Pay').click();

  const order = await payByBank(page);
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
  await expect(page.getByText('Tickets have been booked!')).toBeVisible();
  await expect(page.getByText(designator, { exact: true })).toBeVisible();
  expect(await statementOf(page, order)).toEqual([[1, expect.any(String)]]);
});
