import { findChromium } from '../scripts/chromium.mjs';
import { changeSettings, delayAnswer, expect, expectToBeUsableByAll, layoutShift, signIn, test } from './page';
import { approveUnseen, field, openPayment, payByCard, readForm, statementOf } from './paying';

// Like people's own browsers, these keep the page that is left for the bank.
test.use({
  launchOptions: {
    executablePath: findChromium(),
    ignoreDefaultArgs: ['--disable-back-forward-cache'],
  },
});

test.beforeEach(({ page }) => openPayment(page));

test('a held fare is paid by card, after the bank has declined at first', async ({ page }) => {
  test.slow(); // twice to the bank and back
  await expect(field(page, 'security_code')).toBeVisible();
  await expectToBeUsableByAll(page);
  const declined = await payByCard(page);
  await page.getByRole('button', { name: 'Decline' }).click();
  await expect(page.getByText(`Transaction ID - ${declined}`)).toBeVisible();
  await expect(page).toHaveURL('/booking/prepayment');

  const approved = await payByCard(page);
  const booking = page.waitForRequest('**/makePayment');
  await page.getByRole('button', { name: 'Approve' }).click();
  const { paymentGateway } = (await booking).postDataJSON();
  expect(paymentGateway.paymentFields).toEqual({ ORDERID: approved, AUTHCD: `${approved}-1` });
  await expect(page).toHaveURL('/booking/confirmation');
  expect(await statementOf(page, declined)).toEqual([
    [0, undefined],
    [1, 'ONHOLD'],
  ]);
});

test('a card that is half typed outlasts a change of the window', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await expect(page.locator('.security_code_div')).toBeInViewport();
  await field(page, 'card_number').fill('4111111111111111');
  await page.setViewportSize({ width: 390, height: 844 });
  await expect(page.getByText('Travellers')).toBeInViewport();
  await expect(field(page, 'card_number')).toHaveValue(/4111/);
});

test('the settings can stop all payments', async ({ page }) => {
  await expect(page.getByText('Reference Id: VL')).toBeVisible();
  await changeSettings(page, '/getAllFeatureConfig', { disableJuspay: true });
  await page.reload();
  await expect(page.getByText('Payments are not possible at the moment')).toBeVisible();
  await expect(page.getByText('Reference Id')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Pay', exact: true })).toBeDisabled();
});

test('Pay leads to the first field of the card that lacks something', async ({ page }) => {
  await expect(field(page, 'security_code')).toBeVisible();
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(page.getByRole('alert').filter({ hasText: 'Please enter card number' })).toBeInViewport();
  await expect(field(page, 'card_number')).toBeFocused();
  await page.keyboard.type('4111111111111111');
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(field(page, 'name_on_card')).toBeFocused();
});

test('whoever closes the page after the approval finds the booking paid', async ({ page, context }) => {
  const order = await payByCard(page);
  await approveUnseen(page, order);
  await page.close();

  const next = await context.newPage();
  await next.goto('/booking/prepayment');
  await expect(next).toHaveURL('/booking/confirmation');
  expect(await statementOf(next, order)).toEqual([[1, 'ONHOLD']]);
});

test('a traveller who has come back from the bank can pay after all', async ({ page }) => {
  const order = await payByCard(page);
  await page.evaluate(() => void setTimeout(() => history.back()));
  await expect(page).toHaveURL('/booking/prepayment');
  expect(await payByCard(page)).toBe(order);
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
  expect(await statementOf(page, order)).toEqual([[1, 'ONHOLD']]);
  await expect(page.getByText('Tickets have been booked!')).toBeVisible();
  await page.goBack(); // not to the bank, which would ask for the money again
  await expect(page).toHaveURL('/');
});

test('whoever signs in on the way pays with a card that they have saved', async ({ page }) => {
  await page.getByText('Login', { exact: true }).first().click();
  await signIn(page);
  await expect(page).toHaveURL('/booking/prepayment');
  await page.getByTestId('payment-method-saved-cards').click();
  await page.getByRole('radio', { name: 'ICICI Bank' }).click();
  await page.frameLocator('#saved-card-1 iframe').getByRole('textbox').fill('1234');
  await expectToBeUsableByAll(page);
  await page.getByText('Pay', { exact: true }).click();
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
});

test('a member has the gateway keep the card that they pay with', async ({ page }) => {
  await page.getByText('Login', { exact: true }).first().click();
  await signIn(page);
  await expect(page).toHaveURL('/booking/prepayment');
  await page.getByRole('checkbox', { name: 'Save card information' }).click();
  const form = await readForm(page, () => payByCard(page));
  expect(form).toMatchObject({ merchant_id: 'velora', juspay_locker_save: 'true', is_emi: 'false', redirect: 'true' });
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
});

test('a member sees nothing jump while offers and saved cards load', async ({ page }) => {
  await page.getByText('Login', { exact: true }).first().click();
  await signIn(page);
  await expect(page).toHaveURL('/booking/prepayment');
  await delayAnswer(page, '**/fetchLivePromocodes/**');
  await delayAnswer(page, '**/getCustomerSavedCards/**');
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.reload();
  await expect(page.getByTestId('payment-method-saved-cards')).toBeVisible();
  await expect(page.getByText('FLYNOW')).toBeVisible();
  expect(await layoutShift(page)).toBeLessThan(0.01);
});

test('people find their bank, plan instalments, and choose anew', async ({ page }) => {
  const openRow = async (name: string) => {
    const row = page.getByTestId(`payment-method-${name}`);
    await row.click();
    await expect(row).toBeInViewport({ ratio: 1 });
  };
  const payButton = page.getByRole('button', { name: 'Pay', exact: true });
  await openRow('emi');
  await page.getByRole('radio', { name: 'HDFC' }).click();
  await page.getByRole('radio', { name: '6 Months' }).click();
  await expectToBeUsableByAll(page);
  await page.getByTestId('emi-submit').click();
  await expect(page.getByText('Tenure: 6 Months')).toBeVisible();

  await openRow('upi');
  await expect(payButton).toBeDisabled();
  await expectToBeUsableByAll(page);
  await openRow('net-banking');
  await page.getByRole('textbox', { name: 'Search banks' }).fill('kotak');
  await page.getByRole('radio', { name: 'Kotak' }).click();
  await expectToBeUsableByAll(page);
  const form = await readForm(page, () => payButton.click());
  expect(form).toMatchObject({ merchant_id: 'velora', payment_method_type: 'NB', payment_method: 'NB_KOTAK' });
  await page.getByRole('button', { name: 'Approve' }).click();
  await expect(page).toHaveURL('/booking/confirmation');
});
