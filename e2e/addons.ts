import type { Page } from '@playwright/test';
import { skipGreeting } from './page';
import { openResults } from './searches';

/** Books the cheapest fare to Mumbai for nameless travellers, and opens what can be added to it. */
export async function openAddons(page: Page, changes: Readonly<Record<string, string | number>> = {}) {
  await skipGreeting(page);
  await openResults(page, changes);
  await page.getByTestId('fare-tarlasaver').first().click();
  const isCreated = page.waitForResponse('**/booking/create*');
  await page.getByText('Add Travellers').click();
  await isCreated;
  await page.goto('/booking/addons');
}
