/*
 * Fills in the search form on the home page and checks what it hands to the results page through
 * the address. Each test starts on the home page with the greeting skipped, and days are counted
 * from today, so the dates never grow stale. The pickers for stations, dates, travellers and
 * currency open as pages of their own, which is why the tests go back to leave them. Other tests
 * check what the form keeps after a reload, a visit elsewhere or another time zone, and how one
 * choice changes the others.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, expectToBeUsableByAll, skipGreeting, test } from './page';
import { dayIn } from './searches';

/**
 * A day's label is its full date, so the same helper finds it in whichever month it falls.
 */
const calendarDay = (page: Page, days: number) => page.getByLabel(dayIn(days, 'dddd, D MMMM YYYY'));

const chooseDestination = async (page: Page, typed: string, code: string) => {
  await page.getByTestId('search-destination-btn').click();
  await page.getByTestId('autocomplete-input').fill(typed);
  await page.getByTestId(`station-${code}`).click();
};
const search = (page: Page) => page.getByTestId('search-submit-btn').click();

test.beforeEach(async ({ page }) => {
  // Comes before goto, so that it is in place when the home page first loads.
  await skipGreeting(page);
  await page.goto('/');
});

test('a few taps lead to the results of a round trip for two', async ({ page }) => {
  await chooseDestination(page, 'cal', 'CCU');
  await page.getByTestId('travel-type-2').click();
  await page.getByTestId('search-renderDatesText').first().click();
  // The first day pressed is the departure and the second the return; the address below must have
  // them in that order.
  await calendarDay(page, 3).click();
  await calendarDay(page, 5).click();
  await page.getByTestId('search-renderPax').click();
  await page.getByTestId('home-travellers-adult-2').click();
  await page.getByTestId('home-travellers-action-btn').click();
  await search(page);
  await expect(page).toHaveURL(
    new RegExp(`/search\\?from=DEL&to=CCU&tripType=2&departure=${dayIn(3)}&adult=2.*&return=${dayIn(5)}&`),
  );
});

test('a double tap presses nothing on the page that it leads to', async ({ page }) => {
  await page.getByTestId('search-destination-btn').click();
  // Both clicks land on the same spot. The first closes the picker, so the second may meet
  // whatever lies there on the form, and it must neither open nor change anything.
  await page.getByTestId('station-PNQ').dblclick({ position: { x: 20, y: 20 } });
  await expect(page.getByTestId('search-destination-code')).toHaveText('PNQ');
  await expect(page).toHaveURL('/');
});

test.describe('on a tablet with a keyboard', () => {
  test.use({ viewport: { width: 1000, height: 800 } });

  test('the keyboard alone leads from the search form to the travellers', async ({ page }) => {
    // Triples the time limit, as the test goes through many single key presses.
    test.slow();
    const press = async (...keys: string[]) => {
      // Keys are pressed one after another, because each may move the focus that the next one
      // depends on.
      for (const key of keys) await page.keyboard.press(key);
    };
    await page.getByRole('link', { name: 'Offer 1' }).waitFor(); // until then a loader may keep the keys
    await page.getByTestId('travel-type-1').focus();
    await press('Tab', 'Tab', 'Enter');
    // An opened picker puts the focus on its heading, and one Tab from there reaches the input.
    await expect(page.getByRole('heading', { name: 'Select Source' })).toBeFocused();
    await press('Tab');
    await page.keyboard.type('ko');
    // Two steps down the list for "ko" lead to CCU. For "pat" below, Enter alone takes the match.
    await press('ArrowDown', 'ArrowDown', 'Enter');
    await expect(page.getByTestId('search-source-code')).toHaveText('CCU');
    await press('Tab', 'Tab', 'Enter');
    await expect(page.getByRole('heading', { name: 'Select Destination' })).toBeFocused();
    await press('Tab');
    await page.keyboard.type('pat');
    await press('Enter');
    await expect(page.getByTestId('search-destination-btn')).toBeFocused();
    await press('Tab', 'Enter');
    await expect(calendarDay(page, 7)).toBeFocused();
    // From day 7, right adds one day and down adds a week: 7 + 1 + 7 = 15, the departure expected
    // in the address.
    await press('ArrowRight', 'ArrowDown', 'Enter');
    // Closing a picker returns the focus to the control that opened it, so the next Tab goes on
    // from there.
    await expect(page.getByTestId('search-renderDatesText').first()).toBeFocused();

    // Presses Tab until the control has the focus. It looks before each press, so a control that
    // already has it costs no key.
    const tabTo = async (control: Locator) => {
      await control.waitFor();
      for (let step = 0; step < 40; step += 1) {
        // The test id may sit on the focused element, inside it or around it; closest covers the
        // first two cases and querySelector the third.
        if (await control.evaluate((element) => element.closest(':focus') || element.querySelector(':focus'))) return;
        await press('Tab');
      }
      // The limit of 40 steps turns a control that can't be reached into a clear error, where an
      // open loop would run into the time limit.
      throw new Error(`The tab key doesn't reach ${control}`);
    };
    await tabTo(page.getByTestId('search-renderPax'));
    await press('Enter');
    await tabTo(page.getByTestId('home-travellers-adult-1'));
    // Radio buttons of a group share one Tab stop, so the arrow key moves the choice from one
    // adult to two.
    await press('ArrowRight');
    await expect(page.getByTestId('home-travellers-adult-2')).toBeChecked();
    await tabTo(page.getByTestId('home-travellers-action-btn'));
    await press('Enter');
    await tabTo(page.getByTestId('search-submit-btn'));
    await press('Enter');
    await expect(page).toHaveURL(new RegExp(`from=CCU&to=PAT&tripType=1&departure=${dayIn(15)}&adult=2`));
    // After the change of page the focus must be on the main heading, so that someone using the
    // keyboard starts at the top of the results.
    await expect(page.getByRole('heading', { level: 1 })).toBeFocused();
    await expect(page).toHaveTitle(/^CCU – PAT/);

    await tabTo(page.getByTestId('fare-tarlaflex').first());
    await press('Enter');
    await tabTo(page.getByRole('button', { name: 'Add Travellers' }));
    await press('Enter');
    await expect(page.getByRole('textbox', { name: 'First Name' })).toBeFocused();
  });
});

test.describe('in Mumbai', () => {
  // The position is given to the page only with the permission; both are needed for the nearest
  // airport to be chosen.
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 19.1, longitude: 72.9 } });

  test('a search begins at the nearest airport, unless the address names the stations', async ({ page }) => {
    await expect(page.getByTestId('search-source-code')).toHaveText('BOM');
    // Stations in the address win over the position, so BLR replaces BOM.
    await page.goto('/?origin=BLR&destination=GOI');
    await expect(page.getByTestId('search-source-code')).toHaveText('BLR');
    await expect(page.getByTestId('search-destination-code')).toHaveText('GOI');

    await page.getByTestId('search-source-btn').click();
    await page.getByTestId('station-PNQ').click();
    // The address still says BLR, but the origin picked by hand must win after the reload. GOI,
    // which was not touched, stays as the address has it.
    await page.reload();
    await expect(page.getByTestId('search-destination-code')).toHaveText('GOI');
    await expect(page.getByTestId('search-source-code')).toHaveText('PNQ');
  });

  test('the origin that was chosen stays after a look at another page', async ({ page }) => {
    await expect(page.getByTestId('search-source-code')).toHaveText('BOM');
    await page.getByTestId('search-source-btn').click();
    await page.getByTestId('station-PNQ').click();
    await page.getByTestId('flightStatus').click();
    await expect(page).toHaveURL('/flight-status');
    // Coming back shows the form anew, and the position is still known. It must not put BOM in
    // place of the chosen PNQ, nor may a look at the destinations do so.
    await page.goBack();
    await page.getByTestId('search-destination-btn').click();
    await page.goBack();
    await expect(page.getByTestId('search-source-code')).toHaveText('PNQ');
  });
});

test.describe('in Delhi', () => {
  test.use({ timezoneId: 'Asia/Kolkata' });

  test('a day is chosen that is still the same day in London', async ({ page, browser }) => {
    await chooseDestination(page, 'goa', 'GOI');
    await page.getByTestId('search-renderDatesText').first().click();
    await calendarDay(page, 9).click();
    await search(page);
    // Waits until the search has gone through before the storage is copied, so that the copy
    // includes the chosen day.
    await expect(page).toHaveURL(/departure/);

    const storageState = await page.context().storageState();
    // Midnight in Delhi is still the evening before in London. A day kept as a moment in time
    // would show as day 8 here; it must stay day 9.
    const abroad = await browser.newContext({ storageState, timezoneId: 'Europe/London' });
    const home = await abroad.newPage();
    await home.goto('/');
    await expect(home.getByTestId('search-renderDatesText').first()).toContainText(dayIn(9, 'ddd, D MMM'));
    // This context was opened by hand rather than by a fixture, so the test closes it itself.
    await abroad.close();
  });
});

test('the chosen special fare is still in sight after a look at the travellers', async ({ page }) => {
  await chooseDestination(page, 'goa', 'GOI');
  const fare = page.getByRole('radio', { name: 'Student' });
  await fare.click();
  await page.getByTestId('search-renderPax').click();
  await page.goBack();
  // The whole option must be in view again, so going back has to restore the scroll position as
  // well as the choice.
  await expect(fare).toBeInViewport({ ratio: 1 });
});

test('a search that lacks something says what, and keeps the rest', async ({ page }) => {
  await chooseDestination(page, 'goa', 'GOI');
  await page.getByText('Family & Friends').click();
  await search(page);
  await expect(page.getByRole('alert')).toContainText('minimum of 2 passengers');

  await page.getByText('Add Return Date').click();
  // Leaving the calendar without a day makes it a round trip that has no return date.
  await page.getByLabel('Back').click();
  await search(page);
  // The missing date is now the first thing reported, ahead of the passengers, and the special
  // fare remains checked.
  await expect(page.getByRole('alert')).toHaveText(/^Please select a date for the return trip/);
  await expect(page.getByTestId('search-destination-code')).toHaveText('GOI');
  await expect(page.getByRole('radio', { name: 'Family & Friends' })).toBeChecked();
});

test('travellers, currency and stations stay true to each other', async ({ page }) => {
  await chooseDestination(page, 'dubai', 'DXB');
  await expect(page.getByRole('radio', { name: 'Student' })).toBeDisabled();
  // Swapping makes Dubai the origin, and the currency follows the place of departure.
  await page.getByTestId('search-arrow-icon').click();
  await expect(page.getByTestId('search-renderCurrency')).toContainText('AED');

  await page.getByText('Unaccompanied Minor').click();
  // This fare replaces the adult with one child, and the picker then offers no adults at all.
  await expect(page.getByTestId('search-renderPax')).toContainText('1 Child');
  await page.getByTestId('search-renderPax').click();
  await expect(page.getByTestId('home-travellers-adult-1')).toBeHidden();
  await page.goBack();

  await page.getByTestId('search-source-btn').click();
  await page.getByTestId('autocomplete-input').fill('DEL');
  // After the swap DEL is the destination. Choosing it as the origin too would make both ends the
  // same, so the destination is emptied and shows its placeholder.
  await page.getByTestId('station-DEL').click();
  await expect(page.getByTestId('search-destination-code')).toHaveText('To');
});

test('a booked flight moves between today and its return flight', async ({ page }) => {
  const station = (stationCode: string) => ({ stationCode, fullName: stationCode });
  const flight = (origin: string, destination: string, days: number) => ({
    designator: { origin, destination, departure: `${dayIn(days)}T10:00:00` },
  });
  // Mirrors what a trip hands over when its flight is to be changed: the search to begin with, and
  // the booked journeys that limit the days. The date may stay a Date, because the history state
  // can hold one.
  const change = {
    searchParams: {
      origin: station('DEL'),
      destination: station('BOM'),
      onWardDate: new Date(`${dayIn(2)}T10:00:00`),
      returnDate: '',
      tripType: '1',
      pax: { adult: 1, child: 0, infant: 0, srCitizen: 0 },
      flow: 'rebook',
      category: '0',
      specialCategory: '',
      redirectTo: '/trips/details/modify?pnr=ONEWAY_last=Sharma',
    },
    currentBookingByPNR: {
      journeys: [flight('DEL', 'BOM', 2), flight('BOM', 'DEL', 4)],
      passengers: {},
      typeOfSale: {},
    },
  };
  // The state is read when the page loads, so the entry is pushed first and the reload makes the
  // form start from it, with the calendar open because of the hash.
  await page.evaluate((usr) => history.pushState({ usr, key: 'change', idx: 1 }, '', '/#date-picker'), change);
  await page.reload();
  await expect(page.getByText('Modify Dates')).toBeVisible();
  // The flight home is on day 4, so day 5 is out of reach, while day 4 itself can still be chosen.
  await expect(calendarDay(page, 5)).toBeDisabled();
  await calendarDay(page, 4).click();
  await expect(page).toHaveURL(
    /&flow=rebook&currency=INR&category=0&currency=INR&redirectTo=.*pnr=ONEWAY_last=Sharma$/,
  );

  await page.goto('/');
  await expect(page.getByText(dayIn(4, 'ddd, D MMM YYYY'))).toBeVisible(); // among the recent searches
  await chooseDestination(page, 'BOM', 'BOM');
  await search(page);
  // The lookahead fails if "rebook" comes anywhere later in the address: a new search must not
  // inherit the change of flight.
  await expect(page).toHaveURL(/to=BOM&(?!.*rebook)/);
});

for (const width of [390, 1000]) {
  test(`every page of the form is in order, ${width} wide`, async ({ page }) => {
    test.slow(); // a year of days is a lot to check
    await page.setViewportSize({ width, height: 844 });
    await chooseDestination(page, 'BOM', 'BOM');
    await expectToBeUsableByAll(page);
    for (const id of ['source-btn', 'renderDatesText', 'renderPax', 'renderCurrency']) {
      await page.getByTestId(`search-${id}`).first().click();
      // Waits until the picker has taken the place of the form; otherwise the check could run on
      // the form once more.
      await expect(page.getByTestId('search-submit-btn')).toBeHidden();
      // Limited to the main part, so each round checks the picker that was just opened. Going back
      // afterwards brings the form into place for the next one.
      await expectToBeUsableByAll(page, '[role=main]');
      await page.goBack();
    }
  });
}
