import type { Page } from '@playwright/test';
import { expect, expectToBeUsableByAll, signIn, skipGreeting, test } from './page';
import { dayIn, openResults } from './searches';

test.use({ viewport: { width: 1280, height: 800 } });

const station = (page: Page, name: 'From' | 'To') => page.getByRole('combobox', { name, exact: true });
const calendarDay = (page: Page, days: number) => page.getByLabel(dayIn(days, 'dddd, D MMMM YYYY'));
const search = (page: Page) => page.getByTestId('home-page-flight-cta').click();
const menu = (page: Page, label: string) => page.getByTestId(`test-id-${label}`);

test.beforeEach(({ page }) => skipGreeting(page));

test('typed names lead through the search, and it can be changed on the results', async ({ page }) => {
  await page.goto('/');
  await station(page, 'From').click();
  await page.keyboard.type('mumbai');
  await page.keyboard.press('Tab');
  await expect(station(page, 'From')).toHaveValue('Mumbai (BOM)');
  await expect(station(page, 'To')).toBeFocused();
  await page.getByTestId('station-DEL').click();
  await calendarDay(page, 4).click();
  await page.getByTestId('home-page-travellers').click();
  await page.getByTestId('Adult-testID-plus-one-cta').click();
  await expectToBeUsableByAll(page);
  await page.getByTestId('home-page-travellers-done-cta').click();
  await search(page);
  await expect(page).toHaveURL(new RegExp(`/search\\?from=BOM&to=DEL&tripType=1&departure=${dayIn(4)}&adult=2&`));

  await page.getByTestId('modify-search').click();
  await expect(station(page, 'From')).toHaveValue('Mumbai (BOM)');
  await page.getByTestId('home-page-travellers').click();
  await expect(page.getByTestId('home-page-travellers-done-cta')).toBeInViewport({ ratio: 1 });
  await page.getByTestId('home-page-currency').click();
  await page.keyboard.press('Escape'); // closes the list alone
  await page.getByTestId('home-page-currency').click();
  await page.getByRole('button', { name: /^AED/ }).click();
  await search(page);
  await expect(page).toHaveURL(/from=BOM&to=DEL&.*currency=AED/);
});

test('a search that was opened by its address leads on to other stations', async ({ page }) => {
  await openResults(page, { to: 'BKK' });
  await page.getByTestId('modify-search').click();
  const student = page.getByRole('radio', { name: 'Student' });
  await expect(student).toBeDisabled();
  await station(page, 'To').click();
  await page.getByTestId('station-GOI').click();
  await expect(student).toBeEnabled();
  await page.keyboard.press('Escape');
  await search(page);
  await expect(page).toHaveURL(/from=DEL&to=GOI/);
});

test('the keyboard alone fills in the search, and a window that changes its width keeps it', async ({ page }) => {
  await page.goto('/');
  await station(page, 'From').focus();
  await page.keyboard.type('calcutta');
  await page.keyboard.press('Enter');
  await expect(station(page, 'To')).toBeFocused();
  await page.keyboard.type('patna');
  await page.keyboard.press('Enter');
  await expect(calendarDay(page, 7)).toBeFocused();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('departure-date-dropdown-label-test-id')).toContainText(dayIn(8, 'ddd, D MMM YYYY'));

  await page.getByTestId('round-trip-radio-button').click();
  await search(page);
  await expect(page.getByText('Please select a date for the return trip')).toBeVisible();
  await page.setViewportSize({ width: 390, height: 844 });
  await expect(page.getByTestId('search-source-code')).toHaveText('CCU');
  await page.setViewportSize({ width: 1280, height: 800 });
  await expect(station(page, 'To')).toHaveValue('Patna (PAT)');
});

test.describe('on a laptop', () => {
  test.use({ viewport: { width: 1366, height: 641 } });

  /** The chosen day stands in the last row of its month. */
  async function openHome(page: Page) {
    await page.clock.setFixedTime('2026-12-24T10:00');
    await page.goto('/');
    return page.getByLabel('Thursday, 31 December 2026');
  }

  async function openDrawer(page: Page) {
    await openResults(page);
    await page.getByTestId('modify-search').click();
    return calendarDay(page, 10);
  }

  for (const [place, open] of Object.entries({ 'the home page': openHome, 'the results': openDrawer })) {
    test(`keys alone choose the stations on ${place}, and lead to a calendar in sight`, async ({ page }) => {
      const chosenDay = await open(page);
      const [from, to] = [station(page, 'From'), station(page, 'To')];
      const press = async (...keys: string[]) => {
        for (const key of keys) await page.keyboard.press(key);
      };
      await from.focus();
      await expect(from).toHaveAttribute('aria-expanded', 'true');
      await expectToBeUsableByAll(page);
      await press('Tab');
      await expect(to).toBeFocused();
      await press('Shift+Tab', 'Escape');
      await expect(from).toBeFocused();
      await expect(from).toHaveAttribute('aria-expanded', 'false');

      await press('ArrowDown', 'ArrowDown', 'ArrowDown', 'Enter');
      await expect(from).toHaveValue('Ahmedabad (AMD)');
      await expect(to).toBeFocused();
      const reached = page.getByRole('option', { selected: true });
      await expect(to).toHaveAttribute('aria-expanded', 'true');
      await press('ArrowUp');
      await expect(reached).toBeInViewport({ ratio: 1 });
      await press('ArrowRight');
      await expect(reached).toContainText('Agartala');
      await press('Enter');
      await expect(to).toHaveValue('Agartala (IXA)');
      await expect(chosenDay).toBeFocused();
      const later = page.getByLabel('Later months');
      await expect(later).toBeInViewport({ ratio: 1 });
      while (await later.isEnabled()) await later.press('Enter');
      await expect(page.getByLabel('Earlier months')).toBeFocused();
    });
  }
});

test.describe('when the stations fail to load', () => {
  test.use({ expectsFaults: true });

  test('the search form asks for them again', async ({ page }) => {
    await page.route('**/getStationDetails*', (route) => route.abort(), { times: 1 });
    await page.goto('/');
    await station(page, 'To').click();
    await page.getByRole('button', { name: 'Try Again' }).click();
    await page.getByTestId('station-BOM').click();
    await expect(station(page, 'To')).toHaveValue('Mumbai (BOM)');
  });
});

test('a menu opens for the pointer, a press and the keyboard', async ({ page }) => {
  await page.goto('/');
  const addons = menu(page, 'Add-ons');
  const row = menu(page, 'TarlaFlex');
  await addons.hover();
  await expect(row).toBeInViewport();
  await row.hover();
  await expect(row).toHaveAttribute('href', /\/TarlaFlexFare\.aspx$/);
  await page.mouse.move(640, 700);
  await expect(row).toBeHidden();

  await addons.focus();
  await page.keyboard.press('Enter');
  await expect(row).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(row).toBeHidden();
  await expect(addons).toBeFocused();
});

test('a member finds points, pages and the next trips', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('home-login').click();
  await signIn(page);
  const member = page.getByTestId('home-login');
  await expect(member).toContainText('Hi Priya');
  await expect(member).toContainText('TC Points');
  await page.getByTestId('upcoming-trip-OPENED').click();
  await expect(page).toHaveURL(/\/trips\/details\?pnr=OPENED/);

  await page.goto('/');
  await member.click();
  await page.getByTestId('site-log-out').click();
  await expect(member).toHaveText('Login');
});
