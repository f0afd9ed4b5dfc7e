/*
 * Drives a member's account through the browser: signing in, replacing a forgotten password,
 * joining, and claiming points. Fields are found by their exact accessible name, and the usual
 * member's number is fixed while the password varies, so one helper serves the good, wrong and
 * temporary cases. The tests follow what must survive on the way, such as chosen flights, typed
 * values and the page that was wanted, by reading the address and the visible text afterwards.
 * Double clicks stand in for impatient users, and wrong codes or passwords come before the right
 * ones. The tests that set expectsFaults provoke refusals.
 */
import type { Page } from '@playwright/test';
import { expect, expectToBeUsableByAll, skipGreeting, test } from './page';
import { openResults } from './searches';

/**
 * Without exact, Playwright matches a name as a substring, so "Password" would also find "Confirm
 * Password" or "New Password", and fill fails when more than one element matches.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

async function signInAs(page: Page, number: string, password: string) {
  await field(page, 'Mobile Number').fill(number);
  await field(page, 'Password').fill(password);
  await page.getByTestId('profile-sign-in-submit').click();
}

/**
 * Only the password varies, so a test can sign in the same member with a wrong or a temporary one.
 */
const signIn = (page: Page, password = 'Velora@123') => signInAs(page, '9876543210', password);

/** What a page that asks for a member does. */
const askToSignIn = (page: Page, redirectTo: string) =>
  page.evaluate(
    (usr) => {
      // The entry is added without loading a page, so what the app holds in memory survives. idx
      // grows by one so that the entry counts as a step forward, and usr carries where to go after
      // the sign-in.
      history.pushState({ usr, key: 'sign-in', idx: history.state.idx + 1 }, '', '/profile/sign-in');
      // pushState fires no popstate by itself; without this event a router that listens for it
      // would not notice the new address.
      dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
    },
    { redirectTo },
  );

test.beforeEach(({ page }) => skipGreeting(page));

test('a double click on "Log In" loses no flights that a guest has chosen', async ({ page }) => {
  // The wait starts before the results open, since an answer that came earlier would be missed.
  // The trailing star also accepts a suffix on the last part of the address.
  const areChosen = page.waitForResponse('**/booking/create*');
  await openResults(page);
  await areChosen;
  await page.goto('/profile/sign-in');
  await field(page, 'Mobile Number').fill('9876543210');
  await field(page, 'Password').fill('Velora@123');
  // The second click may arrive while the first sign-in is still under way. The booking opened
  // afterwards must still have its flights.
  await page.getByTestId('profile-sign-in-submit').dblclick();
  await expect(page).toHaveURL('/');
  await page.goto('/booking');
  await expect(page.getByText('Contact Details')).toBeVisible();
});

test('whoever forgot the password still arrives where they wanted to go', async ({ page }) => {
  // This visit only puts an entry in the history, to which the last step of the test goes back.
  await page.goto('/flight-status');
  await page.goto('/trips');
  await page.getByText('Login', { exact: true }).click();
  await expectToBeUsableByAll(page);
  await page.getByTestId('forgot-password').click();
  await field(page, 'Contact Number').fill('9876543210');
  await page.getByTestId('forgot-password-send').click();
  // A wrong code comes first, to show that the same form takes another one without a new message
  // being sent.
  await field(page, 'Enter OTP').fill('111111');
  await page.getByTestId('forgot-password-verify').click();
  await expect(page.getByText('The entered OTP is wrong or it has expired.')).toBeVisible();
  await field(page, 'Enter OTP').fill('246810');
  await page.getByTestId('forgot-password-verify').click();
  await page.getByTestId('forgot-password-login').click();

  await signIn(page, 'Temporary@1');
  await expect(field(page, 'Temporary Password')).toHaveValue('Temporary@1');
  // The temporary password is filled in for the member, yet it must not travel in history.state,
  // which the browser keeps across reloads.
  expect(await page.evaluate(() => JSON.stringify(history.state))).not.toContain('Temporary@1');
  await field(page, 'New Password').fill('Passw0rd!');
  await field(page, 'Confirm Password').fill('Passw0rd!');
  let signIns = 0;
  // Counting starts here, after the sign-in with the temporary password, so the 1 expected below
  // covers just what saving the new password causes. A double click that saved twice would make it
  // 2.
  page.on('request', (request) => {
    if (request.url().endsWith('/api/v1/token')) signIns += 1;
  });
  await page.getByTestId('reset-password-save').dblclick(); // as some people always do
  await expect(page.getByText('Hi Priya,')).toBeVisible();
  await expect(page).toHaveURL('/trips');
  expect(signIns).toBe(1);
  // One step back from the trips must reach the flight status, so neither the login nor the
  // password pages may remain in the history between them.
  await page.goBack();
  await expect(page).toHaveURL('/flight-status');
});

test.describe('with failures on the way', () => {
  test.use({ expectsFaults: true });

  test('a sign-in keeps what was typed, and the booking that was begun', async ({ page }) => {
    await openResults(page);
    await page.getByText('Add Travellers').click();
    const total = page.getByTestId('price-footer-amount');
    await expect(page).toHaveURL('/booking');
    // Read after the address has changed, because the results page has an amount with the same
    // test id. The locator itself is evaluated anew at each use, so it also serves for the
    // comparison after signing in.
    const price = await total.textContent();

    await askToSignIn(page, '/booking');
    await signIn(page, 'wrong');
    await expect(page.getByText('Invalid Password')).toBeVisible();
    // Changing the country must not empty the number or the password, even after a failed attempt.
    // The country is then set back, as the member's number belongs to the first one.
    await page.getByTestId('countrySelection-field').click();
    await page.getByTestId('country-AU').click();
    await expect(field(page, 'Mobile Number')).toHaveValue('9876543210');
    await expect(field(page, 'Password')).toHaveValue('wrong');
    await page.getByTestId('countrySelection-field').click();
    await page.getByTestId('country-IN').first().click();
    await signIn(page);
    await expect(page).toHaveURL('/booking');
    await expect(total).toHaveText(price ?? '');
  });

  test('a new member joins', async ({ page }) => {
    await page.goto('/profile/sign-up');
    await field(page, 'First Name').fill('Nisha');
    await expectToBeUsableByAll(page);
    await field(page, 'Last Name').fill('Rao');
    await page.getByLabel('Day', { exact: true }).selectOption('1');
    await page.getByLabel('Month').selectOption('June');
    await page.getByLabel('Year').selectOption('1993');
    // This number already has a member, so the first submit is refused. The next one is free and
    // gets further.
    await field(page, 'Mobile Number').fill('9876543210');
    await field(page, 'Email Address').fill('nisha.rao@example.com');
    await field(page, 'Password').fill('Passw0rd!');
    await field(page, 'Confirm Password').fill('Passw0rd!');
    await page.getByTestId('signup-terms').click();
    await page.getByTestId('signup-submit').click();
    await expect(page.getByText('Member already exists with the mobile number')).toBeVisible();

    await field(page, 'Mobile Number').fill('9700000001');
    const checked = page.waitForResponse('**/userValidate');
    await page.getByTestId('signup-submit').click();
    await checked;
    // The first submit with the free number ends at the email field; it takes a second submit to
    // have the code sent. Waiting for the validation answer keeps the two apart.
    await expect(field(page, 'Email Address')).toBeFocused();
    await page.getByTestId('signup-submit').click();
    await expect(page.getByText('OTP sent successfully!')).toBeVisible();
    // The wrong code runs first, and its message is awaited before the right one replaces it. Both
    // are sent with a double click, which must not spoil the final success.
    for (const code of ['111111', '246810']) {
      await field(page, 'Enter OTP').fill(code);
      await page.getByText('Verify', { exact: true }).dblclick();
      if (code === '111111') await expect(page.getByText('Incorrect Otp. Please try again')).toBeVisible();
    }
    await expect(page.getByText('You have been successfully signed up')).toBeVisible();
    await expect(page.getByText('Hi Nisha')).toBeVisible();
  });

  test('a club member claims the points of a flight', async ({ page, context }) => {
    // Copying the voucher number uses the clipboard, which a fresh browser context may refuse
    // without this grant.
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await page.goto('/profile/tarlaClub');
    await signIn(page);
    await expect(page.getByText('4,550')).toBeVisible();
    await expectToBeUsableByAll(page);
    await page.getByText('VIEW CODE').first().click();
    await page.getByTestId('copy-voucher').click();
    await expect(page.getByText('Voucher Number is copied')).toBeVisible();
    await page.getByText('Done').click();

    const claim = async (pnr: string) => {
      await field(page, 'Enter PNR / Ticket Number').fill(pnr);
      // Enter submits the claim, so the form must work without its button.
      await page.keyboard.press('Enter');
    };
    await claim('nosuch');
    await expect(page.getByText('PNR not found')).toBeVisible();
    await claim('flown1');
    await page.getByTestId('claim-Priya').click();
    await field(page, 'TarlaClub Member ID - Mobile').fill('9876543210');
    await page.getByTestId('claim-points').dblclick();
    await expect(page.getByText('Request for this PNR is Submitted successfully')).toBeVisible();
    await page.getByTestId('claim-result-done').click();
    await expect(page.getByText('4,550')).toBeHidden();
    await page.getByText('Claim PNR Status').click();
    // The code was typed as "flown1", and the list shows it in capitals.
    await expect(page.getByText('PNR: FLOWN1')).toBeVisible();
    await expectToBeUsableByAll(page);

    await page.getByLabel('Back').click();
    await page.getByTestId('club-log-out').click();
    await expect(page.getByTestId('home-login')).toHaveText('Login');
  });
});
