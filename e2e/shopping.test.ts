/*
 * Writes a shopping list, filters it, ticks something off and moves it into the refrigerator's
 * inventory. Apples, Salt and Broccoli all get onto the list, but Broccoli alone is ticked and put
 * away. The journey is one long chain without a reload, so the filter set early on is still of
 * importance when more food is added.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('REF');

/**
 * The same text can stand in several places, some of them hidden. Hidden ones are left out, and
 * the last visible one is taken.
 */
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();

journey('a new list is written, ticked off and put away into the inventory', async ({ page, served, control }) => {
  await enterHome(page, served);
  await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'REF')}`).click();
  await shown(page, 'Food').click();
  await shown(page, 'Shopping lists').click();
  await page.getByTestId('tutorial').getByRole('button', { name: 'Close' }).click();

  await page.getByTestId('new-list').click();
  await page.getByTestId('list-name').fill('Market');
  await page.getByTestId('save-list').click();
  await shown(page, 'Market').click();
  await shown(page, 'Add items').click();
  await shown(page, 'Apples').click();
  await page.getByLabel('Back to the list').click();
  await page.getByRole('button', { name: 'Filter and sort' }).click();
  await shown(page, 'Places').click();
  await shown(page, 'Add a place').click();
  // This differs from the present “Freezer” by its small letter and the space at the end, and
  // still has to count as the same name.
  await page.getByLabel('Name of the place').fill('freezer ');
  await page.getByText('There is already a place with this name.').waitFor();
  await page.getByRole('dialog').getByRole('button', { name: 'Back' }).click();
  await shown(page, 'Freezer').click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  // Apples aren't kept in the freezer, so the filter takes them out of sight.
  await page.getByRole('checkbox', { name: 'Apples' }).waitFor({ state: 'detached' });

  // What is added is seen, whatever was filtered. One thing is typed after the other.
  await shown(page, 'Add food to the list').click();
  for (const food of ['Broccoli', 'Salt']) {
    // The keys go to whatever has the focus. The field has to have it as soon as it opens, and
    // keep it after Enter for the second food.
    await page.keyboard.type(food);
    await page.keyboard.press('Enter');
  }
  await page.getByLabel('Back to the list').click();
  await page.getByRole('checkbox', { name: 'Salt' }).waitFor();
  await page.getByRole('checkbox', { name: 'Broccoli' }).click();
  await page.getByTestId('complete-or-repeat').click();
  // Changes the proposed place, so that the inventory below shows whether the choice was used.
  await page.getByTestId('grocery').getByText('Fridge', { exact: true }).click();
  await page.getByRole('radio', { name: 'Freezer' }).click();
  await page.getByTestId('confirm-option').click();

  await control('faults', { path: 'items/bulk', status: 500 });
  await page.getByTestId('put-away').click();
  await page.getByText('That didn’t work').waitFor();
  // Pressed again without another choice: the page has to keep the food and its place after the
  // failure.
  await page.getByTestId('put-away').click();
  await page.getByText('Your shopping is in the inventory').waitFor();

  const rows = page.getByTestId('inventory-item');
  await rows.filter({ hasText: 'Broccoli' }).filter({ hasText: 'Freezer' }).waitFor();
  // The row above has been waited for, so the list is loaded. One match means that Broccoli is
  // there once in spite of two attempts, and that the unticked Apples stayed out.
  expect(await rows.filter({ hasText: /Broccoli|Apples/ }).count()).toBe(1);
});
