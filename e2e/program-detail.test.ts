/*
 * Covers the page of a washing program in two journeys: its options and the cycle started with
 * them, then its life as a favourite. `openCotton` and `choose` carry the shared steps, and each
 * expects the page that the step before leaves open. The first journey compares what was shown
 * with the command that the cloud got, since the page alone can't prove what the washer was told.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { answerStart, enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('WD');

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

/**
 * Starts at home and works once per journey: it expects the tutorial to open over the programs,
 * and waits in vain if that was closed before.
 */
async function openCotton(page: Page, macAddress: string) {
  await page.getByTestId(`appliance-${macAddress}`).click();
  await page.getByTestId('Programs').click();
  await page.getByTestId('tutorial').getByRole('button', { name: 'Close' }).click();
  await page.getByTestId('program-list').getByText('Cotton', { exact: true }).first().click();
}

/**
 * A value takes effect only when it's confirmed. The name of the radio may be longer than `value`,
 * as Playwright looks for a part of it here.
 */
async function choose(page: Page, option: string, value: string) {
  await page.getByTestId(`option-${option}`).click();
  await page.getByRole('radio', { name: value }).click();
  await page.getByTestId('confirm-option').click();
}

journey('options follow each other, and the washer runs what was shown', async ({ page, served, control }) => {
  // Set before the app is opened, so that it starts with the new page.
  await control('sections/WD', { email: served.email, ENABLE_NEW_PROGRAM_DETAIL: true });
  await enterHome(page, served);
  const macAddress = await findAppliance(control, served.email, 'WD');
  await openCotton(page, macAddress);
  await choose(page, 'stainType', 'Blood');
  await button(page, 'Got it').click();
  // Nobody chose 20: the treatment for blood brought it along.
  await page.getByTestId('option-temp').getByText('20').waitFor();

  // Another temperature would remove the selected treatment, so a dialog asks first. Cancelling keeps both.
  await page.getByTestId('option-temp').click();
  await page.getByRole('radio', { name: '90' }).click();
  await button(page, 'Cancel').click();
  await page.getByTestId('option-stainType').getByText('Blood').waitFor();

  // Unlike the options set by `choose`, this one is switched by the press itself, with no dialog
  // to confirm.
  await page.getByTestId('option-prewash').click();
  await choose(page, 'extraRinse', '2 extra rinses');
  // The duration is part of the name, so this also waits until the chosen options are counted in.
  // The running cycle must then show the same time.
  await button(page, 'Start · 3h 19m').click();
  await answerStart(page);
  await page.getByTestId('figure').getByText('3h 19m').waitFor();
  // One choice becomes two parameters: "2 extra rinses" is sent as `extraRinse1: '0'` and
  // `extraRinse2: '1'`.
  expect(await control('commands')).toMatchObject([
    { command: { parameters: { temp: '20', prewash: '1', extraRinse1: '0', extraRinse2: '1' } } },
  ]);

  await page.getByTestId('current-cycle').click();
  await page.getByText('It was started with these settings').waitFor();
  await page.getByTestId('option-stainType').getByText('Blood').waitFor();
  // The options are still shown, but none is a button, so a running cycle can't be changed here.
  expect(await page.locator('button[data-testid^="option-"]').count()).toBe(0);

  // While the appliance is offline, nobody knows that the program has ended.
  for (const change of ['disconnect', 'connect']) {
    // Stop disappears with the connection and comes back with it. The settings have to outlast
    // both.
    await control(`appliances/${macAddress}/${change}`, {});
    await page.getByRole('button', { name: 'Stop' }).waitFor({ state: change === 'connect' ? 'visible' : 'detached' });
  }
  await page.getByText('It was started with these settings').waitFor();
});

journey(
  'a program becomes a favourite, which is changed, renamed and finally deleted',
  async ({ page, served, control }) => {
    await enterHome(page, served);
    await openCotton(page, await findAppliance(control, served.email, 'WD'));
    await button(page, 'Save as favourite').click();
    await page.getByTestId('favourite-name').fill('Sheets');
    await page.getByTestId('save-favourite').click();
    await button(page, 'Got it').click();
    const rating = page.getByRole('dialog').filter({ hasText: 'Are you enjoying Kuv?' });
    // Saving brings up this request, which would otherwise lie over the options pressed next.
    await rating.getByRole('button', { name: 'Close' }).first().click();

    await choose(page, 'temp', '60');
    // The new temperature isn't saved yet, so Back has to ask. Staying keeps the 60 that is saved
    // below.
    await button(page, 'Back').click();
    await page.getByText('Leave without saving?').waitFor();
    await button(page, 'No, stay').click();
    const save = page.getByRole('link', { name: 'Save changes' });
    await save.click();
    // The link goes when nothing is left to save. Without this wait, renaming could overtake the
    // change.
    await save.waitFor({ state: 'detached' });

    await button(page, 'Rename favourite').click();
    await page.getByTestId('favourite-name').fill('Hot sheets');
    await page.getByTestId('save-favourite').click();
    await page.getByRole('heading', { name: 'Hot sheets' }).waitFor();
    await button(page, 'Back').click();
    await page.getByTestId('program-list').getByText('Hot sheets', { exact: true }).first().click();
    // Opened anew from the list, so the 60 comes from the saved favourite and not from what was
    // left on the page.
    await page.getByTestId('option-temp').getByText('60').waitFor();

    await button(page, 'Remove favourite').click();
    await page.getByTestId('remove-favourite').click();
    // Without its favourite the page falls back to the program it was made from.
    await page.getByRole('heading', { name: 'Cotton', exact: true }).waitFor();
  },
);
