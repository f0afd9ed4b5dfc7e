import { expect, expectToBeUsableByAll, setCookie, test } from './page';
import { dayIn } from './searches';
import { enterContact, field, openTravellers, saveTraveller } from './travellers';

const family = { adult: 2, child: 1, infant: 1, tripType: 2, return: dayIn(14) };

test('a family enters everybody once, also for another flight', async ({ page }) => {
  await openTravellers(page, family);
  await enterContact(page);
  await expectToBeUsableByAll(page);
  await page.getByText('Add Traveller').click();
  await expectToBeUsableByAll(page);
  await saveTraveller(page, 'Adult 1', 'Anita');
  await saveTraveller(page, 'Adult 2', 'Vikram');
  await saveTraveller(page, 'Child 1', 'Mira');

  await page.getByTestId('infant-details').click();
  const infant = page.getByRole('button', { name: 'Infant 1' });
  await infant.click();
  await expect(infant).toHaveAttribute('aria-expanded', 'false');
  await infant.click();
  await field(page, 'infant-first-name').fill('Veer');
  await field(page, 'infant-first-name').press('2');
  await expect(page.getByText('Only alphabets and spaces are allowed')).toBeVisible();
  await expect(field(page, 'infant-first-name')).toHaveValue('Veer');
  await page.getByTestId('infants-done').click();
  await expect(page.getByText('Please fill in the Last Name')).toBeVisible();
  await expect(page.getByText('Please enter date of birth')).toBeVisible();
  await expectToBeUsableByAll(page);
  await field(page, 'infant-last-name').fill('Rao');
  await page.getByLabel('Day', { exact: true }).selectOption('1');
  await page.getByLabel('Month').selectOption('March');
  await page.getByLabel('Year').selectOption(dayIn(-365, 'YYYY'));
  await page.getByTestId('infants-done').click();

  await expect(page.getByText('3/3 Travellers')).toBeVisible();
  await page.getByText('Continue').click();
  await expect(page).toHaveURL('/booking/addons');
  await page.getByTestId('addons-back-btn').click();
  await expect(page.getByText('3/3 Travellers')).toBeVisible();
  await page.getByLabel('Back').click();
  await expect(page.getByText('Select Return Journey')).toBeVisible();
  await page.getByTestId('fare-tarlaflex').click();
  await page.getByText('Add Travellers').click();
  await expect(page.getByText('3/3 Travellers')).toBeVisible();
  await expect(field(page, 'contact-email')).toHaveValue('anita@example.com');
});

test('a look at the countries leaves a form as it was', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 844 });
  await openTravellers(page, { to: 'BKK' });
  await page.getByText('Add Traveller').click();
  await field(page, 'traveller-first-name').fill('Anita');
  await page.getByTestId('nationalitySelection-field').click();
  await page.getByTestId('country-AL').click();
  await expect(page.getByTestId('nationalitySelection-field')).toContainText('Albania');
  await expect(page.getByTestId('nationalitySelection-field')).toBeFocused();
  await page.getByTestId('countrySelection-field').click();
  await page.getByTestId('select-country').click();
  await expect(page.getByTestId('countrySelection-field')).toContainText('+91');
  await expect(field(page, 'traveller-first-name')).toHaveValue('Anita');
});

test('the form of a traveller is there before what comes later', async ({ page }) => {
  await page.route('**/assets/{Addons,Confirmation}-*', () => {}); // never answered
  const form = page.waitForResponse('**/assets/EditPassenger-*');
  await openTravellers(page);
  await form;
});

test.describe('when something fails', () => {
  test.use({ expectsFaults: true });

  test('a form outlasts a list that does not load, and a reload', async ({ page, context }) => {
    await openTravellers(page);
    await enterContact(page);
    await context.setOffline(true);
    await page.getByTestId('countrySelection-field').click();
    await expect(page.getByText('This could not be loaded.')).toBeVisible();
    await context.setOffline(false);
    await page.getByTestId('load-again').click();
    await page.getByTestId('country-AL').click();
    await page.reload();
    await expect(page.getByTestId('countrySelection-field')).toContainText('+355');
    await expect(field(page, 'contact-email')).toHaveValue('anita@example.com');
  });

  test('a refused contact can be sent again', async ({ page }) => {
    await page.setViewportSize({ width: 390, height: 600 });
    await openTravellers(page);
    await page.getByText('Add Traveller').click();
    await saveTraveller(page, 'Adult 1', 'Anita');
    await expect(page.getByText('1/1 Traveller')).toBeVisible();
    await page.getByTestId('gst-switch').click();
    await expect(page.getByTestId('gst-officialEmail')).toBeInViewport();
    await page.getByText('Continue').click();
    await expect(page.getByText('Enter valid first name')).toBeInViewport();
    await page.getByTestId('gst-switch').click();
    await enterContact(page);
    await setCookie(page, 'refuse', '400 /contacts/primary');
    await page.getByText('Continue').click();
    await expect(page.getByRole('alert')).toContainText('Please try again');
    await expect(field(page, 'contact-email')).toHaveValue('anita@example.com');
  });
});
