import type { Page } from '@playwright/test';
import { expect, expectToBeUsableByAll, setCookie, signIn, skipGreeting, test } from './page';
import { payByCard, statementOf } from './paying';

const checkInButton = (page: Page) => page.getByTestId('trip-details-check-in');

const passengers = (page: Page, name: string) => page.getByRole('checkbox', { name: new RegExp(name) });

/** Ticks passengers on the journey whose details show, and goes on. */
async function choose(page: Page, names: readonly string[]) {
  for (const name of names) await passengers(page, name).first().click();
  await checkInButton(page).click();
  await expect(page).toHaveURL('/checkin/addons');
}

/** Middle seats that cost something: beside others the one next to them is offered too. */
async function buySeats(page: Page, count: number) {
  await page.getByTestId('addon-seats').click();
  for (let chosen = 0; chosen < count; chosen++) {
    await page.getByTestId('seat-20B').waitFor();
    await page
      .getByRole('button', { name: /middle, ₹ [1-9]/, pressed: false, disabled: false })
      .last()
      .click();
  }
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await expect(page).toHaveURL('/checkin/addons');
}

const pay = async (page: Page) => {
  await page.getByText('Review & Pay').click();
  await expect(page).toHaveURL('/booking/prepayment');
  const order = await payByCard(page);
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL(/\/checkin\/boarding-pass/);
  return order;
};

/** Who was to be checked in, request by request. */
function watchCheckins(page: Page) {
  const asked: string[][] = [];
  page.on('request', (request) => {
    if (!request.url().endsWith('/checkinForBooking')) return;
    const { PassengerNumberList }: { PassengerNumberList: { firstName: string }[] } = request.postDataJSON();
    asked.push(PassengerNumberList.map(({ firstName }) => firstName));
  });
  return asked;
}

test.beforeEach(({ page }) => {
  test.slow(); // the whole road of a check-in
  return skipGreeting(page);
});

test('two of a family take their seats, pay and are checked in; the others can follow', async ({ page }) => {
  const asked = watchCheckins(page);
  await page.goto('/');
  await page.getByText('Web Check-in', { exact: true }).first().click();
  await page.getByTestId('using-name-input-pnr').getByRole('textbox').fill('FAMOPN');
  await page.getByTestId('using-name-input-last-name').getByRole('textbox').fill('Sharma');
  await page.getByTestId('using-name-action-btn').click();
  await expect(checkInButton(page)).toBeDisabled();
  await expectToBeUsableByAll(page);
  await choose(page, ['Priya', 'Asha']);
  await buySeats(page, 4);
  const order = await pay(page);
  expect(asked).toEqual([['Priya', 'Asha']]);
  expect(await statementOf(page, order)).toEqual([[1, 'FAMOPN']]);

  await page.goto('/profile/sign-in');
  await signIn(page);
  await expect(page).not.toHaveURL('/profile/sign-in');
  await page.goto('/checkin/checkedin-trips');
  await expect(page.getByText('FAMOPN')).toBeVisible();
  await page.goto('/checkin/checkinable-trips');
  await expectToBeUsableByAll(page);
  await page.getByText('FAMOPN').locator('../..').getByRole('button', { name: 'Check-in' }).click();
  await expect(page.getByText('checked-in', { exact: true })).toHaveCount(2);
  await expect(passengers(page, 'Priya')).toHaveCount(0);
  await expect(passengers(page, 'Dev')).toHaveCount(1);
});

test.describe('with a request that is refused', () => {
  test.use({ expectsFaults: true });

  test('the choice outlives the way back, a reload and another tab, and what is paid is not paid again', async ({
    page,
    context,
  }) => {
    const asked = watchCheckins(page);
    await page.goto('/checkin/trip-details?pnr=OPENED&last=Sharma');
    await choose(page, ['Priya', 'Dev']);
    await buySeats(page, 2);
    await page.getByText('Review & Pay').click();
    await expect(page).toHaveURL('/booking/prepayment');
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page).toHaveURL('/checkin/addons');
    await page.reload();
    await expect(page.getByTestId('addon-seats')).toHaveText('Modify');
    const other = await context.newPage();
    await other.goto('/');
    await expect(other.getByText('Web Check-in').first()).toBeVisible();

    await setCookie(page, 'refuse', '400 /checkinForBooking BookingWasModified');
    const order = await pay(page);
    expect(asked).toEqual([['Priya', 'Dev']]);
    await context.clearCookies({ name: 'refuse' });
    await page.getByRole('button', { name: 'RETRY' }).click();
    await choose(page, ['Priya', 'Dev']);
    await page.getByText('Review & Pay').click();
    await expect(page).toHaveURL(/\/checkin\/boarding-pass/);
    expect(asked).toHaveLength(2);
    expect((await statementOf(page, order)).filter(([charges]) => charges)).toEqual([[1, 'OPENED']]);
  });
});

test('whoever leaves the seats to the airline stays checked in when others join them', async ({ page }) => {
  await page.goto('/checkin/addons');
  await expect(page).toHaveURL('/checkin');
  for (const names of [
    ['Priya', 'Asha'],
    ['Asha', 'Dev'],
  ]) {
    await page.goto('/checkin/trip-details?pnr=GULFGO&last=Sharma');
    await choose(page, names);
    await page.getByText('Review & Pay').click();
    await page.getByRole('button', { name: /auto check-in/i }).click();
    await expect(page).toHaveURL('/checkin/checked-in-sucess');
  }
  await page.goto('/checkin/trip-details?pnr=GULFGO&last=Sharma');
  await expect(page.getByText('auto check-in')).toHaveCount(3);
});
