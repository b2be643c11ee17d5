/*
 * Opens an appliance of each listed type in the browser and checks its page for accessibility. A
 * row of the table gives the type, the status to set beforehand and a function that resolves once
 * the page is ready to be checked. The journey works through the rows in one browser page and
 * returns to the start page after each.
 */
import type { Page } from 'playwright';
import { addAxe, expectAccessible } from './expectAccessible';
import { closeTip, enterHome, findAppliance, journey } from './journey';

const text = (page: Page, words: string) => page.getByText(words, { exact: true }).filter({ visible: true }).last();

/** Pages with coloured panels, choices and legends, by the type of their appliance. */
const pages: [type: string, status: Record<string, string>, open: (page: Page) => Promise<void>][] = [
  ['WM', { machMode: '2', prPhase: '2' }, (page) => page.getByTestId('phase').waitFor()],
  ['FRE', {}, (page) => text(page, 'Add food').waitFor()],
  ['RVC', {}, (page) => page.getByTestId('robot-startProgram').waitFor()],
  ['HO', { onOffStatus: '0', windSpeed: '0' }, (page) => page.getByTestId('delay').waitFor()],
  [
    'WC',
    {},
    (page) =>
      page
        .getByTestId(/^wine-page-/)
        .first()
        .waitFor(),
  ],
  [
    'IN',
    {},
    async (page) => {
      await page.getByRole('tab', { name: 'Statistics' }).click();
      // Waits for the legend, so that the check doesn't run on a tab still being filled.
      await page.getByTestId('legend-row').first().waitFor();
    },
  ],
  [
    'IH',
    {},
    async (page) => {
      await page.getByTestId('tutorial').getByRole('button', { name: 'Next' }).click();
      await closeTip(page);
      await page.getByTestId('coil-3').first().click();
      await closeTip(page);
      await page.getByRole('tab', { name: 'Favourites' }).waitFor();
      // Checked here as well, because the loop sees only what is there after the next click.
      await expectAccessible(page, page.getByTestId('manual-program'));
      await page.getByTestId('manual-program').click();
    },
  ],
];

journey('coloured panels, choices and legends can be read and used by everybody', async ({ page, served, control }) => {
  await addAxe(page);
  await enterHome(page, served);
  for (const [type, status, open] of pages) {
    const macAddress = await findAppliance(control, served.email, type);
    // Set before the page is opened, so that it comes up with the panels this row is about.
    await control(`appliances/${macAddress}/status`, status);
    await page.getByTestId(`appliance-${macAddress}`).click();
    await open(page);
    await expectAccessible(page, page.getByRole('heading').filter({ visible: true }));
    await page.goto('/');
  }
});
