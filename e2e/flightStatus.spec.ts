import type { Page } from '@playwright/test';
import { expect, expectToBeUsableByAll, setCookie, skipGreeting, test } from './page';
import { dayIn } from './searches';

const card = (page: Page) => page.getByTestId('flight-status-card').first();
const addressOf = (day: string, from = 'DEL', to = 'BOM') =>
  new RegExp(`/flight-status/results\\?dateLabel=${day}&source=${from}&destination=${to}$`);

async function chooseStation(page: Page, end: 'source' | 'destination', code: string) {
  await page.getByTestId(`flightstatus-${end}-btn`).click();
  await page.getByTestId(`station-${code}`).first().click();
}

test.beforeEach(({ page }) => skipGreeting(page));

test('shows the flights of a route, day by day, also after a reload', async ({ page }) => {
  test.slow();
  await page.goto('/');
  await page.getByTestId('flightStatus').click();
  await page.getByTestId('flightstatus-search-btn').click();
  await expect(page.getByText('Please enter flight details or flight no')).toBeVisible();
  await chooseStation(page, 'source', 'DEL');
  await chooseStation(page, 'destination', 'BOM');
  await expectToBeUsableByAll(page);
  await page.getByTestId('flightstatus-search-btn').click();
  await expect(card(page)).toContainText('Departure from Delhi');
  await expectToBeUsableByAll(page);

  await page.getByTestId('Yesterday_result').click();
  await expect(card(page)).toContainText(/Arrived|Cancelled/);
  await page.getByTestId('Tomorrow_result').click();
  await expect(page).toHaveURL(addressOf('Tomorrow'));
  await expect(card(page)).toContainText(`on ${dayIn(1, 'D MMM')}`);
  await page.reload();
  await expect(card(page)).toContainText(`on ${dayIn(1, 'D MMM')}`);
  await page.getByTestId('flightstatus-back-btn').click();
  await expect(page.getByTestId('Tomorrow_testID')).toBeChecked();
});

test('changes the search over its results', async ({ page }) => {
  const routes: string[] = [];
  page.on('request', (request) => {
    if (!request.url().endsWith('/fetchFlightStatus')) return;
    const { origin, destination } = request.postDataJSON();
    routes.push(origin + destination);
  });
  await page.goto('/flight-status/results?source=DEL&destination=BOM&dateLabel=x');
  await expect(page.getByTestId('Today_result')).toHaveAttribute('aria-selected', 'true');
  await expect(card(page)).toBeVisible();

  await page.getByText('Modify', { exact: true }).click();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(card(page)).toBeVisible();

  await page.getByText('Modify', { exact: true }).click();
  await expect(page.getByTestId('flightstatus-source-code')).toHaveText('DEL');
  await chooseStation(page, 'source', 'BLR');
  await chooseStation(page, 'destination', 'HYD');
  await page.getByTestId('flightstatus-search-btn').click();
  await expect(page).toHaveURL(addressOf('Today', 'BLR', 'HYD'));
  await expect(card(page)).toContainText('Departure from Bengaluru');
  await page.getByTestId('Today_result').click();
  await expect(page.getByRole('heading', { name: 'Bengaluru Hyderabad' })).toBeVisible();
  await expect.poll(() => routes.slice(-2)).toEqual(['BLRHYD', 'BLRHYD']);
});

test.describe('without an answer from the backend', () => {
  test.use({ expectsFaults: true });

  test('says so, and finds stations and flights at the next attempt', async ({ page }) => {
    await setCookie(page, 'refuse', '500 /getStationDetails');
    await page.goto('/flight-status');
    await page.getByTestId('flightstatus-source-btn').click();
    await expect(page.getByRole('button', { name: /try again/i })).toBeVisible();
    await setCookie(page, 'refuse', '500 /fetchFlightStatus');
    await page.getByRole('button', { name: /try again/i }).click();
    await page.getByTestId('station-DEL').first().click();
    await chooseStation(page, 'destination', 'BOM');

    await page.getByTestId('flightstatus-search-btn').click();
    await expect(page.getByText('We could not look up the flights.')).toBeVisible();
    await expect(page.getByText('Sorry. There are no flights available.')).toBeHidden();
    await page.context().clearCookies();
    await page.getByTestId('flightstatus-try-again').click();
    await expect(card(page)).toBeVisible();
  });
});
