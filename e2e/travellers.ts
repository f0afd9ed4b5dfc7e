import type { Page } from '@playwright/test';
import { expect } from './page';
import { openResults } from './searches';

export const field = (page: Page, testID: string) => page.getByTestId(testID).locator('input');

/** Books the cheapest fare of a search, and opens the page of those who fly. */
export async function openTravellers(page: Page, changes: Parameters<typeof openResults>[1] = {}) {
  await openResults(page, changes);
  if (changes.tripType === 2) {
    await page.getByTestId('fare-tarlasaver').click();
    await expect(page.getByText('Select Return Journey')).toBeVisible();
  }
  await page.getByText('Add Travellers').click();
  await expect(page.getByText('Contact Details')).toBeVisible();
}

export async function enterContact(page: Page) {
  await field(page, 'contact-first-name').fill('Anita');
  await field(page, 'contact-last-name').fill('Rao');
  await field(page, 'contact-email').fill('anita@example.com');
  await field(page, 'booking-page-contact-mobile').fill('9876500000');
}

export async function saveTraveller(page: Page, who: string, first: string) {
  await expect(page.getByRole('heading', { name: who })).toBeVisible();
  await expect(field(page, 'traveller-first-name')).toHaveValue('');
  await field(page, 'traveller-first-name').fill(first);
  await field(page, 'traveller-last-name').fill('Rao');
  await page.getByTestId('traveller-save').click();
}

const names = ['Anita', 'Vikram', 'Mira', 'Dev', 'Tara'];

/** Enters a contact and so many adults. */
export async function enterEverybody(page: Page, adults = 1) {
  await enterContact(page);
  await page.getByText('Add Traveller').click();
  for (const [index, name] of names.slice(0, adults).entries()) await saveTraveller(page, `Adult ${index + 1}`, name);
  await expect(page.getByText(`${adults}/${adults} Traveller`)).toBeVisible();
}
