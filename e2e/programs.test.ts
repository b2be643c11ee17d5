/*
 * Tests the list of programs: tabs, filters, search, and swipes on its rows. The first journey
 * turns a program into a favourite by a swipe and removes it by the same swipe, so the meaning of
 * the gesture depends on the row. The second swipes the other way on a washer that is already
 * running and makes sure that neither a start nor a press comes of it.
 */
import type { Locator, Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('WD');

/**
 * `from` and `to` are pixels from the left edge of the row. Hovering comes first because it
 * scrolls the row into view; a box measured before that would be out of date. The twelve steps
 * make it a drag with movement in between and not a single jump.
 */
async function swipe(page: Page, row: Locator, from: number, to: number) {
  await row.hover({ position: { x: 10, y: 10 } });
  const { x, y } = (await row.boundingBox())!;
  await page.mouse.move(x + from, y + 10);
  await page.mouse.down();
  await page.mouse.move(x + to, y + 10, { steps: 12 });
  await page.mouse.up();
}
const swipeRight = (page: Page, row: Locator) => swipe(page, row, 10, 260);

journey('a program is filtered, saved as a favourite, searched and deleted', async ({ page, served }) => {
  // Takes the last visible match, as the same text can stand on several pages or in a dialog
  // above.
  const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();
  const row = (title: string) => page.getByTestId('program-list').getByText(title, { exact: true }).first();
  await enterHome(page, served);
  await shown('Washer-dryer').click();
  await page.getByTestId('Programs').click();
  await page.getByTestId('tutorial').getByRole('button', { name: 'Close' }).click();

  await shown('Dry').click();
  await row('Dry cotton').waitFor();
  // A program that only washes must be missing under Dry. Waiting for a dry program first makes
  // sure that the list has changed.
  expect(await row('Football kit').count()).toBe(0);
  await shown('Wash').click();
  await shown('Filter').click();
  await shown('Delicates').click();
  await page.getByTestId('apply-filters').click();
  await shown('Filter (1)').waitFor();

  await swipeRight(page, row('Wool and hand wash'));
  const name = page.getByTestId('favourite-name');
  // The dialog must name the character it refuses. What is typed in the field isn't found by
  // `getByText`, so the `<` has to come from a message.
  await name.fill('Jumpers <3');
  await page.getByRole('dialog').getByText('<', { exact: false }).waitFor();
  await name.fill('Jumpers');
  await page.getByTestId('save-favourite').click();
  // Saving a favourite triggers the request for a rating of the app.
  await page
    .getByRole('dialog')
    .filter({ hasText: 'Are you enjoying Kuv?' })
    .getByRole('button', { name: 'Close' })
    .first()
    .click();
  await row('Jumpers').waitFor();

  await page.getByRole('button', { name: 'Search programs' }).click();
  // Upper case on purpose: the search has to find "Jumpers" all the same, and the tab counts that
  // one hit.
  await page.getByPlaceholder('Search programs').fill('JUMP');
  await shown('WASH (1)').waitFor();
  await page.getByRole('button', { name: 'Close search' }).click();

  await swipeRight(page, row('Jumpers'));
  await page.getByTestId('remove-favourite').click();
  await row('Jumpers').waitFor({ state: 'detached' });

  // The filter for delicates still hides Cotton, until the full list is opened.
  expect(await row('Cotton').count()).toBe(0);
  await shown('Appliance').click();
  await shown('See all').click();
  await row('Cotton').waitFor();
});

journey('a swipe starts nothing on a running washer, and is no press', async ({ page, served, control }) => {
  const macAddress = await findAppliance(control, served.email, 'WD');
  // Set before the app opens, so that the washer is running from the first moment.
  await control(`appliances/${macAddress}/status`, { machMode: '2', prPhase: '2' });
  await enterHome(page, served);
  await page.getByTestId(`appliance-${macAddress}`).click();
  await page.getByTestId('Programs').click();

  // From 260 to 10, so to the left, which on an idle washer would offer a start.
  await swipe(page, page.getByTestId('program-list').getByText('Football kit').first(), 260, 10);
  await page.getByText(/already running/).waitFor();
  await page.getByRole('button', { name: 'Search programs' }).click();
  // If the swipe had also counted as a press, the program's page with its start button would be
  // open.
  expect(await page.getByTestId('StartBtn').count()).toBe(0);
  expect(await control('commands')).toEqual([]);
});
