import type { Page } from '@playwright/test';
import { openAddons } from './addons';
import { expect, expectToBeUsableByAll, setCookie, skipGreeting, test } from './page';
import { openTrip } from './paying';
import { dayIn, openResults } from './searches';

const total = (page: Page) => page.getByTestId('price-footer-amount').innerText();
const priorityTick = (page: Page) => page.getByRole('checkbox', { name: 'DEL - BOM' }).first();

/** Takes Prevo for the first passenger on the way out. */
async function takePriority(page: Page) {
  await page.getByRole('button', { name: 'Add: Prevo' }).click();
  await priorityTick(page).click();
  await expect(page.getByRole('button', { name: 'Modify: Prevo' })).toBeVisible();
}

test('what was added is booked once, and still there after a reload and a step back', async ({ page }) => {
  await openAddons(page, { adult: 2 });
  await expect(page.getByRole('button', { name: 'Add: Prevo' })).toBeVisible();
  const fare = await total(page);
  await takePriority(page);
  await expectToBeUsableByAll(page);
  const price = await total(page);
  expect(price).not.toBe(fare);
  await page.reload();
  await expect(page.getByRole('button', { name: 'Modify: Prevo' })).toBeVisible();
  expect(await total(page)).toBe(price);

  await page.getByText('Review & Pay').click();
  await expect(page).toHaveURL('/booking/prepayment');
  await page.goBack();
  await page.getByRole('button', { name: 'Modify: Prevo' }).click();
  await expect(priorityTick(page)).toBeChecked();
  expect(await total(page)).toBe(price);
});

/** As browsers translate pages: each text gives way to an element of theirs. */
const translate = (page: Page) =>
  page.addInitScript(() => {
    const replace = (text: Node) => {
      if (!text.nodeValue?.trim() || text.parentElement?.closest('font, script, style, select')) return;
      const translated = document.createElement('font');
      translated.textContent = text.nodeValue;
      text.parentNode?.replaceChild(translated, text);
    };
    const textsIn = (node: Node): Node[] => (node.nodeType === 3 ? [node] : [...node.childNodes].flatMap(textsIn));
    new MutationObserver((changes) =>
      changes.flatMap(({ addedNodes }) => [...addedNodes].flatMap(textsIn)).forEach(replace),
    ).observe(document, { childList: true, subtree: true });
  });

test('a browser that translates the page shows each text as it changes, and breaks nothing', async ({ page }) => {
  await translate(page);
  await openResults(page, { tripType: 2, return: dayIn(14) });
  await page.getByTestId('fare-tarlasaver').click();
  await expect(page.getByText('You are selecting flight for BOM')).toBeVisible();

  await openAddons(page);
  await expect(page.getByText('FLAT 30% OFF')).toBeVisible();
  await expect(page.getByText('Priority Privileges')).toBeVisible();
  await expect(page.getByText('FLAT 30% OFF')).toBeVisible();
});

test.describe('with requests that fail', () => {
  test.use({ expectsFaults: true });

  test('keeps the choices for another attempt', async ({ page, context }) => {
    await openAddons(page);
    await takePriority(page);
    await setCookie(page, 'refuse', '500 /addSSRBulk');
    await page.getByText('Review & Pay').click();
    await expect(page.getByText('Your add-ons could not be saved')).toBeVisible();
    await expect(priorityTick(page)).toBeChecked();

    await context.clearCookies({ name: 'refuse' });
    await page.getByText('Review & Pay').click();
    await expect(page).toHaveURL('/booking/prepayment');
  });

  test('a paid seat stays until another one is there', async ({ page, context }) => {
    const isPaid = (seat: string) => expect(page.getByTestId(seat)).toHaveAttribute('aria-pressed', 'true');
    const chooseSeat = async (seat: string) => {
      await page.getByRole('button', { name: /^Add-ons/ }).click();
      await page.getByTestId('addon-seats').click();
      await page.getByRole('button', { name: /Edit Miss. Priya/ }).click();
      await page.getByTestId(seat).click();
      await page.getByRole('button', { name: 'Back' }).click();
    };
    await skipGreeting(page);
    await openTrip(page, 'EXTRAS');
    await chooseSeat('seat-20A');
    await setCookie(page, 'refuse', '400 /seat/assign');
    await page.getByText('Review & Pay').click();
    await expect(page.getByText('seat 20A for Miss. Priya Sharma on BLR - DEL (12A stays)')).toBeVisible();
    await isPaid('seat-12A');

    await context.clearCookies({ name: 'refuse' });
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByText('Review & Pay').click();
    await expect(page).toHaveURL(/\/trips\/details\?/);

    await chooseSeat('seat-20D');
    await page.getByText('Review & Pay').click();
    await expect(page).toHaveURL('/booking/confirmation');
    await openTrip(page, 'EXTRAS');
    await expect(page.getByText('20D').first()).toBeVisible();
  });
});
