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

/** From window to aisle, the rows of three ordinary seats that are all free. */
export async function findFreeRows(page: Page) {
  await page.getByTestId('seat-15A').waitFor();
  const free = await page
    .locator('[data-testid^=seat-]:enabled[aria-pressed=false]')
    .evaluateAll((seats) => seats.map((seat) => seat.getAttribute('data-testid')));
  return ['3', '4', '5', '6', '7', '8', '9', '10', '11']
    .flatMap((row) => ['ABC', 'FED'].map((letters) => [...letters].map((letter) => `seat-${row}${letter}`)))
    .filter((seats) => seats.every((seat) => free.includes(seat)))
    .map((seats) => seats.map((seat) => page.getByTestId(seat)));
}
