import type { Page } from '@playwright/test';
import { findFreeRows, openAddons } from './addons';
import { expect, expectToBeUsableByAll, setCookie, skipGreeting, test } from './page';
import { openResults } from './searches';
import { enterEverybody } from './travellers';

const seatCard = (page: Page) => page.getByRole('button', { name: 'Add: Choose Your Seat' });
const passenger = (page: Page, index: number) => page.getByTestId(`pax-${index}`);

test('leads from passenger to passenger and flight to flight, and keeps a whole row for one of them', async ({
  page,
}) => {
  test.slow(); // so many seats take their time on a busy machine
  await openAddons(page, { tripType: 2, adult: 2 });
  await seatCard(page).click();
  const [[window, middle, aisle] = [], [, elsewhere] = [], [, other] = []] = await findFreeRows(page);
  if (!window || !middle || !aisle || !elsewhere || !other) throw new Error('The cabin is too full');
  await expectToBeUsableByAll(page, '[role=group]');

  await elsewhere.click();
  await expect(passenger(page, 1)).toBeChecked();
  await window.click();
  await page.getByTestId('entireRow').click();
  await page.getByRole('checkbox').click();
  await page.getByText('Continue', { exact: true }).click();
  await expect(page.getByRole('tab', { name: 'BOM - DEL' })).toHaveAttribute('aria-selected', 'true');

  await page.getByRole('tab', { name: 'DEL - BOM' }).click();
  await passenger(page, 1).click();
  const row = [window, middle, aisle];
  for (const seat of row) await expect(seat).toHaveAttribute('aria-pressed', 'true');
  await other.click();
  await expect(page.getByText('Unassign Seat')).toBeVisible();
  await page.getByText('Cancel', { exact: true }).click();
  for (const seat of row) await expect(seat).toHaveAttribute('aria-pressed', 'true');
});

test('sells only TarlaMax seats to whoever came for them, also after a reload', async ({ page }) => {
  await openAddons(page, { adult: 2 });
  await page.getByRole('button', { name: 'Add: TarlaMax' }).click();
  await page.getByTestId('seat-15A').waitFor();
  await page.reload();
  const [[ordinary] = []] = await findFreeRows(page);
  const maxSeat = page.locator('[data-testid^=seat-12]:enabled').first();
  await ordinary?.click();
  await maxSeat.click();
  await expect(passenger(page, 0)).toContainText(/12[A-F]/);
});

test('a fare with TarlaMax is bought where the bundle itself is not on offer', async ({ page }) => {
  await page.route('**/ssrsForBooking*', async (route) => {
    const response = await route.fetch();
    const offers = await response.json();
    await route.fulfill({ response, json: { ...offers, tarlaMaxSSRs: { ...offers.tarlaMaxSSRs, seats: {} } } });
  });
  await skipGreeting(page);
  await openResults(page);
  await page.getByTestId('fare-tarlamax').first().click();
  await page.getByText('Add Travellers').click();
  await enterEverybody(page);
  await page.getByText('Continue').click();
  await expect(page).toHaveURL('/booking/addons/seatmap');
  await expect(page.getByTestId('seat-5B')).toHaveAccessibleName('5B, middle, not available');
  await page
    .getByRole('button', { name: /^(1|2|12)[BE], middle/, disabled: false })
    .first()
    .click();
  await expect(passenger(page, 0)).toContainText(/\d[BE]/);
  await page.getByText('Next', { exact: true }).click();
  await page.getByTestId('meal-VMAX').click();
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('Review & Pay').click();
  await expect(page).toHaveURL('/booking/prepayment');
});

test('a seat that the booking holds can be taken again', async ({ page }) => {
  await openAddons(page);
  await seatCard(page).click();
  const [[, middle] = [], [, elsewhere] = []] = await findFreeRows(page);
  if (!middle || !elsewhere) throw new Error('The cabin is too full');
  await middle.click();
  await page.getByText('Next', { exact: true }).click();
  await page.getByText('Review & Pay').click();
  await expect(page).toHaveURL('/booking/prepayment');

  await page.goBack();
  await page.getByRole('button', { name: 'Modify: Choose Your Seat' }).click();
  await page.getByRole('button', { name: /^Edit .* DEL - BOM/ }).click();
  for (const seat of [elsewhere, middle]) {
    await seat.click();
    await expect(seat).toHaveAttribute('aria-pressed', 'true');
  }
});

test('a combo is not sold once its meals are sold out, nor kept by whoever had its seat', async ({ page }) => {
  await openAddons(page);
  const total = page.getByTestId('price-footer-amount');
  const fare = await total.textContent();
  const comboCard = page.getByRole('button', { name: 'Add: Seat + Meal Combo' });
  const takeSeat = async () => {
    await comboCard.click();
    const [[, middle] = []] = await findFreeRows(page);
    await middle?.click();
  };
  await takeSeat();
  await page.getByText('Next', { exact: true }).click();
  await page.getByTestId('meal-VGML').waitFor();

  await page.route('**/ssrsForBooking*', async (route) => {
    const response = await route.fetch();
    const { meals, ...others } = await response.json();
    const soldOut = JSON.parse(JSON.stringify(meals).replace(/"available":\d+/g, '"available":0'));
    await route.fulfill({ response, json: { ...others, meals: soldOut } });
  });
  await page.reload();
  await page.getByText('Next', { exact: true }).click();
  await expect(page.getByRole('alert')).toContainText('None of its meals is left: DEL - BOM');
  await expect(total).toHaveText(fare ?? '');

  await takeSeat();
  await expect(page.getByRole('alert')).toContainText('Seat + Meal Combo is sold out');
  await expect(passenger(page, 0)).not.toContainText(/\d[A-F]/);
});

test.describe('with requests that fail', () => {
  test.use({ expectsFaults: true });

  test('loads a seat map again that could not be loaded', async ({ page, context }) => {
    await openAddons(page);
    await setCookie(page, 'refuse', '500 /seat/maps');
    await seatCard(page).click();
    await expect(page.getByRole('alert')).toContainText('could not be loaded');
    await context.clearCookies({ name: 'refuse' });
    await page.getByText('Load Again').click();
    await expect(page.getByTestId('seat-15A')).toBeVisible();
  });

  test('takes the seat all the same where no empty one can be priced, with the keyboard alone', async ({ page }) => {
    await openAddons(page, { adult: 2 });
    await setCookie(page, 'refuse', '500 /getEmptySeatFare');
    await seatCard(page).click();
    await page.getByTestId('seat-15A').waitFor();
    const press = (...keys: string[]) =>
      keys.reduce((done, key) => done.then(() => page.keyboard.press(key)), Promise.resolve());
    const focused = page.locator('[data-testid^=seat-]:focus');

    await passenger(page, 0).focus();
    await press('Tab');
    const maxSeat = await focused.getAttribute('data-testid');
    await press('Enter');
    await expect(passenger(page, 1)).toBeChecked();
    await press('ArrowDown', 'ArrowDown', 'ArrowDown', 'Enter');
    await expect(page.locator('[data-testid^=seat-][aria-pressed=true]')).toHaveCount(2);

    await press('Shift+Tab', 'ArrowUp', 'Space', 'Tab', 'ArrowDown', 'ArrowDown', 'ArrowDown', 'ArrowDown');
    const seat = await focused.getAttribute('data-testid');
    await press('Enter');
    await expect(page.getByText('Hang on!')).toBeVisible();
    await press('Tab', 'Enter');
    await expect(page.getByTestId(seat ?? '')).toHaveAttribute('aria-pressed', 'true');
    await expect(page.getByTestId(maxSeat ?? '')).toHaveAttribute('aria-pressed', 'false');
  });
});
