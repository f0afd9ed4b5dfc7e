import { changeSettings, expect, skipGreeting, test } from './page';

test.describe('a guest on the home screen', () => {
  test.beforeEach(({ page }) => skipGreeting(page));

  test('learns where to find GST invoices', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'GST Invoice' }).click();
    await expect(page.getByText('to download GST Invoice')).toBeVisible();
  });

  test('opens the game for a new booking', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('link', { name: 'Spin to Win' }).click();
    await expect(page).toHaveURL('/#spinWheel-form');
    expect(await page.evaluate(() => history.state.usr)).toEqual({ flow: 'booking' });
  });

  for (const { width, deals, taxi } of [
    { width: 1023, deals: ['For phones', 'For both'], taxi: /velora-mobile/ },
    { width: 1024, deals: ['For desktops', 'For both'], taxi: /velora-desktop/ },
  ]) {
    test(`sees the offers for a window ${width} wide`, async ({ page }) => {
      await changeSettings(page, '/metaInfo/getAllMetaInfo', {
        DealsHomeOptions: [
          { title: 'For desktops', isView: '1' },
          { title: 'For phones', isView: '2' },
          { title: 'For both', isView: '3' },
          { title: 'For nobody' },
        ],
      });
      await page.setViewportSize({ width, height: 844 });
      await page.goto('/');
      await expect(page.getByText(/^For (desktops|phones|both|nobody)$/)).toHaveText(deals);
      await expect(page.getByRole('link', { name: 'Taxi' })).toHaveAttribute('href', taxi);
    });
  }

  test('is asked how the assistant may help, where the site has one', async ({ page }) => {
    await page.addInitScript(() => {
      Object.assign(globalThis, { myLandBot: {} });
    });
    await page.goto('/');
    await page.getByRole('button', { name: 'Help' }).click();
    await expect(page.getByRole('link', { name: 'WhatsApp' }).last()).toHaveAttribute('href', /wa\.me.*text=Hi%2C%20I/);
    await page.getByRole('button', { name: 'Cancel' }).click();
    await expect(page.getByText('Need Help?')).toBeHidden();
  });
});
