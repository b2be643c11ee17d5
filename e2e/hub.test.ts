/*
 * Checks what the home screen takes from the cloud: pinned appliances, the order of widgets, water
 * drunk, and a required update. Changes are made in the app and then looked at after a reload, in
 * two journeys with the stored answers deleted first, so that only the cloud can supply them.
 * Other journeys alter the home's response on its way to the app, to see how it copes with missing
 * or invalid modules.
 */
import type { Locator, Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, forgetAnswers, journey } from './journey';

journey('appliances are pinned, stored in the cloud, and the change can be undone', async ({ page, served }) => {
  const pinned = (name: string) => page.getByTestId('pinned-appliances').getByText(name, { exact: true });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const edit = () => page.getByTestId('pinned-appliances').getByText('Edit').click();
  await enterHome(page, served);

  await edit();
  await press('Pin Dryer');
  await page.getByText('You can pin up to 4').waitFor();
  // All four places are taken, so the dryer is refused until the oven has made room.
  await press('Unpin Oven');
  await press('Pin Dryer');
  await page.getByTestId('save').click();
  await page.getByText('Your home screen is rearranged').waitFor();

  // Without this, the app could show the new pin from its own storage even if the cloud had not
  // kept it.
  await forgetAnswers(page);
  await page.goto('/');
  await pinned('Dryer').waitFor();
  expect(await pinned('Oven').count()).toBe(0);

  await edit();
  await press('Unpin Dryer');
  await page.getByTestId('save').click();
  await page.getByText('Undo').click();
  await pinned('Dryer').waitFor();
});

/** Presses what changes the widgets, and waits for the cloud: a reload would call off a change on its way. */
async function store(page: Page, button: Locator) {
  // Listens before the press, so that a quick answer isn't missed. Any PUT counts, so no other
  // change may be under way.
  const answer = page.waitForResponse((response) => response.request().method() === 'PUT');
  await button.click();
  await answer;
}

/**
 * Returns an expectation that reads the visible tiles again until they match in number and order,
 * so callers must await it.
 */
const tilesOf = (page: Page) => expect.poll(() => page.locator('[data-testid^="widget-HUBS"]:visible').allInnerTexts());

journey('widgets are unpinned and sorted, stay so, and the change can be undone', async ({ page, served }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const arrange = async () => {
    await page.getByText('See all').first().click();
    await page.getByTestId('arrange').click();
  };
  await enterHome(page, served);
  await tilesOf(page).toEqual(['Pets', 'Water tracker', 'Stain guide', 'Laundry scale']);

  await arrange();
  await press('Unpin Stain guide');
  await page.getByText('Order', { exact: true }).click();
  // Dragging works as soon as its script has been loaded.
  const handle = page.getByRole('button', { name: /Water tracker/ });
  const moveDown = () => handle.press('ArrowDown').then(() => handle.getAttribute('aria-label'));
  // Each attempt presses the key once more and reads the new label. The \1 repeats the first
  // number, so '2 of 3' goes on and '3 of 3' ends it.
  await expect.poll(moveDown).toMatch(/(\d+) of \1$/);
  await store(page, page.getByTestId('save'));
  await tilesOf(page).toEqual(['Pets', 'Laundry scale', 'Water tracker']);

  await page.goto('/');
  await tilesOf(page).toEqual(['Pets', 'Laundry scale', 'Water tracker']);

  await arrange();
  await press('Unpin Laundry scale');
  await press('Pin Stain guide');
  await store(page, page.getByTestId('save'));
  // The newly pinned widget takes the place that was freed in the middle, not the last one.
  await tilesOf(page).toEqual(['Pets', 'Stain guide', 'Water tracker']);
  await store(page, page.getByText('Undo'));
  await tilesOf(page).toEqual(['Pets', 'Laundry scale', 'Water tracker']);
});

journey('a widget is activated, opens, and has its tile from then on', async ({ page, served }) => {
  await enterHome(page, served);
  // No more widgets can be pinned.
  await page.getByText('See all').first().click();
  await page.getByTestId('arrange').click();
  await page.getByRole('button', { name: 'Unpin Laundry scale' }).click();
  await store(page, page.getByTestId('save'));
  await page.getByText('See all').first().click();
  await page.getByTestId('other-widget-HUBS.WIDGET.VIRTUAL_LIBRA').click();
  await page.getByRole('button', { name: 'Activate', exact: true }).click();
  await page.getByRole('button', { name: 'Open widget' }).click();
  await page.getByRole('button', { name: 'Convert from' }).waitFor();

  await forgetAnswers(page);
  await page.goto('/');
  // The tile now opens the widget directly, without the step of activating it.
  await page.getByTestId('widget-HUBS.WIDGET.VIRTUAL_LIBRA').click();
  await page.getByRole('button', { name: 'Convert from' }).waitFor();
});

journey('the next drink is added to those that another phone has sent meanwhile', async ({ page, served }) => {
  await enterHome(page, served);
  const reading = page.waitForRequest(/water-tracking/);
  await page.getByTestId('widget-HUBS.WIDGET.WATER_TRACKER').click();
  // The app's own request supplies the address and the headers with the session, so the drink
  // below is sent for the same account.
  const report = await reading;
  const total = page.getByTestId('water-today');
  // The first reading has to be shown before the other phone's drink is sent. Otherwise it might
  // already contain the drink, and the app would pass without reading again.
  await total.waitFor();

  const address = report.url().replace(/water-tracking.*/, 'water-tracking/drink-water');
  // This request goes past the page, so the app doesn't learn of the drink by itself.
  await page.request.post(address, { headers: report.headers(), data: { quantity: 1000 } });
  // The app is opened again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect.poll(() => total.innerText()).toContain('Today\n1000 ml');
});

journey('widgets that the home’s response lacks are requested, even after a failure', async ({ page, served }) => {
  await page.route('**/unified/**', async (route) => {
    const response = await route.fetch();
    // A body that isn't JSON becomes undefined. The deletion then does nothing, and the response
    // is passed on with its own body.
    const answer = await response.json().catch(() => undefined);
    delete answer?.modules?.widget;
    // Invalid data in one module must not break the home screen.
    if (answer?.modules?.pinnedAppliances) answer.modules.pinnedAppliances.payload = 'none';
    await route.fulfill({ response, json: answer });
  });
  // Only the first request fails, so pressing the message can load the widgets.
  await page.route('**/configuration/widget', (route) => route.abort(), { times: 1 });
  await enterHome(page, served);
  await page.getByText('We couldn’t load your widgets').click();
  await page.getByTestId('widget-HUBS.WIDGET.WATER_TRACKER').waitFor();
});

journey('an app that is too old shows only the way to the store', async ({ page, served }) => {
  await page.route('**/unified/**', async (route) => {
    const response = await route.fetch();
    const answer = await response.json().catch(() => undefined);
    const update = answer?.modules?.forceUpdateVersion;
    // The version is far above the app's own. A response without this module is left as it is.
    if (update) update.payload = [{ value: 'true', androidMinVersion: '99.0.0', iosMinVersion: '99.0.0' }];
    await route.fulfill({ response, json: answer });
  });
  await enterHome(page, served);
  await page.getByRole('button', { name: 'Update Kuv' }).waitFor();
  // enterHome returns only after a card was visible, so the update page has to have taken the
  // cards away again.
  expect(await page.locator('[data-testid^="appliance-"]').count()).toBe(0);
});
