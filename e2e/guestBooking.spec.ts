import type { Page } from '@playwright/test';
import { expect, expectToBeUsableByAll, signIn, test } from './page';

const pnr = (page: Page) => page.getByLabel('Enter PNR / Ticket Number');

async function fetchByName(page: Page, locator: string, lastName: string) {
  await pnr(page).fill(locator);
  await page.getByLabel('Last Name').fill(lastName);
  await page.getByTestId('using-name-action-btn').click();
}

async function fetchByEmail(page: Page, locator: string, email: string) {
  await page.getByRole('tab', { name: 'Using Email' }).click();
  await pnr(page).fill(locator);
  await page.getByLabel('Email', { exact: true }).fill(email);
  await page.getByTestId('using-email-action-btn').click();
}

for (const { form, details } of [
  { form: '/checkin', details: '/checkin/trip-details' },
  { form: '/trips', details: '/trips/details' },
]) {
  test.describe(`the form of ${form}`, () => {
    test.beforeEach(({ page }) => page.goto(form));

    test('finds a booking by its PNR and a last name', async ({ page }) => {
      await fetchByName(page, 'oneway', 'Sharma');
      await expect(page.getByText('ONEWAY').first()).toBeVisible();
      await expect(page).toHaveURL(`${details}?pnr=ONEWAY&last=Sharma`);
    });

    test('finds a booking by its ticket number and an e-mail address', async ({ page }) => {
      await fetchByEmail(page, '33322155', 'priya.sharma@example.com');
      await expect(page.getByText('ONEWAY').first()).toBeVisible();
      await page.reload();
      await expect(page.getByText('ONEWAY').first()).toBeVisible();
    });

    test('finds the booking of a link in small letters', async ({ page }) => {
      await page.goto(`${form}?pnr=oneway&last=sharma`);
      await page.getByTestId('using-name-action-btn').click();
      await expect(page.getByText('ONEWAY').first()).toBeVisible();
    });

    test.describe('with a booking that is not there', () => {
      test.use({ expectsFaults: true });

      test('says so and keeps the entries', async ({ page }) => {
        await fetchByName(page, 'ABCDEF', 'Sharma');
        await expect(page.getByText('Unable to fetch your booking. Please check the inputs')).toBeVisible();
        await expect(pnr(page)).toHaveValue('ABCDEF');
      });

      test('offers the form to whoever followed an old link', async ({ page }) => {
        await page.goto(`${details}?pnr=ABCDEF&last=Sharma`);
        await expect(page.getByText('Unable to fetch your booking. Please check the inputs')).toBeVisible();
        await expect(page).toHaveURL(form);
      });
    });
  });
}

test('wrong entries are named until they are right at the next attempt', async ({ page }) => {
  await page.goto('/checkin');
  await fetchByName(page, 'ABCDEFG', '  ');
  await expect(page.getByText('Invalid PNR or Ticket Number')).toBeVisible();
  await expect(page.getByText('Invalid last name')).toBeVisible();
  await expectToBeUsableByAll(page);

  await fetchByEmail(page, '1234567A', 'priya@');
  await expect(page.getByText('Invalid PNR or Ticket Number')).toBeVisible();
  await expect(page.getByText('Invalid email address')).toBeVisible();

  await page.getByRole('tab', { name: 'Using Name' }).click();
  await expect(pnr(page)).toHaveValue('ABCDEFG');
  await expect(page.getByText('Invalid last name')).toBeVisible();
  await fetchByName(page, 'ONEWAY', 'Sharma');
  await expect(page.getByText('ONEWAY').first()).toBeVisible();
});

test('a cancelled booking cannot be checked in', async ({ page }) => {
  await page.goto('/checkin?pnr=NOTHNG&last=Sharma');
  await page.getByTestId('using-name-action-btn').click();
  await expect(page.getByText('This booking has been cancelled.')).toBeVisible();
  await expect(page).toHaveURL('/checkin?pnr=NOTHNG&last=Sharma');
});

test('a member opens one of the next trips', async ({ page }) => {
  await page.goto('/');
  await signIn(page);
  await page.getByText('Manage Bookings').click();
  await expect(page.getByText('Hi Priya,')).toBeVisible();
  await expect(page.getByText('Manage', { exact: true })).toHaveCount(2);
  await page.getByText('Manage', { exact: true }).first().click();
  await expect(page).toHaveURL(/trips\/details\?pnr=\w+&last=Sharma/);
  await expect(page.getByText('Payment Details')).toBeVisible();
});
