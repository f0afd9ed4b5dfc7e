// Measures the built web site: how soon the first page, 200 flights and the seats of a wide cabin show, and how soon a
// tap is answered.
import { chromium } from '@playwright/test';
import { build, preview } from 'vite';
import { findChromium } from './chromium.mjs';
import { measureLoading, openSlowPage, serveEmptyPage } from './firstPage.mjs';
import { installPackages } from './run.mjs';

const ROUNDS = 7;
/** How many times slower than this machine the page runs. */
const SLOWDOWNS = [1, 4];

const day = new Date(Date.now() + 14 * 86_400_000).toISOString().slice(0, 10);
const searchFor = (from, to, adults) =>
  `search?from=${from}&to=${to}&tripType=1&departure=${day}&adult=${adults}&child=0&srCitizen=0&infant=0&currency=INR`;

/** Works in the page: the time when the browser has drawn the first frame in which something is so. */
const whenDrawn = (isSo) =>
  new Promise((resolve) => {
    const look = () => {
      if (isSo()) setTimeout(() => resolve(performance.now()));
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });

/** Works in the page: newcomers are asked to sign in first. */
const stayGuest = () =>
  localStorage.setItem('continueAsGuest', JSON.stringify({ rawData: true, expires: Date.now() + 600_000 }));

/** From the tap on a control until it is drawn as pressed or open. */
const tap = (control, state) =>
  control.evaluate(async (element, attribute) => {
    const start = performance.now();
    element.click();
    return (await whenDrawn(() => element.getAttribute(attribute) === 'true')) - start;
  }, state);

async function measureResults(page, address) {
  await page.goto(address + searchFor('IXY', 'TCR', 1), { waitUntil: 'commit' });
  const flights = await page.evaluate(async () => {
    const shown = await whenDrawn(() => document.querySelector('[data-testid=journey]'));
    const answers = performance.getEntriesByType('resource');
    return shown - answers.find(({ name }) => name.endsWith('/search/availability')).responseEnd;
  });
  await page.getByText('Add Travellers').waitFor();
  await page.waitForTimeout(500);
  return {
    'the flights, after the answer': flights,
    'the mark on a tapped fare': await tap(page.getByTestId('fare-tarlaflex'), 'aria-pressed'),
    'the fares of a tapped flight': await tap(page.getByTestId('journey').nth(2).getByRole('button'), 'aria-expanded'),
    'the flights in another order': await tap(page.getByText('Departure Time').locator('..'), 'aria-pressed'),
  };
}

/** Nobody comes to the seats without a contact and names. */
async function enterTravellers(page, names) {
  const enter = (field, text) => page.getByTestId(field).locator('input').fill(text);
  await enter('contact-first-name', names[0]);
  await enter('contact-last-name', 'Rao');
  await enter('contact-email', 'rao@example.com');
  await enter('booking-page-contact-mobile', '9876500000');
  await page.getByText('Add Traveller').click();
  for (const [index, name] of names.entries()) {
    await page.getByRole('heading', { name: `Adult ${index + 1}` }).waitFor();
    await enter('traveller-first-name', name);
    await enter('traveller-last-name', 'Rao');
    const birthday = { Day: { index: 1 }, Month: { index: 1 }, Year: String(new Date().getFullYear() - 30) };
    for (const [part, choice] of Object.entries(birthday)) {
      await page.getByLabel(part, { exact: true }).first().selectOption(choice);
    }
    await page.getByTestId('traveller-save').click();
  }
  await page.getByText('Continue').click();
}

/** On a direct flight, which has eight seats abreast. */
async function measureSeatMap(page, address) {
  await page.goto(address + searchFor('DEL', 'BKK', 2));
  const flight = page.getByTestId('journey').filter({ hasText: 'Direct' }).first();
  const fare = flight.getByTestId('fare-tarlasaver');
  await flight.waitFor();
  if (!(await fare.isVisible())) await flight.getByRole('button').first().click();
  await fare.click();
  await page.getByText('Add Travellers').click();
  await enterTravellers(page, ['Anita', 'Vikram']);
  const card = page.getByRole('button', { name: 'Add: Choose Your Seat' });
  await card.waitFor();
  await page.waitForTimeout(500);
  const seats = await card.evaluate(async (element) => {
    element.click();
    const shown = await whenDrawn(() => document.querySelector('[data-testid=seat-5A]'));
    const answers = performance.getEntriesByType('resource');
    return shown - answers.findLast(({ name }) => name.includes('/seat/maps')).responseEnd;
  });
  await page.getByTestId('seat-50A').waitFor();
  await page.waitForTimeout(500);
  const free = page.locator('[data-testid^=seat-]:enabled[aria-pressed=false]');
  return {
    'the first seats, after the answer': seats,
    'the mark on a tapped seat': await tap(free.nth(80), 'aria-pressed'),
    'the seats for another passenger': await tap(page.getByTestId('pax-0'), 'aria-checked'),
  };
}

const median = (values) => values.sort((one, other) => one - other)[Math.floor(values.length / 2)];

/** In turns, so that a busy machine slows all of them. */
async function measureFirstPages(browser, address) {
  const server = await serveEmptyPage(4175);
  const [emptyAddress] = server.resolvedUrls.local;
  const pages = {
    'a page that holds nothing but React': () => measureLoading(browser, [emptyAddress]),
    "a newcomer's greeting": () => measureLoading(browser, [address]),
    "a guest's home page": () => measureLoading(browser, [address], stayGuest),
  };
  const rounds = Object.fromEntries(Object.keys(pages).map((name) => [name, []]));
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const [name, measure] of Object.entries(pages)) rounds[name].push(await measure());
  }
  await server.close();

  console.log('\nOn a slow phone and line: milliseconds until the largest paint, requests until then, layout shift');
  for (const [name, measured] of Object.entries(rounds)) {
    const typical = (figure) => median(measured.map((round) => round[figure]));
    const figures = [Math.round(typical('largestPaint')), typical('requests'), typical('layoutShift').toFixed(2)];
    console.log(`${figures.map((figure) => String(figure).padStart(6)).join('')}  ${name}`);
  }
}

/** What moves there makes people press something else. */
async function measurePayment(browser, address) {
  const addresses = [`${address}trips/details?pnr=ONHOLD&last=Sharma`, `${address}booking/prepayment`];
  const { layoutShift } = await measureLoading(browser, addresses, stayGuest);
  console.log(`\nThe same, layout shift of the payment page: ${layoutShift.toFixed(2)}`);
}

/** What people tap on, and what shows that they are there. */
const waysFromHome = {
  'from the home page to "Manage Bookings"': ['', 'Manage Bookings', '[aria-label="Last Name"]'],
  'from the home page to "Web Check-in"': ['', 'Web Check-in', '[aria-label="Last Name"]'],
  'from the home page to "Flight Status"': ['', 'Flight Status', '[data-testid=Today_testID]'],
};
const ways = {
  ...waysFromHome,
  'from the flights to "Add Travellers"': [
    searchFor('DEL', 'BOM', 1),
    'Add Travellers',
    '[data-testid=contact-email] input',
  ],
};

/** The first tap into a feature: as soon as it can be made, or after so many milliseconds on the page. */
async function measureWays(browser, address, measuredWays, rest = 0) {
  const moment = rest > 0 ? `, ${rest / 1000} s after the page came` : '';
  console.log(`\nThe same, milliseconds from a tap until the next page is drawn${moment}:`);
  for (const [name, [start, text, arrival]] of Object.entries(measuredWays)) {
    const rounds = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      const page = await openSlowPage(browser, stayGuest, `globalThis.whenDrawn = ${whenDrawn}`);
      await page.goto(address + start);
      const control = page.locator('a, button:enabled').filter({ has: page.getByText(text, { exact: true }) });
      await control.waitFor();
      await page.waitForTimeout(rest);
      rounds.push(
        await control.evaluate(async (element, selector) => {
          const pressed = performance.now();
          element.click();
          return (await whenDrawn(() => document.querySelector(selector))) - pressed;
        }, arrival),
      );
      await page.close();
    }
    console.log(`${String(Math.round(median(rounds))).padStart(6)}  ${name}`);
  }
}

installPackages();
const executablePath = findChromium();
await build({ logLevel: 'warn' });
const server = await preview({ preview: { port: 4174 } });
const [address] = server.resolvedUrls.local;
// For each request, the browser tells Playwright the place in the code that sent it. Where it has not kept these places,
// it reads the program once more: on a slow phone half a second that nobody else waits for.
const browser = await chromium.launch({ executablePath, args: ['--js-flags=--no-enable-lazy-source-positions'] });

await measureFirstPages(browser, address);
await measurePayment(browser, address);
await measureWays(browser, address, ways);
await measureWays(browser, address, waysFromHome, 5000);

for (const slowdown of SLOWDOWNS) {
  const rounds = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.addInitScript(`globalThis.whenDrawn = ${whenDrawn}`);
    await page.addInitScript(stayGuest);
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    rounds.push({ ...(await measureResults(page, address)), ...(await measureSeatMap(page, address)) });
    await page.close();
  }
  console.log(slowdown === 1 ? '\nMilliseconds until they are drawn:' : `\nThe same, ${slowdown} times slower:`);
  for (const name of Object.keys(rounds[0])) {
    const milliseconds = Math.round(median(rounds.map((round) => round[name])));
    console.log(`${String(milliseconds).padStart(6)}  ${name}`);
  }
}

await browser.close();
await server.close();
