/*
 * Covers a scanner's dust total, which is reset and then grows until the app gives notice, and an
 * allergy profile that is entered for a purifier. Both tests find their controls through `shown`.
 * The second ends by reading the browser's whole storage, to prove that the allergy hasn't been
 * kept there. Waits for a response are set up before the click that causes it, since a quick
 * answer would otherwise be missed.
 */
import type { Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, findAppliance, inHomeWith, journey } from './journey';

inHomeWith('AP', 'AS');

/**
 * The same text can also be on a hidden tab or an earlier page, so only visible matches count, and
 * the last of them is taken.
 */
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last();

/** The browser's whole storage as one string. */
const storedIn = async (page: Page) => JSON.stringify(await page.context().storageState({ indexedDB: true }));

journey('the dust total is reset, grows again, and causes a notice', async ({ page, served, control }) => {
  const scanner = await findAppliance(control, served.email, 'AS');
  await enterHome(page, served);
  await page.getByTestId(`appliance-${scanner}`).click();
  await shown(page, 'Tracking').click();
  await page.getByTestId('chart-AQI').waitFor();

  await shown(page, 'Reset').click();
  await page.getByRole('checkbox').click();
  // The reset must be answered before the total is raised to 31000 below, or it could wipe out the
  // new value.
  const told = page.waitForResponse(/dust-level/);
  await page.getByTestId('reset-dust').click();
  await told;
  await shown(page, 'Appliance').click();
  await page.getByTestId('dust-total').getByText('0', { exact: true }).waitFor();
  await control(`appliances/${scanner}/status`, { dustLevelTotal: '31000' });
  await shown(page, 'Dust has built up again').waitFor();
});

journey(
  'an allergy is kept after a failed save, changes the advice, and is not stored on the device',
  async ({ page, served, control }) => {
    const purifier = await findAppliance(control, served.email, 'AP');
    // Fixes the month before the app opens, so that the advice about grass doesn't depend on the
    // day of the run.
    await control('season', { month: 6 });
    await enterHome(page, served);
    // Only then does the dashboard ask for it, in a popup. Before, the profile's page would.
    const consent = page.waitForResponse(/privacy-agreement/);
    await page.getByTestId(`appliance-${purifier}`).click();
    await consent;
    await shown(page, 'More').click();
    await shown(page, 'Allergy profile').click();
    await page.getByRole('checkbox').click();
    await page.getByTestId('give-consent').click();

    await shown(page, 'Yes, I’m allergic').click();
    await page.getByTestId('next-status').click();
    await shown(page, 'Grass').click();
    await page.getByTestId('next-allergens').click();
    await control('faults', { path: 'allergic-profile', isChange: true, status: 500 });
    await page.getByTestId('next-levels').click();
    await page.getByRole('alert').waitFor();
    // The same button may still be busy with the refused save. This matches it only once
    // `aria-busy` is no longer "true", so that the second press counts.
    await page.getByTestId('next-levels').and(page.locator(':not([aria-busy="true"])')).click();
    await page.getByTestId('done').click();

    await shown(page, 'Air quality').click();
    await page
      .getByTestId('parameter-grass')
      .getByText(/your allergy/)
      .waitFor();
    // The reload caches the list of appliances again, now with the data that the purifier has received.
    await Promise.all([page.waitForResponse(/commands\/appliance$/), page.reload()]);
    await page.getByTestId('user-profile-button').or(page.getByTestId('parameter-grass')).first().waitFor();
    const stored = await storedIn(page);
    // Proves that the list of appliances has been cached. Without it, the two checks below would
    // also pass on an empty storage.
    expect(stored).toContain(purifier);
    expect(stored).not.toContain('allergyId');
    // JSON kept as a string inside JSON has escaped quotes, so the backslashes are removed first:
    // `\"pollenLevel\":` becomes `"pollenLevel":`. The name may then only be followed by an object
    // that begins with `typology`; a plain value fails the test.
    expect(stored.replaceAll('\\', '')).not.toMatch(/"pollenLevel":(?!{"typology")/);
  },
);
