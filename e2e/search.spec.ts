/*
 * Runs the results page from a search to the booking, on a server whose answers the tests await,
 * abort or have refused. openResults leads to the page with given search parameters, and small
 * locators then pick flights, fares, dialogs and the total. Chosen fares are checked in three
 * places: the pressed button, the total in the footer, and the body of the booking request. Many
 * steps use the browser's back button or a reload, because dialogs, the chosen fare and the steps
 * of a round trip are tied to the history. Waits for requests are set up before the click that
 * causes them.
 */
import type { Page } from '@playwright/test';
import { expect, expectToBeUsableByAll, setCookie, test } from './page';
import { dayIn, openResults } from './searches';

/** How the strip of days names one. */
const CELL = 'ddd, D MMM';

/**
 * Four people, but the booking page counts three travellers, 2 adults and 1 child: the infant is
 * not in that number.
 */
const family = { adult: 2, child: 1, srCitizen: 0, infant: 1 };
const roundTrip = { tripType: 2, return: dayIn(14) };

/**
 * The index starts at 0, so 3 means the fourth flight in the order shown at that moment. Sorting
 * changes what it points to.
 */
const journey = (page: Page, index: number) => page.getByTestId('journey').nth(index);
const fare = (page: Page, type: string) => page.getByTestId(`fare-tarla${type}`);
const total = (page: Page) => page.getByTestId('price-footer-amount');
/**
 * Drops everything but digits and points, so "₹5,499.50" becomes 5499.5. Pass text with a single
 * amount: the digits of two would run together into one number.
 */
const amountIn = (text: string) => Number(text.replace(/[^\d.]/g, ''));
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });

// The width is part of the title because Playwright refuses two tests with the same title in one
// file.
for (const width of [390, 1280]) {
  test(`a family compares the fares of a flight and books one, ${width} wide`, async ({ page }) => {
    await page.setViewportSize({ width, height: 844 });
    await openResults(page, family);
    await expect(journey(page, 0).getByRole('button', { expanded: true })).toBeVisible();
    await expect(fare(page, 'saver')).toHaveAttribute('aria-pressed', 'true');
    // The saver fare is chosen at first, and its total is the mark that the flex fare must exceed
    // later.
    const cheapest = amountIn(await total(page).innerText());
    await expectToBeUsableByAll(page);

    await page.getByText('Compare All Fares').click();
    await expect(dialog(page, 'Fare Comparison').getByText('Extra legroom')).toBeVisible();
    await expectToBeUsableByAll(page, '[role=dialog]');
    // Back closes the comparison and stays on the results, so the open dialog has a history entry
    // of its own.
    await page.goBack();
    await expect(dialog(page, 'Fare Comparison')).toBeHidden();

    await page.getByRole('button', { name: 'Departure Time' }).click();
    const [first, second, third] = await page.getByTestId('journey').allTextContents();
    // toSorted compares plain strings, so this shows the order of departure as long as the text of
    // a flight starts with a time of two-digit hours: "06:10" comes before "14:00". Three flights
    // are enough to tell.
    expect([first, second, third]).toEqual([first, second, third].toSorted());

    await journey(page, 3).getByRole('button').click();
    await fare(page, 'flex').click();
    await expect(fare(page, 'flex')).toHaveAttribute('aria-pressed', 'true');
    // The total changes some time after the click, and innerText reads just once. Polling repeats
    // the reading until the amount has risen.
    await expect.poll(async () => amountIn(await total(page).innerText())).toBeGreaterThan(cheapest);
    // The footer's text is split at its line breaks and the second line is the price. It is read
    // after the poll, so it belongs to the flex fare and can be looked for on the booking page.
    const [, price = ''] = (await total(page).innerText()).split('\n');
    await page.getByText('Add Travellers').click();
    await expect(page).toHaveURL('/booking');
    await expect(page.getByText('0/3 Travellers')).toBeVisible();
    await expect(page.getByRole('main')).toContainText(price);
  });
}

test('a round trip is chosen flight by flight, and its days stay in order', async ({ page }) => {
  await openResults(page, roundTrip);
  await expect(page.getByText('Select Onward Journey')).toBeVisible();
  // A round trip has no total until both directions are chosen.
  await expect(total(page)).toBeHidden();
  await fare(page, 'flex').click();

  await expect(page.getByText('Select Return Journey')).toBeVisible();
  await expect(page.getByTestId('journey').first()).toContainText('BOM');
  await expect(total(page)).toBeVisible();
  await page.getByTestId('modify-search').click();
  // The first step back closes the drawer and leaves the return step in place. The second, below,
  // leads to the onward flights, where the earlier choice must still be pressed.
  await page.goBack();
  await expect(dialog(page, 'Modify Search')).toBeHidden();
  await expect(page).toHaveURL(/return-flight/);
  await page.goBack();
  await expect(fare(page, 'flex')).toHaveAttribute('aria-pressed', 'true');

  // The return is on day 14, so leaving on day 15 is refused with a message. Day 14 is accepted,
  // since both flights may be on the same day, and the address then has that date twice.
  await page.getByRole('button', { name: dayIn(15, CELL) }).click();
  await expect(page.getByRole('alert')).toContainText('The selected flights are overlapping');
  await page.getByRole('button', { name: dayIn(14, CELL) }).click();
  await expect(page).toHaveURL(new RegExp(`departure=${dayIn(14)}.*return=${dayIn(14)}`));
});

test('the modify drawer searches anew, or leaves no trace', async ({ page }) => {
  await openResults(page);
  const modify = () => page.getByTestId('modify-search').click();
  const drawer = dialog(page, 'Modify Search');
  await modify();
  await expectToBeUsableByAll(page, '[role=dialog]');
  await drawer.getByText('Student').click();
  await drawer.getByTestId('search-destination-btn').click();
  await page.getByTestId('autocomplete-input').fill('goa');
  await page.getByTestId('station-GOI').click();
  await expect(drawer.getByTestId('search-destination-code')).toHaveText('GOI');
  // Closing without a search must drop both the student fare and the new destination. The request
  // below and the drawer opened again show that neither stayed.
  await drawer.getByLabel('Close').click();

  const ordered = page.waitForRequest('**/booking/create');
  await fare(page, 'flex').click();
  expect((await ordered).postDataJSON()).not.toHaveProperty('specialCategory');

  await modify();
  await expect(drawer.getByTestId('search-destination-code')).toHaveText('BOM');
  await drawer.getByText('Family & Friends').click();
  await drawer.getByTestId('search-submit-btn').click();
  await expect(page.getByRole('alert')).toContainText('minimum of 2 passengers');
  // A second click takes the special fare off again, as it needs two passengers. The arrow then
  // swaps the stations, so DEL to BOM is searched as BOM to DEL.
  await drawer.getByText('Family & Friends').click();
  await drawer.getByTestId('search-arrow-icon').click();
  await drawer.getByTestId('search-submit-btn').click();
  await expect(drawer).toBeHidden();
  await expect(page).toHaveURL(/from=BOM&to=DEL/);
  await expect(journey(page, 0)).toContainText('Mumbai');
});

test('a change of flight looks for another day, and leads back to its trip', async ({ page }) => {
  const trip = '/trips/details/modify?pnr=RETURN';
  // An ampersand would end the parameter within the search address, so the trip's second parameter
  // is joined with an underscore. The way back must turn "_last=" into "&last=", as the final
  // check expects.
  await openResults(page, { to: 'GOI', flow: 'rebook', category: 1, redirectTo: `${trip}_last=Sharma` });
  await expect(total(page)).toBeVisible();
  await page.getByTestId('modify-search').click();
  await expect(page.getByText('Modify Dates')).toBeVisible();
  await expect(page.getByText(dayIn(0, 'MMMM YYYY'))).toBeVisible();
  await page.goBack();
  await page.getByLabel('Back').click();
  await expect(page).toHaveURL(`${trip}&last=Sharma`);
});

test('the same search again keeps the chosen fare, also after a reload', async ({ page }) => {
  await openResults(page);
  await fare(page, 'flex').click();
  await page.getByTestId('modify-search').click();
  await dialog(page, 'Modify Search').getByTestId('search-submit-btn').click();
  await expect(dialog(page, 'Modify Search')).toBeHidden();
  // The key of the flex fare ends in _TF, and the quote marks the end of the string in the JSON.
  // Reloading before the fare is in the history state would lose the choice.
  await page.waitForFunction(() => JSON.stringify(history.state).includes('_TF"'));
  await page.reload();
  await expect(fare(page, 'flex')).toHaveAttribute('aria-pressed', 'true');
});

test('the last of 200 flights is found at its place again, while those above it follow', async ({ page }) => {
  const answer = page.waitForResponse('**/search/availability');
  await openResults(page, { from: 'IXY', to: 'TCR' });
  const { journeyKey } = (await (await answer).json()).data.trips[0].journeysAvailable.at(-1);
  // The page first writes its own choice of fare into the history state. Replacing it earlier
  // would risk that the page overwrites the replacement.
  await page.waitForFunction(() => history.state?.usr?.onwardFare);
  // Keeps the router's other fields and swaps usr for the flex fare of the last flight, as if a
  // visitor had chosen it before the reload.
  await page.evaluate((onwardFare) => history.replaceState({ ...history.state, usr: { onwardFare } }, ''), {
    journeyKey,
    fareAvailabilityKey: `${journeyKey}_TF`,
  });
  const flights = page.getByTestId('journey');

  await page.reload();
  await expect(fare(page, 'flex')).toBeInViewport({ ratio: 1 });
  const place = await fare(page, 'flex').boundingBox();
  // count reads once without waiting, so this catches the list while it is still partly drawn. The
  // next line waits until all 200 are there.
  expect(await flights.count()).toBeLessThan(200);
  await expect(flights).toHaveCount(200);
  // The box must be the same to the pixel: flights that are added above must not push the chosen
  // one away from the reader.
  expect(await fare(page, 'flex').boundingBox()).toEqual(place);
  await page.keyboard.press('Home');
  await expect(flights.first()).toBeInViewport({ ratio: 1 });
});

test('a special fare shows after its terms are accepted', async ({ page }) => {
  await openResults(page, { specialCategory: 'SNTZ' });
  const terms = dialog(page, 'Senior Citizen Discount');
  await expect(terms).toBeVisible();
  await expectToBeUsableByAll(page, '[role=dialog]');
  // The terms can't be passed by without ticking the box. Once they are accepted, the saver fare
  // is offered and the flex fare is not.
  await expect(terms.getByText('Continue')).toBeDisabled();
  await terms.getByRole('checkbox').click();
  await terms.getByText('Continue').click();
  await expect(fare(page, 'saver')).toBeVisible();
  await expect(fare(page, 'flex')).toBeHidden();
});

test('travellers abroad read what they need, and pay in the currency that they chose', async ({ page }) => {
  await openResults(page, { to: 'RUH', currency: 'USD', srCitizen: 1 });
  const notice = dialog(page, 'Before you fly to Saudi Arabia');
  await expect(notice.getByRole('link').first()).toHaveAttribute('href', 'https://www.velora.example/saudi-arabia');
  await expectToBeUsableByAll(page, '[role=dialog]');
  await notice.getByText('I AGREE').click();
  // Two dialogs follow each other here: the notice for the country first, then the senior citizen
  // terms, which one senior traveller calls up without a special category in the search.
  await expect(notice).toBeHidden();
  await expect(dialog(page, 'Senior Citizen Discount')).toBeVisible();
  await expect(fare(page, 'saver')).toContainText('$');
  await expect(total(page)).toContainText('$');
});

test('the chosen fare can be held without names', async ({ page }) => {
  await openResults(page);
  await page.getByText('Hold Fare Now').click();
  const offer = dialog(page, 'Hold this fare for the next 48 hours with TarlaLock!');
  await expectToBeUsableByAll(page, '[role=dialog]');
  const ordered = page.waitForRequest('**/booking/create');
  await offer.getByText('Hold fare without name').click();
  // Only these two fields are compared; the request may hold more. An ordinary booking must lack
  // the code, as a later test checks.
  expect((await ordered).postDataJSON()).toMatchObject({ fareLockSelected: true, fareLockCode: 'HWSF' });
  await expect(page).toHaveURL('/booking');
});

test.describe('when something fails', () => {
  test.use({ expectsFaults: true });

  test('a search without an answer can be tried again, or made again in the modify drawer', async ({ page }) => {
    // Two requests fail, the first search and the one from "Try Again", and the third gets
    // through. So the drawer's search, with nothing changed in it, has to send a request of its
    // own.
    await page.route('**/search/availability', (route) => route.abort(), { times: 2 });
    await openResults(page);
    await expect(page.getByText('The flights could not be loaded.')).toBeVisible();
    // Set up after the first failure is on the screen, so that it catches the second.
    const secondAnswer = page.waitForEvent('requestfailed');
    await page.getByRole('button', { name: 'Try Again' }).click();
    await secondAnswer;
    await page.getByTestId('modify-search').click();
    await dialog(page, 'Modify Search').getByTestId('search-submit-btn').click();
    await expect(journey(page, 0)).toBeVisible();
  });

  test('a day without flights says so, and leads to another search', async ({ page }) => {
    await openResults(page, { from: 'IXL', to: 'TRV' });
    await expect(page.getByText('Unfortunately, there are no flights available.')).toBeVisible();
    await page.getByRole('button', { name: 'Search Again' }).click();
    await expect(page).toHaveURL('/');
  });

  test('a change of flight on a day without flights leads to another day, or back to the trip', async ({ page }) => {
    const change = {
      to: 'GOI',
      flow: 'rebook',
      category: 0,
      redirectTo: '/trips/details/modify?pnr=RETURN_last=Sharma',
    };
    // The value names a status and a path, and the refusal lasts until the cookie is cleared.
    await setCookie(page, 'refuse', '404 /search/availability');
    await openResults(page, change);
    await page.getByRole('button', { name: 'Search Again' }).click();
    // Matches a day only while it can be pressed, so a count of 0 covers a day that is shown but
    // disabled.
    const openDay = (days: number) =>
      page.getByRole('button', { name: dayIn(days, 'dddd, D MMMM YYYY'), disabled: false });
    await expect(openDay(25)).toBeVisible(); // the way back is on this day
    // Day 25 is awaited first; otherwise this would also pass before the calendar has appeared.
    await expect(openDay(26)).toHaveCount(0);

    await page.context().clearCookies({ name: 'refuse' });
    await openResults(page, { ...change, specialCategory: 'STUDIS' });
    await expect(dialog(page, 'Student Discount')).toBeVisible();
    // Escape refuses the terms. In a change of flight that leads back to the trip instead of to
    // the home page.
    await page.keyboard.press('Escape');
    await expect(page).toHaveURL(/trips\/details\/modify\?pnr=RETURN/);
  });

  test('a hold that was refused is not what is paid for later', async ({ page, context }) => {
    await openResults(page);
    await page.getByText('Hold Fare Now').click();
    // Set once the results are open, so that the search itself is done and the hold is what gets
    // refused.
    await setCookie(page, 'refuse', '500 /booking/create');
    await page.getByText('Hold fare with name').click();
    await expect(page.getByRole('alert')).toContainText('Please try again');
    await context.clearCookies({ name: 'refuse' });
    await page.getByLabel('Close').click();
    const ordered = page.waitForRequest('**/booking/create');
    await page.getByText('Add Travellers').click();
    // A hold sends fareLockCode. After a refused one, the plain booking must not carry it along.
    expect((await ordered).postDataJSON()).not.toHaveProperty('fareLockCode');
  });

  test('a refused booking shows no price until another fare is taken', async ({ page, context }) => {
    await openResults(page);
    await expect(total(page)).toBeVisible();
    await setCookie(page, 'refuse', '400 /booking/create');
    await fare(page, 'flex').click();
    await expect(page.getByRole('alert')).toContainText('Please try again');
    // The old total belonged to the saver fare, so it must not stay beside a flex fare that could
    // not be booked. Taking a third fare, once the refusal is lifted, brings a price back.
    await expect(total(page)).toBeHidden();
    await context.clearCookies({ name: 'refuse' });
    await fare(page, 'max').click();
    await expect(total(page)).toBeVisible();
  });
});
