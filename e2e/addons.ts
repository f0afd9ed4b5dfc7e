import type { Page } from '@playwright/test';
import { expect, skipGreeting } from './page';
import { enterEverybody, openTravellers } from './travellers';

/** Books the cheapest fare to Mumbai, and opens what can be added to it. */
export async function openAddons(page: Page, changes: Readonly<Record<string, string | number>> = {}) {
  await skipGreeting(page);
  await openTravellers(page, changes);
  await enterEverybody(page, Number(changes.adult ?? 1));
  await page.getByText('Continue').click();
  await expect(page).toHaveURL('/booking/addons');
  // The campaign asks once for each booking.
  await page.evaluate(() => localStorage.setItem('showTarlaMaxCampainPromptCount', '1'));
}
