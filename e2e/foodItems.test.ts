/*
 * Scans a packet into the fridge and out again, then edits another item while the network refuses
 * the change. One page shows the barcode and serves as the camera picture of a second browser, in
 * which the app runs. The requests of that page are recorded from the start to check when and how
 * often the reader and the product are fetched.
 */
import { chromium, type Page } from 'playwright';
import { expect } from 'vitest';
import { chromiumOptions } from '../scripts/chromium.mjs';
import { barcodePicture } from './barcodePicture';
import { cameraThatSees } from './cameraThatSees';
import { enterHome, findAppliance, inHomeWith, journey, newPhone, skipLink } from './journey';

inHomeWith('REF');

const MOZZARELLA = '2000000000046';

const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();
const rowOf = (page: Page, name: string) =>
  page.getByTestId('inventory-list').getByTestId('inventory-item').filter({ hasText: name });

journey('the camera reads food in and out; a refused edit is told', async ({ page: packet, served, control }) => {
  // The barcode has to be drawn before `cameraThatSees` takes its picture for the launch.
  await packet.setContent(barcodePicture(MOZZARELLA));
  const browser = await chromium.launch({ ...(await chromiumOptions()), args: await cameraThatSees(packet) });
  try {
    const page = await (await newPhone(browser, served, { permissions: ['camera'] })).newPage();
    // The offer to skip can appear at any step, so it's clicked away whenever it blocks an action.
    await page.addLocatorHandler(skipLink(page), (skip) => skip.click());
    const asked: string[] = [];
    // Preflight requests are left out, as they would make one look-up of a product count twice.
    page.on('request', (request) => request.method() !== 'OPTIONS' && asked.push(request.url()));
    const requestsFor = (part: string) => asked.filter((address) => address.includes(part));

    await enterHome(page, served);
    await page.getByTestId(`appliance-${await findAppliance(control, served.email, 'REF')}`).click();
    await shown(page, 'Food').click();
    await page.getByTestId('add-food').click();
    // The reader must not be loaded before somebody opens the camera.
    expect(requestsFor('zxing_reader')).toEqual([]);
    await page.getByTestId('add-SCAN_IN').click();

    await shown(page, 'Fridge: Mozzarella (125 g)').waitFor();
    await page.getByTestId('review-scan').click();
    await page.getByTestId('store-scanned').click();
    await shown(page, 'Go to inventory').click();
    // The barcode stays in view of the camera, yet the product may be looked up only once.
    expect(requestsFor('smart-inventory/ean')).toHaveLength(1);
    // Comparing the whole list checks two things: the reader is fetched exactly once, and from the
    // app's own address.
    expect(requestsFor('zxing_reader').map((address) => new URL(address).origin)).toEqual([served.app]);
    await rowOf(page, 'Mozzarella').waitFor();

    await page.getByTestId('add-food').click();
    await page.getByTestId('add-SCAN_OUT').click();
    await shown(page, 'Mozzarella, found in Fridge').waitFor();
    await page.getByTestId('review-scan').click();
    await page.getByTestId('remove-scanned').click();
    // `count()` doesn't wait, so another row has to be there before the absence of the mozzarella
    // means anything.
    await rowOf(page, 'Salmon').waitFor();
    expect(await rowOf(page, 'Mozzarella').count()).toBe(0);

    await rowOf(page, 'Salmon').click();
    // Only the saving is cut off, like a lost connection; reading the same address still works.
    await page.route('**/items', (route) => (route.request().method() === 'PUT' ? route.abort() : route.continue()));
    await page.getByTestId('item-quantity').fill('175');
    await page.getByRole('button', { name: 'Back' }).last().click();
    await page.getByText('may not be saved').waitFor();
    // The route has to go before “Try again”, or the second attempt would be cut off as well.
    await page.unrouteAll();
    await shown(page, 'Try again').click();
    await shown(page, 'Saved').waitFor();
    await page.getByTestId('item-name').fill('Smoked salmon');
    await page.getByRole('button', { name: 'Back' }).last().click();
    // The row must show both edits: the quantity from the failed attempt, which wasn't typed
    // again, and the name changed afterwards.
    await rowOf(page, 'Smoked salmon').filter({ hasText: '175 g' }).waitFor();
  } finally {
    await browser.close();
  }
});
