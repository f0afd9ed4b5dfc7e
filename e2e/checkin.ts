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

export const fields = (page: Page, name: string) => page.getByRole('textbox', { name });

/** Fills in what the booking doesn't know of those who check in. */
export async function completeDetails(page: Page) {
  for (const [name, text] of Object.entries({
    'Email Address': 'sharma@example.com',
    'Mobile No': '9876543210',
    'Passport Number': 'Z1234567',
  })) {
    for (const field of await fields(page, name).all()) if (!(await field.inputValue())) await field.fill(text);
  }
  for (const day of await page.getByRole('group', { name: /Date of birth|Expiry Date/ }).all()) {
    // The list of years begins ten years early.
    for (const [part, index] of Object.entries({ Day: 1, Month: 1, Year: 12 })) {
      const choice = day.getByLabel(part, { exact: true });
      if ((await choice.locator('option:checked').innerText()) === part) await choice.selectOption({ index });
    }
  }
}

export const goOn = (page: Page) => page.getByTestId('review-details-continue').click();

/** Ticks passengers on the journey whose details show, and goes on to their add-ons. */
export async function choose(page: Page, names: readonly string[]) {
  for (const name of names) await passengers(page, name).first().click();
  await checkInButton(page).click();
  await acceptTerms(page);
  await completeDetails(page);
  await goOn(page);
  await expect(page).toHaveURL('/checkin/addons');
}

/** Middle seats that cost something: beside others the one next to them is offered too. */
export async function buySeats(page: Page, count: number) {
  await page.getByTestId('addon-seats').click();
  for (let chosen = 0; chosen < count; chosen++) {
    await page.getByTestId('seat-20B').waitFor();
    await page
      .getByRole('button', { name: /middle, ₹ [1-9]/, pressed: false, disabled: false })
      .last()
      .click();
    await page.waitForTimeout(200); // the next passenger's turn comes a moment later
  }
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await expect(page).toHaveURL('/checkin/addons');
}
