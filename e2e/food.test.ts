/*
 * Works on the food list of a fridge from two sides: through the page, as the person does, and by
 * direct requests to the cloud, as somebody else at home would. Delays and errors are set through
 * `control` just before the step that should meet them. After each, the journeys check both what
 * is told and what is left in the list.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { endFaults } from '../cloud/test/controlOf';
import { closeTip, enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('REF');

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
  // Delays only the change, so the save is still pending when the person goes back below. The next
  // steps then run while its response arrives.
  await control('faults', { path: 'items/bulk', isChange: true, delayMs: 2000 });
  await page.getByTestId('save').click();
  await page.goBack();
  await rowOf(page, 'Broccoli').waitFor();

  await page.getByLabel('Filter and sort').click();
  await shown(page, 'Expires first').click();
  await page.getByRole('checkbox', { name: 'Organic' }).click();
  await page.getByTestId('apply-filters').click();
  await expect.poll(() => page.getByTestId('inventory-item').count()).toBe(3);
  // `[^]*` also spans line breaks, so this checks the order of the three names whatever else the
  // rows show.
  expect((await page.getByTestId('inventory-item').allInnerTexts()).join()).toMatch(/Spinach[^]*Carrots[^]*Eggs/);

  // Without `times` the fault is used up by the first removal: the one of the carrots further down
  // has to succeed.
  await control('faults', { path: 'items/remove', status: 500 });
  await swipeAway(page, 'Spinach');
  await shown(page, 'Delete “Spinach”?').waitFor();
  // Ticked so that further deletions aren't asked about. This has to hold even though the deletion
  // itself fails, as the carrots go without a dialog.
  await page.getByRole('dialog').getByRole('checkbox').click();
  await shown(page, 'Yes, delete').click();
  await page.getByText('That didn’t work').waitFor();

  await swipeAway(page, 'Carrots');
  await rowOf(page, 'Carrots').waitFor({ state: 'detached' });
  // The refused deletion must leave the spinach in the list.
  expect(await rowOf(page, 'Spinach').count()).toBe(1);
});

journey(
  'what others at home have eaten and bought shows at the return to the app',
  async ({ page, served, control }) => {
    const macAddress = await findAppliance(control, served.email, 'REF');
    const { headers } = await control<{ headers: Record<string, string> }>('sessions', { email: served.email });
    const storage = `${served.cloud}/api/label-inventory/smart-inventory/${macAddress}`;
    // Sends a request with the headers of a session of the same account, past the page, so the
    // page can't know of the change. Without a body `JSON.stringify` gives `undefined`, which
    // `fetch` accepts for a GET.
    const ask = async (path: string, method = 'GET', body?: object) => {
      const options = {
        method,
        body: JSON.stringify(body),
        headers: { ...headers, 'content-type': 'application/json' },
      };
      const answer = await fetch(storage + path, options);
      expect(answer.ok, path).toBe(true);
      const text = await answer.text();
      // A response may be empty, on which `JSON.parse` would throw; the empty text is then
      // returned as it is.
      const content = text && JSON.parse(text);
      return content.payload ?? content;
    };
    // The page stays visible all the time; the event alone has to make the app ask again.
    const comeBack = () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

    await enterHome(page, served);
    await page.getByTestId(`appliance-${macAddress}`).click();
    await shown(page, 'Food').click();
    await rowOf(page, 'Eggs').waitFor();
    const eggs = (await ask('/items')).find(({ name }: { name: string }) => name === 'Eggs');
    await ask('/items/remove', 'POST', { itemIds: [eggs.id] });
    await comeBack();
    await rowOf(page, 'Eggs').waitFor({ state: 'detached' });

    // In a shop without reception the food stays, but doesn't pass for news.
    await control('faults', { path: `${macAddress}/items`, status: 500, times: 1000 });
    await comeBack();
    const mayBeOld = shown(page, 'This list may be out of date.');
    await mayBeOld.waitFor();
    expect(await rowOf(page, 'Spinach').count()).toBe(1);
    // Has to come before “Try again”, since the fault would otherwise answer that request too.
    await endFaults(served.cloud);
    await shown(page, 'Try again').click();
    await mayBeOld.waitFor({ state: 'detached' });

    // Normally Playwright waits after the handler until the tip is hidden; `noWaitAfter` lets the
    // step go on at once.
    await page.addLocatorHandler(page.getByTestId('tutorial'), () => closeTip(page), { noWaitAfter: true });
    await shown(page, 'Shopping lists').click();
    await page.getByTestId('shopping-list').first().waitFor();
    // The list is added behind the page's back, so it can show only if the return to the app loads
    // the lists again.
    await ask('/list', 'POST', { name: 'For Sunday' });
    await comeBack();
    await page.getByTestId('shopping-list').filter({ hasText: 'For Sunday' }).waitFor();
  },
);
