/*
 * Goes through the support pages of a washer-dryer: the manual is downloaded, a guide read, a
 * video played and a fault cleared up step by step. The steps share one page and build on each
 * other, since each part returns to the support page for the next. The dryer serves only to open
 * another appliance's page on top.
 */
import { readFile } from 'node:fs/promises';
import { expect } from 'vitest';
import { connected, enterHome, findAppliance, inHomeWith, journey, visitWasher } from './journey';

inHomeWith('WD', 'TD');

journey(
  'the support of an appliance gives its manual, a guide, a video and the remedy for its fault',
  async ({ page, served, control }) => {
    const macAddress = await findAppliance(control, served.email, 'WD');
    // Pages below the top one can keep their own "Back" button, so the last one is pressed.
    const back = () => page.getByRole('button', { name: 'Back', exact: true }).last().click();
    await enterHome(page, served);
    await page.getByTestId(`appliance-${macAddress}`).click();
    await page.getByText('More', { exact: true }).click();
    await page.getByText('Support', { exact: true }).click();

    // The wait has to begin before the click, or a quick download could be missed.
    const [download] = await Promise.all([page.waitForEvent('download'), page.getByTestId('manual').click()]);
    // As latin1 each byte becomes one character, so binary content can be searched. The s flag
    // lets the dot cross line breaks between the file's header and the model's name.
    expect(await readFile(await download.path(), 'latin1')).toMatch(/^%PDF.*TWD 9614/s);

    // Another appliance's page above the guides clears them.
    await page.getByTestId('guides').click();
    await connected(control);
    await visitWasher(page, control, await findAppliance(control, served.email, 'TD'));
    await page.getByTestId('guides').click();
    await page.getByTestId('guide-washer-shakes').click();
    await page.getByText('Level the feet').waitFor();
    await page.getByRole('button', { name: 'Done' }).click();
    await back();

    await page.getByTestId('videos').click();
    const [player] = await Promise.all([
      page.context().waitForEvent('page'),
      page.getByText('Watch video').first().click(),
    ]);
    // A time above 0 shows that the video really plays. While there is no video element, the time
    // counts as 0.
    await player.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0);
    await player.close();
    await back();

    // The fault is set while the support page is open, so the remedy has to appear there without a
    // reload.
    await control(`appliances/${macAddress}/status`, { errors: '02' });
    // The row below it may be out of sight.
    await page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }).click();
    await page.getByText('What to do about fault 02').click();
    await page.getByText('No water comes in').waitFor();
    await page.getByText('Next: Rinse the inlet sieve').click();
    await page.getByText('Next: If the code stays').click();
    await page.getByRole('button', { name: 'Done' }).click();
    await page.getByRole('button', { name: 'Yes, I have' }).click();
    await page.getByTestId('troubleshooting').waitFor({ state: 'detached' });
  },
);
