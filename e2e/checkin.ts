import type { Page } from '@playwright/test';
import { expect } from './page';

export const checkInButton = (page: Page) => page.getByTestId('trip-details-check-in');

export const passengers = (page: Page, name: string) => page.getByRole('checkbox', { name: new RegExp(name) });

/** Accepts what is to be declared: on trips abroad one page more. */
export async function acceptTerms(page: Page) {
  const title = page.getByRole('dialog').getByRole('heading').first();
  await expect(title).toHaveText(/Health Declaration|Terms & Conditions/);
  const pages = (await title.innerText()) === 'Health Declaration' ? 2 : 1;
  for (let count = 0; count < pages; count++) {
    await page.getByTestId('declaration-tick').click();
    await page.getByTestId('declaration-accept').click();
  }
  await expect(page).toHaveURL(/\/checkin\/review-details/);
  await page.getByTestId('review-details-continue').waitFor();
}
