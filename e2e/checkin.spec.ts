import type { Locator, Page } from '@playwright/test';
import decodeQR from 'qr/decode.js';
import { acceptTerms, buySeats, checkInButton, choose, completeDetails, fields, goOn, passengers } from './checkin';
import { expect, expectToBeUsableByAll, setCookie, signIn, skipGreeting, test } from './page';
import { openTrip, payByCard, statementOf } from './paying';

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
  test.slow(); // a whole check-in
  return skipGreeting(page);
});

test('a child keeps the seat in the first row that was paid before', async ({ page }) => {
  await page.goto('/checkin/trip-details?pnr=ROWONE&last=Sharma');
  await choose(page, ['Dev', 'Asha']);
  await page.getByText('Review & Pay').click();
  await expect(page).toHaveURL(/\/checkin\/boarding-pass/);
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
  await expect(page.getByText('FAMOPN')).toBeVisible();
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
    await choose(page, ['Dev', 'Priya']);
    await buySeats(page, 2);
    await page.getByText('Review & Pay').click();
    await expect(page).toHaveURL('/booking/prepayment');
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page).toHaveURL('/checkin/addons');
    await page.reload();
    await expect(page.getByTestId('addon-seats')).toHaveText('Modify');
    await page.goBack();
    await goOn(page);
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

test('a check-in goes on though another tab has opened another trip, and asks for its contacts after a reload', async ({
  page,
  context,
}) => {
  await page.goto('/checkin/trip-details?pnr=OPENED&last=Sharma');
  await choose(page, ['Priya']);
  const other = await context.newPage();
  await openTrip(other, 'RETURN');
  await page.getByTestId('addon-seats').click();
  await expect(page.getByTestId('seat-20B')).toBeVisible();
  await other.reload();
  await expect(other.getByText('RETURN').first()).toBeVisible();
  await page.reload();
  await expect(page).toHaveURL(/trip-details\?pnr=OPENED/);
  await expect(passengers(page, 'Priya').first()).toBeVisible();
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
  await expect(page.getByText(/^Boarding pass with your auto assigned seat will be emailed/)).toBeVisible();
});

test('whoever comes back for a seat of their own has the boarding pass at once', async ({ page }) => {
  const again = async () => {
    await page.goto('/checkin/trip-details?pnr=OPENED&last=Sharma');
    await choose(page, ['Dev']);
  };
  await again();
  await page.getByText('Review & Pay').click();
  await page.getByRole('button', { name: /auto check-in/i }).click();
  await expect(page).toHaveURL('/checkin/checked-in-sucess');

  await again();
  await page.getByTestId('auto-check-in').click();
  await buySeats(page, 1);
  await pay(page);
  await expect(page.getByRole('img', { name: /Boarding pass code/ })).toHaveCount(1);
});

/** What a scanner reads. */
async function readCode(code: Locator) {
  await code.scrollIntoViewIfNeeded();
  const picture = (await code.screenshot()).toString('base64');
  const image = await code.page().evaluate(async (source) => {
    const bytes = Uint8Array.from(atob(source), (letter) => letter.charCodeAt(0));
    const bitmap = await createImageBitmap(new Blob([bytes]));
    const { width, height } = bitmap;
    const canvas = new OffscreenCanvas(width, height).getContext('2d');
    canvas?.drawImage(bitmap, 0, 0);
    return { width, height, data: Array.from(canvas?.getImageData(0, 0, width, height).data ?? []) };
  }, picture);
  return decodeQR({ ...image, data: new Uint8Array(image.data) });
}

test('a family checks in for a flight abroad, and each has a pass that can be read', async ({ page }) => {
  await page.goto('/checkin/trip-details?pnr=GULFAM&last=Sharma');
  for (const name of ['Priya', 'Dev', 'Asha']) await passengers(page, name).first().click();
  await checkInButton(page).click();
  await acceptTerms(page);
  await expectToBeUsableByAll(page);
  const passports = fields(page, 'Passport Number');
  await expect(passports).toHaveCount(4);
  await passports.first().fill('AB/12345');
  await goOn(page);
  await expect(page.getByText('Enter a valid passport number')).toHaveCount(4);
  await expect(page.getByText('Enter a valid expiry date')).toHaveCount(4);
  await expect(page.getByRole('heading', { name: 'Traveller 1' })).toBeInViewport();
  await passports.first().fill('');
  const code = fields(page, 'Country Code').first();
  await code.fill('91'); // as most people write it
  await completeDetails(page);
  await page.getByTestId('nationalitySelection-field').last().click();
  await page.getByText('Nepal').click();
  await page.reload();
  await expect(passports.first()).toHaveValue('Z1234567');
  await expect(page.getByTestId('nationalitySelection-field').last()).toContainText('Nepal');
  await goOn(page);
  await expect(page).toHaveURL('/checkin/addons');

  await buySeats(page, 3);
  const answer = page.waitForResponse(/boardingPassWithJourneyKey/);
  await pay(page);
  const { data } = await (await answer).json();
  await page.getByRole('button', { name: 'Okay' }).click();
  const codes = page.getByRole('img', { name: /Boarding pass code/ });
  await expect(codes).toHaveCount(4);
  for (const [place, { qrCodeData }] of data.boardingPasses.entries()) {
    expect(await readCode(codes.nth(place))).toBe(qrCodeData);
  }
  await page.reload();
  await page.getByRole('button', { name: 'Okay' }).click();
  await expect(codes).toHaveCount(4);
  await page.getByRole('button', { name: 'Download' }).click();
  await expect(page.getByRole('link', { name: /Download the pass/ })).toHaveCount(4);
  await page.getByRole('button', { name: 'Close' }).click();
  await page.goBack();
  await expect(page).toHaveURL('/');
});

test('one of two has one pass, which opens and is sent alone', async ({ page, context }) => {
  await page.goto('/checkin/trip-details?pnr=OPENED&last=Sharma');
  await passengers(page, 'Dev').click();
  await checkInButton(page).click();
  await acceptTerms(page);
  await expect(fields(page, 'Passport Number')).toHaveCount(0);
  await completeDetails(page);
  await goOn(page);
  await page.getByTestId('addon-seats').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page).toHaveURL('/checkin/trip-details?pnr=OPENED&last=Sharma');
  await checkInButton(page).waitFor();
  await page.goForward();
  await page.getByTestId('review-details-continue').waitFor();
  await page.goForward();
  await expect(page).toHaveURL(/review-details/);
  await goOn(page);
  await buySeats(page, 1);
  await pay(page);
  await expect(page.getByRole('img', { name: /Boarding pass code/ })).toHaveCount(1);

  const opened = context.waitForEvent('page');
  for (const [task, address] of [
    ['Email', /sendMailForBoardingPassV2/],
    ['Download', /downloadBoardingPassV2/],
  ] as const) {
    const answered = page.waitForResponse(address);
    await page.getByRole('button', { name: task }).click();
    const answer = await answered;
    const { PassengerNumberList }: { PassengerNumberList: { firstName: string }[] } = answer.request().postDataJSON();
    expect(PassengerNumberList.map(({ firstName }) => firstName)).toEqual(['Dev']);
    if (task === 'Email') continue;
    const [pdf, ...others] = await answer.json();
    expect(others).toEqual([]);
    expect((await page.request.get(pdf)).headers()['content-type']).toBe('application/pdf');
  }
  await opened;
  await page.goBack(); // not to the bank
  await expect(page).toHaveURL('/');
});

test.describe('without a line', () => {
  test.use({ expectsFaults: true });

  test('a boarding pass stays in sight at the gate, without a line and after the session', async ({
    page,
    context,
  }) => {
    await page.clock.install();
    await page.goto('/checkin/trip-details?pnr=CHCKIN&last=Sharma');
    await page.getByTestId('trip-details-boarding-pass').click();
    await page.getByRole('dialog').getByRole('checkbox').first().click();
    await page.getByText('View', { exact: true }).click();
    const codes = page.getByRole('img', { name: /Boarding pass code/ });
    await readCode(codes.first());
    await context.setOffline(true);
    await page.clock.runFor(15 * 60_000);
    await expect(page.getByText('Your session')).toBeHidden();
    await readCode(codes.first());

    await page.getByText('Go Back To Home').click();
    await page.getByTestId('timer-end-start-over').click();
    await expect(page.getByText('We could not reach Velora. Please try again.')).toBeVisible();
    await context.setOffline(false);
    await page.getByTestId('timer-end-start-over').click();
    await expect(page.getByText('Your session has timed out')).toBeHidden();
  });
});
