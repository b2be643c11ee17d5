import type { Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, findAppliance, journey } from './journey';

const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();
const rowOf = (page: Page, name: string) => page.getByTestId('inventory-item').filter({ hasText: name });

/** Uses the button behind the row, which can be reached by keyboard. */
const swipeAway = (page: Page, name: string) =>
  page
    .getByTestId('inventory-list')
    .locator('div', { has: page.getByRole('button', { name: 'Delete' }), hasText: name })
    .last()
    .getByRole('button', { name: 'Delete' })
    .press('Enter');

journey('food is added, filtered and deleted, with and without the confirmation', async ({ page, served, control }) => {
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'REF')}`).click();
  await shown(page, 'Food').click();

  // A late response doesn't close the page to which the person has returned meanwhile.
  await page.getByTestId('add-food').click();
  await page.getByTestId('add-KNOWN_FOOD').click();
  await shown(page, 'Broccoli').click();
  await control('faults', { path: 'items/bulk', isChange: true, delayMs: 2000 });
  await page.getByTestId('save').click();
  await page.goBack();
  await rowOf(page, 'Broccoli').waitFor();

  await page.getByLabel('Filter and sort').click();
  await shown(page, 'Expires first').click();
  await page.getByRole('checkbox', { name: 'Organic' }).click();
  await page.getByTestId('apply-filters').click();
  await expect.poll(() => page.getByTestId('inventory-item').count()).toBe(3);
  expect((await page.getByTestId('inventory-item').allInnerTexts()).join()).toMatch(/Spinach[^]*Carrots[^]*Eggs/);

  await control('faults', { path: 'items/remove', status: 500 });
  await swipeAway(page, 'Spinach');
  await shown(page, 'Delete “Spinach”?').waitFor();
  await page.getByRole('dialog').getByRole('checkbox').click();
  await shown(page, 'Yes, delete').click();
  await page.getByText('That didn’t work').waitFor();

  await swipeAway(page, 'Carrots');
  await rowOf(page, 'Carrots').waitFor({ state: 'detached' });
  expect(await rowOf(page, 'Spinach').count()).toBe(1);
});
