import { changeSettings, expect, expectToBeUsableByAll, setCookie, signIn, skipGreeting, test } from './page';

test('the splash screen gives way to the home screen', async ({ page }) => {
  await setCookie(page, 'situation', 'splash-screen');
  await page.goto('/');
  await expect(page.getByTestId('splash-screen')).toBeVisible();
  await expect(page.getByTestId('application-id')).toBeVisible({ timeout: 6000 });
});

test.describe('without a backend', () => {
  test.use({ expectsFaults: true });

  test('the built-in settings serve, and one notice tells of the network', async ({ page }) => {
    await page.route('**/api/**', (route) => route.abort());
    await page.goto('/');
    await expect(page.getByTestId('application-id')).toBeVisible({ timeout: 6000 });
    await expect(page.getByRole('alert')).toHaveText(/Network Error/);
  });

  test('a page that needs the session says what it waits for', async ({ page }) => {
    await page.route('**/api/**', (route) => route.abort());
    await page.goto('/trips');
    await expect(page.getByText('We cannot reach Velora')).toBeVisible({ timeout: 6000 });
    await page.unroute('**/api/**');
    await expect(page.getByTestId('application-id')).toBeVisible({ timeout: 10_000 });
  });

  test('a page whose code does not arrive can be asked for again', async ({ page }) => {
    await page.route('**/assets/Trips-*', (route) => route.abort());
    await page.goto('/trips');
    const tryAgain = page.getByRole('button', { name: 'Try Again' });
    await expect(tryAgain).toBeVisible();
    await page.unroute('**/assets/Trips-*');
    await tryAgain.click();
    await expect(page.getByText('Fetch Booking')).toBeVisible();
  });

  test("without the app's script, the page says so and can be asked for again", async ({ page }) => {
    await page.route('**/assets/*.js', (route) => route.fulfill({ contentType: 'text/html', body: '<html>' }));
    await page.goto('/flight-status?number=9001');
    await expect(page.getByText('Velora could not be loaded yet')).toBeVisible();
    await page.unroute('**/assets/*.js');
    await page.getByText('Try Again').click();
    await expect(page.getByTestId('application-id')).toBeVisible();
    await expect(page).toHaveURL('/flight-status?number=9001');
  });

  test('a settings answer that cannot be read counts as none', async ({ page }) => {
    await page.route('**/getAllFeatureConfig*', (route) => route.fulfill({ body: '<html>' }));
    await page.goto('/');
    await expect(page.getByTestId('application-id')).toBeVisible({ timeout: 8000 });
  });
});

for (const [situation, screen, text] of [
  ['maintenance', 'app-maintenance', 'App under Maintenance'],
  ['server-upgrade', 'server-upgrade', 'We appreciate your cooperation'],
  ['server-down', 'server-down', 'Something went wrong'],
] as const) {
  test(`the settings can bring up ${screen}`, async ({ page }) => {
    await setCookie(page, 'situation', situation);
    await page.goto('/');
    await page.getByTestId(screen).hover();
    await page.mouse.wheel(0, 5000);
    await expect(page.getByText(text)).toBeInViewport();
    await expectToBeUsableByAll(page);
  });
}

test('the settings can give every window the layout of phones', async ({ page }) => {
  await skipGreeting(page);
  await changeSettings(page, '/getAllFeatureConfig', { disableDesktop: true });
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/');
  await expect(page.getByTestId('search-source-btn')).toBeVisible();
});

test('maintenance leads to the mobile web site', async ({ page }) => {
  await setCookie(page, 'situation', 'maintenance');
  await page.goto('/');
  await expect(page.getByRole('link')).toHaveAttribute('href', 'https://m.velora.example');
});

test('an outdated app asks for its update', async ({ page }) => {
  await setCookie(page, 'situation', 'forced-update');
  await page.goto('/');
  await expect(page.getByText('New Version Available')).toBeVisible();
  await expect(page.getByText('LATER')).toHaveCount(0);
});

test.describe('the session', () => {
  test.beforeEach(async ({ page }) => {
    await page.clock.install();
    // Each request starts the thirteen minutes anew: this is the last one that the page sends by itself.
    const trips = page.waitForResponse(/\/booking\/user/);
    await page.goto('/trips');
    await (await trips).finished();
    await expect(page.getByTestId('application-id')).toBeVisible();
    await page.clock.runFor(13 * 60_000);
    await expect(page.getByText('Your session is about to expire')).toBeVisible();
  });

  test('warns after thirteen idle minutes and can be renewed', async ({ page }) => {
    await page.clock.runFor(20_000);
    await expect(page.getByText(/^00:(40|3\d)$/)).toBeVisible();
    await page.getByTestId('timer-warning-cancel-btn').click();
    await expect(page.getByText('Your session is about to expire')).toBeHidden();
  });

  test('ends one minute after the warning and can begin anew', async ({ page }) => {
    await page.clock.runFor(61_000);
    await expect(page.getByText('Your session has timed out')).toBeVisible();
    await page.getByTestId('timer-end-start-over').click();
    await expect(page).toHaveURL('/');
  });

  test('lives on in all tabs while one of them uses it', async ({ page, context }) => {
    const otherTab = await context.newPage();
    await otherTab.goto('/flight-status');
    await expect(page.getByText('Your session is about to expire')).toBeHidden();
    await page.clock.runFor(10 * 60_000);
    await otherTab.reload();
    await page.clock.runFor(10 * 60_000);
    await expect(page.getByText('Your session')).toBeHidden();
    // The clocks of the tabs differ, on a busy machine by more than the warning lasts.
    await expect(async () => {
      await page.clock.runFor(15_000);
      await expect(page.getByText('Your session is about to expire')).toBeVisible({ timeout: 500 });
    }).toPass({ timeout: 30_000, intervals: [0] });
  });
});

test('a member is still signed in after a reload, and stays signed out after a log-out', async ({ page, context }) => {
  await page.goto('/');
  await signIn(page);
  await expect(page.getByText('Hi Priya')).toBeVisible();
  const otherTab = await context.newPage();
  await otherTab.goto('/profile');
  await expect(otherTab.getByText('Logout')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Hi Priya')).toBeVisible();
  await page.getByTestId('home-login').click();
  await page.getByText('Log Out').click();
  await expect(page.getByTestId('home-login')).toHaveText('Login');
  await expect(otherTab).toHaveURL('/');
  await page.reload();
  await expect(page.getByTestId('home-login')).toHaveText('Login');
});

test.describe('odd addresses', () => {
  test('an unknown page says so', async ({ page }) => {
    await page.goto('/no/such/page');
    await expect(page.getByText('You arrived early!')).toBeVisible();
  });

  for (const [address, path] of [
    ['/Fleet.aspx', '/'],
    ['/old/Fleet.aspx', '/'],
    ['/externalBooking', '/'],
    ['/externalBooking?token=t&redirectTo=//elsewhere.example', '/'],
    ['/externalBooking?token=t&redirectTo=/trips', '/trips'],
  ] as const) {
    test(`${address} leads to ${path}`, async ({ page }) => {
      await page.goto(address);
      await expect(page).toHaveURL(path);
      await expect(page.getByTestId('application-id')).toBeVisible();
    });
  }
});

test('unreadable stored records do no harm', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('application-id')).toBeVisible();
  const keys = await page.evaluate(() => {
    const stored = Object.keys(localStorage);
    for (const key of stored) localStorage.setItem(key, '{broken');
    return stored;
  });
  expect(keys).not.toEqual([]);
  await page.reload();
  await expect(page.getByTestId('application-id')).toBeVisible();
});
