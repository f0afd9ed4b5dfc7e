import type { Page } from '@playwright/test';
import { expect, expectToBeUsableByAll, test } from './page';
import { dayIn, openResults } from './searches';

const roundTrip = { tripType: 2, departure: dayIn(20), return: dayIn(27) };
const family = { adult: 2, child: 1, srCitizen: 1, infant: 1 };

const sheet = (page: Page) => page.getByRole('dialog', { name: 'Fare Breakup' });
const price = (page: Page) => page.getByTestId('price-footer-amount');

const amountsIn = (text: string) => Array.from(text.matchAll(/\$ ([\d.,]+)/g), ([, amount = '']) => Number(amount));

test('the results tell what a price is made of, to the cent', async ({ page }) => {
  await openResults(page, { ...roundTrip, ...family, currency: 'USD' }, '/search/return-flight');
  await price(page).click();
  await expectToBeUsableByAll(page, '[role=dialog]');

  const [onward = 0, ...others] = amountsIn(await sheet(page).innerText());
  const back = others.pop() ?? 0;
  expect(others.reduce((sum, amount) => sum + amount, 0)).toBeCloseTo(onward, 2);
  expect(amountsIn(await price(page).innerText())[0]).toBeCloseTo(onward + back, 2);

  await page.goBack();
  await expect(sheet(page)).toBeHidden();
  await expect(price(page)).toBeVisible();

  await price(page).click();
  await page.reload();
  await expect(sheet(page)).toBeHidden();
  await price(page).click();
  await sheet(page)
    .getByRole('button', { name: 'Close' })
    .click({ position: { x: -8, y: 8 } }); // a finger may miss the small cross
  await expect(sheet(page)).toBeHidden();
  await expect(page).toHaveURL(/return-flight[^#]*$/);
});
