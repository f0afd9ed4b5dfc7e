import { openAddons } from './addons';
import { expect, expectToBeUsableByAll, test } from './page';

test('sells a bag and the insurance of the trip, and charges for both', async ({ page }) => {
  await openAddons(page, { adult: 2 });
  const insurance = page.getByTestId('addon-insuranceAddon');
  await insurance.getByText('Yes, add travel assistance').click();
  await page.getByText('Review & Pay').click();
  await expect(page.getByText('Please fill the Date of births for all travellers')).toBeVisible();
  for (const birthday of await insurance.getByRole('group', { name: 'Date of birth' }).all()) {
    for (const [part, value] of Object.entries({ Day: '5', Month: 'March', Year: '1990' })) {
      await birthday.getByLabel(part).selectOption(value);
    }
  }
  await expectToBeUsableByAll(page, '[data-testid=addon-insuranceAddon]');

  await page.getByRole('button', { name: 'Add: Excess Checked-in Baggage' }).click();
  const slab = (code: string) => page.getByTestId(`bag-${code}`);
  await slab('EB10').click();
  await slab('EB20').click();
  await expect(slab('EB10')).not.toBeChecked();
  await slab('EB20').click();
  await expect(page.getByText('- -')).toHaveCount(2);
  await slab('EB10').click();
  await expect(page.getByTestId('pax-0')).toContainText('1 Excess Baggage');

  await page.getByText('Next', { exact: true }).click();
  await expect(insurance.getByRole('radio', { name: 'Yes' })).toBeChecked();
  await page.getByText('Review & Pay').click();
  await expect(page).toHaveURL('/booking/prepayment');
  await page.getByTestId('price-footer-amount').click();
  const breakUp = page.getByRole('dialog', { name: 'Fare Breakup' });
  for (const row of ['Excess Baggage', 'Travel Assistance']) await expect(breakUp.getByText(row)).toBeVisible();
});

test('leads from passenger to passenger, who stay in sight, and lets a bag be given back', async ({ page }) => {
  await openAddons(page, { adult: 5 });
  await page.getByRole('button', { name: 'Add: Additional Checked-in Baggage' }).click();
  const bag = page.getByTestId('bag-XTB1');
  await bag.waitFor();
  await expectToBeUsableByAll(page);
  for (const next of [1, 2, 3, 4, 4]) {
    await bag.click();
    await expect(page.getByTestId(`pax-${next}`)).toBeChecked();
    await page.getByTestId('price-footer-amount').click();
    await page.getByRole('dialog', { name: 'Fare Breakup' }).waitFor();
    await page.goBack();
    await expect(page.getByTestId(`pax-${next}`)).toBeChecked();
    await expect(page.getByTestId(`pax-${next}`)).toBeInViewport({ ratio: 0.9 });
  }
  await expect(bag).toBeChecked();
  await bag.click();
  await expect(bag).not.toBeChecked();
  await expect(page.getByTestId('pax-4')).toBeChecked();
});
