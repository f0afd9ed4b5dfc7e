import type { Page } from '@playwright/test';
import {
  changeSettings,
  delayAnswer,
  expect,
  expectToBeUsableByAll,
  layoutShift,
  signIn,
  skipGreeting,
  test,
} from './page';

const tabs = (page: Page) => page.getByTestId('test-id-flights');
const checkIn = (page: Page) => page.getByTestId('webcheckin');

test.describe('a newcomer to the mobile web site', () => {
  test.beforeEach(({ page }) => page.goto('/'));

  test('is greeted once and may go on as a guest', async ({ page }) => {
    await expect(page.getByTestId('login-submit-btn')).toBeVisible();
    await expectToBeUsableByAll(page);
    await page.getByTestId('guest-submit-btn').click();
    await expect(tabs(page)).toBeVisible();
    await page.reload();
    await expect(tabs(page)).toBeVisible();
  });

  test('is not asked to sign in for making a wide window narrow', async ({ page }) => {
    await page.evaluate(() => localStorage.clear());
    await page.setViewportSize({ width: 1280, height: 844 });
    await page.reload();
    await expect(page.getByTestId('home-page-flight-cta')).toBeVisible();
    await page.setViewportSize({ width: 800, height: 1280 });
    await expect(page.getByTestId('search-source-btn')).toBeVisible();
  });

  test('keeps the entries while choosing a country', async ({ page }) => {
    await page.getByRole('textbox', { name: 'Password' }).fill('secret');
    await page.getByTestId('countrySelection-field').click();
    await page.getByTestId('country-AU').click();
    await expect(page.getByTestId('countrySelection-field')).toContainText('+61');
    await expect(page.getByRole('textbox', { name: 'Password' })).toHaveValue('secret');
  });

  test.describe('with a wrong password first', () => {
    test.use({ expectsFaults: true });

    test('signs in at the second attempt', async ({ page }) => {
      await signIn(page, 'wrong');
      await expect(page.getByText('Invalid Password')).toBeVisible();
      await signIn(page);
      await expect(page.getByText('Hi Priya')).toBeVisible();
    });
  });
});

test.describe('a member', () => {
  test.beforeEach(async ({ page }) => {
    await page.goto('/');
    await signIn(page);
    await expect(page.getByText('Hi Priya')).toBeVisible();
  });

  test('opens the pages of the club from the menu and signs out there', async ({ page }) => {
    await page.getByTestId('home-login').click();
    await expect(page.getByText('Hi Priya, TC Point: 4250')).toBeVisible();
    await expectToBeUsableByAll(page, '[role=dialog]');
    await page.getByText('My Profile').click();
    await expect(page.frameLocator('iframe').getByText('Hello Priya')).toBeVisible();
    await page.goBack();
    await page.getByText('Log Out').click();
    await expect(page.getByText('You have been successfully logged out.')).toBeVisible();
    await expect(page.getByTestId('home-login')).toHaveText('Login');
  });

  test('is led to the trips that can be checked in', async ({ page }) => {
    await expect(checkIn(page)).toHaveAttribute('href', '/checkin/checkinable-trips');
  });
});

test.describe('a guest', () => {
  test.beforeEach(({ page }) => skipGreeting(page));

  for (const width of [390, 1280]) {
    test(`finds the home screen in order, ${width} wide`, async ({ page }) => {
      await page.setViewportSize({ width, height: 844 });
      await page.goto('/');
      await expect(checkIn(page)).toHaveAttribute('href', '/checkin');
      await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
      await expectToBeUsableByAll(page);
    });
  }

  test('sees nothing jump while the offers load', async ({ page }) => {
    await delayAnswer(page, '**/homeBanners');
    await page.goto('/');
    await expect(page.getByLabel('Offer 1')).toBeVisible();
    expect(await layoutShift(page)).toBeLessThan(0.02);
  });

  test('sees the offers wherever the window is narrow', async ({ page }) => {
    const offer = page.getByLabel('Offer 1');
    await page.setViewportSize({ width: 1280, height: 844 });
    await page.goto('/');
    await expect(page.getByTestId('home-page-flight-cta')).toBeVisible();
    await expect(offer).toBeHidden();
    await page.setViewportSize({ width: 800, height: 1280 });
    await expect(offer).toBeVisible();
    await page.setViewportSize({ width: 1280, height: 844 });
    await expect(offer).toBeHidden();
  });

  test('searches again with one tap', async ({ page }) => {
    const station = (stationCode: string, fullName: string) => ({ stationCode, fullName });
    const search = {
      origin: station('DEL', 'Delhi'),
      destination: station('GOI', 'Goa'),
      onWardDate: '2030-05-01T12:00:00.000Z',
      returnDate: '',
      pax: { adult: 2, child: 0, infant: 0, srCitizen: 0 },
      tripType: '1',
      flow: '',
    };
    await page.addInitScript(
      (rawData) => {
        localStorage.setItem('recentSearches', JSON.stringify({ rawData, expires: Date.now() + 60_000 }));
      },
      [search],
    );
    await page.goto('/');
    await page.getByText('Delhi to Goa').click();
    await expect(page).toHaveURL(/\/search\?from=DEL&to=GOI&tripType=1&departure=2030-05-01&adult=2/);
  });

  test('learns why a service is closed', async ({ page }) => {
    await changeSettings(page, '/featureconfig/getAllFeatureConfig', { disableFlightStatus: true });
    await page.goto('/');
    await page.getByTestId('flightStatus').click();
    await expect(page.getByText('This feature is currently unavailable')).toBeVisible();
  });

  for (const hash of [
    '#date-picker',
    '#traveler-form',
    '#currency-form',
    '#sourceautocomplete',
    '#destinationautocomplete',
    '#spinWheel-form',
    '#contactUs',
  ]) {
    test(`${hash} survives a reload and closes with the browser's back`, async ({ page }) => {
      await page.goto('/');
      await expect(tabs(page)).toBeVisible();
      await page.evaluate((opened) => {
        location.hash = opened;
      }, hash);
      await expect(tabs(page)).toBeHidden();
      await page.reload();
      await expect(page.getByTestId('application-id')).toBeVisible();
      await expect(tabs(page)).toBeHidden();
      await page.goBack();
      await expect(tabs(page)).toBeVisible();
    });
  }

  test('steps back to the home screen from an address that a friend has sent', async ({ page }) => {
    await page.goto('/#contactUs');
    await page.getByTestId('notfound-back-btn').click();
    await expect(tabs(page)).toBeVisible();
  });

  test.describe('without a backend', () => {
    test.use({ expectsFaults: true });

    test('still has the home screen, whose offers come with the connection', async ({ page }) => {
      await page.route('**/api/**', (route) => route.abort());
      await page.goto('/');
      await expect(checkIn(page)).toBeVisible({ timeout: 8000 });
      await checkIn(page).click({ trial: true });
      await expect(page.getByTestId('app-loader')).toBeHidden();
      await expect(page.getByLabel('Offer 1')).toBeHidden();
      await page.unroute('**/api/**');
      await expect(page.getByLabel('Offer 1')).toBeVisible({ timeout: 10_000 });
      await expect(page.getByText('Weekend by the sea')).toBeVisible();
    });
  });
});

test.describe('on a bad line', () => {
  test.use({ expectsFaults: true });

  test('what opens from the home screen is loaded ahead, but for the part that was lost', async ({ page }) => {
    await skipGreeting(page);
    await page.route('**/assets/StationScreen-*', (route) => route.abort());
    const calendar = page.waitForEvent('requestfinished', (request) => request.url().includes('DatePickerScreen-'));
    await page.goto('/');
    await calendar;
  });
});
