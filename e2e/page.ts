import AxeBuilder from '@axe-core/playwright';
import { test as base, expect, type Page } from '@playwright/test';
import { ahead, moveClock } from '../scripts/testDay.cjs';

/** Fails a test whose page reported a fault of its own, unless the test expects them. */
export const test = base.extend<{ expectsFaults: boolean; faults: string[] }>({
  browser: [
    async ({ browser }, use) => {
      const open = browser.newContext.bind(browser);
      browser.newContext = async (options) => {
        const context = await open(options);
        await context.addInitScript(moveClock, ahead);
        return context;
      };
      await use(browser);
    },
    { scope: 'worker' },
  ],
  expectsFaults: [false, { option: true }],
  faults: [
    async ({ page, expectsFaults }, use) => {
      const faults: string[] = [];
      page.on('pageerror', (error) => faults.push(error.message));
      page.on('console', (message) => {
        if (message.type() === 'error') faults.push(message.text());
      });
      await use(faults);
      if (!expectsFaults) expect(faults).toEqual([]);
    },
    { auto: true },
  ],
});

export { expect };

/** Sets one of the cookies that change the backend's answers; its README lists them. */
export const setCookie = (page: Page, name: 'airline' | 'refuse' | 'situation', value: string) =>
  page.context().addCookies([{ name, value: encodeURIComponent(value), domain: 'localhost', path: '/' }]);

/** Changes some of the settings that the backend sends for one address. */
export const changeSettings = (page: Page, address: string, changes: object) =>
  page.route(`**${address}*`, async (route) => {
    const response = await route.fetch();
    const { data } = await response.json();
    await route.fulfill({ response, json: { data: { ...data, ...changes } } });
  });

export const delayAnswer = (page: Page, address: string) =>
  page.route(address, async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 700));
    await route.continue();
  });

/** How much of the page has moved by itself since it was loaded. */
export const layoutShift = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const sum = (entries: PerformanceEntryList) =>
          entries.reduce((total, entry) => total + ('value' in entry ? Number(entry.value) : 0), 0);
        new PerformanceObserver((list) => resolve(sum(list.getEntries()))).observe({
          type: 'layout-shift',
          buffered: true,
        });
        setTimeout(resolve, 500, 0);
      }),
  );

/** Newcomers to the mobile web site are asked to sign in first. */
export const skipGreeting = (page: Page) =>
  page.addInitScript(() => {
    if (window !== window.parent) return; // the frames of the card form have no storage
    localStorage.setItem('continueAsGuest', JSON.stringify({ rawData: true, expires: Date.now() + 60_000 }));
  });

/** People can forbid their browser to keep anything for a site. */
export const forbidStorage = (page: Page) =>
  page.addInitScript(() => {
    const deny = () => {
      throw new DOMException('Access is denied', 'SecurityError');
    };
    if (window !== window.parent) return; // the frames of the card form have no storage
    for (const name of ['localStorage', 'sessionStorage']) Object.defineProperty(window, name, { get: deny });
  });

/** On the greeting of the mobile web site, or on the page for it. */
export async function signIn(page: Page, password = 'Velora@123') {
  await page.getByRole('textbox', { name: 'Mobile Number' }).fill('9876543210');
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
  await page.getByTestId(/^(login-submit-btn|profile-sign-in-submit)$/).click();
}

/**
 * Colours aside: their contrast is the brand's. What is still loading is looked at again. Legacy mode looks in the page
 * itself; with a second one to sum up, a calendar takes three times as long, and too long on a busy machine.
 */
export const expectToBeUsableByAll = (page: Page, part = 'html') =>
  expect(async () => {
    await expect(page.locator(part).filter({ visible: true }).first()).toBeVisible();
    const look = new AxeBuilder({ page }).include(part).disableRules('color-contrast').setLegacyMode();
    const { violations } = await look.analyze();
    expect(violations.map(({ id, nodes }) => `${id}: ${nodes[0]?.html}`)).toEqual([]);
  }).toPass({ timeout: 15_000 });
